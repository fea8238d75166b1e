import type { ComponentType } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { expect, it } from "vitest";
import { commands, page } from "vitest/browser";
import { loadFonts } from "../ui/theme/fonts";

declare module "vitest/browser" {
  interface BrowserCommands {
    useScheme(scheme: "light" | "dark"): Promise<void>;
  }
}

// Every *.look.tsx exports one component that shows a room's pieces side by side.
const sheets = import.meta.glob<{ default: ComponentType }>("../{ui,frame,features,app}/**/*.look.tsx");
const wanted = import.meta.env.VITE_LOOK ?? "";

const looks = [
  { look: "light", scheme: "light", fontSize: "100%" },
  { look: "dark", scheme: "dark", fontSize: "100%" },
  { look: "large", scheme: "light", fontSize: "200%" },
] as const;

for (const [file, load] of Object.entries(sheets)) {
  if (!file.includes(wanted)) continue;
  const name = file.replace("../", "").replace(".look.tsx", "").replaceAll("/", "-");

  it.each(looks)(`${name} $look`, async ({ look, scheme, fontSize }) => {
    await commands.useScheme(scheme);
    document.documentElement.style.fontSize = fontSize;
    document.body.style.margin = "0";
    const host = document.body.appendChild(document.createElement("div"));
    host.style.cssText = "display: flex; flex-direction: column;";
    const { default: Sheet } = await load();
    const root = createRoot(host);
    flushSync(() => root.render(<Sheet />));
    await loadFonts();
    await new Promise((done) => setTimeout(done, 400));
    expect(host.childElementCount).toBeGreaterThan(0);
    await page.viewport(390, Math.max(844, Math.min(host.scrollHeight, 6000)));
    await page.screenshot({ path: `../.cache/look/${name}-${look}.png` });
    root.unmount();
    host.remove();
  });
}
