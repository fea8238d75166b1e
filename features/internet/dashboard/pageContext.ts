/** What the dashboard's cards share: those of its parameters that say something. */
export function pageContextOf({ planName, accountNumber, address }: Record<string, unknown> = {}) {
  const context = { planName, accountNumber, lineNumber: accountNumber, address };
  const given = Object.entries(context).filter(([, value]) => typeof value === "string" && value);
  return Object.fromEntries(given) as Partial<Record<keyof typeof context, string>>;
}
