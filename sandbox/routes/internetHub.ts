import { API_ROUTES } from "@quarvel/core/config/routes";
import type { AccountBalance } from "@quarvel/features/internet/suspension";
import { internetFeed } from "../data/internet/hub";
import {
  canBeSuspended,
  eligibility,
  reasonCodeList,
  suspend,
  suspensionConfirmation,
} from "../data/internet/suspensionPages";
import { ledgerOf } from "../data/ledger/ledger";
import { dayOf, HOUR_MS } from "../frame/clock";
import { defineRoutes, fail } from "../frame/routes";

const routes = API_ROUTES.VELORA;

/** Noon in UTC is the same day all over America. */
const noonOf = (serverDate: string) => Date.parse(serverDate) + 12 * HOUR_MS;

export default defineRoutes({
  [`GET ${API_ROUTES.INTERNET.feed}`]: internetFeed,

  [`GET ${routes.suspensionReasonsList}`]: reasonCodeList,
  [`GET ${routes.suspensionEligibility}`]: eligibility,
  [`GET ${routes.getDravielAccountBalance}`]: (call): AccountBalance => ({
    totalPastDueAmount: (ledgerOf(call, call.account).pastDueCents / 100).toFixed(2),
  }),
  [`POST ${routes.submitSuspension}`]: (call) => {
    const { requestedDate, autoRestoreDate } = call.body;
    const endsAt = noonOf(autoRestoreDate);
    // Sent again after its answer was lost.
    if (call.account.hold?.endsAt === endsAt) return suspensionConfirmation(call);
    if (!canBeSuspended(call)) return fail(409);
    const startsAt = requestedDate.startsWith(dayOf(call)) ? call.now() : noonOf(requestedDate);
    suspend(call, call.account, { startsAt, endsAt });
    return suspensionConfirmation(call);
  },
});
