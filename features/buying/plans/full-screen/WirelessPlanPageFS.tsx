import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { fullScreenSkeletonId } from "../names";
import { PlanPage } from "../PlanPage";
import { useHeaderGround } from "./useHeaderGround";

const BYOD_PAGE_LOAD = { optionalData: { productType: "Postpaid BYOD" } };

type PlanScreenProps = ScreenProps<"WirelessPlanPageFS"> | ScreenProps<"BYODWirelessPlanPageFS">;

/** The plan step of the newer look. */
export const WirelessPlanPageFS = ({ route: { params } }: Pick<PlanScreenProps, "route">) => (
  <PlanPage
    params={params}
    sectionListProps={useHeaderGround()}
    skeletonId={fullScreenSkeletonId}
    pageLoadOverride={params?.isByod === true ? BYOD_PAGE_LOAD : undefined}
  />
);
