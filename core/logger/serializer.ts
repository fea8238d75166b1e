const SECRET = /cookie|token|jwt|authorization|credential|pass(?:word|code|phrase)|secret/i;
const LONGEST = 4000;

/** A detail as text, whatever it is. What is named like a secret stays out. */
export function serializer(detail: unknown): string {
  if (typeof detail === "string") return detail.slice(0, LONGEST);
  if (detail instanceof Error) return `${detail.name}: ${detail.message}`;
  const seen = new Set<unknown>();
  try {
    const json = JSON.stringify(detail, (key, value) => {
      if (SECRET.test(key) && value && typeof value !== "boolean") return "…";
      if (value instanceof Error) return `${value.name}: ${value.message}`;
      if (value instanceof Map) return Object.fromEntries(value);
      if (typeof value === "bigint") return String(value);
      if (typeof value === "object" && value !== null) {
        if (seen.has(value)) return "[seen above]";
        seen.add(value);
      }
      return value;
    });
    return (json ?? String(detail)).slice(0, LONGEST);
  } catch {
    return "[unreadable]";
  }
}
