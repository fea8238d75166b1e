/*
 * Checks that reading several lines at once gives each its own settings, even when the joint
 * answer is incomplete or refused.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { startAs } from "@quarvel/testing/services";
import { expect, it } from "vitest";
import { getRingmoatSettings } from "./settingsService";

const READ = `GET ${API_ROUTES.MSDB.ringmoatSettingsToggles}`;
/** Jane's own line, and her son's. */
const LINES = ["5550100142", "5550100143"];

it.each([
  { when: "the first line is missing", fault: { body: { ctns: [{ toggles: [{ id: "Spam" }] }] } } },
  { when: "all are refused for one of them", fault: { status: 403 } },
])("gives each line its own settings when $when", async ({ fault }) => {
  const world = await startAs("jane");
  const [, all] = await getRingmoatSettings(LINES);
  // Laid only after the undisturbed answer was taken for comparison. It spoils a single reading,
  // so any further request gets through.
  await world.haveFaults({ route: READ, times: 1, ...fault });
  expect(await getRingmoatSettings(LINES)).toEqual([undefined, all]);
});

it("leaves out a line that the customer may not read", async () => {
  await startAs("jane");
  // The line that may be read must still come back, although it was asked for together with the
  // other.
  const [, answer] = await getRingmoatSettings(["5550100191", LINES[1]!]);
  expect(answer?.ctns.map(({ ctn }) => ctn)).toEqual([LINES[1]]);
});
