/*
 * Lays several loaders out on one sheet, with the ring and a spinner side by side at the same size
 * of 25.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { ActivityIndicator } from "./ActivityIndicator";
import { PageLoader } from "./PageLoader";
import { PleaseWaitLoader } from "./PleaseWaitLoader";
import { SpinnerLoaderIcon } from "./SpinnerLoaderIcon";

export default function LoadersSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  // The please-wait layer is absolute and gives its parent no height, so it stands in a box of
  // 160. The second icon has no size and shows the default of 50.
  return (
    <View style={{ padding: Spacing.M, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <View style={{ flexDirection: "row", alignItems: "center", gap: Spacing.L }}>
        <ActivityIndicator size={25} />
        <SpinnerLoaderIcon show size={25} />
        <SpinnerLoaderIcon show />
      </View>
      <View style={{ height: 160 }}>
        <PleaseWaitLoader />
      </View>
      <PageLoader />
    </View>
  );
}
