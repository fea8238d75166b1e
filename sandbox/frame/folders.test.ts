import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, relative } from "node:path";
import { expect, it, onTestFinished, vi } from "vitest";
import { loadFolder, loadProblems } from "./folders";

it("goes on without a broken file, and says so", async () => {
  const told = vi.spyOn(console, "error").mockImplementation(() => {});
  const folder = mkdtempSync(join(tmpdir(), "quarvel-cards-"));
  onTestFinished(() => {
    rmSync(folder, { recursive: true });
    loadProblems.clear();
  });
  writeFileSync(join(folder, "half.ts"), "export default {");
  writeFileSync(join(folder, "whole.ts"), "export default 1;");

  const loaded = await loadFolder(relative(join(import.meta.dirname, ".."), folder));

  expect([...loaded]).toEqual([["whole", 1]]);
  expect([...loadProblems]).toEqual([expect.stringContaining("half.ts")]);
  expect(told).toHaveBeenCalledWith(expect.stringContaining("half.ts"));
});
