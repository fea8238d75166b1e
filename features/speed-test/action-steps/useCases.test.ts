import { expect, it } from "vitest";
import { getPossibleUseCases } from "./useCases";

const useCases = ["fast", "500", "100kbps", "25"].map((threshold) => ({ threshold, messages: [threshold] }));

it.each([
  { kbps: 501, messages: ["500"] },
  { kbps: 101, messages: ["100kbps"] },
  { kbps: 100, messages: ["25"] },
  { kbps: 25, messages: [] },
  { kbps: undefined, messages: [] },
])("$kbps kbps allow $messages", ({ kbps, messages }) => {
  expect(getPossibleUseCases(useCases, kbps)).toEqual(messages);
});
