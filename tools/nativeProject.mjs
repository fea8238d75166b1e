import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { dirname, join, resolve } from "node:path";

/** All that the generated projects are made of. */
const SOURCES = [
  ...["app.json", "app.config.js", "native", "locales", "pictures"].map((name) => join("app", name)),
  "package-lock.json",
];
const SETTINGS = ["BUILD_NUMBER", "GOOGLE_MAPS_API_KEY", "GOOGLE_SERVICES_JSON", "IOS_SIMULATOR"];

function fingerprint(root, settings) {
  const hash = createHash("sha256");
  const visit = (path) => {
    if (!existsSync(path)) return;
    if (!statSync(path).isDirectory()) return hash.update(`${path}\n`).update(readFileSync(path));
    for (const name of readdirSync(path).sort()) visit(join(path, name));
  };
  for (const source of SOURCES) visit(join(root, source));
  for (const name of SETTINGS) hash.update(`${name}=${settings[name] ?? ""}\n`);
  if (settings.GOOGLE_SERVICES_JSON) visit(resolve(settings.INIT_CWD ?? "", settings.GOOGLE_SERVICES_JSON));
  return hash.digest("hex");
}

/**
 * Has a phone's native project generated where there is none, or where anything has changed that it was made of: it
 * takes over nothing by itself. `generate` answers whether it worked.
 */
export async function renewProject(target, { root, settings, generate }) {
  const project = join(root, "app", target);
  // A new installation takes the mark away, as a part of the project is written into a library there.
  const mark = join(root, "node_modules/.native-projects", target);
  const current = fingerprint(root, settings);
  if (existsSync(project)) {
    if (existsSync(mark) && readFileSync(mark, "utf8") === current) return true;
    console.log(`The settings or libraries have changed: app/${target} is generated anew.`);
  }
  rmSync(mark, { force: true });
  rmSync(project, { recursive: true, force: true });
  if (!(await generate())) return false;
  mkdirSync(dirname(mark), { recursive: true });
  writeFileSync(mark, current);
  return true;
}
