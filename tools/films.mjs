#!/usr/bin/env node
// Draws the sandbox's short films and records them in Chromium: all of them, or those that are named. Each ends as it
// begins.
import { writeFile } from "node:fs/promises";
import { chromium } from "playwright";
import { findChromium } from "./chromium.mjs";

const FOLDER = new URL("../sandbox/data/shop/films/", import.meta.url);

/** Runs in the page; answers the bytes of a film and of its first frame. */
async function record(name) {
  // The page gets this function's source and nothing else of the module, so all that it uses is
  // declared inside.
  const SECONDS = 5;
  // `part` is the share of the film that has passed, from 0 to 1. A film closes smoothly only if
  // its movements make whole rounds in that time, so `part` may be multiplied by whole numbers, as
  // in `part * 2`.
  const swing = (part, lag = 0) => Math.sin(2 * Math.PI * part + lag);
  /** Rises from 0 to 1 and falls again. */
  const breath = (part, lag = 0) => (1 - Math.cos(2 * Math.PI * part - lag)) / 2;

  // Later bands are painted over earlier ones down to the bottom edge, so a list goes from the
  // highest to the lowest. The two ends of an edge move against each other: at a height of 400 and
  // a top of 0.72, the left end swings between 268 and 308, the right one between 208 and 248.
  function bands(pen, part, { width, height }, list) {
    for (const { top, color, lag } of list) {
      const swell = 0.05 * height * swing(part, lag);
      const edge = top * height;
      pen.fillStyle = color;
      pen.beginPath();
      pen.moveTo(0, edge + swell);
      pen.bezierCurveTo(width * 0.5, edge + swell, width * 0.5, edge - swell - 60, width, edge - swell - 60);
      pen.lineTo(width, height);
      pen.lineTo(0, height);
      pen.fill();
    }
  }

  function box(pen, x, y, width, height, radius, color) {
    pen.fillStyle = color;
    pen.beginPath();
    pen.roundRect(x, y, width, height, radius);
    pen.fill();
  }

  /** Waves that leave a place to both sides, one after the other. */
  function waves(pen, x, y, part, size = 1) {
    pen.strokeStyle = "#49EEDC";
    pen.lineWidth = 8 * size;
    pen.lineCap = "round";
    // Each ring reaches its brightest a little after the one inside it, so the light seems to
    // travel outward, twice in a film.
    for (const ring of [0, 1, 2]) {
      pen.globalAlpha = 0.15 + 0.85 * breath(part * 2, ring * 0.9);
      for (const side of [0, Math.PI]) {
        // A path of its own for each arc, or a line would join the two sides.
        pen.beginPath();
        pen.arc(x, y, (70 + ring * 28) * size, side - 0.5, side + 0.5);
        pen.stroke();
      }
    }
    pen.globalAlpha = 1;
  }

  // `x` and `y` are the middle of the case, and `size` scales every measure about that point.
  function gateway(pen, x, y, part, size = 1) {
    box(pen, x - 42 * size, y - 84 * size, 84 * size, 168 * size, 28 * size, "#F7FAFC");
    box(pen, x + 18 * size, y - 84 * size, 24 * size, 168 * size, 12 * size, "#DCE6EC");
    pen.strokeStyle = "#12C9B5";
    pen.lineWidth = 6 * size;
    pen.globalAlpha = 0.4 + 0.6 * breath(part * 2);
    pen.beginPath();
    pen.arc(x - 6 * size, y - 40 * size, 13 * size, 0, 2 * Math.PI);
    pen.stroke();
    pen.globalAlpha = 1;
  }

  const WATER = [
    { top: 0.72, color: "#017BB3", lag: 0.9 },
    { top: 0.86, color: "#0B4A6E", lag: 2 },
  ];
  const wide = { width: 480, height: 400 };

  const films = {
    network: {
      size: { width: 480, height: 744 },
      sky: "#7CCBEE",
      draw(pen, part, size) {
        bands(pen, part, size, [
          { top: 0.3, color: "#016A9C", lag: 0 },
          { top: 0.46, color: "#017BB3", lag: 0.9 },
          { top: 0.62, color: "#0B4A6E", lag: 2 },
          { top: 0.8, color: "#083A57", lag: 3.1 },
        ]);
        pen.strokeStyle = "#49EEDC";
        pen.lineWidth = 10;
        pen.lineCap = "round";
        for (const ring of [0, 1, 2]) {
          // Cutting off the lower half of the swing leaves each ring at its faint 0.25 for half
          // the film. The negative lag lets the outer rings follow the inner ones.
          pen.globalAlpha = 0.25 + 0.75 * Math.max(0, swing(part, -ring * 0.9));
          pen.beginPath();
          pen.arc(size.width / 2, 210, 26 + ring * 30, -0.8 * Math.PI, -0.2 * Math.PI);
          pen.stroke();
        }
        pen.globalAlpha = 1;
      },
    },
    /** The gateway stands by a window and reaches the whole room. */
    gateway: {
      size: wide,
      sky: "#BFE6F7",
      draw(pen, part, size) {
        bands(pen, part, size, WATER);
        waves(pen, 240, 190, part);
        // The gateway bobs by 4 while its waves stay where they are.
        gateway(pen, 240, 200 + 4 * swing(part), part);
      },
    },
    /** A phone leads the gateway through its first minutes. */
    setup: {
      size: wide,
      sky: "#D9F5F0",
      draw(pen, part, size) {
        bands(pen, part, size, WATER);
        gateway(pen, 320, 205, part, 0.9);
        box(pen, 96, 92, 116, 224, 24, "#13232D");
        box(pen, 102, 98, 104, 212, 19, "#0086C3");
        for (const step of [0, 1, 2]) {
          // The steps light up at 0.2, 0.5 and 0.8 from top to bottom, then go out in reverse as
          // the breath falls, so the film ends with none lit, as it began.
          const isDone = breath(part) > 0.2 + step * 0.3;
          box(pen, 120, 146 + step * 44, 68, 24, 12, isDone ? "#49EEDC" : "#5FB6DE");
        }
      },
    },
    /** A second unit carries the signal into the far rooms. */
    booster: {
      size: wide,
      sky: "#FDEEE3",
      draw(pen, part, size) {
        bands(pen, part, size, WATER);
        pen.strokeStyle = "#0B4A6E";
        pen.lineWidth = 10;
        pen.lineJoin = "round";
        pen.strokeRect(60, 130, 360, 190);
        pen.beginPath();
        pen.moveTo(36, 136);
        pen.lineTo(240, 40);
        pen.lineTo(444, 136);
        // Lifts the pen, so that the wall between the rooms isn't joined to the roof.
        pen.moveTo(240, 130);
        pen.lineTo(240, 320);
        pen.stroke();
        waves(pen, 150, 232, part, 0.5);
        gateway(pen, 150, 240, part, 0.5);
        // Waves run at double speed, so a quarter of the film is half a round: these are brightest
        // when the first unit's are faintest.
        waves(pen, 330, 232, part + 0.25, 0.5);
        gateway(pen, 330, 256, part, 0.34);
      },
    },
  };

  // A name that isn't among the films throws here, which ends the script.
  const { size, sky, draw: drawFilm } = films[name];
  const canvas = Object.assign(document.createElement("canvas"), size);
  const pen = canvas.getContext("2d");
  // The sky covers the whole canvas first and so wipes away the picture before.
  function draw(part) {
    pen.fillStyle = sky;
    pen.fillRect(0, 0, size.width, size.height);
    drawFilm(pen, part, size);
  }

  // A plain list of numbers can be handed from the page to Node, where `Buffer.from` makes bytes
  // of it again.
  const bytesOf = async (blob) => [...new Uint8Array(await blob.arrayBuffer())];
  // The still is taken before recording starts, from the same picture that opens the film.
  draw(0);
  const frame = await new Promise((resolve) => canvas.toBlob(resolve, "image/jpeg", 0.8));
  const options = { mimeType: "video/mp4;codecs=avc1.42E01F", videoBitsPerSecond: 400_000 };
  const recorder = new MediaRecorder(canvas.captureStream(30), options);
  // `start` gets no interval, so the recorder hands over its data once, after `stop`, as one whole
  // film.
  const film = new Promise((resolve) =>
    recorder.addEventListener("dataavailable", ({ data }) => resolve(data)),
  );
  recorder.start();
  const start = performance.now();
  // The recorder works in real time, so progress is read from the clock: a slow machine draws
  // fewer pictures, but the film still lasts five seconds and its movements keep their pace.
  for (let part = 0; part < 1; part = (performance.now() - start) / (SECONDS * 1000)) {
    draw(part);
    await new Promise((resolve) => setTimeout(resolve, 1000 / 30));
  }
  // The loop stops short of a full round; this puts the first picture back for the end.
  draw(0);
  recorder.stop();
  return { film: await bytesOf(await film), frame: await bytesOf(frame) };
}

const wanted = process.argv.slice(2);
const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();
// One film at a time, since recording depends on the pictures being drawn on time.
for (const name of wanted.length > 0 ? wanted : ["network", "gateway", "setup", "booster"]) {
  const { film, frame } = await page.evaluate(record, name);
  await writeFile(new URL(`${name}.mp4`, FOLDER), Buffer.from(film));
  await writeFile(new URL(`${name}.jpg`, FOLDER), Buffer.from(frame));
}
await browser.close();
