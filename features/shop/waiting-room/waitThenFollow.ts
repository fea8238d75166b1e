/*
 * Sends a native-flow link through the queue; the callback follows it with the given referralFlow,
 * which replaces one already in the page parameters.
 */
import { type NativeFlowRequest, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { QueueItHandler } from "./QueueItHandler";

export default function waitThenFollow(link: NativeFlowRequest): void {
  QueueItHandler.enqueue(
    (referralFlow) =>
      nativeFlowNavigationHandler.onUrlNavigation({
        ...link,
        pageParams: { ...link.pageParams, referralFlow },
      }),
    link.linkDestinationUrl,
  );
}
