import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  getStylesWithColorsHook,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { type DimensionValue, StyleSheet, View } from "react-native";
import { LOWEST_STOP } from "./stops";

/** The finder's map and sheet while they load. Nothing in it moves. */
export function ShimmerSkeletonPage() {
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.page}>
      <ShimmerMapLoading />
      <BottomSheetLoading />
    </View>
  );
}

const ShimmerMapLoading = () => <View style={useStyles().map} />;

const BottomSheetLoading = () => (
  <View style={[useStyles().sheet, BoxShadow.shadowOmni]}>
    <Bar width={36} height={5} isRound style={shapes.grabber} />
    <BottomSheetTitleContainer />
    <Bar width="50%" height={36} isRound />
    <BottomSheetStoreDetailsContainer />
    <Divider />
    <Bar width="100%" height={216} />
    <Divider />
    <Bar width="100%" height={88} />
  </View>
);

const BottomSheetTitleContainer = () => (
  <View style={shapes.lines}>
    <Bar width={32} height={32} isRound style={shapes.close} />
    <Bar width="100%" height={29} />
    <Bar width="50%" height={21} />
  </View>
);

const BottomSheetStoreDetailsContainer = () => (
  <View style={shapes.lines}>
    <Bar width="30%" height={22} />
    <Bar width="60%" height={24} />
    <Bar width="100%" height={108} />
  </View>
);

const Divider = () => <View style={useStyles().divider} />;

interface BarProps {
  width: DimensionValue;
  height: number;
  isRound?: boolean;
  style?: object;
}

/**
 * Without isRound the corners take the fixed radius BorderRadius._8. The caller's style is applied
 * last, so it can override size, radius and colour.
 */
function Bar({ width, height, isRound, style }: BarProps) {
  const borderRadius = isRound ? BorderRadius.full : BorderRadius._8;
  return <View style={[useStyles().shape, { width, height, borderRadius }, style]} />;
}

const shapes = StyleSheet.create({
  lines: { gap: Space.xs },
  grabber: { alignSelf: "center" },
  close: { alignSelf: "flex-end" },
});

/**
 * The sheet's top follows from LOWEST_STOP: 0.35 gives (1 - 0.35) * 100 = 65%, so 35% of the page
 * shows the sheet. The sheet is as tall as the page, and the page's hidden overflow cuts off what
 * hangs below its edge.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, overflow: "hidden", backgroundColor: colors.grays300 },
  map: { height: 600, backgroundColor: colors.grays300 },
  sheet: {
    position: "absolute",
    top: `${(1 - LOWEST_STOP) * 100}%`,
    width: "100%",
    height: "100%",
    gap: Space.md,
    paddingTop: Space.xs,
    paddingHorizontal: Space.lg,
    borderTopLeftRadius: BorderRadius._16,
    borderTopRightRadius: BorderRadius._16,
    backgroundColor: colors.uiContainersFullWidth,
  },
  shape: { backgroundColor: colors.grays300 },
  divider: { height: BorderWidth.md, marginVertical: Space.xs, backgroundColor: colors.uiContainersStroke },
}));
