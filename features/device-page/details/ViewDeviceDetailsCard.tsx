import { openDeviceDetailsInfo } from "@quarvel/features/wireless/device-info";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { ChevronActionButton } from "@quarvel/ui/icons/chevrons";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet } from "react-native";
import { selectSku } from "../devicePage";
import { agnosticPdpTestIds } from "../testIds";
import { text } from "../texts";
import { useDeviceDetails } from "./useDeviceDetails";

/** The way to a phone's details in the older look, where they have a page of their own. */
export function ViewDeviceDetailsCard() {
  const { BLUE } = useColors();
  const { details, isLoading, retry } = useDeviceDetails();
  const sku = useSkeletonSelector(selectSku);
  // The details may be those of another color, whose other numbers say nothing of this one.
  const currentVariant = details?.currentVariant?.sku === sku ? details?.currentVariant : { sku };
  const label = text(details || isLoading ? "devicePage.viewDetails" : "devicePage.detailsNotLoadedRetry");
  return (
    <Touchable
      testID={agnosticPdpTestIds.ViewDeviceDetailsLink}
      accessibilityRole="link"
      disabled={isLoading}
      onPress={() => (details ? openDeviceDetailsInfo({ ...details, currentVariant }) : void retry())}
      style={styles.link}
    >
      <TextWithStyle styleName="bodyMedium" text={label} customStyle={{ color: BLUE }} />
      <ChevronActionButton customFillColor={BLUE} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 44,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.M,
  },
});
