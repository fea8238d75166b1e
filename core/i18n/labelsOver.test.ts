/*
 * Pins down how `wordsOver` merges: empty or null words from the server keep ours, nested groups
 * merge key by key, and an unknown key such as `tip` is added.
 */
import { expect, it } from "vitest";
import { wordsOver } from ".";

it("lays the server's words over ours, and nothing that holds no word", () => {
  const own = { title: "Pause", button: "Try again", sheet: { yes: "Yes", no: "No" }, times: ["1 hour"] };
  const sent = {
    title: "Pause Wi-Fi",
    button: "",
    sheet: { yes: null, no: "Not now" },
    times: ["2 hours"],
    tip: "Tip",
  };
  expect(wordsOver(own, sent)).toEqual({
    title: "Pause Wi-Fi",
    button: "Try again",
    sheet: { yes: "Yes", no: "Not now" },
    times: ["2 hours"],
    tip: "Tip",
  });
  // A value of another kind, such as a text for a group, leaves ours in place.
  expect(wordsOver(own, { title: { text: "Pause" }, sheet: "Yes", times: "2 hours" })).toEqual(own);
  expect(wordsOver(own, null)).toEqual(own);
});
