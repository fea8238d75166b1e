/*
 * Answers with the benefits hub of one membership, serves the pictures for it and lets a sandbox
 * call move a membership to another status.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { hubOf } from "../data/benefits/hub";
import { membershipOf, membershipsOf } from "../data/benefits/memberships";
import { BENEFITS_PICTURES_PATH, benefitsPictures } from "../data/benefits/pictures";
import { benefitsTexts } from "../data/benefits/texts";
import { own, ownAccount } from "../frame/guards";
import { defineRoutes, fail, forGuests, text } from "../frame/routes";

export default defineRoutes({
  [`POST ${API_ROUTES.BENEFITS_HUB.benefitsV2HubUrl}`]: (call) => {
    const { fanId, associatedBans = [] }: { fanId?: string; associatedBans?: string[] } = call.body;
    // Each number in the list passes through ownAccount, although just the first account is used
    // to find the membership.
    const [account] = associatedBans.map((ban) => ownAccount(call.customer, ban));
    // A fanId takes precedence over the accounts. With neither, membershipOf is asked without an
    // account number.
    const membership = fanId
      ? membershipsOf(call).find((each) => each.fanId === fanId)
      : membershipOf(call, account?.ban);
    return hubOf(call, own(membership));
  },

  [`GET ${BENEFITS_PICTURES_PATH}/:file`]: forGuests(({ params }) => {
    const picture = benefitsPictures.get(params.file ?? "");
    return picture ? text(picture, "image/svg+xml") : fail(404);
  }),

  /** { status: "pending" }: where the verification of the customer's membership stands. */
  "POST /sandbox/benefits": (call) => {
    const { status } = call.body;
    // A status must have a text in the English table. Object.hasOwn keeps inherited names such as
    // "toString" from passing.
    if (!Object.hasOwn(benefitsTexts.en.statuses, status)) return fail(400);
    own(membershipOf(call)).status = status;
    return { status };
  },
});
