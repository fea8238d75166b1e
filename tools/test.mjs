// npm test: every check that has to pass before a change lands. Its last line sums them up.
// npm test -- features/cart e2e/cart.spec.ts: only the tests and journeys there, while others run theirs.
// With --phones, their sheets and screens are also drawn as iOS and Android do.
import { existsSync, readdirSync, readFileSync, rmSync, statSync } from "node:fs";
import { availableParallelism } from "node:os";
import { join, relative, resolve } from "node:path";
import { buildWeb, bundleForPhones } from "./build.mjs";
import { lane } from "./lane.mjs";
import { freePort } from "./ports.mjs";
import { readArguments, root, run, stop } from "./processes.mjs";
import { withProgress } from "./progress.mjs";
import { ensureChromium, install } from "./setup.mjs";

const { values: options, positionals } = readArguments({
  title: { type: "string", short: "t" },
  phones: { type: "boolean" },
});
const paths = positionals.map((path) => relative(root, resolve(path)).replaceAll("\\", "/"));
const isWhole = paths.length === 0;
for (const path of paths) if (!existsSync(join(root, path))) stop(`There is no ${path}.`);

const started = Date.now();
await install();
await ensureChromium();

// The whole run does two things at a time, each with half of the machine. A folder's run leaves room for others.
const workers = isWhole ? Math.max(1, Math.floor(availableParallelism() / 2)) : 2;
// Tests in a browser spend a third of their time waiting for what moves or is under way.
const browsers = isWhole ? Math.floor(workers * 1.5) : workers;
const JOURNEY_SHARES = 4;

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

const readReport = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, "utf8")) : {});

/** Runs tests that write a report, and reads it; there is none if they did not get that far. */
async function withReport(name, start) {
  const file = join(lane.cache, `${name}.json`);
  const { numTotalTests: expected } = isWhole ? readReport(file) : {};
  rmSync(file, { force: true });
  const result = await withProgress(name, { file: `${file}.progress`, expected }, (counting) =>
    start(file, counting),
  );
  return [result, readReport(file)];
}

/** Vitest and Jest write their reports alike. */
function outcomeOf({ testResults = [] }) {
  const tests = testResults.flatMap(({ name, assertionResults }) =>
    assertionResults.map((test) => ({ ...test, file: relative(root, name) })),
  );
  return {
    passed: tests.filter(({ status }) => status === "passed").length,
    failed: tests.filter(({ status }) => status === "failed").map((test) => `${test.file}: ${test.fullName}`),
  };
}

async function vitest(project, files = [], titles = options.title) {
  const title = titles ? ["--testNamePattern", titles] : [];
  const [result, written] = await withReport(project, (file, { reporter, extraEnv }) => {
    const reporters = ["--reporter=minimal", "--reporter=json", `--outputFile.json=${file}`, ...reporter];
    return run("vitest", ["run", "--project", project, ...reporters, ...title, ...files], {
      extraEnv: {
        ...extraEnv,
        LANE: lane.number,
        VITEST_MAX_WORKERS: project === "components" ? browsers : workers,
        NO_COLOR: "1",
      },
    });
  });
  report(project, result, outcomeOf(written));
}

/** It names its reporters otherwise, and drops its own for them. */
const forJest = ([, file]) => (file ? ["--reporters", "default", "--reporters", file] : []);

/** The app as iOS and Android run it. */
async function phones() {
  const title = options.title ? ["--testNamePattern", options.title] : [];
  const [result, written] = await withReport("phones", (file, { reporter, extraEnv }) =>
    run("jest", ["--maxWorkers", workers, "--json", "--outputFile", file, ...title, ...forJest(reporter)], {
      extraEnv: { ...extraEnv, PHONE_ONLY: paths.join(",") },
    }),
  );
  report("phones", result, outcomeOf(written));
}

let build;
const isBuilt = () => (build ??= check("browser build", buildWeb()));

async function journeys(name, choice, titles = options.title) {
  if (!(await isBuilt())) return;
  const title = titles ? ["--grep", titles] : [];
  const folder = name.replaceAll(" ", "-");
  const [result, { suites = [] }] = await withReport(folder, async (file, { extraEnv }) =>
    run(
      "playwright",
      ["test", "--config", "e2e/playwright.config.ts", "--workers", browsers, ...title, ...choice],
      {
        extraEnv: {
          ...extraEnv,
          PLAYWRIGHT_JSON_OUTPUT_NAME: file,
          E2E_PORT: await freePort(),
          E2E_OUTPUT: join(lane.cache, folder),
          WEB_FOLDER: lane.web,
        },
      },
    ),
  );
  const specs = suites.flatMap(function specsOf({ specs = [], suites = [] }) {
    return [...specs, ...suites.flatMap(specsOf)];
  });
  const withStatus = (...wanted) =>
    specs.filter(({ tests }) => tests.some(({ status }) => wanted.includes(status)));
  report(name, result, {
    passed: withStatus("expected", "flaky").length,
    failed: withStatus("unexpected").map((spec) => `e2e/${spec.file}: ${spec.title}`),
  });
}

