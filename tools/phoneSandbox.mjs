import { spawn } from "node:child_process";
import { setTimeout as wait } from "node:timers/promises";
import { fileURLToPath } from "node:url";
import { freePort } from "./ports.mjs";

/** Starts a sandbox that serves one phone, and waits until it answers. It ends with this process at the latest. */
export async function startPhoneSandbox({ port = 0, isQuiet = false, node = process.execPath } = {}) {
  const PORT = String(port || (await freePort()));
  const sandbox = spawn(node, ["--import", "tsx", "sandbox/main.ts"], {
    cwd: fileURLToPath(new URL("..", import.meta.url)),
    env: { ...process.env, PORT, SANDBOX_ONE_BROWSER: "1", QUIET: isQuiet ? "1" : "" },
    stdio: ["ignore", "inherit", "inherit"],
  });
  const stop = () => {
    process.off("exit", stop);
    sandbox.kill();
  };
  process.on("exit", stop);

  const url = `http://127.0.0.1:${PORT}`;
  while (!(await fetch(`${url}/signin`).catch(() => undefined))) {
    if (sandbox.exitCode !== null || sandbox.signalCode) throw new Error("The sandbox did not start.");
    await wait(100);
  }
  return { url, stop };
}
