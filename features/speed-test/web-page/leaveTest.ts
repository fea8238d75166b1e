import { NativeUrl } from "@quarvel/core/types";
import { leaveFlow } from "@quarvel/frame/navigation/headers/builders";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import type { WebTestParams } from "./names";

/** Back to whoever opened the test: the internet lander, or the chat. */
export function leaveTest(params: WebTestParams | undefined) {
  leaveFlow();
  if (params?.fromZelvo) urlNavigationHandler.navigateToURL(NativeUrl.ZELVO_CHAT);
}