let bundles;

/** The journeys come last and in shares, so that neither half of the machine is idle for long at the end. */
const allJobs = () => [
  () => vitest("components"),
  async () => {
    const [areTypesRight] = await Promise.all([
      check("types", run("tsc", ["-p", "."])),
      check("lint", run("biome", ["check", "."])),
      check("rooms", run("node", ["tools/rooms.mjs"])),
    ]);
    // They mostly use one core, for minutes: nobody waits for them before the end.
    if (areTypesRight) bundles = check("phone bundles", bundleForPhones(join(root, "dist/phones"), 2));
  },
  () => Promise.all([isBuilt(), vitest("logic")]),
  phones,
  ...Array.from({ length: JOURNEY_SHARES }, (_, index) => {
    const share = index + 1;
    return () => journeys(`journeys ${share} of ${JOURNEY_SHARES}`, [`--shard=${share}/${JOURNEY_SHARES}`]);
  }),
];

/** Starts only what has tests under the paths: a browser or a build that nobody needs is most of a short run. */
function jobsOfPaths() {
  const files = paths.flatMap((path) =>
    statSync(join(root, path)).isDirectory()
      ? readdirSync(join(root, path), { recursive: true, encoding: "utf8" }).map((file) => join(path, file))
      : path,
  );
  const job = (ending, start) => {
    const found = files.filter((file) => file.endsWith(ending) && !file.includes("node_modules"));
    return found.length > 0 ? () => start(found) : [];
  };
  return [
    job(".test.tsx", (found) => vitest("components", found)),
    job(".test.ts", (found) => vitest("logic", found)),
    job(".spec.ts", (found) => journeys("journeys", found)),
    options.phones || files.some((file) => file.endsWith(".phone.tsx")) ? phones : [],
  ].flat();
}

/** More than these did not fail because the machine was busy. */
const MOST_SECOND_CHANCES = 10;

/**
 * Of thousands of tests that share a machine, one or the other misses its time. Such a test gets a second chance when
 * all else is done, and is named: one that is in this list often is itself at fault.
 */
async function giveSecondChance() {
  const failed = faults.map(
    (fault) => /^(?<file>\S+?(?<ending>\.test\.tsx?|\.spec\.ts)): (?<title>.*)$/s.exec(fault)?.groups,
  );
  if (failed.length === 0 || failed.length > MOST_SECOND_CHANCES || failed.includes(undefined)) return;
  const first = faults.splice(0);
  total.failed -= first.length;
  console.log(`\nRunning again what failed:\n${first.map((fault) => `  ${fault}`).join("\n")}`);

  const again = async (ending, start) => {
    const tests = failed.filter((test) => test.ending === ending);
    // Vitest's report joins the names of a group and its test by a blank, its filter by an arrow.
    const patterns = tests.map(({ title }) =>
      title.replace(/[.*+?^${}()|[\]\\]/g, "\\$&").replaceAll(" ", "( > | )"),
    );
    if (tests.length === 0) return;
    const ranBefore = total.passed + total.failed;
    await start([...new Set(tests.map(({ file }) => file))], patterns.join("|"));
    if (total.passed + total.failed - ranBefore >= tests.length) return;
    total.failed += tests.length;
    faults.push(...tests.map(({ file }) => `${file}: did not run again`));
  };
  await again(".test.ts", (files, titles) => vitest("logic", files, titles));
  await again(".test.tsx", (files, titles) => vitest("components", files, titles));
  await again(".spec.ts", (files, titles) => journeys("journeys", files, titles));
}

const jobs = isWhole ? allJobs() : jobsOfPaths();
if (jobs.length === 0) stop(`There are no tests in ${paths.join(", ")}.`);

async function work() {
  while (jobs.length > 0) await jobs.shift()();
}
await Promise.all([work(), work()]);
await bundles;
if (isWhole) await giveSecondChance();

if (faults.length > 0) console.log(`\nWhat failed:\n${faults.map((fault) => `  ${fault}`).join("\n")}\n`);
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed === 0 ? 0 : 1);
