#!/usr/bin/env node
// Makes what the sandbox's call assistant plays: a short film with its first and last picture, and four examples
// of its voices. Needs ffmpeg and flite.
import { execFileSync } from "node:child_process";
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { chromium } from "playwright";
import { findChromium } from "./chromium.mjs";

/**
 * Found from this script's own place, so it can be started from any folder.
 */
const MEDIA = fileURLToPath(new URL("../sandbox/data/call-assistant/media/", import.meta.url));
const FRAMES_PER_SECOND = 24;
/**
 * Eight seconds at 24 a second make 192 pictures, the last at 191 / 24 = 7.96 seconds. The times
 * in `drawAt` count on this length: its last movement ends at 7.4.
 */
const SECONDS = 8;

/** Runs in the page: a phone rings, the assistant takes the call and writes down what is said. */
function prepare() {
  const canvas = Object.assign(document.createElement("canvas"), { width: 560, height: 646 });
  const pen = canvas.getContext("2d");
  // Goes from 0 at `from` to 1 at `to`, slow at both ends, and is held at 0 before and at 1 after.
  // soft(2, 2.8, 2.2) has a share of 0.25 and gives 0.0625 * 2.5 = 0.156.
  const soft = (from, to, time) => {
    const share = Math.min(Math.max((time - from) / (to - from), 0), 1);
    return share * share * (3 - 2 * share);
  };
  const box = (color, ...shape) => {
    pen.fillStyle = color;
    pen.beginPath();
    pen.roundRect(...shape);
    pen.fill();
  };
  const disc = (color, x, y, radius) => {
    pen.fillStyle = color;
    pen.beginPath();
    pen.arc(x, y, radius, 0, 2 * Math.PI);
    pen.fill();
  };

  // The bars reach between 0.35 and 0.65 of the radius up and down from the middle, so even the
  // outer ones stay within the disc. Each is 1.3 out of step with its neighbor, which makes them
  // ripple like a voice.
  function figure(x, y, radius, time) {
    disc("#16F1FD33", x, y, radius * (1.25 + 0.1 * Math.sin(time * 5)));
    disc("#8FE7F7", x, y, radius);
    for (const bar of [-2, -1, 0, 1, 2]) {
      const height = radius * (0.35 + 0.3 * Math.abs(Math.sin(time * 4 + bar * 1.3)));
      box(
        "#0B4A6E",
        x + bar * radius * 0.24 - radius * 0.05,
        y - height,
        radius * 0.1,
        height * 2,
        radius * 0.05,
      );
    }
  }

  // `widths` holds one length for each line of writing. [150, 96] makes a bubble 190 wide and 62
  // high; the assistant's ends at 414, so it begins at 224, while a caller's begins at 146. Both
  // keep 20 from the screen's edge.
  function bubble(isCaller, top, widths, arrival) {
    if (arrival <= 0) return;
    pen.globalAlpha = arrival;
    const width = Math.max(...widths) + 40;
    const left = isCaller ? 146 : 414 - width;
    const y = top + (1 - arrival) * 16;
    box(isCaller ? "#E9EFF2" : "#DDF1FB", left, y, width, widths.length * 20 + 22, 16);
    for (const [line, length] of widths.entries())
      box(isCaller ? "#8FA2AD" : "#00689D", left + 20, y + 17 + line * 20, length * arrival, 8, 4);
    pen.globalAlpha = 1;
  }

  // The page's global object carries this function over to the later calls from Node. A picture
  // depends on `time` alone and covers the whole canvas, so nothing of the one before shows
  // through.
  globalThis.drawAt = (time) => {
    box("#D7EBFC", 0, 0, 560, 646, 0);
    // Dividing by 360 below makes this count half degrees: the phone shakes by up to 2.5 degrees
    // to either side and comes to rest between 1.6 and 2 seconds.
    const ring = time < 2 ? Math.sin(time * 42) * 5 * (1 - soft(1.6, 2, time)) : 0;
    pen.save();
    // Moving the origin there and back lets the phone turn about its own middle, not about the
    // canvas's corner.
    pen.translate(280, 340);
    pen.rotate((ring * Math.PI) / 360);
    pen.translate(-280, -340);
    box("#13232D", 116, 46, 328, 640, 46);
    box("#FFFFFF", 126, 56, 308, 640, 38);
    const answered = soft(2, 2.8, time);
    // The ringing screen fades out until 2.4 while the assistant fades in until 2.8, so the two
    // overlap and the screen is never empty.
    if (time < 2.4) {
      pen.globalAlpha = 1 - soft(2, 2.4, time);
      disc("#DCE4E9", 280, 220, 56);
      disc("#7F919C", 280, 204, 20);
      box("#7F919C", 244, 232, 72, 26, 13);
      box("#13232D", 200, 304, 160, 14, 7);
      disc("#D23B47", 206, 520, 34);
      disc("#1F9D69", 354, 520, 34 + 4 * Math.sin(time * 12));
      pen.globalAlpha = 1;
    }
    if (answered > 0) {
      pen.globalAlpha = answered;
      figure(280, 220 - 76 * answered, 64 - 12 * answered, time);
      pen.globalAlpha = 1;
    }
    bubble(false, 232, [150, 96], soft(3, 3.7, time));
    bubble(true, 314, [180, 140, 60], soft(4, 4.8, time));
    bubble(false, 416, [118], soft(5.1, 5.6, time));
    bubble(true, 478, [164, 90], soft(5.9, 6.6, time));
    // A canvas ignores a line width of 0 and would keep the former one; past 6.8 `end` is above 0.
    if (time > 6.8) {
      const end = soft(6.8, 7.4, time);
      disc("#1F9D69", 280, 604, 30 * end);
      Object.assign(pen, { strokeStyle: "#FFFFFF", lineWidth: 6 * end, lineCap: "round", lineJoin: "round" });
      pen.beginPath();
      pen.moveTo(268, 604);
      pen.lineTo(277, 613);
      pen.lineTo(293, 595);
      pen.stroke();
    }
    // Without this the next picture would start from this one's rotation.
    pen.restore();
    return canvas.toDataURL("image/png").split(",")[1];
  };
}

