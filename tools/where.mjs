// npm run where Button useColors: the rooms that export these names; if none does, names that contain them.
// npm run where: every name that several rooms export.
import { readSources } from "./sources.mjs";

const LISTS = /^export (?:type )?\{([^}]*)\}/gm;
const DECLARATIONS = /^export (?:const|(?:async )?function|class|interface|type) (\w+)/gm;

function exportsOf(index) {
  const code = index.replace(/\/\*.*?\*\/|\/\/[^\n]*/gs, "");
  const listed = [...code.matchAll(LISTS)].flatMap(([, list]) => list.match(/\w+(?=\s*(,|$))/g) ?? []);
  return new Set([...listed, ...Array.from(code.matchAll(DECLARATIONS), ([, name]) => name)]);
}

const sources = readSources();

// Tests and sheets show a piece, but put it on no page.
const pages = [...sources].filter(([file]) => !/\.(test|look|samples)\.tsx?$/.test(file));
const isUsed = (room) =>
  pages.some(([file, code]) => !file.startsWith(`${room}/`) && code.includes(`"@quarvel/${room}"`));

const roomsByName = new Map();
for (const [file, code] of sources) {
  if (!file.endsWith("/index.ts")) continue;
  const room = `@quarvel/${file.replace("/index.ts", "")}`;
  for (const name of exportsOf(code)) roomsByName.set(name, [...(roomsByName.get(name) ?? []), room]);
}

const names = [...roomsByName.keys()].sort();
const described = (room) => {
  const isIdle = room.startsWith("@quarvel/ui/") && !isUsed(room.replace("@quarvel/", ""));
  return isIdle ? `${room} (no page uses it)` : room;
};
const show = (name) => console.log(`${name}  ${roomsByName.get(name).map(described).join("  ")}`);

const asked = process.argv.slice(2);
if (asked.length === 0) names.filter((name) => roomsByName.get(name).length > 1).forEach(show);
for (const word of asked) {
  const like = names.filter((name) => name.toLowerCase().includes(word.toLowerCase()));
  if (like.length === 0) console.log(`No room exports ${word}.`);
  (roomsByName.has(word) ? [word] : like).forEach(show);
}
