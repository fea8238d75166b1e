/*
 * Runs the booster choice as a customer would: each test opens the app on that page, presses what
 * it shows, and then looks at the page, the current route or the journal of requests. Answers of
 * the server are bent through the faults given at the start, or held back and cut off while the
 * test runs. Steps wait for a text or a route before the next press, because navigation and
 * requests finish later.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { openVeloraAt, press } from "@quarvel/features/wbb/testing";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { holdRequests, loseConnection, untilQuiet } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

const { WBB } = QUERY_API_ROUTES;

// Both sets choose something on opening, so the total is known at once: 60 with the booster and 50
// without, which makes 10 for the booster.
it.each([
  { flagSet: "newest", chosen: /^Velora booster/, price: "$60.00" },
  { flagSet: "new", chosen: /^No booster/, price: "$50.00" },
] as const)("begins with $chosen in $flagSet", async ({ flagSet, chosen, price }) => {
  const app = await openVeloraAt("WbbConfiguration", { flagSet });
  await expect.element(app.getByRole("radio", { name: chosen })).toBeChecked();
  // The product page beneath has a price, too.
  await expect.element(app.getByText(price, { exact: true }).last()).toBeVisible();
});

it("lets the customer choose first in legacy", async () => {
  const app = await openVeloraAt("WbbConfiguration", { flagSet: "legacy" });
  await press(app, "Continue");
  await expect.element(app.getByText("Please choose before you go on.")).toBeVisible();
  // These two checks prove an absence, so they come after the message: by then the press has been
  // dealt with.
  expect(app.getByRole("radio", { checked: true }).elements()).toEqual([]);
  expect(await app.journal(WBB.addItemsV3)).toEqual([]);
});

it("keeps a no over a step back, and puts none into the cart", async () => {
  const app = await openVeloraAt("WbbConfiguration");
  const none = app.getByRole("radio", { name: "No booster" });
  await none.click();
  // The configuration page is left and opened anew here, so the no can only come back from the
  // store.
  rootNavigation.goBack();
  await vi.waitFor(() => expect(app.route().name).toBe("WbbHome"));
  rootNavigation.navigate("WbbConfiguration");
  await expect.element(none).toBeChecked();
  await press(app, "Continue");
  await vi.waitFor(() => expect(app.route().name).toBe("WbbCheckout"));
  const [added] = await app.journal(WBB.addItemsV3);
  // The body is searched as one text, so the booster would be found at whatever depth it stood.
  expect(JSON.stringify(added?.body)).not.toContain("velora-booster");
});

it("chooses what the answers speak for, once the customer accepts it", async () => {
  // This set begins without a booster, so a checked booster must come from the accepted
  // recommendation.
  const app = await openVeloraAt("WbbConfiguration", { flagSet: "new" });
  const booster = app.getByRole("radio", { name: /^Velora booster/ });
  const decide = async () => {
    for (const name of ["Help me decide", "5 rooms or more", "Two or more", "Wood or drywall"]) {
      await press(app, name);
    }
    await press(app, "Add the booster");
  };
  await decide();
  await expect.element(booster).toBeChecked();
  await expect.element(app.getByText("$60.00", { exact: true }).last()).toBeVisible();

  // The second round brings the same recommendation as the first. It still has to win over the no
  // pressed in between, which works because the choice follows the parameters of each return and
  // not merely their value.
  await app.getByRole("radio", { name: "No booster" }).click();
  await decide();
  await expect.element(booster).toBeChecked();
});

it("leads back whenever the questions fail, the third time with graver words", async () => {
  const faults = [{ route: `GET *${WBB.questionnaire}`, status: 503 }];
  const app = await openVeloraAt("WbbConfiguration", { faults });
  // The count of earlier failures is 0 and then 1 in these two rounds, which both get the ordinary
  // words. The press after the loop comes with 2 and gets the graver ones.
  for (const said of ["We couldn't finish your questions", "We couldn't finish your questions"]) {
    await press(app, "Help me decide");
    await expect.element(app.getByText(said)).toBeVisible();
    await vi.waitFor(() => expect(app.route().name).toBe("WbbConfiguration"));
  }
  await press(app, "Help me decide");
  await expect.element(app.getByText("This isn't working right now")).toBeVisible();
  await vi.waitFor(() => expect(app.route().name).toBe("WbbConfiguration"));
});

it("leaves a page alone that was opened while the questions were loading, and tells their failure afterwards", async () => {
  const app = await openVeloraAt("WbbConfiguration", {
    faults: [{ route: `GET *${WBB.questionnaire}`, status: 503 }],
  });
  const letGo = holdRequests(WBB.questionnaire);
  await press(app, "Help me decide");
  // The questionnaire must be open before the other page covers it; otherwise there would be
  // nothing waiting beneath.
  await vi.waitFor(() => expect(app.route().name).toBe("WbbBoostersStack"));
  rootNavigation.navigate("NotificationSettings");
  await vi.waitFor(() => expect(app.route().name).toMatch(/^Notification/));
  letGo();
  // Only when nothing is under way any more does an unchanged route show that the failure held
  // back.
  await untilQuiet();
  expect(app.route().name).toMatch(/^Notification/);
  // Going back puts the questionnaire in front again, and its waiting failure is told then.
  rootNavigation.goBack();
  await expect.element(app.getByText("We couldn't finish your questions")).toBeVisible();
  await vi.waitFor(() => expect(app.route().name).toBe("WbbConfiguration"));
});

it("asks the cart also where the offer has an item of a new kind, and says why it refuses", async () => {
  const refusal = { errorTitle: "Velora isn't available there", errorMessage: "Check your address again." };
  const app = await openVeloraAt("WbbConfiguration", {
    faults: [
      { route: `POST *${WBB.wbbOffer}`, without: ["productOfferingType"] },
      { route: `POST *${WBB.addItemsV3}`, status: 409, body: refusal, times: 1 },
    ],
  });
  // The refusal is set for one time, so this press meets it and the next one gets through to the
  // checkout.
  await press(app, "Continue");
  await expect.element(app.getByText(refusal.errorMessage)).toBeVisible();
  await press(app, "Continue");
  await vi.waitFor(() => expect(app.route().name).toBe("WbbCheckout"));
});

it("tells whoever has no connection so, and goes on once there is one", async () => {
  const app = await openVeloraAt("WbbConfiguration");
  // The page has to be loaded before the connection goes, so that the press is what meets the
  // loss.
  await expect.element(app.getByRole("button", { name: "Continue" })).toBeVisible();
  const reconnect = loseConnection();
  await press(app, "Continue");
  // The apostrophe here is the curved one, unlike in the other texts, and has to match.
  await expect.element(app.getByText("You’re offline")).toBeVisible();
  reconnect();
  await press(app, "Continue");
  await vi.waitFor(() => expect(app.route().name).toBe("WbbCheckout"));
});
