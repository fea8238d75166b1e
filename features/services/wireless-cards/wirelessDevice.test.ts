import { expect, it } from "vitest";
import { wordsOf } from "./wirelessDevice";

const line = {
  id: "1",
  phoneNumber: "5550100142",
  firstName: "Jane",
  planName: "Premium",
  deviceName: "Lumo Arc 12",
  manufacturer: "Lumo",
};
const NUMBER = "(555) 010-0142";

it.each([
  { row: "a named line", change: {}, words: { top: "Jane", middle: NUMBER, bottom: "Arc 12" } },
  {
    row: "a line without a name",
    change: { firstName: undefined },
    words: { top: "Premium", middle: NUMBER },
  },
  { row: "a line with an empty name", change: { firstName: "" }, words: { top: NUMBER, middle: "" } },
  { row: "a maker in other letters", change: { manufacturer: "LUMO" }, words: { bottom: "Lumo Arc 12" } },
  { row: "a line with a message", change: { statusMessageText: "Paused" }, words: { bottom: "Paused" } },
  {
    row: "a car",
    change: { planName: "", connectedCarDetails: { make: "Fenn" } },
    words: { top: "Connected Car", middle: "Fenn" },
  },
  {
    row: "a known badge",
    change: { statusBadgeText: "New", statusBadgeType: "badgePrimaryWarning" },
    words: { badge: "New" },
  },
  {
    row: "an unknown badge",
    change: { statusBadgeText: "New", statusBadgeType: "badgeSecondaryWarning" },
    words: { badge: undefined },
  },
])("words the row of $row", ({ change, words }) => {
  expect(wordsOf({ ...line, ...change })).toMatchObject(words);
});
