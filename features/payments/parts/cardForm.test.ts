import { isAmexCard } from "@quarvel/core/utils/pure";
import { expect, it } from "vitest";
import { formatExpiry } from "./cardForm";

it.each([
  ["12", "12"],
  ["12/", "12"],
  ["122", "12/2"],
  ["12/2031", "12/2031"],
  ["1 2a203199", "12/2031"],
])("the expiry %s reads %s", (typed, shown) => expect(formatExpiry(typed)).toBe(shown));

it("cuts a short expiry after two digits of its year", () => expect(formatExpiry("12319", 2)).toBe("12/31"));

it.each([
  ["3 782 8224", true],
  ["3400", true],
  ["3530", false],
  ["4347", false],
])("%s is an American Express card: %s", (number, isAmex) => expect(isAmexCard(number)).toBe(isAmex));
