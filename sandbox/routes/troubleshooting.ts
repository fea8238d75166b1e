/*
 * Walks a customer through troubleshooting pages: the first request opens a session, and later
 * ones continue it by sending back its `olSessionId`.
 */
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { homeOf, ownDevice } from "../data/household/households";
import { type Session, troubleshootPage } from "../data/troubleshooting/tree";
import { own } from "../frame/guards";
import { type Call, defineRoutes } from "../frame/routes";
import { defineShare } from "../frame/world";

const sessionsOf = defineShare(() => new Map<string, Session>());

function openSession(call: Call): string {
  const { macAddress } = call.query;
  // Numbered by the sessions opened so far: the first for user `pia` is `ol-pia-1`. Removing
  // sessions would let an ID repeat.
  const id = `ol-${call.customer.userId}-${sessionsOf(call).size + 1}`;
  const deviceName = macAddress ? ownDevice(call, macAddress).name : undefined;
  sessionsOf(call).set(id, { ban: homeOf(call, call.account).ban, deviceName });
  return id;
}

export default defineRoutes({
  [`GET ${API_EXPERIENCE}${API_ROUTES.DOMIVO.troubleShoot}`]: (call) => {
    // A given ID is not created when unknown; its missing session goes through `own`.
    const olSessionId = call.query.olSessionId ?? openSession(call);
    return { olSessionId, ...troubleshootPage(call, own(sessionsOf(call).get(olSessionId))) };
  },
});
