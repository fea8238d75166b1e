// npm start: the app with its sandbox in the browser. npm run dev: the same with hot reload.
import { spawn } from "node:child_process";
import { join } from "node:path";
import { buildWeb } from "./build.mjs";
import { env, install, root, stop } from "./setup.mjs";

const isDev = process.argv.includes("--dev");
const port = Number(process.env.PORT ?? 4100);
const devPort = port + 1;

install();
const children = [];

if (isDev) {
  children.push(
    spawn("expo", ["start", "--web", "--port", String(devPort)], {
      cwd: join(root, "app"),
      env: { ...env, BROWSER: "none", CI: "" },
      stdio: ["ignore", "ignore", "inherit"],
    }),
  );
} else {
  const { code, output } = await buildWeb();
  if (code !== 0) stop(`${output}\nThe app could not be built: the lines above say why.`);
}

const server = spawn("node", ["--import", "tsx", "sandbox/main.ts"], {
  cwd: root,
  env: { ...env, PORT: String(port), ...(isDev && { DEV_SERVER: `http://127.0.0.1:${devPort}` }) },
  stdio: "inherit",
});
children.push(server);

// Ctrl-C reaches the children too; this process only waits for them and ends last.
const endAll = () => {
  for (const child of children) child.kill("SIGTERM");
};
process.on("SIGINT", endAll);
process.on("SIGTERM", endAll);
server.on("close", (code) => {
  endAll();
  process.exit(code ?? 0);
});
