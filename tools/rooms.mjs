// What neither compiler nor linter can see: imports that leave a room, features that weigh on the start, names that
// most Macs take for one, what phones lack or leave unsaid, labels that can be blank, and guides that name what is gone.
import { readFileSync } from "node:fs";
import { join, posix } from "node:path";
import { root } from "./processes.mjs";
import { readSources, roomOf } from "./sources.mjs";

const sources = readSources();

const RELATIVE_PATHS = /(?:\bfrom |\bimport\(|^import )"(\.[^"]*)"/gm;
const STATIC_IMPORTS = /^(?:import|export) (?:([\w\s{},*$]*?) from )?"([^"]+)"/gm;
const ONLY_TYPES = /^type |^\{\s*(type \w+( as \w+)?,?\s*)+\}$/;

/** The rooms of `app/` are one piece, and tests may borrow the sandbox's data. */
function climbsOut(file) {
  const room = roomOf(file);
  if (!room || file.startsWith("app/")) return [];
  return [...sources.get(file).matchAll(RELATIVE_PATHS)].flatMap(([, path]) => {
    const target = posix.join(posix.dirname(file), path);
    const isBorrowed = target.startsWith("sandbox/") && /\.(test|look)\.tsx?$|\/testing\b/.test(file);
    if (`${target}/`.startsWith(`${room}/`) || isBorrowed || target.endsWith("/package.json")) return [];
    return `${file}: "${path}" leaves the room ${room}. Import the other room as "@quarvel/…".`;
  });
}

/** The files of features that are loaded together with this one. */
function loadedWith(file) {
  return [...sources.get(file).matchAll(STATIC_IMPORTS)].flatMap(([, names = "", path]) => {
    if (ONLY_TYPES.test(names)) return [];
    const target = path.startsWith(".")
      ? posix.join(posix.dirname(file), path)
      : path.replace("@quarvel/", "");
    if (!target.startsWith("features/")) return [];
    const endings = ["", ".ts", ".tsx", ".web.ts", ".web.tsx", "/index.ts"];
    return endings.map((ending) => target + ending).filter((found) => sources.has(found));
  });
}

function weightOf(file) {
  if (/Screen(\.web)?\.tsx$|\/screens\/.*\.tsx$/.test(file)) return "a screen";
  if (file.endsWith("/texts.ts")) return "a room's texts";
  const makesState = /\b(createApi|createQueryApi|injectEndpoints|createSlice|registerQueryService)\(/.test(
    sources.get(file),
  );
  return makesState || file.endsWith("/state.ts") ? "a slice or query service" : undefined;
}

function weighsOnStart(module) {
  const ways = new Map([[module, []]]);
  const faults = [];
  for (const [file, way] of ways) {
    const weight = weightOf(file);
    if (weight) faults.push(`${module}: reaches ${weight} without import(): ${way.join(" → ") || "itself"}`);
    else for (const next of loadedWith(file)) if (!ways.has(next)) ways.set(next, [...way, next]);
  }
  return faults;
}

/** Files that are imported by names which differ in upper and lower case alone. */
function sameOnMacs(files) {
  const names = new Map();
  return files.flatMap((file) => {
    const name = file.replace(/(\.web)?\.tsx?$/, "");
    const other = names.get(name.toLowerCase());
    names.set(name.toLowerCase(), name);
    if (!other || other === name) return [];
    return `${file}: most Macs take its name for that of ${other}. Rename one of them.`;
  });
}

/** `e2e/phones/rig/engine.ts` has them all; these are the likely ones, also where no test comes by. */
const MISSING_ON_PHONES = [
  /\.toSorted\(/g,
  /\b(?:Object|Map)\.groupBy\(/g,
  /\bArray\.fromAsync\(/g,
  /\bIntl\.(?:DisplayNames|DurationFormat|ListFormat|Locale|PluralRules|RelativeTimeFormat|Segmenter)\b/g,
  /\.(?:values|keys|entries)\(\)\.(?:map|filter|take|drop|flatMap|reduce|toArray|forEach|some|every|find)\(/g,
];

function missingOnPhones(file) {
  if (/\.(web|test|look)\.tsx?$/.test(file)) return [];
  const found = MISSING_ON_PHONES.flatMap((name) => sources.get(file).match(name) ?? []);
  return found.map((name) => `${file}: phones have no "${name.replace(/\($/, "")}".`);
}

/** Phones don't say what has such a role; `Spoken` and what is made of it is said everywhere. */
const muteOnPhones = (file) =>
  [...sources.get(file).matchAll(/\b(?:r|accessibilityR)ole="(?:alert|status)"/g)].map(
    ([role]) =>
      `${file}: phones don't say ${role}. Take SpokenText, Spoken, or an InlineMessage that isSpoken.`,
  );

/** An empty label of the server's leaves a button without a word. */
const mayBeBlank = (file) =>
  [...sources.get(file).matchAll(/\?\? (text|translate|title)\(/g)].map(
    ([, name]) => `${file}: "" counts as a text before "?? ${name}(". Write "||".`,
  );

/** What the guides name in backticks stands somewhere in the code, whole or as a part of a longer name. */
function namedInVain() {
  const others = readSources(["sandbox", "testing", "e2e", "tools", "app"], /\.(tsx?|m?js|json)$/);
  const code = [...sources, ...others].flat().join("\n").toLowerCase();
  return ["docs/map.md", "docs/carrier.md"].flatMap((guide) => {
    const names = readFileSync(join(root, guide), "utf8").match(/(?<!`)`[^`\n]+`/g) ?? [];
    const isGone = (word) => !code.includes(word.toLowerCase());
    return [...new Set(names)]
      .filter((name) => name.match(/[a-z_$][\w$]*/gi)?.some(isGone))
      .map((name) => `${guide}: nothing in the code has the name ${name}.`);
  });
}

const files = [...sources.keys()];
const modules = files.filter((file) => /^features\/.*\/module\.ts$/.test(file));
const faults = [
  ...files.flatMap(climbsOut),
  ...modules.flatMap(weighsOnStart),
  ...sameOnMacs(files),
  ...files.flatMap(missingOnPhones),
  ...files.flatMap(muteOnPhones),
  ...files.flatMap(mayBeBlank),
  ...namedInVain(),
];
for (const fault of faults) console.log(fault);
process.exitCode = faults.length > 0 ? 1 : 0;
