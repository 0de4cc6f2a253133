import { type Fields, firstText, isRecord, recordOf, textOf, textsOf } from "../common/read.ts";
import { cleanKey, lastComponent } from "../common/text.ts";
import { isNamed, mentions, type Names } from "./names.ts";

/** Fields of the request itself or, with `in`, of the first of these members that is a record. */
export interface Source {
  in?: readonly string[];
  fields: readonly string[];
}

/** Which requests a launcher takes: those that name its system, or its games by the form of their ids. */
export interface Claim extends Names {
  signals: readonly Source[];
  /** Fields that may hold a folder, which tells only when no signal does. */
  folders?: readonly Source[];
  gameId?: RegExp;
  /** The ids of another system's games. */
  neverGameId?: RegExp;
}

export function claims(payload: Fields, claim: Claim): boolean {
  const { signals, folders = [], gameId, neverGameId, ...names } = claim;
  const keys = valuesIn(payload, signals).map(cleanKey).filter(Boolean);
  const id = firstText(payload, ["gameId", "id"]).trim();
  if (neverGameId?.test(id) || mentions(keys, names.never)) return false;
  if (isNamed(keys, names) || gameId?.test(id)) return true;
  const folderKeys = valuesIn(payload, folders).map(folder => cleanKey(lastComponent(textOf(folder))));
  return isNamed(folderKeys, names);
}

/** The first non-blank text of the request's fields. */
export function textIn(payload: Fields, sources: readonly Source[]): string {
  return textsIn(payload, sources)[0] ?? "";
}

/** The first of the members that is a record, or an empty one. */
export function memberOf(payload: Fields, members: readonly string[]): Fields {
  return recordOf(members.map(member => payload[member]).find(isRecord));
}

/** The same fields of the request and of each of these members. */
export function throughout(members: readonly string[], fields: readonly string[]): Source[] {
  return [{ fields }, ...members.map(member => ({ in: [member], fields }))];
}

/** Everything that these fields of the request say. */
export function textsIn(payload: Fields, sources: readonly Source[]): string[] {
  return textsOf(valuesIn(payload, sources));
}

/** The same with what is no text. */
export function valuesIn(payload: Fields, sources: readonly Source[]): unknown[] {
  return sources.flatMap(source => {
    const record = source.in ? memberOf(payload, source.in) : payload;
    return source.fields.map(field => record[field]);
  });
}
