/*
 * Checks a card's display limit across launches, each played by a new counter, so the count has to
 * outlive the counter object.
 */
import { loginStorage } from "@quarvel/frame/login/module";
import { expect, it, vi } from "vitest";
import { createDisplayCounter } from "./displayCounter";

it("lets a card show in so many sessions, however often it is drawn in one", async () => {
  const session = vi.spyOn(loginStorage, "isNewSession").mockResolvedValue(true);
  const tip = { cardId: "tip", displayCount: 2, uniqueId: "jane" };
  const launch = async () => {
    const counter = createDisplayCounter();
    return [await counter.mayShow(tip), await counter.mayShow(tip), await counter.mayShow(tip)];
  };
  expect(await launch()).toEqual([true, true, true]);
  // This launch continues a session and uses up nothing. Of the limit of 2, the first and third
  // launches take one each, and the fourth is refused.
  session.mockResolvedValueOnce(false).mockResolvedValueOnce(false).mockResolvedValueOnce(false);
  expect(await launch()).toEqual([true, true, true]);
  expect(await launch()).toEqual([true, true, true]);
  expect(await launch()).toEqual([false, false, false]);
  expect(await createDisplayCounter().mayShow({ ...tip, uniqueId: "ravi" })).toBe(true);
});
