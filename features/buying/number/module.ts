import { featureFlagsManager } from "@quarvel/core/flags";
import type { FeatureFlagKey } from "@quarvel/core/flags/keys";
import { register } from "@quarvel/frame/register";
import { NUMBER_PORT_IN_CARD } from "./names";

const loadClassic = () => import("./cards/NumberPortInCard").then((file) => file.NumberPortInCard);
const loadNewer = () => import("./cards/NumberPortInFSCard").then((file) => file.NumberPortInFSCard);
const loadNewest = () => import("./cards/NumberPortInFSCardNew").then((file) => file.NumberPortInFSCardNew);

export default {
  init() {
    const isOn = (flag: FeatureFlagKey) => featureFlagsManager.getFeatureFlag(flag);
    if (!isOn("SVC_ENABLE_BYOD_FS_FLOW") && !isOn("SVC_ENABLE_AGNOSTIC_V2_ZIDARUDU"))
      return register.skeletonCard(NUMBER_PORT_IN_CARD, loadClassic);

    const load = isOn("SVC_ENABLE_TEMPORARY_PORT_IN_CARD") ? loadNewest : loadNewer;
    register.skeletonCard(NUMBER_PORT_IN_CARD, load);
    // The product page for a phone of one's own is a page of this engine.
    register.pageBuilderCard(NUMBER_PORT_IN_CARD, load);
  },
};
