/*
 * Sets up the support screens in several states, for a customer with cases and for another one.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const ofJane = (caseNumber: string) => ({ customer: "jane", params: { caseNumber } });

export default {
  list: () => renderScreen("supportCaseList", { customer: "jane" }),
  none: () => renderScreen("supportCaseList", { customer: "ravi" }),
  waiting: () => renderScreen("supportCaseDetails", ofJane("CM2048117")),
  closed: () => renderScreen("supportCaseDetails", ofJane("CM2039482")),
  activity: () => renderScreen("supportCaseActivity", ofJane("CM2048117")),
  // A low rating leads to a further step, so this scene presses two stars before it hands over the
  // screen.
  async feedback() {
    const app = await renderScreen("supportCaseDetails", ofJane("CM2039482"));
    await app.getByRole("button", { name: "2 of 5 stars" }).click();
    return app;
  },
} satisfies Scenes;
