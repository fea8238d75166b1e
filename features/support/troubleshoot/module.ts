import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { register } from "@quarvel/frame/register";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    supportTroubleshoot: { flowIdentifier?: string; macAddress?: string; ban?: string } | undefined;
  }
}

export default {
  init() {
    register.screen(SupportStackScreenName.TROUBLE_SHOOT, {
      at: "root",
      load: () => import("./TroubleShoot"),
      header: () => ({ headerShown: false }),
    });
  },
};
