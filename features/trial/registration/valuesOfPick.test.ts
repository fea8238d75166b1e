/*
 * Pins what a picked address does to the unit field, by its three outcomes: the address's own
 * unit, undefined or an empty string.
 */
import { expect, it } from "vitest";
import { valuesOfPick } from "./valuesOfPick";

const elm = {
  addressLine1: "5 Elm Street",
  addressLine2: "Apt 2",
  city: "Austin",
  state: "TX",
  zip: "78704",
};
const oak = { addressLine1: "7 Oak Road", city: "Austin", state: "TX", zip: "78704" };

it.each([
  { when: "takes the unit of the address", pick: elm, unit: "", last: undefined, becomes: "Apt 2" },
  { when: "leaves a typed unit alone", pick: oak, unit: "4B", last: elm, becomes: undefined },
  { when: "clears the unit of the address before", pick: oak, unit: "Apt 2", last: elm, becomes: "" },
])("a picked address $when", ({ pick, unit, last, becomes }) => {
  expect(valuesOfPick(pick, unit, last)).toMatchObject({
    addressLine1: pick.addressLine1,
    addressLine2: becomes,
  });
});
