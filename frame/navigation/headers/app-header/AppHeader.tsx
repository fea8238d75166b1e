import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { useWindowSize } from "@quarvel/platform/appearance";
import { BoxShadow } from "@quarvel/ui/design-system/tokens";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useRef, useState } from "react";
import { type LayoutChangeEvent, StyleSheet, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { AppHeaderTitle } from "./AppHeaderTitle";
import { HeaderBackButton } from "./HeaderBackButton";
import { HeaderRightSide } from "./HeaderRightSide";
import { HEADER_ROW_HEIGHT } from "./headerStyles";
import { useDynamicWidth } from "./useDynamicWidth";

const LEAST_TITLE_WIDTH = 120;

export interface AppHeaderProps {
  options: HeaderOptions;
  /** There when the stack has a screen to go back to. */
  back?: object;
}

/** The header of a screen, drawn from the screen's options. */
export function AppHeader({ options, back }: AppHeaderProps) {
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  const { handleDynamicLayout, widthAnimatedStyle } = useDynamicWidth();
  const sides = useRef({ left: 0, right: 0 });
  const { width: windowWidth } = useWindowSize();
  const [titleStart, setTitleStart] = useState<number>();
  const { headerBackground: Background, headerTransparent } = options;

  const measure = (side: "left" | "right") => (event: LayoutChangeEvent) => {
    sides.current[side] = event.nativeEvent.layout.width;
    const { left, right } = sides.current;
    // The title stays in the middle, so the wider side counts on both; many buttons push it to the left.
    const widest = Math.max(left, right);
    const start =
      windowWidth - 2 * widest < LEAST_TITLE_WIDTH
        ? Math.max(left && left + Spacing.XS, Spacing.L)
        : undefined;
    setTitleStart(start);
    handleDynamicLayout(start ?? widest, start === undefined ? widest : right);
  };

  return (
    <View pointerEvents="box-none" style={{ paddingTop: top }}>
      <View style={StyleSheet.absoluteFill} pointerEvents="none">
        {Background ? (
          <Background style={StyleSheet.absoluteFill} />
        ) : (
          !headerTransparent && (
            <View
              style={[
                styles.background,
                { backgroundColor: colors.FLOATING_CARD },
                hasShadow(options) && BoxShadow.shadowSm,
                options.headerStyle as ViewStyle,
              ]}
            />
          )
        )}
      </View>
      <View style={styles.row} pointerEvents="box-none">
        <Animated.View
          style={[
            styles.title,
            titleStart === undefined ? styles.centred : { left: titleStart },
            widthAnimatedStyle,
          ]}
          pointerEvents="box-none"
        >
          <HeaderTitle options={options} />
        </Animated.View>
        <View onLayout={measure("left")} style={[styles.side, options.headerLeftContainerStyle as ViewStyle]}>
          <LeftSide options={options} hasBack={!!back} />
        </View>
        <View onLayout={measure("right")} style={[styles.side, styles.right]}>
          <HeaderRightSide {...options} />
        </View>
      </View>
    </View>
  );
}

const hasShadow = ({ headerShadowVisible, headerStyle }: HeaderOptions) =>
  headerShadowVisible !== false &&
  (StyleSheet.flatten(headerStyle) as ViewStyle | undefined)?.shadowColor !== "transparent";

function HeaderTitle({
  options: { title, headerTitle, headerTitleStyle, headerTintColor },
}: {
  options: HeaderOptions;
}) {
  const colors = useColors();
  const text = typeof headerTitle === "string" ? headerTitle : (title ?? "");
  const color = headerTintColor ?? colors.HIGH_EMPHASIS;
  if (typeof headerTitle === "function") return headerTitle({ children: text, tintColor: headerTintColor });
  if (!text.trim()) return null;
  return (
    <AppHeaderTitle text={text} styleName="headingSmBold" style={[{ color }, headerTitleStyle as object]} />
  );
}

function LeftSide({ options, hasBack }: { options: HeaderOptions; hasBack: boolean }) {
  const {
    headerLeft: OwnLeftSide,
    headerLeftShown,
    headerBackButtonShown,
    headerBackButtonOptions,
  } = options;
  if (headerLeftShown === false) return null;
  if (OwnLeftSide) return <OwnLeftSide canGoBack={hasBack} />;
  return (headerBackButtonShown ?? hasBack) ? <HeaderBackButton {...headerBackButtonOptions} /> : null;
}

const styles = StyleSheet.create({
  background: { flex: 1 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: HEADER_ROW_HEIGHT + 12,
  },
  side: { flexDirection: "row", alignItems: "center" },
  right: { paddingRight: Spacing.XS },
  title: { position: "absolute", alignSelf: "center", alignItems: "flex-start" },
  centred: { left: 0, right: 0, marginHorizontal: "auto", alignItems: "center" },
});
