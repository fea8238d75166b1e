import { delay } from "@quarvel/core/utils/pure";
import { host } from "@quarvel/platform/host";

const LONGEST_WAIT_MS = 1000;

/** The site or app that has led the customer here; empty when the phone does not say. */
export function launchReferrer(): Promise<string> {
  const answer = new Promise<string>((resolve) => host.general.getSeoLinkReferrer(resolve));
  return Promise.race([answer, delay(LONGEST_WAIT_MS).then(() => "")]);
}
