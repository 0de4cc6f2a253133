/** One speed or size of the program that a user would feel. */
export interface Measurement {
  name: string;
  /** A text says why it cannot be measured here. */
  run(): Promise<Measured | string>;
}

export interface Measured {
  measured: number;
  unit: string;
  /** What a plain tool needs for the same work. */
  reference?: { name: string; value: number };
  /** What the program must not exceed. */
  bound?: number;
  /** What it must reach. */
  least?: number;
}
