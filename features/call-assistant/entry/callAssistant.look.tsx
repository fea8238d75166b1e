/*
 * Lists the scenes in which the call assistant is looked at, each a function that renders a screen
 * or card and, where needed, presses its way further. Scenes build on one another: lander,
 * preferences and screening are opened by the same helpers, and the pressed buttons lead on from
 * there.
 */
import { getBeforeAndAfterTime } from "@quarvel/features/call-assistant/common";
import { type Bench, renderCard, renderScreen, type Scenes } from "@quarvel/testing/screens";

/**
 * Worked out once when the module loads, so the history scenes share the same span.
 */
const aMonth = getBeforeAndAfterTime(30);

/** Presses one button after the other. */
async function press(app: Bench, ...names: (string | RegExp)[]) {
  // One after the other, since a press may bring up the next button. Where several buttons match,
  // the first is taken.
  for (const name of names) await app.getByRole("button", { name }).first().click();
}

const lander = () => renderScreen("PersonalAssistant", { customer: "jane" });
const preferences = () => renderScreen("PERSONAL_ASSISTANT_PREFERENCES", { customer: "jane" });

async function screening() {
  // The id isn't known until the call exists. `prepare` writes it into this same object, which
  // renderScreen already holds, so a copy passed there would keep the empty id.
  const params = { sessionId: "" };
  return renderScreen("PersonalAssistantCallScreening", {
    customer: "jane",
    params,
    async prepare(world) {
      params.sessionId = (await world.control<{ id: string }>("calls", { script: "bikes" })).id;
      await world.moveClock(16_000);
    },
  });
}

export default {
  card: () => renderCard("PERSONAL_ASSISTANT_CARD_ENTRY_POINT", { customer: "jane" }),
  lander,
  topics: async () => press(await lander(), "Rejected topics"),
  allowTopic: async () => press(await lander(), "Rejected topics", /^Remove Free/),
  noPhone: () => renderScreen("PersonalAssistant", { customer: "ravi" }),
  onboarding: () => renderScreen("PersonalAssistantOnBoardingNavigator", { customer: "noor" }),
  film: async () =>
    press(await renderScreen("PersonalAssistantOnBoardingNavigator", { customer: "noor" }), "Continue"),
  preferences,
  voice: async () => press(await preferences(), "Start"),
  name: async () => press(await preferences(), "Start", "Next", "Save"),
  contacts: async () => press(await preferences(), "Start", "Next", "Save", "Keep it"),
  // Each scene from `voice` to here goes one press further than the one before, so a renamed
  // button breaks its own scene and those that follow.
  addressBook: async () => press(await preferences(), "Start", "Next", "Save", "Keep it", "Import"),
  days: () => renderScreen("PersonalAssistantAllCallsHistory", { customer: "jane", params: aMonth }),
  calls: () => renderScreen("PersonalAssistantCallHistory", { customer: "jane", params: aMonth }),
  noCalls: () =>
    renderScreen("PersonalAssistantCallHistory", {
      customer: "jane",
      params: aMonth,
      faults: [{ route: "/*/history-details", body: { groups: [] } }],
    }),
  feedback: async () =>
    press(
      await renderScreen("PersonalAssistantCallHistory", { customer: "jane", params: aMonth }),
      /^Filed wrongly/,
    ),
  async rejected() {
    const params = aMonth;
    const app = await renderScreen("PersonalAssistantCallHistory", { customer: "jane", params });
    await press(app, /^Filed wrongly/, /^Rejected$/);
    // Waits for the offer to undo, so that the scene ends with it in view.
    await app.getByText("Undo").findElement();
  },
  screening,
  transfer: async () => press(await screening(), "Accept"),
  finishedCall: () =>
    renderScreen("PersonalAssistantCallScreening", {
      customer: "jane",
      params: { sessionId: "jane-0-0" },
    }),
} satisfies Scenes;
