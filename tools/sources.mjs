// The app's files, and the rooms that they lie in.
import { existsSync, readdirSync, readFileSync } from "node:fs";
import { join, posix } from "node:path";
import { root } from "./processes.mjs";

export const FLOORS = ["platform", "core", "ui", "frame", "features", "app"];

function filesIn(folder, kind) {
  return readdirSync(join(root, folder), { withFileTypes: true }).flatMap((entry) => {
    if (entry.name === "node_modules" || entry.name.startsWith(".")) return [];
    const path = `${folder}/${entry.name}`;
    if (entry.isDirectory()) return filesIn(path, kind);
    return kind.test(path) ? path : [];
  });
}

/** Every source by its path from the root, with its text. */
export const readSources = (folders = FLOORS, kind = /\.tsx?$/) =>
  new Map(
    folders
      .flatMap((folder) => filesIn(folder, kind))
      .map((file) => [file, readFileSync(join(root, file), "utf8")]),
  );

/** The nearest folder with a door; none for a file that lies loose on its floor. */
export function roomOf(file) {
  const folder = posix.dirname(file);
  if (!folder.includes("/")) return undefined;
  const hasDoor = ["index.ts", "module.ts"].some((door) => existsSync(join(root, folder, door)));
  return hasDoor ? folder : roomOf(folder);
}
