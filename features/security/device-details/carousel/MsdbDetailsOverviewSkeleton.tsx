/*
 * Stands in for the band of phones with a shimmering gradient, on which one block takes the place
 * of the nickname and another that of the picture. The gradient has a height of its own, and a
 * curved edge is laid over it where the band ends.
 */
import { useScopedSelector } from "@quarvel/core/store";
import { selectHeaderHeight } from "@quarvel/frame/navigation/headers/state";
import { Gradient } from "@quarvel/platform/gradient";
import { BorderBottomCurved } from "@quarvel/ui/library/layout";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import {
  BorderRadius,
  getStylesWithColorsHook,
  Spacing,
  useColors,
  useGradientColors,
} from "@quarvel/ui/theme";
import { View } from "react-native";
import { BAND_HEIGHT } from "../band/Band";

/**
 * The gradient's height, which is set apart from `BAND_HEIGHT`. `edge` is placed from the
 * gradient's bottom, so it is lifted by the difference of the two to meet the band's lower end.
 */
const GROUND_HEIGHT = 484;

export function MsdbDetailsOverviewSkeleton() {
  const styles = useStyles();
  const colors = useGradientColors("ALWAYS_QUARVEL_BLUE_GRADIENT");
  // Keeps the blocks clear of the header. The padding counts within the fixed height, so a taller
  // header moves the blocks down without making the gradient grow.
  const paddingTop = useScopedSelector(selectHeaderHeight);
  return (
    <View style={{ height: BAND_HEIGHT }}>
      <ShimmerEffect>
        <Gradient colors={colors} style={[styles.ground, { paddingTop }]}>
          <View style={styles.nickname} />
          <View style={styles.picture} />
          <BorderBottomCurved color={useColors("BACKGROUND")} style={styles.edge} />
        </Gradient>
      </ShimmerEffect>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  ground: { height: GROUND_HEIGHT, alignItems: "center", gap: Spacing.M },
  nickname: {
    width: "85%",
    height: 36,
    borderRadius: BorderRadius.S,
    backgroundColor: colors.TRANSP_WHITE_80,
  },
  picture: { width: 230, height: 230, borderRadius: BorderRadius.L, backgroundColor: colors.TRANSP_WHITE_80 },
  edge: { position: "absolute", bottom: GROUND_HEIGHT - BAND_HEIGHT },
}));
