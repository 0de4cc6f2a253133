/** Sample rooms. Only the first one's colour is used, as a class on the home page. */
export interface PlaceholderRoom {
  readonly id: number;
  readonly title: string;
  readonly system: string;
  readonly genre: string;
  readonly year: string;
  readonly status: string;
  readonly players: number;
  readonly color: string;
}

export const placeholderRooms: readonly [PlaceholderRoom, ...PlaceholderRoom[]] = [
  {
    id: 1,
    title: "The King of Fighters 2002",
    system: "NeoGeo",
    genre: "Fighting",
    year: "2002",
    status: "Disponible",
    players: 128,
    color: "blue",
  },
  {
    id: 2,
    title: "Sala de prueba arcade",
    system: "Arcade",
    genre: "Versus",
    year: "Beta",
    status: "En preparación",
    players: 34,
    color: "pink",
  },
  {
    id: 3,
    title: "Colección clásica",
    system: "SNES",
    genre: "Classic",
    year: "Retro",
    status: "En preparación",
    players: 12,
    color: "purple",
  },
  {
    id: 4,
    title: "Biblioteca portátil",
    system: "GBA",
    genre: "Portable",
    year: "Retro",
    status: "En preparación",
    players: 8,
    color: "green",
  },
];
