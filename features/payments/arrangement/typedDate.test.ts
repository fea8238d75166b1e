/*
 * Checks how a typed date is read and how it is shown while being typed, with today passed in so
 * that results don't depend on the clock.
 */
import { expect, it } from "vitest";
import { formatTypedDate, readTypedDate } from "./typedDate";

// 2027 is no leap year and 2028 is, so 29 February fails in one and passes in the other.
it.each([
  ["", "fieldRequiredText"],
  ["02/30/2027", "invalidDateText"],
  ["02/29/2027", "invalidDateText"],
  ["13/01/2027", "invalidDateText"],
  ["03/01/2127", "invalidDateText"],
  ["3/1/27", "invalidDateText"],
  ["02/10/2027", "selectDateText"],
  ["02/11/2027", "2027-02-11"],
  ["3/15/2027", "2027-03-15"],
  ["02/29/2028", "2028-02-29"],
])("on 10 February 2027, %j gives %s", (typed, expected) => {
  const { day, problem } = readTypedDate(typed, "2027-02-10");
  expect(day ?? problem).toBe(expected);
});

it.each([
  ["03152027", "03/15/2027"],
  ["031", "03/1"],
  ["03/152", "03/15/2"],
  ["03", "03"],
  ["1/5/2027", "1/5/2027"],
])("typing %j shows %j", (typed, shown) => expect(formatTypedDate(typed)).toBe(shown));