const folder = mkdtempSync(join(tmpdir(), "film-"));
const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();
// Has to come before the loop, which calls the `drawAt` that this leaves in the page.
await page.evaluate(prepare);
const count = FRAMES_PER_SECOND * SECONDS;
for (let frame = 0; frame < count; frame++) {
  // Time comes from the picture's number, not from a clock, so a slow machine makes the same film.
  const picture = await page.evaluate((time) => globalThis.drawAt(time), frame / FRAMES_PER_SECOND);
  writeFileSync(join(folder, `${String(frame).padStart(3, "0")}.png`), Buffer.from(picture, "base64"));
}
await browser.close();

const ffmpeg = (...options) => execFileSync("ffmpeg", ["-y", "-loglevel", "error", ...options]);
const film = ["-framerate", `${FRAMES_PER_SECOND}`, "-i", join(folder, "%03d.png")];
/**
 * This pixel format halves the colors' resolution both ways and needs even sides, which 560 by 646
 * has.
 */
const phonesToo = ["-c:v", "libx264", "-profile:v", "baseline", "-pix_fmt", "yuv420p", "-crf", "30"];
ffmpeg(...film, ...phonesToo, "-movflags", "+faststart", join(MEDIA, "screening.mp4"));
ffmpeg("-i", join(folder, "000.png"), "-q:v", "5", join(MEDIA, "first.jpg"));
// 191 has its three digits already; with 100 pictures or fewer this name would need the padding
// used above.
ffmpeg("-i", join(folder, `${count - 1}.png`), "-q:v", "5", join(MEDIA, "last.jpg"));

const VOICES = { female: "slt", male: "rms" };
const GREETINGS = {
  Formal: "Good day. You have reached an automated assistant. May I ask who is calling, and for what reason?",
  Friendly: "Hi there! I'm the assistant who picks up the phone here. Who's calling, and what's it about?",
};
for (const [gender, voice] of Object.entries(VOICES)) {
  for (const [style, greeting] of Object.entries(GREETINGS)) {
    // Each greeting overwrites the same file, which works because both programs are waited for
    // before the next begins.
    const spoken = join(folder, "voice.wav");
    execFileSync("flite", ["-voice", voice, "-t", greeting, "-o", spoken]);
    ffmpeg("-i", spoken, "-ac", "1", "-b:a", "24k", join(MEDIA, `${gender}${style}.mp3`));
  }
}
rmSync(folder, { recursive: true });
