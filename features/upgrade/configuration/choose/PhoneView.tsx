import { DeviceImagesCarouselWrapper } from "@quarvel/features/buying/pieces";
import { picturesOf } from "@quarvel/features/upgrade/state";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { useDeferredValue } from "react";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { usePhone, useUpgrade } from "./usePhone";

/** The chosen phone in its color, and the way to all that there is to know about it. */
export function PhoneView() {
  const { productKey, device, selectedSku, variant } = usePhone();
  const { eligible } = useUpgrade().line;
  // Prices come first: drawing a gallery takes longer than they may.
  const images = picturesOf(useDeferredValue(variant)?.mediaTypes);
  const color = useColors("textLink");
  return (
    <View style={styles.phone}>
      <DeviceImagesCarouselWrapper images={images} customStyle={NO_GROUND} />
      <View style={styles.words}>
        <Words isTitle styleName="headingLgBold" text={device.model} />
        <Text
          accessibilityRole="link"
          styleName="bodySmMedium"
          text={text("upgradeConfiguration.seeDetails")}
          onPress={() =>
            rootNavigation.navigate("DeviceDetails", { productKey, skuId: selectedSku, eligible })
          }
          customStyle={[styles.link, { color }]}
        />
      </View>
    </View>
  );
}

/** The page's own colour shows. */
const NO_GROUND = {};

const styles = StyleSheet.create({
  phone: { gap: Space.sm },
  words: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: Space.lg,
  },
  link: { paddingVertical: Space.sm },
});
