import { randomUUID } from "expo-crypto";

/** A random version-4 id in its hyphenated form. */
export function uuid(): string {
  return randomUUID();
}
