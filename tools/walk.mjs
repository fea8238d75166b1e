// npm run walk -- jane Profile Settings: signs in, takes each step in the built app, and pictures every page.
// A step is the words to tap, "Label=what to type", or "/a/link/into/the/app". The customer may be "guest".
// Options: --set legacy, --on SVC_…, --off SVC_…, --dark.
import { join } from "node:path";
import { buildWeb } from "./build.mjs";
import { lane } from "./lane.mjs";
import { freePort } from "./ports.mjs";
import { cache, end, launch, readArguments, stop } from "./processes.mjs";
import { ensureChromium, install } from "./setup.mjs";

const { values, positionals } = readArguments({
  set: { type: "string", default: "newest" },
  on: { type: "string", multiple: true, default: [] },
  off: { type: "string", multiple: true, default: [] },
  dark: { type: "boolean", default: false },
});
const [customer, ...steps] = positionals;
if (!customer) stop("Name a customer and the words to tap: npm run walk -- jane Profile");

await install();
await ensureChromium();
const { code, output } = await buildWeb();
if (code !== 0) stop(`${output}\nThe app could not be built: the lines above say why.`);

const walk = {
  customer,
  steps,
  flagSet: values.set,
  flags: Object.fromEntries([...values.on.map((on) => [on, true]), ...values.off.map((off) => [off, false])]),
  isDark: values.dark,
  folder: join(cache, "walk", `${customer}-${values.set}-${process.pid}`),
};

launch("playwright", ["test", "--config", "e2e/playwright.config.ts", "--reporter=line", "--trace=off"], {
  extraEnv: {
    WALK: JSON.stringify(walk),
    E2E_PORT: await freePort(),
    E2E_OUTPUT: join(lane.cache, "walk"),
    WEB_FOLDER: lane.web,
  },
  stdio: "inherit",
}).on("close", end);
