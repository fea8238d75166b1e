const FORMAT = /^(0[1-9]|1[0-2])\/(0[1-9]|[12]\d|3[01])\/(\d{4})$/;

type Checked = { error: ""; day: string } | { error: string; day: undefined };

/** Reads "MM/DD/YYYY"; the day comes back as the trial's record has it, "2027-03-10". */
export function checkExpirationDate(typed: string): Checked {
  if (!typed.trim()) return { error: "This field is required.", day: undefined };
  const [, month, date, year] = FORMAT.exec(typed) ?? [];
  if (!year) return { error: "Invalid date format. Use MM/DD/YYYY.", day: undefined };
  const day = `${year}-${month}-${date}`;
  // 31 April would roll over into May.
  const isReal = new Date(`${day}T00:00:00Z`).getUTCDate() === Number(date);
  return isReal ? { error: "", day } : { error: "Invalid date.", day: undefined };
}
