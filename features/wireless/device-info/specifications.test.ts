/*
 * Checks that a variant's codes go into the right entries of a specification list, and that an
 * eSIM is recognised whatever its case.
 */
import { expect, it } from "vitest";
import { getUpdatedDeviceSpecification, isCompatibleSimIncludeESim } from "./specifications";

const [UPC, SKU] = ["id:putUpcHere", "id:putBillCodeHere"];
/**
 * Object.entries keeps the order of these keys, which matters because the tested function picks a
 * section by its first entry.
 */
const section = (entries: Record<string, string | number | undefined>) => ({
  accordionData: Object.entries(entries).map(([key, value = ""]) => ({ key, value })),
});

it.each([
  { when: "both are open", given: { UPC, SKU }, filled: { UPC: "id:400", SKU: "id:67A" } },
  { when: "one has two colons", given: { SKU, UPC: "a:b:c" }, filled: { SKU: "id:67A", UPC: "a:b:c" } },
  { when: "one is a number", given: { UPC, SKU: 67 }, filled: { UPC: "id:400", SKU: 67 } },
  { when: "the section begins otherwise", given: { Maker: "Lumo", UPC }, filled: { Maker: "Lumo", UPC } },
])("a variant's codes in the specifications when $when", ({ given, filled }) => {
  // The empty first section checks that one without accordionData is passed over.
  const specifications = [{}, section(given)];
  expect(getUpdatedDeviceSpecification(specifications, "67A", "400")).toEqual([{}, section(filled)]);
  // The input must stay as it was: the codes go into copies.
  expect(specifications[1]).toEqual(section(given));
});

it("finds an eSIM in any spelling, and none where no SIM is named", () => {
  const devices = [{ compatibleSimTypes: ["Nano", "ESIM"] }, { compatibleSimTypes: ["Nano"] }, {}];
  expect(devices.map(isCompatibleSimIncludeESim)).toEqual([true, false, false]);
});
