/*
 * Runs the chosen measures one after another and prints their figures beside the limits. The
 * subjects are flattened into one list of named measures, from which the words of the command line
 * choose; without words the whole list runs. The measures share one browser, which `end` closes
 * before the process exits. The exit code is 2 for an unknown word, 1 when a measure threw and 0
 * otherwise; a figure beyond its limit only shows in its printed line.
 */
import { availableParallelism, loadavg } from "node:os";
import { type Measures, report } from "./figures.mts";
import { activity } from "./subjects/activity.mts";
import { broadband } from "./subjects/broadband.mts";
import { callAssistant } from "./subjects/callAssistant.mts";
import { cases } from "./subjects/cases.mts";
import { commands } from "./subjects/commands.mts";
import { conversations } from "./subjects/conversations.mts";
import { debug } from "./subjects/debug.mts";
import { devicePage } from "./subjects/devicePage.mts";
import { devices } from "./subjects/devices.mts";
import { fiber } from "./subjects/fiber.mts";
import { gateway } from "./subjects/gateway.mts";
import { groups } from "./subjects/groups.mts";
import { home } from "./subjects/home.mts";
import { lists } from "./subjects/lists.mts";
import { maps } from "./subjects/maps.mts";
import { memory } from "./subjects/memory.mts";
import { messages } from "./subjects/messages.mts";
import { newDevice } from "./subjects/newDevice.mts";
import { payments } from "./subjects/payments.mts";
import { security } from "./subjects/security.mts";
import { services } from "./subjects/services.mts";
import { setup } from "./subjects/setup.mts";
import { shop } from "./subjects/shop.mts";
import { speed } from "./subjects/speed.mts";
import { start } from "./subjects/start.mts";
import { tabs } from "./subjects/tabs.mts";
import { trial } from "./subjects/trial.mts";
import { upgrade } from "./subjects/upgrade.mts";
import { usage } from "./subjects/usage.mts";
import { velora } from "./subjects/velora.mts";
import { wireless } from "./subjects/wireless.mts";
import { browser, closePages } from "./visits.mts";

/**
 * The keys are the words that the command line takes, and their order is the order of a full run.
 */
const subjects: Record<string, Measures> = {
  start,
  tabs,
  memory,
  lists,
  home,
  services,
  payments,
  wireless,
  speed,
  devices,
  usage,
  fiber,
  gateway,
  groups,
  activity,
  cases,
  security,
  setup,
  shop,
  upgrade,
  devicePage,
  newDevice,
  broadband,
  velora,
  trial,
  messages,
  conversations,
  callAssistant,
  maps,
  commands,
  debug,
};

const all = Object.entries(subjects).flatMap(([subject, measures]) =>
  Object.entries(measures).map(([name, measure]) => ({ subject, name: `${subject}/${name}`, measure })),
);

const wanted = process.argv.slice(2);
const named = (word: string) => all.filter(({ subject, name }) => word === subject || word === name);
/**
 * One unknown word among good ones is enough to stop the run before anything is measured.
 */
const unknown = wanted.filter((word) => named(word).length === 0);
if (unknown.length > 0) {
  console.error(`No measure is called ${unknown.join(" or ")}. Name a subject, or one of these:`);
  for (const { name } of all) console.error(`  ${name}`);
  await end(2);
}

const [load = 0] = loadavg();
// The load is the average of the last minute: with 8 processors the warning comes above 4.
if (load > availableParallelism() / 2)
  console.log(
    `This machine is busy with other work (load ${load.toFixed(1)}): the times below are too long.`,
  );

let hasFailed = false;
// Words keep their order, and a measure named twice, by its subject and by its full name, runs
// twice.
for (const { name, measure } of wanted.length > 0 ? wanted.flatMap(named) : all) {
  try {
    for (const figure of await measure()) report(name, figure);
  } catch (error) {
    // Remembered for the exit code, so that the remaining measures still run.
    hasFailed = true;
    console.error(`✗ ${name} could not be measured:`, error);
  }
  // Outside the `try`, so that pages which a failed measure left open don't burden the next one.
  await closePages();
}
await end(hasFailed ? 1 : 0);

async function end(code: number) {
  await browser.close();
  process.exit(code);
}
