/*
 * Runs one sample reader over right and wrong data, and pins down the exact wording, paths and
 * order of the faults. An empty `faults` marks data that must pass.
 */
import { expect, it } from "vitest";
import { checker, flag, listOf, number, oneOf, optional, record, text } from ".";

const readPlan = checker(
  "Plan",
  record({
    name: text,
    price: number,
    kind: oneOf("unlimited", "byTheGig"),
    isShared: optional(flag),
    lines: listOf(record({ ctn: text })),
  }),
);
/**
 * Leaves out the optional `isShared` and carries a `pin` that the reader does not name, so the
 * valid case covers both.
 */
const plan = { name: "Starter", price: 65, kind: "unlimited", lines: [{ ctn: "5550100142", pin: "1234" }] };

it.each([
  { what: "a whole record, with fields that nobody asked for", data: { ...plan, extra: null }, faults: "" },
  { what: "no record", data: "1234", faults: "Plan should be a record" },
  { what: "a price as a text", data: { ...plan, price: "1234" }, faults: "Plan.price should be a number" },
  {
    what: "several mistakes, one of them deep inside",
    data: { ...plan, kind: "1234", isShared: 1, lines: [...plan.lines, { pin: "1234" }] },
    faults:
      "Plan.kind should be one of unlimited, byTheGig, Plan.isShared should be true or false, Plan.lines[1].ctn should be a text",
  },
])("reads $what, and tells no value", ({ data, faults }) => {
  // Given an Error, `toThrow` compares the whole message, where a string would only have to occur
  // in it; an extra fault or a value such as "1234" in the text fails the test.
  if (faults) expect(() => readPlan(data)).toThrow(new Error(faults));
  else expect(readPlan(data)).toBe(data);
});
