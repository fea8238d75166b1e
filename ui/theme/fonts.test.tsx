/*
 * Checks in a real browser which font faces get loaded, and when a focused element shows the ring.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { expect, it } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { FontsFamily, loadFonts } from "./index";

it("brings the three faces, and rings only what the keyboard has reached", async () => {
  await loadFonts();
  // A second call must not add the faces again, or the list below would name more than three. The
  // files for extended letters are not counted, as no text here needs them.
  await loadFonts();
  const loaded = [...document.fonts].filter(({ status }) => status === "loaded");
  expect(loaded.map(({ family }) => family.replaceAll('"', ""))).toEqual(Object.values(FontsFamily));

  const screen = await render(
    <>
      <Button label="Pay now" />
      <Button label="Later" />
      <p tabIndex={-1}>Payment</p>
    </>,
  );
  // Computed styles are live, so these two can be read again after each step.
  const [first, second] = screen
    .getByRole("button")
    .elements()
    .map((button) => getComputedStyle(button));
  // A click focuses the first button without a ring; the tab then moves on from there to the
  // second.
  await screen.getByText("Pay now").click();
  expect(first!.outlineStyle).toBe("none");
  await userEvent.tab();
  expect(second!.outline).toContain("solid 2px");

  // Windows hand the focus of screen readers to their titles.
  const title = screen.getByText("Payment").element() as HTMLElement;
  // Focus set by code after a key press still counts as focus-visible, so only the rule for
  // tabindex -1 keeps the ring away.
  title.focus();
  expect(getComputedStyle(title).outlineStyle).toBe("none");
});
