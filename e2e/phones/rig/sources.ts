import { globSync, readFileSync } from "node:fs";
import { join } from "node:path";

export const root = join(__dirname, "../../..");

/** The folders or names that this run is limited to; none for a whole run. */
export const only: string[] = process.env.PHONE_ONLY?.split(",").filter(Boolean) ?? [];

export const findSources = (name: string) =>
  globSync(`{ui,frame,features,app}/**/${name}`, { cwd: root })
    .map((file) => file.replaceAll("\\", "/"))
    .sort();

export const readSource = (file: string) => readFileSync(join(root, file), "utf8");

export const isWanted = (name: string) => only.length === 0 || only.some((part) => name.includes(part));
