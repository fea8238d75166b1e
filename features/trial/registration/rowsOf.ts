import type { RegistrationField } from "@quarvel/features/trial/names";

/** Two half fields in succession share a row. */
export function rowsOf(fields: readonly RegistrationField[]): RegistrationField[][] {
  const rows: RegistrationField[][] = [];
  for (const field of fields) {
    const last = rows.at(-1);
    if (field.isHalf && last?.length === 1 && last[0]?.isHalf) last.push(field);
    else rows.push([field]);
  }
  return rows;
}
