#!/usr/bin/env node
// Draws the sandbox's short film for the plan page, bands of water that flow into each other, and records it in
// Chromium. It ends as it begins.
import { writeFile } from "node:fs/promises";
import { chromium } from "playwright";
import { findChromium } from "./chromium.mjs";

/**
 * The slash at the end matters: without it, the file names below would replace "films" instead of
 * going into it.
 */
const FOLDER = new URL("../sandbox/data/shop/films/", import.meta.url);

/** Runs in the page; answers the bytes of the film and of its first frame. */
async function record() {
  // Playwright sends only this function's source to the page, so all it needs is declared inside;
  // the module's own names are out of reach there.
  const SECONDS = 5;
  const [width, height] = [480, 744];
  const canvas = Object.assign(document.createElement("canvas"), { width, height });
  const pen = canvas.getContext("2d");
  const BANDS = [
    { top: 0.3, color: "#016A9C", lag: 0 },
    { top: 0.46, color: "#017BB3", lag: 0.9 },
    { top: 0.62, color: "#0B4A6E", lag: 2 },
    { top: 0.8, color: "#083A57", lag: 3.1 },
  ];

  // `part` is the share of the film that has passed. The waves go through one whole turn from 0 to
  // 1, so both ends look alike.
  function draw(part) {
    pen.fillStyle = "#7CCBEE";
    pen.fillRect(0, 0, width, height);
    // Each band is filled down to the bottom edge, so the order counts: a later one covers the
    // lower part of those before.
    for (const { top, color, lag } of BANDS) {
      // For the first band at part 0.25 the swell is 36 and the edge 223.2: it starts at 259.2 on
      // the left and ends at 127.2 on the right.
      const swell = 36 * Math.sin(2 * Math.PI * part + lag);
      const edge = top * height;
      pen.fillStyle = color;
      pen.beginPath();
      pen.moveTo(0, edge + swell);
      pen.bezierCurveTo(width * 0.5, edge + swell, width * 0.5, edge - swell - 60, width, edge - swell - 60);
      pen.lineTo(width, height);
      pen.lineTo(0, height);
      pen.fill();
    }
    pen.strokeStyle = "#49EEDC";
    pen.lineWidth = 10;
    pen.lineCap = "round";
    for (const ring of [0, 1, 2]) {
      // Rings light up one after another, between 0.25 and 1; the falling half of the wave is held
      // at 0.25.
      pen.globalAlpha = 0.25 + 0.75 * Math.max(0, Math.sin(2 * Math.PI * part - ring * 0.9));
      pen.beginPath();
      pen.arc(width / 2, 210, 26 + ring * 30, -0.8 * Math.PI, -0.2 * Math.PI);
      pen.stroke();
    }
    // Otherwise the next background would be painted half transparent over the old picture.
    pen.globalAlpha = 1;
  }

  // Plain numbers survive the way out of the page, which a blob would not.
  const bytesOf = async (blob) => [...new Uint8Array(await blob.arrayBuffer())];
  draw(0);
  const frame = await new Promise((resolve) => canvas.toBlob(resolve, "image/jpeg", 0.8));
  const options = { mimeType: "video/mp4;codecs=avc1.42E01F", videoBitsPerSecond: 400_000 };
  const recorder = new MediaRecorder(canvas.captureStream(30), options);
  // Started without an interval, the recorder hands over its data in one piece after `stop`.
  const film = new Promise((resolve) =>
    recorder.addEventListener("dataavailable", ({ data }) => resolve(data)),
  );
  recorder.start();
  const start = performance.now();
  // The clock sets the part, not a count of frames: after 2.5 seconds it is 0.5, however slow the
  // drawing.
  for (let part = 0; part < 1; part = (performance.now() - start) / (SECONDS * 1000)) {
    draw(part);
    await new Promise((resolve) => setTimeout(resolve, 1000 / 30));
  }
  draw(0);
  recorder.stop();
  return { film: await bytesOf(await film), frame: await bytesOf(frame) };
}

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();
const { film, frame } = await page.evaluate(record);
await writeFile(new URL("network.mp4", FOLDER), Buffer.from(film));
await writeFile(new URL("network.jpg", FOLDER), Buffer.from(frame));
await browser.close();
