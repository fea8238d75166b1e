/**
 * Gives the JSON text of a value, or the value itself where stringifying throws, as for a cycle.
 */
export function tryStringify(value: unknown): unknown {
  try {
    return JSON.stringify(value);
  } catch {
    return value;
  }
}
