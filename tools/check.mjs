// npm run check [folder]: types, lint and the rules of the rooms, of everything or of one folder.
import { run } from "./processes.mjs";
import { install } from "./setup.mjs";

await install();
const folder = process.argv[2]?.replace(/^\.\//, "").replace(/\/$/, "");

const [types, rooms, lint] = await Promise.all([
  // It remembers what it found, and looks again only at what a change can have broken.
  run("tsc", ["-p", ".", "--pretty", "false", "--incremental", "--tsBuildInfoFile", ".cache/types.json"]),
  run("node", ["tools/rooms.mjs"]),
  run("biome", ["check", "--colors=off", folder ?? "."]),
]);

// Types are always checked as a whole, since one folder's change can break another; a folder shows its own faults.
const faults = (types.output + rooms.output)
  .trimEnd()
  .split(/\n(?=\S)/)
  .filter((fault) => fault && (!folder || fault.startsWith(`${folder}/`)));
if (faults.length > 0) console.log(faults.join("\n"));
if (lint.code !== 0) console.log(lint.output);

const isClean = faults.length === 0 && lint.code === 0;
console.log(isClean ? "Types and lint are clean." : "Types or lint have something to say.");
process.exit(isClean ? 0 : 1);
