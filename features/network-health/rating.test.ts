/*
 * Checks how the rating's answer is read: null fields are left out, null entries are dropped, and
 * statuses that aren't a list become an empty one.
 */
import { expect, it } from "vitest";
import { extractNumber, readRating } from "./rating";

it.each([
  { answer: null, rating: undefined },
  { answer: {}, rating: undefined },
  { answer: { tab: "internet", scoreText: null, statuses: {} }, rating: { tab: "internet", statuses: [] } },
  {
    answer: { tab: "cellular", scoreText: 0, statuses: [null, { id: "speed", level: null }] },
    rating: { tab: "cellular", scoreText: "0", statuses: [{ id: "speed" }] },
  },
])("reads the answer $answer", ({ answer, rating }) => {
  expect(readRating(answer)).toEqual(rating);
});

// The decimal point is dropped, so "7.5" gives 75, and words without digits give 0.
it.each([
  ["92%", 92],
  ["7.5", 75],
  ["none", 0],
])("the score %s counts up to %d", (scoreText, score) => {
  expect(extractNumber(scoreText)).toBe(score);
});
