import { MOBILE_CONFIG_PATH } from "@quarvel/core/config/routes";
import { defineGuestRoutes } from "../frame/routes";

/** All else holds as it is built in, unless a test wants it to differ. */
const usual = (): Record<string, unknown> => ({
  trialPeriodDays: { length: 30, expiredUntil: 60, endUntil: 90 },
});

export default defineGuestRoutes({
  [`GET ${MOBILE_CONFIG_PATH}`]: ({ state }) => state("mobileConfig", usual),
  "POST /sandbox/mobile-config": ({ state, body }) => Object.assign(state("mobileConfig", usual), body),
});
