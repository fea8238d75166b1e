/*
 * Checks how a finished list of sightings becomes one state, without any polling.
 */
import { expect, it } from "vitest";
import { placementOf, type Sighting } from "./scanForExtender";

// Sorted, the first row is -100, -60, -55: its middle, -60, lies between -70 and -45. The second
// has -80 in the middle, which is below -70.
it.each<{ when: string; sightings: Sighting[]; state: string }>([
  { when: "one reading of three dips", sightings: [-55, -100, -60], state: "great" },
  { when: "one reading of three peaks", sightings: [-30, -100, -80], state: "far" },
  { when: "it is loud once it shows up", sightings: ["unreachable", "unseen", -40], state: "close" },
  { when: "the gateway once answers without it", sightings: ["unreachable", "unseen"], state: "headsUp" },
  { when: "time is up before any answer", sightings: [], state: "trouble" },
])("a scan says $state when $when", ({ sightings, state }) => {
  expect(placementOf(sightings)).toBe(state);
});
