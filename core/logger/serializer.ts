import { MASK, maskSecrets, secretKindOf } from "@quarvel/core/secrets";

const LONGEST = 4000;

/** A detail as text, whatever it is. What is named or looks like a secret stays out. */
export const serializer = (detail: unknown): string => maskSecrets(textOf(detail)).slice(0, LONGEST);

function textOf(detail: unknown): string {
  if (typeof detail === "string") return detail;
  if (detail instanceof Error) return `${detail.name}: ${detail.message}`;
  const seen = new Set<unknown>();
  let room = LONGEST;
  try {
    const json = JSON.stringify(detail, function (key, value) {
      // What will be cut off anyway is not searched for secrets: the flags' answer alone has a thousand fields.
      if (room < 0) return undefined;
      if (value !== undefined && !Array.isArray(this)) room -= `"${key}":,`.length;
      if (secretKindOf(key) && value && typeof value !== "boolean") return MASK;
      if (typeof value === "string") return maskSecrets(value);
      if (value instanceof Error) return `${value.name}: ${value.message}`;
      if (value instanceof Map) return Object.fromEntries(value);
      if (typeof value === "bigint") return String(value);
      if (typeof value === "object" && value !== null) {
        if (seen.has(value)) return "[seen above]";
        seen.add(value);
      }
      return value;
    });
    return json ?? String(detail);
  } catch {
    return "[unreadable]";
  }
}
