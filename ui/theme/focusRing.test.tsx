import { expect, it } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { loadFonts } from "./index";

it("draws the ring inside what a card or the window would cut off", async () => {
  await loadFonts();
  const screen = await render(
    <div style={{ padding: 20 }}>
      <button type="button">Free</button>
      <div style={{ overflow: "hidden" }}>
        <button type="button">Row</button>
      </div>
      <button type="button" style={{ position: "fixed", bottom: 0 }}>
        Tab
      </button>
    </div>,
  );

  const places = [];
  for (const name of ["Free", "Row", "Tab"]) {
    await userEvent.tab();
    await expect.element(screen.getByRole("button", { name })).toHaveFocus();
    await new Promise(requestAnimationFrame);
    places.push(document.documentElement.dataset.ring);
  }
  expect(places).toEqual(["outside", "inside", "inside"]);
});

it("leaves no button beneath the header of a page that is gone through backwards", async () => {
  await loadFonts();
  const screen = await render(
    <div style={{ height: 400, overflow: "auto" }}>
      <button type="button">First</button>
      <div style={{ height: 300 }} />
      <button type="button">Second</button>
      <div style={{ height: 900 }} />
      <button type="button">Last</button>
    </div>,
  );
  const topOf = (name: string) => screen.getByRole("button", { name }).element().getBoundingClientRect().top;
  (screen.getByRole("button", { name: "Last" }).element() as HTMLElement).focus();
  await userEvent.tab({ shift: true });
  expect(topOf("Second")).toBeGreaterThan(88);
  await userEvent.tab({ shift: true });
  expect(topOf("First")).toBeGreaterThanOrEqual(0);
});
