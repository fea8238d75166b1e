/*
 * Shows the pictures of the selected SKU above a button that opens the details of the phone. SKU
 * and product key come from the page's shared state, so the pictures follow the chosen variant,
 * while the line comes from the route's params and is only passed along.
 */
import { DeviceImagesCarouselWrapper } from "@quarvel/features/buying/pieces";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { useScreenParams } from "@quarvel/frame/navigation/screens";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { Button } from "@quarvel/ui/design-system/button";
import { StyleSheet, View } from "react-native";
import { selectProductKey, selectSku } from "../pageContext";
import { text } from "../texts";
import type { SpecificationCardData } from "./cardData";

/** The chosen variant's pictures, and the way to all that there is to know about the phone. */
export function NativeUpgradeSpecificationCard({ data = {} }: { data?: SpecificationCardData }) {
  const { variants = {}, labels, analytics } = data;
  // The fallback keeps this a string, as it serves both as a key into `variants` and as a
  // navigation param. A SKU without an entry gives the carousel `undefined` for its images.
  const skuId = useSkeletonSelector(selectSku) ?? "";
  const productKey = useSkeletonSelector(selectProductKey);
  const line = useScreenParams("NativeUpgradePdp")?.selectedDeviceParams;

  function openDetails() {
    reportClick(analytics?.linkClick);
    // The details are opened by product key: without one, the press is reported and the page
    // stays.
    if (productKey) rootNavigation.navigate("DeviceDetails", { productKey, skuId, line });
  }

  return (
    <View style={styles.card}>
      <DeviceImagesCarouselWrapper images={variants[skuId]} />
      <Button
        variant="frameless"
        size="small"
        showChevron
        label={labels?.viewDeviceDetails || text("upgradePage.seeDetails")}
        onPress={openDetails}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { alignItems: "center" } });
