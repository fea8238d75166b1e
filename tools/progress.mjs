// On a terminal, one line says how far each job is. Elsewhere nothing is printed, and nothing is counted.
import { existsSync, readFileSync, rmSync } from "node:fs";
import { join } from "node:path";
import { root } from "./processes.mjs";

const CLEAR_LINE = "\r\u001b[K";
const isShown = !!process.stdout.isTTY;
const running = new Map();

function sayOf([name, { file, expected }]) {
  const marks = existsSync(file) ? readFileSync(file, "utf8") : "";
  const failed = marks.split("✗").length - 1;
  return `${name}: ${marks.length}${expected ? ` of ${expected}` : ""}, ${failed} failed`;
}

function draw() {
  const line = [...running].map(sayOf).join(" · ");
  process.stdout.write(CLEAR_LINE + line.slice(0, (process.stdout.columns || 80) - 1));
}

/** Counts a job's tests until it has ended. `expected` is how many there were the last time. */
export async function withProgress(name, { file, expected }, start) {
  if (!isShown) return start({ reporter: [], extraEnv: {} });
  rmSync(file, { force: true });
  running.set(name, { file, expected });
  const timer = setInterval(draw, 1000);
  try {
    return await start({
      reporter: ["--reporter", join(root, "tools/countingReporter.mjs")],
      extraEnv: { PROGRESS: file },
    });
  } finally {
    clearInterval(timer);
    running.delete(name);
    process.stdout.write(CLEAR_LINE);
  }
}
