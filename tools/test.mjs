// npm test: every check that has to pass before a change lands. Its last line sums them up.
import { readFileSync, rmSync } from "node:fs";
import { join } from "node:path";
import { buildWeb, bundleForPhones } from "./build.mjs";
import { cache, ensureChromium, install, root, run } from "./setup.mjs";

const started = Date.now();
install();
ensureChromium();

const total = { passed: 0, failed: 0 };

function report(
  name,
  { code, output },
  { passed, failed } = { passed: code === 0 ? 1 : 0, failed: code === 0 ? 0 : 1 },
) {
  // A run can fail as a whole although no single test did: a crash, a file that does not load.
  const faults = code !== 0 && failed === 0 ? 1 : failed;
  total.passed += passed;
  total.failed += faults;
  const seconds = Math.round((Date.now() - started) / 1000);
  console.log(`${faults === 0 ? "✓" : "✗"} ${name}: ${passed} passed, ${faults} failed (at ${seconds} s)`);
  if (faults > 0) console.log(output);
}

function readJson(file) {
  try {
    return JSON.parse(readFileSync(file, "utf8"));
  } catch {
    return undefined;
  }
}

async function vitest(project) {
  const file = join(cache, `${project}.json`);
  rmSync(file, { force: true });
  const result = await run(
    "vitest",
    ["run", "--project", project, "--reporter=default", "--reporter=json", `--outputFile.json=${file}`],
    {
      extraEnv: { VITE_CACHE_DIR: join(cache, `vite-${project}`) },
    },
  );
  const counts = readJson(file);
  report(project, result, { passed: counts?.numPassedTests ?? 0, failed: counts?.numFailedTests ?? 0 });
}

async function journeys() {
  const build = await buildWeb();
  report("browser build", build);
  if (build.code !== 0) return;
  const file = join(cache, "journeys.json");
  rmSync(file, { force: true });
  const result = await run("playwright", ["test", "--config", "e2e/playwright.config.ts"], {
    extraEnv: { PLAYWRIGHT_JSON_OUTPUT_NAME: file },
  });
  const stats = readJson(file)?.stats;
  report("journeys", result, {
    passed: (stats?.expected ?? 0) + (stats?.flaky ?? 0),
    failed: stats?.unexpected ?? 0,
  });
}

async function quick() {
  const [types, lint] = await Promise.all([run("tsc", ["-p", "."]), run("biome", ["check", "."])]);
  report("types", types);
  report("lint", lint);
}

// What needs the browser build and what needs the processor most go on beside each other.
await Promise.all([
  quick()
    .then(() => vitest("logic"))
    .then(() => vitest("components")),
  journeys().then(async () => report("phone bundles", await bundleForPhones(join(root, "dist/phones")))),
]);

console.log(`${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed === 0 ? 0 : 1);
