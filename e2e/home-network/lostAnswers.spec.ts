/*
 * Makes three kinds of change while their requests answer with an error, and checks that the app
 * still ends in the state the customer asked for. The screens must show the new state without an
 * error message, and the journal must show that the profile and the garage door were not sent
 * twice.
 */
import { API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { expect, test } from "../app";

const { baseUrl, setTrait } = QUERY_API_ROUTES.SMART_HOME;

test("a pause, a profile's new device and the garage door are done once, though every answer is lost", async ({
  app,
  page,
}) => {
  const button = (name: string | RegExp) => page.getByRole("button", { name }).last();
  // With arrives set, the change is carried out although the app receives a 504, so trying again
  // blindly would do it a second time.
  const lost = (route: string) => ({ route: `*${route}`, status: 504, arrives: true });
  await app.openAs("jane", { flagSet: "new" });
  await app.haveFaults(
    lost(API_ROUTES.DOMIVO.pauseDevice),
    lost(API_ROUTES.ADVANCED_PROFILE.updateProfile),
    lost(`${baseUrl}/${setTrait}`),
  );
  await button("Pause Game console").click();
  await button("1 hour").click();
  await expect(button("Resume Game console")).toBeVisible();

  await page.getByRole("tab", { name: "Devices" }).click();
  await button(/^Work laptop/).click();
  await button("Add to profile").click();
  await button(/^Jane/).click();
  await expect(page.getByText("Add to profile").filter({ visible: true })).toHaveCount(0);
  await expect(button(/^Jane/)).toBeVisible();

  await page.getByRole("tab", { name: "Home" }).click();
  await button(/^Tessaly smart home/).click();
  await button("Smart devices").click();
  await button(/^Garage door/).click();
  await page.getByRole("switch", { name: "Garage door" }).click();
  await expect(page.getByRole("switch", { name: "Garage door" })).toHaveText("Open");

  // One entry means that the app found out the outcome without repeating the update.
  expect(await app.journal(API_ROUTES.ADVANCED_PROFILE.updateProfile)).toHaveLength(1);
  expect(await app.journal(setTrait)).toHaveLength(1);
  await expect(page.getByText(/^(Something went wrong|That didn’t work)/)).toHaveCount(0);
});
