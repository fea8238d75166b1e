import { friendlyInfoPage, signalOf, topologyPage } from "../data/gateway/lan";
import { defineRoutes, forGuests, text } from "../frame/routes";

export default defineRoutes({
  "GET /QUARVEL/topology": (call) => text(topologyPage(call)),

  "GET /QUARVEL/friendly-info": (call) => text(friendlyInfoPage(call)),

  /** { phoneDbm: -78, extenderDbm: -55 }: what is left out stays as it is. */
  "POST /sandbox/signal": forGuests((call) => Object.assign(signalOf(call), call.body)),
});
