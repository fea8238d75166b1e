/*
 * Lists the customer's benefit memberships, each with the accounts it covers.
 */
import type { Memberships } from "@quarvel/features/benefits/card";
import type { Card } from "../../frame/pages";
import { membershipsOf } from "../benefits/memberships";
import { benefitsTexts } from "../benefits/texts";
import { reportsOf } from "../home/cardLink";

const card: Card = (call): Memberships => {
  const text = benefitsTexts[call.language];
  const { impressionView, linkClick } = reportsOf(
    "KINDREL_BENEFITS_CARD",
    "Benefits",
    "/myquarvelapp/virtual/benefits",
  );
  // The programme is also the key to its title, so a new one needs an entry in benefitsTexts for
  // both languages.
  const fanDetails = membershipsOf(call).map(({ fanId, programme, accounts }) => ({
    fanId,
    title: text[programme].title,
    programText: text.yourBenefits,
    kindrelSubscriptionType: programme,
    associatedBans: accounts.map(({ ban }) => ban),
  }));
  // Without memberships the answer is an empty object, not undefined, and has no reports.
  return fanDetails.length ? { fanDetails, analytics: { impressionView, impressionClick: linkClick } } : {};
};

export default card;
