/*
 * Tries the rules for joining a profile, for naming one and for choosing its initial, on small
 * literal records and without a screen or a store. The shared fixtures are a saved profile, a line
 * that is its member, and a maker of device ids. A table row names only what differs from an
 * active line and an empty choice.
 */
import type { CellularDevice, Profile } from "@quarvel/features/home-network/names";
import { expect, it } from "vitest";
import { type Members, nameProblem, refusalToJoin, typedName } from "./profile";

const kids: Profile = {
  id: "1",
  name: "Kids",
  initial: "K",
  status: "Active",
  mobilityDevices: ["5550100143"],
};
const line: CellularDevice = {
  ctn: "5550100143",
  id: "5550100143",
  name: "Theo",
  status: "Active",
  connectionType: "cellular",
};
/**
 * Yields mac-0, mac-1 and so on: as many distinct ids as asked for, none of them equal to the
 * line's ctn.
 */
const macIds = (length: number) => Array.from({ length }, (_, index) => `mac-${index}`);

it.each<{
  when: string;
  status?: Profile["status"];
  chosen?: Partial<Members>;
  edited?: Profile;
  /**
   * Left out where the line may join or leave, since undefined is the answer then.
   */
  refusal?: string;
}>([
  { when: "it is the twentieth", chosen: { devices: macIds(19) } },
  {
    when: "devices and lines are twenty",
    chosen: { devices: macIds(19), mobilityDevices: ["5550100142"] },
    refusal: "full",
  },
  { when: "it leaves an overfull profile", chosen: { devices: macIds(24), mobilityDevices: [line.ctn] } },
  { when: "it is blocked, and leaves", status: "Blocked", chosen: { mobilityDevices: [line.ctn] } },
  { when: "it is paused", status: "Paused", refusal: "paused" },
  { when: "it is in another's downtime", status: "ScheduledPause", refusal: "paused" },
  { when: "it is paused, and put back", status: "Paused", edited: kids },
  { when: "it is blocked", status: "Blocked", refusal: "blocked" },
  { when: "it is suspended", status: "Suspended", refusal: "suspended" },
])("a line meets the refusal $refusal when $when", ({ status = "Active", chosen, edited, refusal }) => {
  expect(refusalToJoin({ ...line, status }, { devices: [], mobilityDevices: [], ...chosen }, edited)).toBe(
    refusal,
  );
});

// Trimming and case folding come before the comparison, so " kIDS " collides with Kids.
it.each([
  { name: "  ", problem: "missing" },
  { name: " kIDS ", problem: "taken" },
  { name: "x".repeat(33), problem: "tooLong" },
])("the name '$name' is $problem", ({ name, problem }) => {
  expect(nameProblem(name, [kids])).toBe(problem);
});

it("takes a whole emoji as the initial, and keeps the name for an empty one", () => {
  // This emoji takes two UTF-16 units, so indexing the string at 0 would give half of it.
  expect(typedName(kids, "🎮 Games").initial).toBe("🎮");
  expect(typedName(kids, "")).toEqual({ name: "Kids", initial: "K" });
});
