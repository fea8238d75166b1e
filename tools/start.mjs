// npm start: the app with its sandbox in the browser. npm run dev: the same with hot reload.
import { buildWeb } from "./build.mjs";
import { lane } from "./lane.mjs";
import { freePort } from "./ports.mjs";
import { end, launch, stop } from "./processes.mjs";
import { install } from "./setup.mjs";

const isDev = process.argv.includes("--dev");
const port = Number(process.env.PORT ?? 4100);

// Text that is no number becomes NaN, which fails both comparisons; asking for port <= 0 || port
// >= 65536 instead would let it through.
if (!(port > 0 && port < 65536)) stop(`PORT is to be a number like 4100, not "${process.env.PORT}".`);
if (!(await freePort(port)))
  stop(`Port ${port} is taken. Choose another one: PORT=${port + 1} npm ${isDev ? "run dev" : "start"}`);
await install();

const extraEnv = { PORT: String(port), WEB_FOLDER: lane.web };
if (isDev) {
  const devPort = await freePort();
  // DEV_SERVER names this very port, so Vite has to fail if it is taken meanwhile, not move on to
  // the next one.
  const address = ["--host", "127.0.0.1", "--port", devPort, "--strictPort"];
  launch("vite", ["app", "--config", "tools/vite.config.mts", "--bypass-lock", ...address], {
    stdio: ["ignore", "ignore", "inherit"],
  }).on("close", () => end(1));
  extraEnv.DEV_SERVER = `http://127.0.0.1:${devPort}`;
} else {
  const { code, output } = await buildWeb();
  if (code !== 0) stop(`${output}\nThe app could not be built: the lines above say why.`);
}

// Both ways end here; only with --dev does the sandbox also get DEV_SERVER.
launch("node", ["--import", "tsx", "sandbox/main.ts"], { extraEnv, stdio: "inherit" }).on("close", end);
