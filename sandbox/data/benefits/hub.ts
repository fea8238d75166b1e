/*
 * Composes the data of the benefits page for one membership: its texts, pictures, covered
 * accounts, the state of its verification and the click and page reports. The texts are chosen by
 * language first, then by programme or status, so a new programme or status needs its entry in
 * benefitsTexts too.
 */
import type { BenefitsHubData } from "@quarvel/features/benefits/hub";
import type { Call } from "../../frame/routes";
import type { Membership } from "./memberships";
import { benefitsPictureUrl } from "./pictures";
import { benefitsTexts } from "./texts";

/**
 * With "benefitshub" this gives the same address that the back button of the terms names below, so
 * the two have to change together.
 */
export const benefitsPageLoad = (friendlyPageName: string, page: string) => ({
  friendlyPageName,
  locationUrl: `/myquarvelapp/virtual/${page}`,
  pageFunction: "Account Management",
  lineOfBusiness: "Wireless",
  flowCode: "NA",
});

const clickOn = (linkName: string, linkPosition: string, linkDestinationUrl: string) => ({
  linkClick: { linkName, linkPosition, linkDestinationUrl },
});

export function hubOf(call: Call, { programme, accounts, status }: Membership): BenefitsHubData {
  const text = benefitsTexts[call.language];
  // A status may have fewer than three texts: title and label then become empty strings, while the
  // description stays undefined.
  const [title = "", description, label = ""] = text.statuses[status];
  // Button and click report share this link, so the report names the page that is opened.
  const link = status === "success" ? "/deals/member-offers" : "/acctmgmt/benefits/verify-eligibility";
  return {
    subscriptionType: programme,
    ...(programme === "kindrel"
      ? { memberSince: text.memberSince }
      : { appreciationType: "teacher", labels: text.thanks }),
    liabilityType: "IRU",
    title: text[programme].title,
    subHeader: text[programme].sponsor,
    headerImageUrl: benefitsPictureUrl(call, programme, "banner"),
    iconUrl: benefitsPictureUrl(call, programme, "icon"),
    perks: { title: text.perksTitle, benefits: text[programme].perks },
    accounts: { title: text.appliedTo, bansList: accounts.map(({ ban }) => ban) },
    enrollment: { status, title, description },
    button: { label, link, adb_reporting: clickOn(`Benefits ${status}`, "Body", link) },
    termsAndConditions: {
      modalTitle: text.termsTitle,
      termsText: text.terms,
      adb_reporting: { pageLoad: benefitsPageLoad("Benefits Terms", "benefitsterms") },
      backButton: { adb_reporting: clickOn("Back", "Header", "/myquarvelapp/virtual/benefitshub") },
    },
    adb_reporting: { pageLoad: benefitsPageLoad("Benefits Hub", "benefitshub") },
  };
}
