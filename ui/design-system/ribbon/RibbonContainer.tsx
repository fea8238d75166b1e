import { Mask } from "@quarvel/platform/mask";
import { BorderRadius, Space } from "@quarvel/ui/design-system/tokens";
import { type ReactNode, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CapPosition, RibbonCap } from "./RibbonCap";
import { BackgroundType, type RibbonBackgroundProps, RibbonMedia } from "./RibbonMedia";
import { ribbonPath } from "./ribbonPath";
import { ribbonContainerTestIds } from "./ribbonTestIds";

/** A cap is as wide as it is high. Bands that overlap by two caps flow into each other. */
export const CAP_HEIGHT = Space.xl;

export type RibbonContainerProps = RibbonBackgroundProps & {
  hasTopCap?: boolean;
  hasBottomCap?: boolean;
  /** Of the corners opposite the caps. */
  topLeftRadius?: number;
  bottomLeftRadius?: number;
  topCapRadius?: number;
  bottomCapRadius?: number;
  /** Puts the caps on the left; neighbouring bands alternate. */
  mirror?: boolean;
  /** Also cuts the children to the band's shape. */
  shouldUseMaskContainer?: boolean;
  /** Lets touches through to what lies under the band's own ground. */
  shouldUseTapthroughFix?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const CONTENT_TEST_IDS = {
  solid: undefined,
  none: ribbonContainerTestIds.NO_BACKGROUND_CONTENT,
  gradient: ribbonContainerTestIds.GRADIENT_BACKGROUND_CONTENT,
  image: ribbonContainerTestIds.BACKGROUND_IMAGE_CONTENT,
  video: ribbonContainerTestIds.VIDEO_BACKGROUND_CONTENT,
};

/** A full-width band of a page that meets its neighbours in an S-shaped edge. */
export function RibbonContainer({
  hasTopCap = true,
  hasBottomCap = true,
  topLeftRadius = BorderRadius._32,
  bottomLeftRadius = BorderRadius._32,
  topCapRadius = CAP_HEIGHT,
  bottomCapRadius = CAP_HEIGHT,
  mirror = false,
  shouldUseMaskContainer = false,
  shouldUseTapthroughFix = false,
  style,
  contentStyle,
  children,
  ...background
}: RibbonContainerProps) {
  const [size, setSize] = useState<{ width: number; height: number }>();
  const shape = {
    capHeight: CAP_HEIGHT,
    ...{ hasTopCap, hasBottomCap, topLeftRadius, bottomLeftRadius, topCapRadius, bottomCapRadius, mirror },
  };
  const outline = size && ribbonPath({ ...shape, ...size });
  const type = background.type ?? BackgroundType.None;

  const content = (
    <View
      testID={CONTENT_TEST_IDS[type]}
      pointerEvents="box-none"
      style={[
        { paddingTop: hasTopCap ? CAP_HEIGHT : 0, paddingBottom: hasBottomCap ? CAP_HEIGHT : 0 },
        styles.content,
        contentStyle,
      ]}
    >
      {children}
    </View>
  );

  return (
    <View
      testID={ribbonContainerTestIds.WRAPPER}
      // The hollow of a cap belongs to the neighbour, and so do touches on it.
      pointerEvents="box-none"
      // Beneath another page a browser tells of no size, and the band would come back without its ground.
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setSize(layout)}
      style={[styles.wrapper, style]}
    >
      <View pointerEvents={shouldUseTapthroughFix ? "none" : "box-none"} style={StyleSheet.absoluteFill}>
        {type === BackgroundType.Solid && <SolidBand {...shape} color={background.backgroundColor} />}
        {/* Else its white words would stand on the light page until it is measured. */}
        {!outline && type === BackgroundType.Gradient && (
          <SolidBand {...shape} color={background.gradientColors?.[0]} />
        )}
        {outline && type !== BackgroundType.Solid && type !== BackgroundType.None && (
          <Mask testID={ribbonContainerTestIds.MASKED_VIEW} path={outline} style={styles.fill}>
            <RibbonMedia {...background} />
          </Mask>
        )}
      </View>
      {shouldUseMaskContainer ? (
        <Mask path={outline} pointerEvents="box-none">
          {content}
        </Mask>
      ) : (
        content
      )}
    </View>
  );
}

type SolidBandProps = {
  color: string | undefined;
  mirror: boolean;
  hasTopCap: boolean;
  hasBottomCap: boolean;
  topLeftRadius: number;
  bottomLeftRadius: number;
  topCapRadius: number;
  bottomCapRadius: number;
};

/** Needs no measuring, so it is there with the first frame. */
function SolidBand({ color, mirror, hasTopCap, hasBottomCap, ...radius }: SolidBandProps) {
  const corners: ViewStyle = mirror
    ? { borderTopRightRadius: radius.topLeftRadius, borderBottomRightRadius: radius.bottomLeftRadius }
    : { borderTopLeftRadius: radius.topLeftRadius, borderBottomLeftRadius: radius.bottomLeftRadius };
  return (
    <>
      {hasTopCap && (
        <View style={styles.topCap}>
          <RibbonCap
            position={CapPosition.Top}
            mirror={mirror}
            capHeight={radius.topCapRadius}
            color={color}
          />
        </View>
      )}
      <View style={[styles.fill, corners, { backgroundColor: color }]} />
      {hasBottomCap && (
        <View style={styles.bottomCap}>
          <RibbonCap
            position={CapPosition.Bottom}
            mirror={mirror}
            capHeight={radius.bottomCapRadius}
            color={color}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  wrapper: { width: "100%", alignSelf: "stretch" },
  content: { flexGrow: 1 },
  fill: { flex: 1 },
  topCap: { height: CAP_HEIGHT, justifyContent: "flex-end", pointerEvents: "none" },
  bottomCap: { height: CAP_HEIGHT, pointerEvents: "none" },
});
