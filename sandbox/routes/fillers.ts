import { fillUpLines, fillUpPayments } from "../data/fillers/fillUp";
import { fillUpActivities } from "../data/support/cases";
import { defineGuestRoutes, fail, type GuestCall } from "../frame/routes";
import { worldOf } from "../frame/world";

const filling =
  (fillUp: typeof fillUpLines) =>
  ({ browser, body }: GuestCall) => {
    const world = worldOf(browser, body?.userId);
    const account = world?.customer.accounts.find(({ isPrimary }) => isPrimary);
    if (!world || !account || !Number.isInteger(body.count))
      return fail(400, { message: "Give userId and count" });
    return fillUp(world, account, body.count);
  };

/** Long lists for a customer's first account, asked for before the sign-in: { userId: "jane", count: 100 } */
export default defineGuestRoutes({
  "POST /sandbox/filler-lines": filling(fillUpLines),
  "POST /sandbox/filler-payments": filling(fillUpPayments),
  "POST /sandbox/filler-activities": filling(fillUpActivities),
});
