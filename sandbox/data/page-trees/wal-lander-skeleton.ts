/*
 * Builds the wireless account lock page from four bands: a title card, the reasons, what the lock
 * covers, and the account's devices. Texts come from the table for the call's language, and each
 * block of data is checked with satisfies against a feature type before the bands are put
 * together.
 */
import type {
  DevicesData,
  FocusedAdvantagesData,
  ListAdvantagesData,
} from "@quarvel/features/wireless/account-lock";
import type { TreePage } from "../../frame/pages";
import { type LockIcon, lockIconUrl } from "../account-lock/icons";
import { lockTexts } from "../account-lock/texts";
import { devicesOf } from "../account-lock/views";
import { reloadedAfter } from "../services/reloading";
import { linkClick, pageReport } from "../services/reports";

const PROFILE_URL = "/acctmgmt/passthrough/settings";

const band = <Card extends { name: string }>(id: string, backgroundColor: string, card: Card) => ({
  id,
  layoutType: "COLOR",
  backgroundColor,
  subSections: [{ id: 1, cards: [{ id: 1, ...card }] }],
});

const page: TreePage = (call) => {
  const text = lockTexts[call.language];
  // The visible title follows the call's language, but the click report takes the English one, so
  // reports do not vary by language.
  const toProfile = {
    link: PROFILE_URL,
    linkTitle: text.profileLink,
    linkClick: linkClick(lockTexts.en.profileLink, PROFILE_URL),
  };
  const reasons = { title: text.why, data: text.reasons } satisfies FocusedAdvantagesData;
  // The keys of text.covers double as icon names, and their order sets the order of the list. Only
  // the address-book entry gets the profile link; for the others the spread of false adds nothing.
  const covered = {
    data: Object.entries(text.covers).map(([icon, words]) => ({
      ...words,
      iconUrl: lockIconUrl(call, icon as LockIcon),
      ...(icon === "address-book" && toProfile),
    })),
  } satisfies ListAdvantagesData;
  const lines = {
    title: text.devices,
    devices: devicesOf(call, call.account, call.site),
  } satisfies DevicesData;

  return {
    sections: [
      band(
        "top",
        "fixedSurfaceInverseInfo",
        reloadedAfter("WAL_TOP_SECTION_TITLE_CARD", ["ACCOUNT_STATUS_CHANGED_EVENT"]),
      ),
      band("reasons", "uiRibbonBackgroundGray", {
        name: "WAL_ADVANTAGE_SECTION_FOCUSED_ADVANTAGES_CARD",
        data: reasons,
      }),
      band("covered", "uiRibbonBackgroundWhite", {
        name: "WAL_ADVANTAGE_SECTION_LIST_ADVANTAGES_CARD",
        data: covered,
      }),
      band("lines", "uiRibbonBackgroundGray", { name: "WAL_DEVICES_SECTION_DEVICE_LIST_CARD", data: lines }),
    ],
    analytics: pageReport("Wireless account lock", "wireless/accountlock/lander"),
  };
};

export default page;
