/*
 * Serves a page whose script measures the line and reports to the native web view or to the parent
 * frame. It pings three times and keeps the shortest, then measures download and upload one after
 * the other. Transfers start at 64000 bytes and grow fourfold while they take under 800 ms, up to
 * 8000000. A stage ends after at least four transfers and 2000 ms of transfer time in total, and
 * its last message has `finalValue` set. An error ends the run with an `error` message.
 */
import { MEASURING_PATH } from "@quarvel/core/config/routes";
import { page } from "../frame/page";
import { defineGuestRoutes } from "../frame/routes";

/** Measures through the same routes as the app's engine, and posts a `PageMessage` after each transfer. */
const SCRIPT = `
const STAGE_MS = 2000;
const tell = (message) => {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text);
  else parent.postMessage(text, location.origin);
};
async function ask(path, init) {
  const answer = await fetch("${MEASURING_PATH}/" + path, { cache: "no-store", ...init });
  if (!answer.ok) throw new Error("Answered " + answer.status);
  return answer;
}
const transfers = {
  download: async (bytes) => {
    const reader = (await ask("download?bytes=" + bytes)).body.getReader();
    let moved = 0;
    for (let part = await reader.read(); !part.done; part = await reader.read()) moved += part.value.length;
    return moved;
  },
  upload: async (bytes) => {
    const body = new Blob([new Uint8Array(bytes)], { type: "application/octet-stream" });
    return (await (await ask("upload", { method: "POST", body })).json()).bytes;
  },
};
async function timed(work) {
  const start = performance.now();
  return [await work(), performance.now() - start];
}
// The best long transfer counts: a short one measures the round trip, and a busy phone only ever slows one down.
async function measure(stageName, latency) {
  let [size, ms, best, finalValue] = [64000, 0, 0, false];
  for (let turn = 1; !finalValue; turn++) {
    const [moved, took] = await timed(() => transfers[stageName](size));
    if (!(moved > 0)) throw new Error("Nothing was moved");
    const kbps = Math.round((moved * 8) / took);
    if (took >= 200) best = Math.max(best, kbps);
    if (took < 800) size = Math.min(size * 4, 8000000);
    ms += took;
    finalValue = ms >= STAGE_MS && turn >= 4;
    tell({ stageName, speed: best || kbps, finalValue, latency });
  }
}
async function run() {
  const pings = [];
  while (pings.length < 3) pings.push((await timed(() => ask("ping")))[1]);
  const latency = Math.round(Math.min(...pings));
  await measure("download", latency);
  await measure("upload", latency);
}
run().catch((error) => tell({ error: error.message }));`;

/**
 * Bytes times 8 over milliseconds is already kbps: 1000000 bytes in 400 ms make 20000. Transfers
 * under 200 ms are reported only until a longer one has set `best`.
 */
export default defineGuestRoutes({
  "GET /myquarvel/app": () => page("Speed test", `<script>${SCRIPT}</script>`),
});
