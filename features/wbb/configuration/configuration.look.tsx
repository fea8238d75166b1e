/*
 * Brings the booster choice and its questionnaire into the states the scenes need, by pressing
 * what a customer would press. Each scene opens the app afresh, and the number of answers given
 * decides how far the questions go.
 */
import { openVeloraAt, press } from "@quarvel/features/wbb/testing";
import type { Scenes } from "@quarvel/testing/screens";

async function question(...answers: string[]) {
  const app = await openVeloraAt("WbbConfiguration");
  await press(app, "Help me decide");
  // The first question has to be there before an answer can be pressed.
  await app.getByRole("heading", { name: "How big is your home?" }).findElement();
  for (const answer of answers) await press(app, answer);
}

export default {
  configuration: () => openVeloraAt("WbbConfiguration"),
  async choice() {
    const app = await openVeloraAt("WbbConfiguration", { flagSet: "legacy" });
    (await app.getByText("Help me decide").findElement()).scrollIntoView({ block: "end" });
  },
  async aboutBoosters() {
    const app = await openVeloraAt("WbbConfiguration");
    await press(app, "Do you need a booster?");
  },
  question: () => question(),
  recommendation: () => question("5 rooms or more", "One", "Wood or drywall"),
} satisfies Scenes;
