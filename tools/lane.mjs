// Runs that go on side by side (tests of two folders, two `npm start`) must not share caches or the built app.
import { createServer } from "node:net";
import { join } from "node:path";
import { fileURLToPath } from "node:url";

const root = fileURLToPath(new URL("..", import.meta.url));

// A lane is held by listening on its port: the system gives it back however the process ends.
const FIRST_LOCK_PORT = 24100;
const LANES = 64;

const tryToHold = (port) =>
  new Promise((done) => {
    const lock = createServer().once("error", () => done(false));
    lock.listen(port, "127.0.0.1", () => done(true)).unref();
  });

async function firstFreeLane() {
  for (let number = 0; number < LANES; number++) if (await tryToHold(FIRST_LOCK_PORT + number)) return number;
  throw new Error(`No port from ${FIRST_LOCK_PORT} on is free to mark this run.`);
}

// A process that holds a lane lends it to those it starts.
const number = Number(process.env.LANE ?? (await firstFreeLane()));

/** The folders of this run. They outlast it, so that the next run in the same lane finds them warm. */
export const lane = {
  number,
  cache: join(root, `.cache/lane-${number}`),
  web: join(root, number === 0 ? "dist/web" : `dist/web-${number}`),
};
