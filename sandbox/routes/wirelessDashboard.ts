import { setTimeout as pause } from "node:timers/promises";
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import type { RefreshAnswer } from "@quarvel/features/wireless/refresh";
import { lineOf, lineState } from "../data/wireless/lines";
import { FEATURE_ICONS_PATH, featureIcon } from "../data/wireless-dashboard/deviceContent";
import { SECOND_MS } from "../frame/clock";
import { type Call, defineRoutes, fail, forGuests, type GuestCall, text } from "../frame/routes";

async function refreshConnection(call: Call): Promise<RefreshAnswer> {
  const line = lineOf(call, String(call.body?.subscriberinfocus));
  await pause(3 * SECOND_MS);
  return { status: line.canRefresh && lineState(call, line) === "active" ? "Success" : "Failure" };
}

export default defineRoutes({
  [`POST ${API_EXPERIENCE}${API_ROUTES.WIRELESS_SUPPORT.refreshConnection}`]: refreshConnection,
  [`GET ${FEATURE_ICONS_PATH}/:file`]: forGuests(({ params }: GuestCall) => {
    const icon = featureIcon(params.file);
    return icon ? text(icon, "image/svg+xml") : fail(404);
  }),
});
