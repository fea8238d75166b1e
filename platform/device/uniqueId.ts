import { kv } from "@quarvel/platform/key-value";
import { uuid } from "@quarvel/platform/uuid";

const KEY = "deviceUniqueId";

/** The same for as long as the app stays installed. */
export async function uniqueId(): Promise<string> {
  const known = kv.get(KEY);
  if (typeof known === "string") return known;
  const id = uuid();
  kv.set(KEY, id);
  return id;
}
