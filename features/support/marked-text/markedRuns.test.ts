/*
 * Checks how markedRuns cuts a text, with each run written as "kind:text" for comparison.
 */
import { expect, it } from "vitest";
import { markedRuns } from "./markedRuns";

// Markers with blanks inside them stay plain text, and a number within a bold span splits it in
// two.
it.each([
  {
    text: "Call [[611]] or [[800-555-0100]].",
    runs: ["plain:Call ", "phone:611", "plain: or ", "phone:800-555-0100", "plain:."],
  },
  { text: "Plan **B** it is", runs: ["plain:Plan ", "bold:B", "plain: it is"] },
  { text: "2 ** 3 ** 4", runs: ["plain:2 ** 3 ** 4"] },
  { text: "**Dial [[611]] now**", runs: ["bold:Dial ", "phone:611", "bold: now"] },
])("$text", ({ text, runs }) => {
  expect(markedRuns(text).map((run) => `${run.kind}:${run.text}`)).toEqual(runs);
});
