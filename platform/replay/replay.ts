/*
 * Passes session-replay calls on to the host's native module; in a build without that module, each
 * call does nothing.
 */
import { requireOptionalNativeModule } from "expo";
import type { SessionReplay } from "./types";

/** The host's session-replay library. */
const library = requireOptionalNativeModule<SessionReplay>("QuarvelSessionReplay");

export const replay: SessionReplay = {
  init: () => library?.init(),
  sendNewPageNamed: (name) => library?.sendNewPageNamed(name),
  sendEvent: (eventId, value) => library?.sendEvent(eventId, value),
};
