/*
 * Checks that a customer's session reaches the real requests: the profile answers with that
 * customer's first name, and once signed out the same request is refused with 401.
 */
import { appConfig } from "@quarvel/core/config";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { network } from "@quarvel/core/network";
import { expect, it } from "vitest";
import { startAs } from ".";

const askForProfile = () =>
  network.sendRequest(appConfig.brenlowBaseUrl, API_ROUTES.USER_PROFILE.userProfileAccountAssociations);

it.each([
  { customer: "jane", firstName: "Jane" },
  { customer: "ravi", firstName: "Ravi" },
])("sends requests as $customer until the sign-out", async ({ customer, firstName }) => {
  const world = await startAs(customer);
  expect((await askForProfile()).payload).toMatchObject({ profile: { firstName } });

  await world.signOut();
  await expect(askForProfile()).rejects.toMatchObject({ response: { status: 401 } });
  // One entry means that neither profile request signed in again.
  expect(await world.journal("/signin")).toHaveLength(1);
});
