import { NativeUrl } from "@quarvel/core/types";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { register } from "@quarvel/frame/register";
import { bdrHeaderOptions } from "./header";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    /** `destination` is where closing is reported to lead. */
    supportBuriedWireDetails: { ban?: string; destination?: string } | undefined;
  }
}

export default {
  init() {
    register.screen(SupportStackScreenName.BDR_DETAILS, {
      at: "root",
      load: () => import("./BDRDetailsScreen"),
      header: bdrHeaderOptions,
    });
    register.nativeUrl(NativeUrl.BURIED_WIRE_VISIT, () => import("./openVisitLink"));
  },
};
