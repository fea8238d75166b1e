/*
 * Registers the flow's root screen and its native link, each with a dynamic import, so that
 * start-up does not load their code.
 */
import { NativeUrl } from "@quarvel/core/types";
import { WbbStackScreenName } from "@quarvel/features/wbb/names";
import { register } from "@quarvel/frame/register";

export const veloraModule = {
  init() {
    register.screen(WbbStackScreenName.VELORA_BUY_FLOW, {
      at: "root",
      load: () => import("./WbbStackScreenWithErrorBoundary"),
    });
    register.nativeUrl(NativeUrl.VELORA, () => import("./openVelora"));
  },
};

export default veloraModule;
