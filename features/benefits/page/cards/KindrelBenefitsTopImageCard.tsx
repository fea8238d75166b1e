/*
 * Draws a picture across the full width, cropped to fill its frame, on a coloured ground.
 */
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { kindrelBenefitsPageTestsIds } from "../testIds";

export default function KindrelBenefitsTopImageCard({ imageUrl = "" }: { imageUrl?: string }) {
  const backgroundColor = useColors("fixedBrandCobalt");
  return (
    <View style={[styles.frame, { backgroundColor }]}>
      <RemoteImage
        testID={kindrelBenefitsPageTestsIds.TOP_SECTION_IMAGE_CARD.image}
        uri={imageUrl}
        resizeMode="cover"
        style={styles.picture}
      />
    </View>
  );
}

/**
 * The ratio fixes the height before the picture has loaded: a width of 390 gives a height of 260.
 */
const styles = StyleSheet.create({
  frame: { width: "100%", aspectRatio: 1.5 },
  picture: { width: "100%", height: "100%" },
});
