/*
 * Checks the two pure functions behind the catalogue page: the grouping of devices under headings,
 * and the choice of the brand entry to begin with.
 */
import { expect, it } from "vitest";
import { type CatalogueDevice, computeActiveIndex, createSections } from "./catalogue";

const partitions = ["A", "B", "C"].map((partitionId) => ({ partitionId, partitionContent: partitionId }));
const device = (productId: string, partitionId?: string): CatalogueDevice => ({
  productId,
  partition: { partitionId },
});

it("lists each device under its heading, and no heading without devices", () => {
  // Device 3 names a partition that is not listed and device 4 names none, so both drop out.
  // Headings follow the partitions, not the devices: A precedes C although device 1 is in C.
  const devices = [device("1", "C"), device("2", "A"), device("3", "D"), device("4"), device("5", "C")];
  const sections = createSections({ partitions }, devices);
  expect(sections.map(({ title, data }) => [title, ...data.map(({ productId }) => productId)])).toEqual([
    ["A", "2"],
    ["C", "1", "5"],
  ]);
  expect(createSections({}, devices)).toEqual([]);
});

it.each([
  { brand: "lumo", index: 1 },
  { brand: "Kestrel", index: 2 },
  { brand: "Kestrel", names: ["All", "Lumo"], index: 0 },
  { brand: undefined, fallback: 2, index: 2 },
  { brand: undefined, index: 0 },
])(
  "begins with entry $index for the brand $brand",
  ({ brand, names = ["All", "Lumo", "Other"], ...rest }) => {
    // Without an "Other" entry the search for Kestrel gives -1, which is raised to 0.
    const entries = names.map((name) => ({ name }));
    expect(computeActiveIndex(entries, brand, rest.fallback)).toBe(rest.index);
  },
);
