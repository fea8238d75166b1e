/*
 * Draws an app header that floats over the page: a gradient band as high as the safe area, the row
 * and a margin together, with the way back, the title and the right side laid on it. One shared
 * value, `collapseProgress`, drives the folding; the animation hook turns it into styles that move
 * the views, and into a radius and colours that come back as React state. The text colour and back
 * icon for the row's parts are handed down through the look context, so a part placed outside that
 * provider would not get them.
 */
import { useReadAtFocus } from "@quarvel/core/utils/hooks";
import {
  AppHeaderTitle,
  HEADER_ROW_HEIGHT,
  HeaderBackButton,
  type HeaderLook,
  HeaderLookContext,
  HeaderRightSide,
  ReaderGuide,
} from "@quarvel/frame/navigation/headers/app-header";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { Blur } from "@quarvel/platform/blur";
import { Gradient as GradientView } from "@quarvel/platform/gradient";
import { StatusBarSigns } from "@quarvel/ui/design-system/status-bar";
import { Gradient, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { HeaderBackContext } from "@react-navigation/elements";
import { useContext } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useSharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { RibbonHeader, RibbonHeaderBack } from "./artwork";
import { ribbonAppHeaderTestIds } from "./ribbonTestIds";
import { useRibbonAppHeaderAnimation } from "./useRibbonAppHeaderAnimation";
import { BOTTOM_MARGIN, useRibbonHeight } from "./useRibbonHeight";

interface RibbonAppHeaderProps extends Omit<HeaderOptions, "header"> {
  /** Folds the header away as it goes from 0 to 1. */
  collapseProgress?: SharedValue<number>;
}

/** The header of the newer look: a ribbon laid over the top of the page, which flows into it in an S-curve. */
export function RibbonAppHeader(props: RibbonAppHeaderProps) {
  const { fixedGraysWhite, colorWhite80 } = useColors();
  const { top } = useSafeAreaInsets();
  const height = useRibbonHeight();
  // Screens lower in a stack can stay mounted, so the status bar signs are rendered only while
  // this screen has the focus. With no navigation object at all, the header counts as being in
  // front.
  const isInFront = useReadAtFocus((navigation) => navigation?.isFocused() ?? true);
  // A hook may not be called conditionally, so this value is made even when the caller passes its
  // own. Nothing moves it from 0, which keeps a header without `collapseProgress` unfolded.
  const still = useSharedValue(0);
  const { collapseProgress = still, shouldHideBlurView, shouldUseTapthroughFix } = props;
  // The container travels its own height less the top inset: with an inset of 47, a strip of 47 is
  // left on screen at progress 1. The row sits inside the container, so its own travel comes on
  // top of that.
  const animation = useRibbonAppHeaderAnimation(collapseProgress, {
    content: HEADER_ROW_HEIGHT,
    container: HEADER_ROW_HEIGHT + BOTTOM_MARGIN,
  });
  const look: HeaderLook = { color: fixedGraysWhite, BackIcon: RibbonHeaderBack };

  // Later siblings lie over earlier ones. The blur or plain white comes first, the ribbon hides it
  // until its colours fade, and the row stays on top. The two background layers take no touches
  // and the outer view leaves them to its children.
  return (
    <Animated.View
      pointerEvents="box-none"
      testID={ribbonAppHeaderTestIds.barSafeAreaView}
      style={[styles.header, animation.containerStyle]}
    >
      {isInFront && <StatusBarSigns isOnDark />}
      <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, animation.collapsedStyle]}>
        {shouldHideBlurView ? (
          <View style={[StyleSheet.absoluteFill, { backgroundColor: colorWhite80 }]} />
        ) : (
          <Blur style={StyleSheet.absoluteFill} />
        )}
      </Animated.View>
      <View pointerEvents="none" style={[styles.ribbon, { height }]}>
        <GradientView
          {...Gradient.ribbonGradient}
          colors={animation.gradientColors as [string, string]}
          style={[StyleSheet.absoluteFill, { borderBottomLeftRadius: animation.capRadius }]}
        />
        <RibbonHeader size={animation.capRadius} color={animation.gradientColors.at(-1)} style={styles.cap} />
      </View>
      <Animated.View
        // Over a web view, a press that no button takes would otherwise reach the page beneath.
        onStartShouldSetResponder={shouldUseTapthroughFix ? () => true : undefined}
        pointerEvents={shouldUseTapthroughFix ? "auto" : "box-none"}
        testID={ribbonAppHeaderTestIds.headerContentContainer}
        style={[styles.row, { marginTop: top }, animation.contentStyle]}
      >
        <HeaderLookContext value={look}>
          <RibbonContent {...props} />
        </HeaderLookContext>
      </Animated.View>
    </Animated.View>
  );
}

