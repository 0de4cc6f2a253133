import { expect, it } from "vitest";
import { buildCatalogue } from "../../../catalogue/build.ts";
import { recordsOf } from "../../common/read.ts";
import { initialState } from "./app-state.ts";
import { libraryOf } from "./model.ts";
import { createSearchIndex, search } from "./search.ts";
import { buildStatusMap } from "./status.ts";
import { openPage } from "./test-page.ts";

const { systems } = JSON.parse(buildCatalogue()["Config/games_catalog_v13.json"]);
const detected = {
  ...initialState,
  ...libraryOf(recordsOf(systems), "startup"),
  statusMap: buildStatusMap(recordsOf(systems)),
};
const builtIn = createSearchIndex(initialState);

it.each([
  ["built-in", initialState, builtIn],
  ["detected", detected, createSearchIndex(detected)],
])("finds every %s system by its id, name and folder", (_, { librarySystemCards }, index) => {
  const names = librarySystemCards.flatMap(({ id, name, folder }) =>
    [id, name, folder, `  ${name.toUpperCase()}!`].map(text => [text, id]),
  );
  const found = names.map(([text = ""]) => [text, search(index, text).system?.id]);
  expect(found).toEqual(names);
});

it("lists every built-in game first when its title is typed", () => {
  const titles = [...initialState.gamesBySystem.values()].flat().map(({ title }) => title);
  expect(titles.map(title => search(builtIn, title).games[0]?.title)).toEqual(titles);
});

it.each([
  ["ps2", "ps2"],
  ["psx", "ps1"],
  ["super famicom", "snes"],
  ["megadrive", "genesis"],
  ["cemu", "wiiu"],
  ["snk", "neogeo"],
  ["xemu", "xbox"],
])("%s names the system %s", (text, system) => {
  expect(search(builtIn, text).system?.id).toBe(system);
});

it.each([
  ["kof2002", ["The King of Fighters 2002"]],
  ["re4", ["Resident Evil 4"]],
  ["gta vice", ["Grand Theft Auto: Vice City"]],
  ["mvc", ["Marvel vs. Capcom 2", "Marvel vs. Capcom 2", "Marvel vs. Capcom 2: New Age of Heroes"]],
  ["mario nes", ["Super Mario Bros. 3"]],
  ["final fantasy 10", ["Final Fantasy X", "Final Fantasy XII"]],
  ["shining force", []],
  ["…", []],
])("%s lists %j", (text, titles) => {
  expect(search(builtIn, text).games.map(({ title }) => title)).toEqual(titles);
});

it("shows a system, games or the library's normal view, always on the library page", () => {
  const { store } = openPage();
  const shown = ["zelda", "wii", "qwxz"].map(searchText => {
    store.set({ searchText, activePage: "home" });
    store.runGlobalSearch();
    const { activePage, selectedSystemId, selectedGameId, searchResults } = store.getState();
    return [activePage, selectedSystemId, selectedGameId, searchResults.length > 0];
  });
  expect(shown).toEqual([
    ["library", "nes", "zelda", true],
    ["library", "wii", "wiisports", false],
    ["library", "wii", "wiisports", false],
  ]);
});
