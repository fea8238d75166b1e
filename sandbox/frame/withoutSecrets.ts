/*
 * Makes a copy of a journal entry with its secrets replaced by MASK, leaving the entry itself
 * unchanged.
 */
import { MASK, maskSecrets, secretKindOf } from "@quarvel/core/secrets";
import type { JournalEntry } from "./browsers";

/** A request as everybody may read it. */
export function withoutSecrets(entry: JournalEntry): JournalEntry {
  const { path, query, headers, body } = entry;
  // Some parameters are secret on one path alone.
  const isTold = (parameter: string) => maskSecrets(parameter) === parameter;
  const told = Object.entries(query).map(([name, value]) => [
    name,
    isTold(`${path}?${name}=${value}`) ? value : MASK,
  ]);
  return { ...entry, query: Object.fromEntries(told), headers: masked(headers), body: masked(body) };
}

function masked<Value>(value: Value): Value {
  const json = JSON.stringify(value, (name, inner) => {
    // A secret name hides its whole value, even an object. Empty values and booleans stay, as they
    // give nothing away.
    if (secretKindOf(name) && inner && typeof inner !== "boolean") return MASK;
    return typeof inner === "string" ? maskSecrets(inner) : inner;
  });
  // For undefined, stringify returns undefined, which JSON.parse would throw on.
  return json === undefined ? value : JSON.parse(json);
}
