/*
 * Runs one table of typed texts through the check, covering real and impossible calendar days, the
 * strict two-digit format and blank input.
 */
import { expect, it } from "vitest";
import { checkExpirationDate } from "./expirationDate";

it.each([
  { typed: "02/29/2024", day: "2024-02-29", error: "" },
  { typed: "02/29/2023", error: "Invalid date." },
  { typed: "04/31/2027", error: "Invalid date." },
  { typed: "2/9/2024", error: "Invalid date format. Use MM/DD/YYYY." },
  { typed: "13/01/2024", error: "Invalid date format. Use MM/DD/YYYY." },
  { typed: " 01/01/2024", error: "Invalid date format. Use MM/DD/YYYY." },
  { typed: "  ", error: "This field is required." },
])("“$typed” is $day $error", ({ typed, day, error }) => {
  // Refused rows name no day, so it is undefined here, as in the result.
  expect(checkExpirationDate(typed)).toEqual({ error, day });
});
