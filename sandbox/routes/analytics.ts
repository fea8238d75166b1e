import { randomInt } from "node:crypto";
import { ANALYTICS_ROUTES } from "@quarvel/core/config/routes";
import { defineGuestRoutes, type GuestCall } from "../frame/routes";

/** The same for one browser, however often it asks. */
const visitorIdOf = ({ state }: GuestCall) =>
  state("analytics/visitorId", () => Array.from({ length: 38 }, () => randomInt(10)).join(""));

/** The events themselves are kept by the journal. */
export default defineGuestRoutes({
  [`GET ${ANALYTICS_ROUTES.vendorVisitorId}`]: (call) => ({ d_mid: call.query.d_mid ?? visitorIdOf(call) }),
  [`GET ${ANALYTICS_ROUTES.visitorId}`]: (call) => ({ visitorId: visitorIdOf(call) }),
  [`POST ${ANALYTICS_ROUTES.events}`]: ({ reply }) => {
    reply.setCookie("azure_morvask_stack", "east");
    return {};
  },
});
