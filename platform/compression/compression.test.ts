/*
 * Packs a text and unpacks it with both Node's zlib and the module's own reader.
 */
import { gunzipSync } from "node:zlib";
import { expect, it } from "vitest";
import { gunzipBase64, gzipBase64 } from ".";

it("writes what any gzip reader understands", () => {
  // Accents and the emoji take several bytes each in UTF-8; the numbers add over 200,000
  // characters.
  const text = JSON.stringify({ name: "José Núñez 📱", lines: Array.from({ length: 40_000 }, (_, i) => i) });
  const packed = gzipBase64(text);
  expect(gunzipSync(Buffer.from(packed, "base64")).toString("utf8")).toBe(text);
  expect(gunzipBase64(packed)).toBe(text);
});
