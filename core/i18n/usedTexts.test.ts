import { globSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { getAtPath } from "@quarvel/core/utils/pure";
import { expect, it, vi } from "vitest";
import { i18n } from ".";

// Rooms bring their own texts, so no compiler sees a key that nobody brought, or that two rooms word differently.
const root = join(import.meta.dirname, "../..");
const bundles = import.meta.glob<{ en: object }>(`../../{core,ui,frame,features,app}/**/texts.en.ts`, {
  eager: true,
});
const titles = "/tab-titles/";
const everything = Object.entries(bundles).map(([file, { en }]) => ({ file, en }));

// Short texts stand in the file that hands them over.
const handedOver = vi.spyOn(i18n, "add");
const rooms = import.meta.glob(`../../{core,ui,frame,features,app}/**/{texts,titles}.ts`);
for (const [file, load] of Object.entries(rooms)) {
  handedOver.mockClear();
  await load();
  for (const [{ en }] of handedOver.mock.calls) everything.push({ file, en });
}
const all = everything.filter(({ file }) => !file.includes(titles));

it("knows every text that the app asks for by name", () => {
  const sources = globSync("{core,ui,frame,features,app}/**/*.{ts,tsx}", {
    cwd: root,
    exclude: ["**/node_modules", "**/*.test.*"],
  });
  const missing = sources.flatMap((file) => {
    const source = readFileSync(join(root, file), "utf8");
    // The titles of tabs and shared screens have a lookup of their own.
    const known = source.includes('/tab-titles"') ? everything : all;
    const calls = source.matchAll(/\btranslate(?:<[^(]*>)?\(\s*["']([\w.]+)["']/g);
    return Array.from(calls, ([, key = ""]) => key)
      .filter((key) => !known.some(({ en }) => getAtPath(en, key) !== undefined))
      .map((key) => `${key} in ${file}`);
  });
  expect(missing).toEqual([]);
});

it("has one wording for each key", () => {
  const worded = new Map<string, string>();
  const conflicts: string[] = [];
  const walk = (texts: object, path: string, file: string) => {
    for (const [name, text] of Object.entries(texts)) {
      const key = path + name;
      if (typeof text === "object") walk(text, `${key}.`, file);
      else if (worded.has(key) && worded.get(key) !== text) conflicts.push(`${key} in ${file}`);
      else worded.set(key, text);
    }
  };
  for (const { file, en } of all) walk(en, "", file);
  expect(conflicts).toEqual([]);
});
