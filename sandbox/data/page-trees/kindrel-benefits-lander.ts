/*
 * Builds the benefits page for the membership of the caller's account: a banner, a title, the
 * perks and the accounts they apply to. The membership's programme chooses the texts, icon and
 * banner, and its accounts supply the list at the end.
 */
import type { AppliedTo, MembershipPerks } from "@quarvel/features/benefits/page";
import { own } from "../../frame/guards";
import type { TreePage } from "../../frame/pages";
import { benefitsPageLoad } from "../benefits/hub";
import { membershipOf } from "../benefits/memberships";
import { benefitsPictureUrl } from "../benefits/pictures";
import { benefitsTexts } from "../benefits/texts";
import { devicePictureUrl } from "../shop/catalogue/devices";
import { linesOf } from "../wireless/lines";

const page: TreePage = (call) => {
  const text = benefitsTexts[call.language];
  // The membership is looked up by the caller's own ban and passes through own before its fields
  // are read.
  const { programme, accounts } = own(membershipOf(call, call.account.ban));
  const { title, sponsor, perks } = text[programme];
  const perksCard: MembershipPerks = {
    title: text.perksTitle,
    perks,
    terms: {
      seeMoreText: text.seeTerms,
      gotItText: text.gotIt,
      modalTitle: text.termsTitle,
      termsText: text.terms,
    },
  };
  // One entry per account in the membership, not just the caller's, with a picture for each line's
  // device; an account without lines gets an empty list.
  const appliedTo: AppliedTo = {
    title: text.appliedTo,
    appliedForBans: accounts.map((account) => ({
      ban: account.ban,
      title: text.wireless,
      subtitle: `${text.account} ${account.ban}`,
      devicesImageUrl: linesOf(call, account).map(({ device }) => devicePictureUrl(call, device)),
    })),
  };
  // A programme other than "kindrel" gets the appreciation icon, so a new one would need a case
  // here.
  const icon = programme === "kindrel" ? "SavingsKindrel" : "SavingsAppreciation";
  // The order of the keys is the order of the cards on the page, and their ids follow it from 0 to
  // 3.
  const cards = Object.entries({
    KINDREL_BENEFITS_TOP_SECTION_IMAGE_CARD: { imageUrl: benefitsPictureUrl(call, programme, "banner") },
    KINDREL_BENEFITS_TITLE_CARD: { icon, title, friendlyName: sponsor },
    KINDREL_BENEFITS_MEMBERSHIP_PERKS_CARD: perksCard,
    KINDREL_BENEFITS_BENEFITS_APPLIED_TO_CARD: appliedTo,
  }).map(([name, data], id) => ({ id, name, data: { ...data } }));

  return {
    sections: [{ id: "membership", subSections: [{ id: 1, cards }] }],
    analytics: { pageLoad: benefitsPageLoad("Benefits", "benefits") },
  };
};

export default page;
