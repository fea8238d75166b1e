/*
 * Checks both rules of visibility, which card plays and when the legal block counts as read,
 * against a window 600 points high.
 */
import { expect, it } from "vitest";
import { cardToPlay, isRead } from "./inView";

const view = (top: number) => ({ top, height: 600 });

// The cards cover 100 to 600, 600 to 1100 and 1100 to 1600. Scrolled to 300, the first two each
// show 300 of 500, and the later one wins. At 620 the third shows 120 of 500, or 0.24, which is
// less than the 0.4 it needs.
it.each([
  { scrolled: 0, plays: 0, when: "the page opens" },
  { scrolled: 300, plays: 1, when: "two are on screen" },
  { scrolled: 620, plays: 1, when: "the last one only begins to show" },
  { scrolled: 3000, plays: undefined, when: "all of them have gone" },
])("plays card $plays when $when", ({ scrolled, plays }) => {
  expect(cardToPlay([500, 500, 500], 100, view(scrolled))).toBe(plays);
});

// At 800 the block shows 400 of 500, just the 0.8 that is enough. The tall one never shows more
// than 600 of 2000, so it counts only once the window's end meets its own at 3000.
it.each([
  { legals: { top: 1000, height: 500 }, scrolled: 700, read: false, when: "three fifths are on screen" },
  { legals: { top: 1000, height: 500 }, scrolled: 800, read: true, when: "four fifths are" },
  {
    legals: { top: 1000, height: 2000 },
    scrolled: 1500,
    read: false,
    when: "they are taller than the screen",
  },
  {
    legals: { top: 1000, height: 2000 },
    scrolled: 2400,
    read: true,
    when: "the end of tall ones is reached",
  },
  { legals: { top: 1000, height: 0 }, scrolled: 2400, read: false, when: "there are none yet" },
])("takes the terms for read: $read, when $when", ({ legals, scrolled, read }) => {
  expect(isRead(legals, view(scrolled))).toBe(read);
});
