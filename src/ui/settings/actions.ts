/** The emulators of the user's own and the state of the BIOS folders. */

import { recordOf } from "../../common/read.ts";
import type { EngineRow } from "../data/engines.ts";
import { answerMessage, rejectionMessage } from "../library/answers.ts";
import type { Kernel } from "../library/app-state.ts";
import { engineIdForName } from "./places.ts";

export function settingsActions({ bridge, set, alert }: Kernel) {
  async function selectExternalEnginePath({ name }: Pick<EngineRow, "name">): Promise<void> {
    const request = bridge.nebrix?.selectEnginePath;
    if (!request) return alert("Nebrix todavía no puede seleccionar rutas externas.");
    try {
      const answer = await request({ engineId: engineIdForName(name), engineName: name });
      if (answer?.canceled) return;
      if (!answer?.ok) return alert(answerMessage(answer?.message, "No se pudo guardar la ruta externa."));
      set({ enginePathMap: recordOf(answer.paths) });
      alert(`Ruta externa guardada para ${name}.\n\n${answer.path ?? ""}`);
    } catch (error) {
      alert(rejectionMessage(error, "Error al seleccionar ruta externa."));
    }
  }

  async function clearExternalEnginePath({ name }: Pick<EngineRow, "name">): Promise<void> {
    const request = bridge.nebrix?.clearEnginePath;
    if (!request) return alert("Nebrix todavía no puede borrar rutas externas.");
    try {
      const answer = await request({ engineId: engineIdForName(name) });
      if (!answer?.ok) return alert(answerMessage(answer?.message, "No se pudo borrar la ruta externa."));
      set({ enginePathMap: recordOf(answer.paths) });
      alert(`Ruta externa borrada para ${name}.\n\nNebrix volverá a usar la ruta interna si existe.`);
    } catch (error) {
      alert(rejectionMessage(error, "Error al borrar ruta externa."));
    }
  }

  async function loadBiosStatus(): Promise<void> {
    try {
      const answer = await bridge.nebrix?.getBiosStatus?.();
      if (answer?.ok) set({ biosStatusMap: recordOf(answer.status) });
    } catch (error) {
      console.warn("No se pudo leer el estado de BIOS.", error);
    }
  }

  return { selectExternalEnginePath, clearExternalEnginePath, loadBiosStatus };
}
