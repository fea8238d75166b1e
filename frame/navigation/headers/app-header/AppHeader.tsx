/*
 * Draws a screen's header in layers: a background over the whole area, the title placed absolutely
 * in the row, and the left and right sides at the row's ends. The widths of the sides, measured at
 * layout, go to `useTitlePlace`, which answers with the title's place and width and with what has
 * to give way to it. Those answers flow back into the sides. `hasWayBack` decides both whether the
 * left side is drawn and whether a screen reader is led into the page, so the two agree.
 */
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { BoxShadow } from "@quarvel/ui/design-system/tokens";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { AppHeaderTitle } from "./AppHeaderTitle";
import { HeaderBackButton } from "./HeaderBackButton";
import { HeaderRightSide } from "./HeaderRightSide";
import { CLASSIC_HEADER_ROW_HEIGHT } from "./headerStyles";
import { ReaderGuide } from "./ReaderGuide";
import { useTitlePlace } from "./useTitlePlace";

interface AppHeaderProps {
  options: HeaderOptions;
  /** There when the stack has a screen to go back to. */
  back?: object;
}

/** The header of a screen, drawn from the screen's options. */
export function AppHeader({ options, back }: AppHeaderProps) {
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  const { headerBackground: Background, headerTransparent, headerButtonsOptions } = options;
  // An undefined `titleStart` means centred. In a window of 390 with sides of 60 and 46 the title
  // stays there, as 390 - 2 * 60 = 270 is at least 120. With 150 on the right only 90 would
  // remain, and the title moves behind the left side.
  const { titleStart, widthAnimatedStyle, isCrowded, spared, measure } = useTitlePlace(
    titleText(options),
    headerButtonsOptions,
  );

  // The containers take no touches themselves and the background none at all, so a touch between
  // the sides can reach a page beneath. The title comes before the sides: where they overlap, the
  // buttons lie on top.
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
      <ReaderGuide hasWayBack={hasWayBack(options, !!back)}>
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
          <View
            onLayout={measure("left")}
            style={[styles.side, options.headerLeftContainerStyle as ViewStyle]}
          >
            <LeftSide options={options} hasBack={!!back} isCrowded={isCrowded} />
          </View>
          <View onLayout={measure("right")} style={[styles.side, styles.right]}>
            <HeaderRightSide {...options} spared={spared} />
          </View>
        </View>
      </ReaderGuide>
    </View>
  );
}

/**
 * When `headerTitle` is a component, `title` is the text that gets measured.
 */
const titleText = ({ title, headerTitle }: HeaderOptions) =>
  typeof headerTitle === "string" ? headerTitle : (title ?? "");

/**
 * `headerLeftShown: false` beats everything. Then a left side of the screen's own counts, and
 * after it `headerBackButtonShown`, which overrides the stack's state in both directions.
 */
const hasWayBack = (options: HeaderOptions, hasBack: boolean) =>
  options.headerLeftShown !== false && (!!options.headerLeft || (options.headerBackButtonShown ?? hasBack));

/**
 * The style may be nested or an array, so it is flattened before its `shadowColor` is read.
 */
const hasShadow = ({ headerShadowVisible, headerStyle }: HeaderOptions) =>
  headerShadowVisible !== false &&
  (StyleSheet.flatten(headerStyle) as ViewStyle | undefined)?.shadowColor !== "transparent";

function HeaderTitle({ options }: { options: HeaderOptions }) {
  const colors = useColors();
  const { headerTitle, headerTitleStyle, headerTintColor } = options;
  const text = titleText(options);
  const color = headerTintColor ?? colors.HIGH_EMPHASIS;
  // Called, not rendered as an element, so hooks inside it count as this component's own. It gets
  // the screen's tint as it is, perhaps undefined, and not the fallback colour.
  if (typeof headerTitle === "function") return headerTitle({ children: text, tintColor: headerTintColor });
  if (!text.trim()) return null;
  return (
    <AppHeaderTitle text={text} styleName="headingSmBold" style={[{ color }, headerTitleStyle as object]} />
  );
}

interface LeftSideProps {
  options: HeaderOptions;
  hasBack: boolean;
  isCrowded: boolean;
}

function LeftSide({ options, hasBack, isCrowded }: LeftSideProps) {
  const { headerLeft: OwnLeftSide, headerBackButtonOptions } = options;
  if (!hasWayBack(options, hasBack)) return null;
  if (OwnLeftSide) return <OwnLeftSide canGoBack={hasBack} />;
  // The crowded override is spread last and so beats a screen's own `labelVisible: true`.
  // Otherwise nothing is spread and the screen's choice stands.
  return <HeaderBackButton {...headerBackButtonOptions} {...(isCrowded && { labelVisible: false })} />;
}

/**
 * The title is out of the flow, so `space-between` sees just the two sides and puts them at the
 * ends.
 */
const styles = StyleSheet.create({
  background: { flex: 1 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: CLASSIC_HEADER_ROW_HEIGHT,
  },
  side: { flexDirection: "row", alignItems: "center" },
  right: { paddingRight: Spacing.XS },
  title: { position: "absolute", alignSelf: "center", alignItems: "flex-start" },
  centred: { left: 0, right: 0, marginHorizontal: "auto", alignItems: "center" },
});
