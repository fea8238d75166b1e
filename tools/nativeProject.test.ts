/*
 * Checks when `renewProject` generates a project anew and when it leaves it alone. Each test has
 * its own temporary home, where `beforeEach` has already generated the project once, so that only
 * what the test itself changes can call for another. `run` hands in a `generate` that writes one
 * file and notes that it was called.
 */
import { cpSync, existsSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { renewProject } from "./nativeProject.mjs";
import { root } from "./processes.mjs";

let home: string;
/**
 * The ".." after the file's name leads to its folder, which is made first.
 */
const write = (name: string, text = "") => {
  mkdirSync(join(home, name, ".."), { recursive: true });
  writeFileSync(join(home, name), text);
};
/**
 * The relative file name is resolved against `INIT_CWD`, which `run` sets to the temporary home.
 */
const settings = { GOOGLE_MAPS_API_KEY: "key", GOOGLE_SERVICES_JSON: "services.json" };

/** Runs the command once, and says whether it generated the project. */
async function run(given: Record<string, string> = {}, works = true) {
  let hasGenerated = false;
  await renewProject("android", {
    root: home,
    settings: { INIT_CWD: home, ...settings, ...given },
    generate: async () => {
      // The old project must be gone before a new one is written.
      expect(existsSync(join(home, "app/android"))).toBe(false);
      hasGenerated = true;
      write("app/android/build.gradle");
      return works;
    },
  });
  return hasGenerated;
}

beforeEach(async () => {
  vi.spyOn(console, "log").mockReturnValue();
  home = mkdtempSync(join(tmpdir(), "native-project-"));
  for (const name of ["app/app.config.js", "app/native"])
    cpSync(join(root, name), join(home, name), { recursive: true });
  write("services.json", "{}");
  expect(await run()).toBe(true);
  // Without this, a case could pass merely because the project is generated on each run.
  expect(await run()).toBe(false);
});
afterEach(() => rmSync(home, { recursive: true, force: true }));

it.each([
  { after: "another map key", change: () => ({ GOOGLE_MAPS_API_KEY: "another" }) },
  { after: "another build number", change: () => ({ BUILD_NUMBER: "42" }) },
  { after: "another content of Google's file", change: () => write("services.json", "{ }") },
  { after: "a change of what the plugins write", change: () => write("app/native/mainActivity.js") },
  // What Android's web views may do is written into a library.
  { after: "a new installation", change: () => rmSync(join(home, "node_modules"), { recursive: true }) },
])("a native project is generated anew after $after, and once", async ({ change }) => {
  // A change answers new settings, or nothing if it touched files. Both runs get the same
  // settings, so the second finds its mark matching.
  const given = change() ?? {};
  expect(await run(given)).toBe(true);
  expect(await run(given)).toBe(false);
});

it("half a project is never taken for a whole one", async () => {
  // `generate` was called, though it answered false and left a file behind. The next run returns
  // to the first settings, so a mark left from `beforeEach` would match and pass the half project
  // off as whole.
  expect(await run({ BUILD_NUMBER: "42" }, false)).toBe(true);
  expect(await run()).toBe(true);
});
