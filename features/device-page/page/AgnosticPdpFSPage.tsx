import { useScreenParams } from "@quarvel/frame/navigation/screens";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { agnosticPdpFSSkeletonId } from "../names";
import { ProductPage } from "./ProductPage";

/** The product page in full screen. */
export function AgnosticPdpFSPage() {
  const params = useScreenParams("AgnosticPdp");
  const backgroundColor = useColors("uiGenericBackgroundBase");
  return (
    <View style={{ flex: 1, backgroundColor }}>
      <ProductPage params={params} skeletonId={agnosticPdpFSSkeletonId} shouldUseGetSkeletonV2 />
    </View>
  );
}
