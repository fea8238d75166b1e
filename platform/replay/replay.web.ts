import type { SessionReplay } from "./types";

/** Sessions are recorded on phones only. */
export const replay: SessionReplay = {
  init() {},
  sendNewPageNamed() {},
  sendEvent() {},
};
