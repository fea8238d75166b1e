import { readdirSync } from "node:fs";

/** What could not be loaded. One broken file costs only itself; a test holds that there is none. */
export const loadProblems = new Set<string>();

export function tellLoadProblem(what: string, error: unknown) {
  const problem = `${what}: ${error}`;
  loadProblems.add(problem);
  console.error(`\n!!! The sandbox goes on without ${problem}\n`);
}

/** The default exports of a folder of the sandbox, by the files' names. */
export async function loadFolder<Entry>(folder: string): Promise<Map<string, Entry>> {
  const address = new URL(`../${folder}/`, import.meta.url);
  const files = readdirSync(address).filter((file) => /^[\w-]+\.ts$/.test(file));
  const entries = files.map(async (file): Promise<[string, Entry][]> => {
    try {
      const { default: entry } = await import(new URL(file, address).href);
      if (!entry) throw new Error("It has no default export");
      return [[file.slice(0, -".ts".length), entry]];
    } catch (error) {
      tellLoadProblem(`${folder}/${file}`, error);
      return [];
    }
  });
  return new Map((await Promise.all(entries)).flat());
}
