import { contextBridge, ipcRenderer } from "electron";
import { createBridge } from "../contract/bridge.ts";

const bridge = createBridge({
  request: (channel, ...argument) => ipcRenderer.invoke(channel, ...argument),
  listen(channel, listener) {
    const receive = (_: unknown, record: unknown) => listener(record);
    ipcRenderer.on(channel, receive);
    return () => ipcRenderer.removeListener(channel, receive);
  },
});

for (const [name, members] of Object.entries(bridge)) contextBridge.exposeInMainWorld(name, members);
