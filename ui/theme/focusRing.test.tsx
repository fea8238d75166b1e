/*
 * Checks in a real browser that the focus ring is drawn where it can be seen, and that focused
 * buttons are scrolled clear of the header. Both tests call loadFonts first, as it adds the ring's
 * styles and the focus listener to the page.
 */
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
    // The listener sets data-ring in an animation frame asked for at the focus. This frame is
    // asked for later, so its callback runs after that one.
    await new Promise(requestAnimationFrame);
    places.push(document.documentElement.dataset.ring);
  }
  // "Free" has 20px of padding around it, more than the ring's reach of 5. "Row" touches the box
  // that hides its overflow, and "Tab" the window's lower edge.
  expect(places).toEqual(["outside", "inside", "inside"]);
});

it("brings a button out from beneath the header when a page is gone through backwards", async () => {
  await loadFonts();
  const screen = await render(
    <div data-testid="page" style={{ height: 400, overflow: "auto" }}>
      <div style={{ height: 300 }} />
      <button type="button">Under the header</button>
      <div style={{ height: 200 }} />
      <button type="button">Below</button>
      <div style={{ height: 900 }} />
    </div>,
  );
  (screen.getByRole("button", { name: "Below" }).element() as HTMLElement).focus();
  // Set after the focus, which may itself scroll. The upper button begins about 300px down, so it
  // now stands some 10px below the page's top: in sight for the browser, but under a header of
  // 96px. Only the scroll margin makes the browser move it.
  screen.getByTestId("page").element().scrollTop = 290;
  await userEvent.tab({ shift: true });
  const button = screen.getByRole("button", { name: "Under the header" }).element();
  expect(button.getBoundingClientRect().top).toBeGreaterThan(88);
});
