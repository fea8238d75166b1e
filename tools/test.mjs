// npm test: every check that has to pass before a change lands. Its last line sums them up.
import { readFileSync, rmSync } from "node:fs";
import { availableParallelism } from "node:os";
import { join, relative } from "node:path";
import { buildWeb, bundleForPhones } from "./build.mjs";
import { freePort } from "./ports.mjs";
import { cache, root, run } from "./processes.mjs";
import { ensureChromium, install } from "./setup.mjs";

const started = Date.now();
await install();
await ensureChromium();

// Two things go on at a time. Each has half of the machine, so that neither waits for the other in vain.
const workers = Math.max(1, Math.floor(availableParallelism() / 2));

const total = { passed: 0, failed: 0 };
const faults = [];

function report(name, { code, output }, { passed, failed }) {
  // A run can fail as a whole although no single test did: a crash, a file that does not load.
  if (code !== 0 && failed.length === 0) failed.push(name);
  total.passed += passed;
  total.failed += failed.length;
  faults.push(...failed);
  const seconds = Math.round((Date.now() - started) / 1000);
  console.log(
    `${failed.length ? "✗" : "✓"} ${name}: ${passed} passed, ${failed.length} failed (at ${seconds} s)`,
  );
  if (failed.length > 0) console.log(output.trimEnd());
}

/** Reports what passes or fails as a whole. */
async function check(name, running) {
  const result = await running;
  report(name, result, { passed: result.code === 0 ? 1 : 0, failed: [] });
  return result.code === 0;
}

/** What a run has written about its tests; nothing, if it did not get that far. */
function readReport(file) {
  try {
    return JSON.parse(readFileSync(file, "utf8"));
  } catch {
    return undefined;
  }
}

async function vitest(project) {
  const file = join(cache, `${project}.json`);
  rmSync(file, { force: true });
  const reporters = ["--reporter=minimal", "--reporter=json", `--outputFile.json=${file}`];
  const result = await run("vitest", ["run", "--project", project, ...reporters], {
    extraEnv: { VITE_CACHE_DIR: join(cache, `vite-${project}`), VITEST_MAX_WORKERS: workers },
  });
  const tests = (readReport(file)?.testResults ?? []).flatMap(({ name, assertionResults }) =>
    assertionResults.map((test) => ({ ...test, file: relative(root, name) })),
  );
  report(project, result, {
    passed: tests.filter(({ status }) => status === "passed").length,
    failed: tests.filter(({ status }) => status === "failed").map((test) => `${test.file}: ${test.fullName}`),
  });
}

async function journeys() {
  const file = join(cache, "journeys.json");
  rmSync(file, { force: true });
  const result = await run(
    "playwright",
    ["test", "--config", "e2e/playwright.config.ts", "--workers", workers],
    {
      extraEnv: { PLAYWRIGHT_JSON_OUTPUT_NAME: file, E2E_PORT: await freePort() },
    },
  );
  const specs = (readReport(file)?.suites ?? []).flatMap(function specsOf({ specs = [], suites = [] }) {
    return [...specs, ...suites.flatMap(specsOf)];
  });
  const withStatus = (...wanted) =>
    specs.filter(({ tests }) => tests.some(({ status }) => wanted.includes(status)));
  report("journeys", result, {
    passed: withStatus("expected", "flaky").length,
    failed: withStatus("unexpected").map((spec) => `e2e/${spec.file}: ${spec.title}`),
  });
}

await Promise.all([
  (async () => {
    await Promise.all([check("types", run("tsc", ["-p", "."])), check("lint", run("biome", ["check", "."]))]);
    await vitest("logic");
    await vitest("components");
  })(),
  (async () => {
    if (await check("browser build", buildWeb())) await journeys();
    await check("phone bundles", bundleForPhones(join(root, "dist/phones"), workers));
  })(),
]);

if (faults.length > 0) console.log(`\nWhat failed:\n${faults.map((fault) => `  ${fault}`).join("\n")}\n`);
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed === 0 ? 0 : 1);
