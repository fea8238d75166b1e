/*
 * Checks in the page's own document that moving the focus spares a field in use, and that
 * announcements replace one another and then vanish.
 */
import { expect, it, vi } from "vitest";
import { announce, focusForAccessibility } from ".";

it("never takes the keyboard from a field that somebody types in", () => {
  const heading = document.body.appendChild(document.createElement("h1"));
  const field = document.body.appendChild(document.createElement("input"));
  field.focus();
  focusForAccessibility({ current: heading });
  expect(document.activeElement).toBe(field);
  field.blur();
  focusForAccessibility({ current: heading });
  expect(document.activeElement).toBe(heading);
});

it("says the newest words, and leaves none behind for whoever walks through the page later", () => {
  vi.useFakeTimers();
  announce("1 address found");
  announce("2 addresses found");
  // The second call cancels the first one's timer, so 50 ms later only its words appear. They stay
  // for 5000 ms: still there after 1000, gone after 60,000 more.
  vi.advanceTimersByTime(1000);
  const speaker = document.querySelector("[aria-live]");
  expect(speaker?.textContent).toBe("2 addresses found");
  vi.advanceTimersByTime(60_000);
  expect(speaker?.textContent).toBe("");
  vi.useRealTimers();
});
