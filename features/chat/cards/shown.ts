/** What a server sent, as far as it can stand in a text. */
export const shown = (value: unknown): string =>
  typeof value === "string" || typeof value === "number" ? String(value) : "";
