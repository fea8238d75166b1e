/*
 * Shows whether the shown line's device is protected and what the customer can do next. An
 * unprotected device gets an explanation and a link to learn more. A protected one gets its
 * monthly price, a link to manage the protection and the state of a claim, if there is one.
 */
import type { ProtectionData } from "@quarvel/features/wireless/dashboard";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { dollars } from "../bills/words";
import { claimStep } from "../wireless/claims";
import { shownLine, toSite } from "../wireless-dashboard/linePage";
import { words } from "../wireless-dashboard/words";

const REPLACEMENT = "/acctmgmt/wireless/device-protection/activate-replacement";

const card: Card = (call): ProtectionData => {
  const { protection } = shownLine(call);
  const say = words[call.language].protection;
  // This exit must come first: the claim and the price are read from `protection` below.
  if (!protection) {
    const learnMoreItem = toSite(say.learnMore, "Protection_Learn_More", "/wireless/device-protection");
    return { title: say.title, badgeText: say.notEnrolled, description: say.uncovered, learnMoreItem };
  }
  const { claim, monthlyCents } = protection;
  // An open claim changes the last button from filing a claim to activating the replacement, so
  // the two are never offered together. Without a claim, `claim` stays empty.
  return {
    title: say.title,
    isProtected: true,
    badgeText: say.enrolled,
    description: say.covered(dollars(monthlyCents)),
    claim: claim && { title: say.claim(claim.number), text: say.steps[claimStep(call, claim)] },
    manageItem: toSite(say.manage, "Protection_Manage", "/acctmgmt/wireless/device-protection"),
    fileClaimItem: claim
      ? toSite(
          speaking(call)("Activate replacement", "Activar el reemplazo"),
          "Protection_Activate",
          REPLACEMENT,
        )
      : toSite(say.fileClaim, "Protection_File_Claim", "/acctmgmt/wireless/file-a-claim"),
  };
};

export default card;
