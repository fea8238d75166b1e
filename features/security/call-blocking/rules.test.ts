/*
 * Checks the rules that decide which choices are offered, how the sheet stands and what a setting
 * means. Only the first test fills the store, because the voicemail option depends on the words
 * kept there; the others pass everything as arguments.
 */
import { getAppDispatch } from "@quarvel/core/store";
import type { RingmoatSettingsStatus, RingmoatToggle } from "@quarvel/features/security/names";
import { setMsdbData } from "@quarvel/features/security/state";
import { expect, it } from "vitest";
import { createRadioButtons, determineModalState, generateRingmoatSettingsToggle } from "./options";
import { getRiskStatus } from "./pages";

/**
 * Writes a choice as the JSON text the server would send. A missing button text is dropped by
 * `JSON.stringify`.
 */
const choice = (id: string, action: string, buttonText?: string) =>
  JSON.stringify({ id, action, buttonText });

it("offers voicemail only where the server has words for it, the strictest choice first", () => {
  const current: RingmoatToggle = { id: "Spam", action: "Block" };
  // The same content goes into the store and into `createRadioButtons`: the first decides whether
  // voicemail is offered, the second supplies the titles.
  const offered = (settingToggles: string[]) => {
    const settingsContent = { settingToggles };
    getAppDispatch()(setMsdbData({ settingsContent }));
    // Given in the reverse of the expected order, so the test fails if the sorting is lost.
    const options = generateRingmoatSettingsToggle(current, ["Allow", "Voicemail", "Block"], {});
    return createRadioButtons(options, "5550100143", settingsContent, {
      spamBlockOptionSubtext: "Silence",
    }).map(({ radioButton: { title, label, selected } }) => ({ title, label, selected }));
  };

  const block = { title: "Block", label: undefined, selected: true };
  const allow = { title: "Allow", label: undefined, selected: false };
  // The unreadable text yields no words: voicemail drops out, and the titles fall back to the
  // names of the actions.
  expect(offered(["no JSON"])).toEqual([block, allow]);
  // "spam" and "VOICEMAIL" still match despite their case. Only Block has a subtext among the
  // labels, so the other two stay without one.
  expect(
    offered([choice("spam", "VOICEMAIL", "To voicemail"), choice("Spam", "Block", "Stop them")]),
  ).toEqual([
    { title: "Stop them", label: "Silence", selected: true },
    { title: "To voicemail", label: undefined, selected: false },
    allow,
  ]);
});

const status: RingmoatSettingsStatus = { ctn: "5550100143", toggles: [{ id: "Spam", action: "Block" }] };

it.each([
  { of: "a line that nobody has enrolled", isOptIn: true, status: undefined, id: "Spam", state: "opt-in" },
  { of: "a line whose settings could not be read", status: undefined, id: "Spam", state: "error" },
  { of: "a setting that the line lacks", status, id: "Fraud", state: "error" },
  { of: "a setting of the line", status, id: "Spam", state: "enabled" },
] as const)(
  "the sheet of $of is in the state $state",
  ({ status: ringmoatSettingsStatus, id, state, ...line }) => {
    // Only the first row has this key, so its mere presence stands for true.
    const isOptIn = "isOptIn" in line;
    expect(determineModalState(isOptIn, { ringmoatSettingsStatus, ringmoatSettingsToggleId: id })).toBe(
      state,
    );
  },
);

// An id may go on after its kind, as "FraudRisk" does. The last two rows find nothing: fraud has
// no voicemail message, and "Sales" is no known kind.
it.each([
  { id: "Spam", action: "Voicemail", message: "They leave a message" },
  { id: "FraudRisk", action: "Allow", message: "They ring" },
  { id: "Fraud", action: "Voicemail", message: undefined },
  { id: "Sales", action: "Allow", message: undefined },
] as const)("$action for $id calls means: $message", ({ id, action, message }) => {
  const labels = { spamVoicemailMessage: "They leave a message", fraudAllowMessage: "They ring" };
  expect(getRiskStatus(labels, id, action)).toBe(message);
});
