#!/usr/bin/env node
// Draws the phone's icon and launch picture from the mark that the page in app/index.html begins with:
// `node tools/appPictures.mjs` writes app/pictures.
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { chromium } from "playwright";
import { findChromium } from "./chromium.mjs";
import { root } from "./processes.mjs";

const SIZE = 1024;
const GROUND = "#0B4A6E";
const [mark] = /<svg.*<\/svg>/s.exec(readFileSync(join(root, "app/index.html"), "utf8"));
const white = mark.replace("url(#ribbon)", "#fff");

// Android cuts a third off all around what stands on a ground of its own.
const pictures = {
  icon: { svg: mark, share: 0.62, ground: GROUND },
  mark: { svg: mark, share: 0.46 },
  "mark-white": { svg: white, share: 0.46 },
};

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({ viewport: { width: SIZE, height: SIZE } });
for (const [name, { svg, share, ground = "transparent" }] of Object.entries(pictures)) {
  await page.setContent(
    `<style>body { margin: 0; display: grid; place-items: center; height: 100vh; background: ${ground} }
    svg { width: ${share * SIZE}px; height: auto }</style>${svg}`,
  );
  await page.screenshot({ path: join(root, `app/pictures/${name}.png`), omitBackground: true });
}
await browser.close();
