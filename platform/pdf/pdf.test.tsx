/*
 * Checks the browser route from HTML to PDF by reading the file's bytes back as text.
 */
import { expect, it } from "vitest";
import { pdfFromHtml } from ".";

it("puts a long page on several sheets that a reader can find", async () => {
  const uri = await pdfFromHtml(
    "<body style='margin: 0'><div style='height: 1500px'>Bill</div></body>",
    "bill.pdf",
  );
  // Latin-1 gives one character per byte, so byte offsets in the file work as string positions.
  const text = new TextDecoder("latin1").decode(await (await fetch(uri)).arrayBuffer());
  expect(text).toContain("/Count 2");
  const table = Number(/startxref\n(\d+)/.exec(text)?.[1]);
  expect(text.slice(table, table + 4)).toBe("xref");
  const firstObject = Number(text.slice(table).split("\n")[3]?.slice(0, 10));
  expect(text.slice(firstObject, firstObject + 7)).toBe("1 0 obj");
});
