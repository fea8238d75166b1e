#!/usr/bin/env node
// Draws the sandbox's short film of a gateway being plugged in, and records it in Chromium.
import { writeFile } from "node:fs/promises";
import { chromium } from "playwright";
import { findChromium } from "./chromium.mjs";

const FILM = new URL("../sandbox/data/activation/gateway.mp4", import.meta.url);

/** Runs in the page; answers the film's bytes. */
async function record() {
  // page.evaluate sends only this function's source to the page, so whatever it uses, from SECONDS
  // to the drawing helpers, has to be declared inside it.
  const SECONDS = 4;
  const canvas = Object.assign(document.createElement("canvas"), { width: 720, height: 720 });
  const pen = canvas.getContext("2d");

  function box(color, ...shape) {
    pen.fillStyle = color;
    pen.beginPath();
    pen.roundRect(...shape);
    pen.fill();
  }

  function arc(color, width, ...shape) {
    Object.assign(pen, { strokeStyle: color, lineWidth: width, lineCap: "round" });
    pen.beginPath();
    pen.arc(...shape);
    pen.stroke();
  }

  function draw(time) {
    // Closes fast at first and slowly at the end: 110 at 0 s, 27.5 at 0.6 s and 0 from 1.2 s on,
    // where Math.min keeps it from opening again.
    const gap = 110 * (1 - Math.min(time / 1.2, 1)) ** 2;
    const isOn = time > 1.3;
    box("#DDEFF8", 0, 0, 720, 720, 0);
    box("#C3DFEE", 0, 530, 720, 190, 0);
    box("#0B4A6B", 470 + gap, 486, 300, 10, 0);
    box("#0B4A6B", 420 + gap, 477, 56, 28, 6);
    box("#8FA2AD", 282, 257, 156, 276, 48);
    box("#F7FAFC", 285, 260, 150, 270, 45);
    for (const y of [440, 464, 488]) box("#B9C7CF", 325, y, 70, 8, 4);
    arc(isOn ? "#22C3A6" : "#B9C7CF", 9, 360, 335, 22, 0, 2 * Math.PI);
    for (const wave of [0, 1, 2]) {
      // The arcs appear one after the other, past 1.8, 2.2 and 2.6 s, with radii of 30, 56 and 82.
      if (time > 1.8 + wave * 0.4)
        arc("#0079B1", 9, 360, 258, 30 + wave * 26, -0.75 * Math.PI, -0.25 * Math.PI);
    }
  }

  draw(0);
  const options = { mimeType: "video/mp4;codecs=avc1.42E01F", videoBitsPerSecond: 250_000 };
  const recorder = new MediaRecorder(canvas.captureStream(30), options);
  // Started without a time slice, the recorder hands over its data once, after stop(), so the
  // first event holds the whole film.
  const film = new Promise((resolve) =>
    recorder.addEventListener("dataavailable", ({ data }) => resolve(data)),
  );
  recorder.start();
  for (let frame = 0; frame < SECONDS * 30; frame++) {
    draw(frame / 30);
    // The recorder runs in real time, so the loop has to wait between its 120 frames.
    await new Promise((resolve) => setTimeout(resolve, 1000 / 30));
  }
  recorder.stop();
  return [...new Uint8Array(await (await film).arrayBuffer())];
}

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();
await writeFile(FILM, Buffer.from(await page.evaluate(record)));
await browser.close();
