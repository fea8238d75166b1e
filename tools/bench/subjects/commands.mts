import { spawn } from "node:child_process";
import { freePort } from "../../ports.mjs";
import type { Measures } from "../figures.mts";
import { root } from "../visits.mts";

/** Seconds until a command has printed the text, or has ended well. */
async function timeOfCommand(args: string[], text?: string): Promise<number> {
  const port = String(await freePort());
  const start = Date.now();
  return new Promise((done) => {
    // A group of its own, so that what it has started can be ended with it.
    const child = spawn("npm", args, { cwd: root, env: { ...process.env, PORT: port }, detached: true });
    const seconds = () => (Date.now() - start) / 1000;
    child.on("close", (code) => done(code === 0 && !text ? seconds() : Infinity));
    child.stdout.on("data", (printed) => {
      if (!text || !String(printed).includes(text)) return;
      done(seconds());
      if (child.pid) process.kill(-child.pid, "SIGINT");
    });
  });
}

export const commands: Measures = {
  async start() {
    const value = await timeOfCommand(["start"], "myQuarvel is at");
    return [{ what: "npm start with nothing changed", value, unit: "s", atMost: 4 }];
  },
  async check() {
    const value = await timeOfCommand(["run", "check"]);
    return [{ what: "npm run check on everything", value, unit: "s", atMost: 10 }];
  },
};
