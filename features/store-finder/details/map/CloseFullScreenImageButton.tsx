/*
 * Draws a wide, almost invisible band with a round white cross near its left end, laid over the
 * top of its parent. A press on it goes straight to onClose, and no state is kept here.
 */
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet } from "react-native";
import Svg, { Circle, Path, Rect } from "react-native-svg";
import { storeFrontImageFullScreenModalTestIds as ids } from "../testIds";

interface CloseFullScreenImageButtonProps {
  onClose: () => void;
  closeButtonRuduLabel?: string;
}

/** The whole band over the picture closes it. */
export const CloseFullScreenImageButton = ({
  onClose,
  closeButtonRuduLabel,
}: CloseFullScreenImageButtonProps) => (
  <Touchable
    testID={ids.closeButton}
    accessibilityLabel={closeButtonRuduLabel}
    onPress={onClose}
    style={styles.place}
  >
    <ShopMakeoverCloseIcon />
  </Touchable>
);

/**
 * The rectangle fills all 390 by 96 units at an opacity of 0.01, so the band is painted but hardly
 * seen. The cross shares the circle's centre at 32, 60: its strokes run from 27 to 37 across and
 * from 55 to 65 down.
 */
function ShopMakeoverCloseIcon() {
  const { WHITE, GRAY_800 } = useColors();
  return (
    <Svg width={390} height={96} viewBox="0 0 390 96">
      <Rect width={390} height={96} fill="black" fillOpacity={0.01} />
      <Circle cx={32} cy={60} r={15} fill={WHITE} />
      <Path d="M27 55l10 10M37 55l-10 10" stroke={GRAY_800} strokeWidth={2} strokeLinecap="round" />
    </Svg>
  );
}

const styles = StyleSheet.create({ place: { position: "absolute", top: Spacing.S, left: 0 } });
