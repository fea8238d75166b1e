/** A flag's raw value as on or off; what says neither is the default. */
export function toBool(value: unknown, defaultValue = false): boolean {
  if (typeof value === "boolean" || typeof value === "number") return Boolean(value);
  if (typeof value !== "string") return defaultValue;
  const word = value.trim().toLowerCase();
  return word === "true" || (word !== "false" && defaultValue);
}
