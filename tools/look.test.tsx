/*
 * Draws the matching sheets in a real browser and saves them as pictures, with one test for each
 * sheet file. A sheet that exports a component is drawn by `drawPieces` into one file per look,
 * while one that exports scenes goes scene by scene through `drawScene`, which joins the looks in
 * a single file. Both call `wear` before each look, because scheme, viewport and font size stay on
 * the page they share.
 */
import type { ComponentType } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { expect, it } from "vitest";
import { commands, page } from "vitest/browser";
import type { Scenes } from "../testing/screens";
import { loadFonts } from "../ui/theme/fonts";

declare module "vitest/browser" {
  interface BrowserCommands {
    useScheme(scheme: "light" | "dark"): Promise<void>;
  }
}

// Every *.look.tsx exports one component that shows a room's pieces side by side, or scenes from the test bench.
const sheets = import.meta.glob<{ default: ComponentType | Scenes }>(
  "../{ui,frame,features,app}/**/*.look.tsx",
);
// "features/cart" asks for the sheets there, "features/cart:empty" for one of their scenes.
const wanted = String(import.meta.env.VITE_LOOK ?? "")
  .split(",")
  .map((wish) => wish.split(":"));

const PHONE = { width: 390, height: 844 };
const TALLEST_SCENE = 2000;
const GAP = 16;

const looks = [
  { look: "light", scheme: "light", fontSize: "100%" },
  { look: "dark", scheme: "dark", fontSize: "100%" },
  { look: "large", scheme: "light", fontSize: "200%" },
] as const;

for (const [file, load] of Object.entries(sheets)) {
  const wishes = wanted.filter(([path = ""]) => file.includes(path));
  if (wishes.length === 0) continue;
  // "../features/cart/cart.look.tsx" becomes "features-cart-cart".
  const name = file.replace("../", "").replace(".look.tsx", "").replaceAll("/", "-");

  it(`.cache/look/${name}-*.png`, { timeout: 300_000 }, async () => {
    const { default: sheet } = await load();
    if (typeof sheet === "function") return drawPieces(name, sheet);
    for (const [title, scene] of Object.entries(sheet)) {
      // A wish without a scene takes the title itself as its default, and so matches each scene.
      if (wishes.some(([, only = title]) => only === title)) await drawScene(`${name}-${title}`, scene);
    }
  });
}

/**
 * Sets the height too, as the look before may have stretched the viewport.
 */
async function wear({ scheme, fontSize }: (typeof looks)[number]) {
  await commands.useScheme(scheme);
  await page.viewport(PHONE.width, PHONE.height);
  document.documentElement.style.fontSize = fontSize;
  document.body.style.margin = "0";
}

async function drawPieces(name: string, Sheet: ComponentType) {
  for (const look of looks) {
    await wear(look);
    const host = document.body.appendChild(document.createElement("div"));
    host.style.cssText = "display: flex; flex-direction: column;";
    const root = createRoot(host);
    // Has React draw at once, so that the sheet is in the page before fonts and height are dealt
    // with.
    flushSync(() => root.render(<Sheet />));
    await loadFonts();
    await new Promise((done) => setTimeout(done, 400));
    expect(host.childElementCount).toBeGreaterThan(0);
    // A sheet 300 high still gets 844, one of 9000 is cut at 6000.
    await page.viewport(PHONE.width, Math.max(PHONE.height, Math.min(host.scrollHeight, 6000)));
    await page.screenshot({ path: `../.cache/look/${name}-${look.look}.png` });
    root.unmount();
    host.remove();
  }
}

/** One picture with the three looks side by side, each as tall as what scrolls in it. */
async function drawScene(name: string, scene: Scenes[string]) {
  const { closeApp, untilQuiet } = await import("../testing/screens");
  await loadFonts();
  const pictures: HTMLImageElement[] = [];
  for (const look of looks) {
    await wear(look);
    await scene();
    await untilQuiet();
    // With 600 hidden the viewport grows to 1444; with 1500 it stops at 2000. The new height may
    // set off more drawing, hence the second wait.
    if (hiddenHeight() > 0) {
      await page.viewport(PHONE.width, Math.min(PHONE.height + hiddenHeight(), TALLEST_SCENE));
      await untilQuiet();
    }
    const picture = new Image();
    picture.src = `data:image/png;base64,${await page.screenshot({ save: false })}`;
    // `sideBySide` reads the picture's width and height, which are known only once it is decoded.
    await picture.decode();
    pictures.push(picture);
    await closeApp();
  }
  await commands.writeFile(`.cache/look/${name}.png`, sideBySide(pictures), "base64");
}

function hiddenHeight(): number {
  const scrolling = [...document.querySelectorAll("div")].filter(
    (element) => getComputedStyle(element).overflowY === "auto",
  );
  // The largest hidden part counts, not the sum; the 0 answers for a page where nothing scrolls.
  return Math.max(0, ...scrolling.map(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight));
}

function sideBySide(pictures: HTMLImageElement[]): string {
  // Brings a picture back to the phone's width: 780 by 1688 pixels gives a height of 844.
  const heightOf = ({ width, height }: HTMLImageElement) => (height * PHONE.width) / width;
  const canvas = document.createElement("canvas");
  // No gap follows the last picture: three take 3 × 406 − 16 = 1202.
  canvas.width = pictures.length * (PHONE.width + GAP) - GAP;
  canvas.height = Math.max(...pictures.map(heightOf));
  pictures.forEach((picture, index) => {
    canvas
      .getContext("2d")
      ?.drawImage(picture, index * (PHONE.width + GAP), 0, PHONE.width, heightOf(picture));
  });
  return canvas.toDataURL().split(",")[1] ?? "";
}
