/*
 * Shows ProductPage in a view that fills the screen, and hands one color token to both that view
 * and the page hook, so their backgrounds stay alike.
 */
import { usePageColor } from "@quarvel/frame/pages/plain-page";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { agnosticPdpFSSkeletonId } from "../names";
import { ProductPage } from "./ProductPage";

/** The product page in full screen. */
export function AgnosticPdpFSPage() {
  const backgroundColor = useColors("uiGenericBackgroundBase");
  usePageColor("uiGenericBackgroundBase");
  return (
    <View style={{ flex: 1, backgroundColor }}>
      <ProductPage skeletonId={agnosticPdpFSSkeletonId} shouldUseGetSkeletonV2 />
    </View>
  );
}
