/*
 * Registers the setup flow as one root screen, whose navigator is imported when load is called.
 */
import { register } from "@quarvel/frame/register";
import { CSI_FLOW_STACK, CSIFlowStackScreenName } from "./names";

export default {
  init() {
    register.screen(CSI_FLOW_STACK, {
      at: "root",
      load: () => import("./screens/CSIFlowStackNavigator"),
      // The navigator inside sets the headers of its own screens.
      header: () => ({ headerShown: false }),
      holds: Object.values(CSIFlowStackScreenName),
    });
  },
};