function RibbonContent(props: RibbonAppHeaderProps) {
  const { fixedGraysWhite } = useColors();
  const stackBack = useContext(HeaderBackContext);
  const { title, headerTitle, headerLeft: OwnLeftSide, headerLeftShown, headerBackButtonOptions } = props;
  // `??` passes over only null and undefined, so an explicit `headerBackButtonShown` of false wins
  // even when `canGoBack` is true. The stack's context is asked last, when neither option is
  // given.
  const canGoBack = props.headerBackButtonShown ?? props.canGoBack ?? !!stackBack;
  // A screen's own left component is shown even when there is no way back; it is told so through
  // `canGoBack`. Only an explicit false in `headerLeftShown` hides both kinds.
  const hasLeftSide = headerLeftShown !== false && (!!OwnLeftSide || canGoBack);
  // A string in `headerTitle` wins over `title`, even an empty one, and is not trimmed. When
  // `headerTitle` is a function, `title` still supplies the text passed to it.
  const text = typeof headerTitle === "string" ? headerTitle : title?.trim();
  // This decides only how wide the title may be; `HeaderRightSide` is rendered either way.
  const hasRightSide =
    props.headerRightShown !== false && (!!props.headerRight || !props.headerButtonsOptions?.hideAllButtons);
  // The label has to be switched off explicitly: an undefined `labelVisible` keeps the wider
  // margins. On a row 390 wide, an arrow alone leaves the title 390 - 2 * 56 = 278 instead of 390
  // - 2 * 90 = 210.
  const hasArrowAlone = !OwnLeftSide && !hasRightSide && headerBackButtonOptions?.labelVisible === false;

  // With a left side, the title leaves the flow and spans the whole row, so it is centred whatever
  // the widths beside it. Without one, it takes the free space from the left edge.
  return (
    <ReaderGuide hasWayBack={hasLeftSide}>
      {hasLeftSide && (
        <View style={styles.left} testID={ribbonAppHeaderTestIds.headerLeft}>
          {OwnLeftSide ? (
            <OwnLeftSide canGoBack={canGoBack} />
          ) : (
            <HeaderBackButton {...headerBackButtonOptions} />
          )}
        </View>
      )}
      <View
        pointerEvents="box-none"
        testID={ribbonAppHeaderTestIds.titleContainer}
        style={hasLeftSide ? [styles.centredTitle, hasArrowAlone && styles.wideTitle] : styles.title}
      >
        {typeof headerTitle === "function" ? (
          headerTitle({ children: text ?? "", tintColor: fixedGraysWhite })
        ) : (
          <RibbonTitle text={text} />
        )}
      </View>
      <View style={styles.right} testID={ribbonAppHeaderTestIds.headerRightContainer}>
        <HeaderRightSide {...props} />
      </View>
    </ReaderGuide>
  );
}

/**
 * Undefined and empty text both draw nothing. The colour hook stands before that return so that
 * the order of hooks is the same in each render.
 */
function RibbonTitle({ text }: { text: string | undefined }) {
  const color = useColors("fixedGraysWhite");
  if (!text) return null;
  return (
    <AppHeaderTitle
      testID={ribbonAppHeaderTestIds.title}
      text={text}
      styleName="headingMdBold"
      // The tight letter spacing would have the last letter cut off.
      style={{ color, paddingHorizontal: 1 }}
      numberOfLines={1}
    />
  );
}

/**
 * The cap's `top` of 100% hangs it just below the ribbon, whatever the inset makes of its height.
 * The `zIndex` of the two sides keeps them above the centred title, which spans the row and would
 * otherwise cover the left one. `marginLeft: "auto"` keeps the right side at the end when the
 * title is out of the flow.
 */
const styles = StyleSheet.create({
  header: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 100 },
  ribbon: { position: "absolute", top: 0, left: 0, right: 0 },
  cap: { position: "absolute", top: "100%", right: 0 },
  row: { flexDirection: "row", alignItems: "center", height: HEADER_ROW_HEIGHT, marginBottom: BOTTOM_MARGIN },
  left: { zIndex: 2, height: HEADER_ROW_HEIGHT, flexDirection: "row", alignItems: "center" },
  title: { flex: 1, height: HEADER_ROW_HEIGHT, justifyContent: "center", paddingLeft: Space.lg },
  centredTitle: {
    position: "absolute",
    left: 0,
    right: 0,
    height: HEADER_ROW_HEIGHT,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 90,
  },
  wideTitle: { paddingHorizontal: 56 },
  right: {
    zIndex: 2,
    height: HEADER_ROW_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    marginLeft: "auto",
    paddingRight: Space.xs,
  },
});
