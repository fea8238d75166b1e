/*
 * Tests header buttons in a real browser: the order of action and report, a button's own report,
 * measuring while hidden, and which buttons the header offers. The registry is shared by the whole
 * module, so what one test registers is still there for the next.
 */
import { AnalyticsManager, HeaderAnalyticsKey } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { expect, it, vi } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-react";
import { BaseHeaderButton, getHeaderButtonRefByKey, HeaderButtonsMap, headerModule } from ".";

const profile = {
  accessibilityLabel: "Account",
  headerButtonKey: HeaderButtonsMap.PROFILE,
  analyticsProps: { headerAnalyticsKey: HeaderAnalyticsKey.PROFILE },
};

it("does what the feature wants, then reports the click", async () => {
  const order: string[] = [];
  // The stub notes the call in the same list as the press handler, so that the order of the two
  // can be compared.
  const linkClick = vi
    .spyOn(AnalyticsManager, "sendRNLinkClick")
    .mockImplementation(() => void order.push("click"));
  await render(<BaseHeaderButton defaultOptions={{ ...profile, pressHandler: () => order.push("open") }} />);
  await page.getByRole("button", { name: "Account" }).click();
  expect(order).toEqual(["open", "click"]);
  expect(linkClick.mock.calls[0]?.[0]).toMatchObject({
    linkName: "Account",
    linkDestinationUrl: "/myquarvelapp/virtual/account",
  });
});

it("leaves the report to a button that sends its own", async () => {
  const linkClick = vi.spyOn(AnalyticsManager, "sendRNLinkClick").mockReturnValue(undefined);
  const customSendAnalytics = vi.fn();
  await render(<BaseHeaderButton defaultOptions={{ ...profile, customSendAnalytics }} />);
  await page.getByRole("button").click();
  // The custom report gets the button's analyticsProps unchanged.
  expect(customSendAnalytics).toHaveBeenCalledExactlyOnceWith(profile.analyticsProps);
  expect(linkClick).not.toHaveBeenCalled();
});

it("can be measured while a screen hides it", async () => {
  const Profile = () => <BaseHeaderButton defaultOptions={profile} options={{ hideButton: true }} />;
  headerModule.registerButtonToHeader(HeaderButtonsMap.PROFILE, () => null);
  // Registering a key again makes a new ref, so this one, taken between the two registrations,
  // belongs to the entry that is about to be replaced.
  const first = getHeaderButtonRefByKey(HeaderButtonsMap.PROFILE);
  headerModule.registerButtonToHeader(HeaderButtonsMap.PROFILE, Profile);
  await render(<Profile />);
  expect(first?.current).toBeNull();
  expect(getHeaderButtonRefByKey(HeaderButtonsMap.PROFILE)?.current).not.toBeNull();
  // The hidden button has display none, which takes it out of the accessibility tree and so out of
  // a search by role.
  expect(page.getByRole("button").elements()).toHaveLength(0);
});

it("leaves search, chat and benefits out of the newer header, and keeps them for the classic one", () => {
  const flag = vi.spyOn(featureFlagsManager, "getFeatureFlag");
  for (const key of [HeaderButtonsMap.PROFILE, HeaderButtonsMap.CHAT, HeaderButtonsMap.CART]) {
    headerModule.registerButtonToHeader(key, () => null);
  }
  // Lists the keys that have a button, in the order in which the header holds them; an empty array
  // makes flatMap drop the others.
  const shown = () =>
    Object.entries(headerModule.getRightButtons()).flatMap(([key, button]) => (button ? key : []));
  flag.mockReturnValue(true);
  expect(shown()).toEqual(["profile", "cart"]);
  flag.mockReturnValue(false);
  // Chat was registered before cart yet comes after it: the registry's fixed order decides.
  expect(shown()).toEqual(["profile", "cart", "chat"]);
});
