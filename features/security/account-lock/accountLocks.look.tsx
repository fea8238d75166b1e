/*
 * Offers the lock's steps as scenes, all for the customer cole; each is a function, so its screen
 * is rendered only when called.
 */
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const accounts = () => renderScreen(Names.SAFEGUARD_ACCOUNT_LIST, { customer: "cole" });

/**
 * Leaves the list with an edit that is not saved.
 */
async function touched() {
  const app = await accounts();
  await app.getByRole("switch").first().click();
  return app;
}

export default {
  intro: () => renderScreen(Names.SAFEGUARD_INTRO, { customer: "cole" }),
  accounts,
  touched,
  coverage: () => renderScreen(Names.SAFEGUARD_MORE_INFO, { customer: "cole" }),
  terms: () => renderScreen(Names.SAFEGUARD_TERMS_AND_CONDITIONS, { customer: "cole" }),
} satisfies Scenes;
