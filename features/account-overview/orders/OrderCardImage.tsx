/*
 * Fills a 48-point square with the order's picture on a tint, or with a pictogram of the same
 * size, so the row keeps its layout whichever is drawn. A failed load is kept in state and brings
 * up the pictogram on the next render.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

const SIZE = 48;

/** The ordered product, or a parcel where its picture is missing. */
export function OrderCardImage({ imageUrl }: { imageUrl?: string }) {
  const [hasFailed, setHasFailed] = useState(false);
  const isParcelWanted = useFeatureFlagEnabled("SVC_DISPLAY_ORDER_CARD_DEFAULT_IMAGE");
  // Dark products would vanish on a dark card.
  const backgroundColor = useColors("fixedBrandBlue000");
  // The flag wins even over a picture that would load. The hooks are all called above this return,
  // so their order is the same in each render.
  if (hasFailed || !imageUrl || isParcelWanted) return <MyQuarvelPictograms.Box size={SIZE} />;
  return (
    <View style={[styles.tint, { backgroundColor }]}>
      <RemoteImage
        uri={imageUrl}
        resizeMode="contain"
        style={styles.picture}
        testID={getGeneratedTestID("cardImage")}
        onLoadError={() => setHasFailed(true)}
      />
    </View>
  );
}

/**
 * The padding is taken off twice, once for each side, so picture and padding together fill SIZE
 * exactly.
 */
const styles = StyleSheet.create({
  tint: { width: SIZE, height: SIZE, padding: Space._2Xs, borderRadius: BorderRadius._12 },
  picture: { width: SIZE - 2 * Space._2Xs, height: SIZE - 2 * Space._2Xs },
});
