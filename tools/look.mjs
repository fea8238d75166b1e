// npm run look [folder or name …]: draws the sheets there into .cache/look, light, dark and with large text.
import { end, launch } from "./processes.mjs";
import { ensureChromium, install } from "./setup.mjs";

await install();
await ensureChromium();
launch("vitest", ["run", "--project", "look", "--reporter=verbose", "--silent=passed-only"], {
  extraEnv: { VITE_LOOK: process.argv.slice(2).join(",") },
  stdio: "inherit",
}).on("close", end);
