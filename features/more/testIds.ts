/*
 * Builds the ids by which tests find the feature's elements. Fixed sets come from `createIdsMap`;
 * ids for rows and apps are functions that take a name. Parts of one element share a name and
 * group and differ by the last argument, such as `text` or `img`.
 */
import { createIdsMap, getGeneratedTestID, setTestID } from "@quarvel/core/utils/pure";

export const moreTabSettingsTestIds = createIdsMap(
  ["MoreTabSettingsWrapper", "MoreTabSettingsItem"],
  "MoreTabSettings",
);

export const policiesAndPermissionsTestIds = createIdsMap(
  ["PoliciesAndPermissionsWrapper", "PoliciesAndPermissionsItem"],
  "PoliciesAndPermissions",
);

export const guestOptionsTestIds = createIdsMap(["GuestOptionsWrapper", "GuestOptionsItem"], "GuestOptions");

/**
 * The group is the same as for `moreTabSettingsTestIds`, so keep the names in the two lists apart.
 */
export const MoreTabLazyTestIds = createIdsMap(
  ["SignOutButton", "SignInButton", "MoreTabSettingsItemList", "MenuMoreCardsWrapper"],
  "MoreTabSettings",
);

export const getMenuMoreItemComponentTestId = (name: string) =>
  getGeneratedTestID(name, "TextButtonWithStyle");

const PROFILE = "MoreTabProfile";
const APPS = "MenuItemLinks";

export const moreTabTestIds = {
  benefitsHubLinkTestId: setTestID("moreTabBenefitsHubLink", PROFILE),
  benefitsHubLinkTextTestId: setTestID("moreTabBenefitsHubLink", PROFILE, "text"),
  benefitsHubIconTestId: setTestID("moreTabBenefitsHubLinkIcon", PROFILE),
  profileNameTestId: setTestID("moreTabProfileName", PROFILE),
  manageProfileLinkTestId: setTestID("moreTabManageProfileLink", PROFILE),
  manageProfileLinkTextTestId: setTestID("moreTabManageProfileLink", PROFILE, "text"),
  signInButtonTestId: setTestID("SignInButton", PROFILE),
  // Numbers are allowed, so a row's index can serve: 2 becomes "2".
  subMenuItemTestID: (value: string | number) => setTestID(String(value), PROFILE),
  // The default applies to undefined alone; an empty title is passed on as it is.
  exploreApp: (name = "app") => setTestID(name, APPS),
  exploreLabel: setTestID("labelText", APPS),
  exploreAppImg: (name = "app") => setTestID(name, APPS, "img"),
  exploreAppTitle: (name = "appName") => setTestID(name, APPS, "title"),
  exploreAppSubTitle: (name = "appSubTitle") => setTestID(name, APPS, "description"),
  exploreAppBtn: (name = "app") => setTestID(name, APPS, "btn"),
};
