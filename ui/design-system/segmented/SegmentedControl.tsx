/*
 * Draws a row of radio segments with a slider that marks the chosen one. useSegmentChoice tells
 * which is chosen and whether an answer is pending; the chosen id goes on to useSlider, which
 * takes the layout of each segment and returns the slider's style. A press travels back through
 * choose. The same segments stand either in a box that shares out the width or in a row that
 * scrolls.
 */
import { IS_ANDROID } from "@quarvel/core/utils/pure";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  Opacity,
  Space,
  useColors,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { type LayoutChangeEvent, ScrollView, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import {
  buttonTestId,
  labelTestId,
  SCROLL_EVENT_THROTTLE_MS,
  SegmentSize,
  SLIDER_Z_INDEX,
  segmentedControlTestId,
} from "./segmentedConstants";
import { type Segment, type SegmentChoiceOptions, useSegmentChoice } from "./useSegmentChoice";
import { useSlider } from "./useSlider";

/**
 * Props the control does not name itself go to useSegmentChoice as they are, among them
 * startSegmentById, isAsyncAction and onChange.
 */
type SegmentedControlProps = SegmentChoiceOptions & {
  segments: readonly Segment[];
  /** The segments share the width; large text lets them scroll all the same. */
  shouldFitContentWidth?: boolean;
  /** Of that width, a longer label gets more. */
  isUneven?: boolean;
  size?: (typeof SegmentSize)[keyof typeof SegmentSize];
  /** How far the labels grow with the phone's text size. */
  maxFontSizeMultiplier?: number;
  /** What is chosen. */
  accessibilityLabel?: string;
};

/** One choice out of a few, side by side. */
export function SegmentedControl({
  segments,
  shouldFitContentWidth = false,
  isUneven = false,
  size = SegmentSize.LG,
  maxFontSizeMultiplier,
  accessibilityLabel,
  ...choiceOptions
}: SegmentedControlProps) {
  const styles = useStyles();
  const { chosenId, isPending, choose } = useSegmentChoice(choiceOptions);
  const { scrollRef, sliderStyle, measure } = useSlider(chosenId, useColors("uiBadgesSecondaryBgActive"));
  // The hook must stay on the left of &&: on the right it would be skipped whenever
  // shouldFitContentWidth is false, and React needs the same hooks at each render.
  const isFitted = !useIsTextLarge() && shouldFitContentWidth;

  // Slider and segments share one parent in both layouts, so a place measured for a segment holds
  // for the slider too. The slider is positioned absolutely and takes no room in the row. measure
  // is called with the id while rendering and returns the layout handler for that segment.
  const content = (
    <>
      <Animated.View style={[styles.slider, sliderStyle]} />
      {segments.map((segment) => (
        <SegmentButton
          key={segment.id}
          segment={segment}
          isChosen={segment.id === chosenId}
          share={isFitted && (isUneven ? styles.unevenShare : styles.share)}
          size={size}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          onLayout={measure(segment.id)}
          onPress={() => choose(segment)}
        />
      ))}
    </>
  );
  // As a child of a row, the container is as wide as its segments until fittedContent lets it fill
  // the line. Only the scrolling layout attaches scrollRef; in the fitted one it stays empty.
  // aria-busy is true while an answer is pending.
  return (
    <View style={styles.wrapper}>
      <View
        testID={segmentedControlTestId}
        accessibilityRole="radiogroup"
        accessibilityLabel={accessibilityLabel}
        aria-busy={isPending}
        style={[styles.container, isFitted && styles.fittedContent]}
      >
        {isFitted ? (
          <View style={[styles.content, styles.fittedContent]}>{content}</View>
        ) : (
          <ScrollView
            ref={scrollRef}
            horizontal
            keyboardShouldPersistTaps="handled"
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={SCROLL_EVENT_THROTTLE_MS}
            style={styles.scroll}
            contentContainerStyle={styles.content}
          >
            {content}
          </ScrollView>
        )}
      </View>
    </View>
  );
}

type SegmentButtonProps = {
  segment: Segment;
  isChosen: boolean;
  /**
   * False in the scrolling layout, where a segment keeps the width of its label.
   */
  share: ViewStyle | false;
  size: NonNullable<SegmentedControlProps["size"]>;
  maxFontSizeMultiplier?: number;
  onLayout: (event: LayoutChangeEvent) => void;
  onPress: () => void;
};

function SegmentButton({
  segment,
  isChosen,
  share,
  size,
  maxFontSizeMultiplier,
  onLayout,
  onPress,
}: SegmentButtonProps) {
  const styles = useStyles();
  // Read aloud in place of the label when it says more, as "Alerts, 3 new" does for "Alerts".
  const { id, label, accessibilityLabel = label, icon } = segment;
  // A small segment is at least 36 high instead of 48; the hitSlop gives back some room for the
  // finger above and below.
  const isSmall = size === SegmentSize.SM;
  // share comes after styles.button, so that the flexShrink of an uneven share wins over the
  // button's 0.
  return (
    <ChoicePressable
      kind="radio"
      isOn={isChosen}
      accessibilityLabel={accessibilityLabel}
      testID={buttonTestId(id)}
      onLayout={onLayout}
      onPress={onPress}
      hitSlop={isSmall ? { top: Space._2Xs, bottom: Space._2Xs } : undefined}
      style={({ pressed }) => [
        styles.button,
        { minHeight: isSmall ? 36 : 48 },
        share,
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.buttonRow}>
        {icon && <View style={styles.icon}>{icon}</View>}
        <Text
          text={label}
          testID={labelTestId(id)}
          styleName={isSmall ? "bodyXsMedium" : "bodySmMedium"}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          customStyle={styles.label}
        />
      </View>
    </ChoicePressable>
  );
}

/**
 * share starts each segment from a basis of 0: three in 300 get 100 each, whatever their labels.
 * unevenShare starts from the segment's own width and splits just the rest: 60, 80 and 100 leave
 * 60, which makes 80, 100 and 120. With minWidth 0 a segment may become narrower than its label.
 * fittedContent also undoes the container's hidden overflow, so it must come after it in the style
 * list.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  wrapper: { flexDirection: "row" },
  container: {
    flexDirection: "row",
    flexShrink: 1,
    minWidth: 0,
    overflow: "hidden",
    borderWidth: 1,
    borderColor: colors.uiButtonsPrimaryBg,
    borderRadius: BorderRadius.full,
    paddingVertical: 0,
    paddingHorizontal: Space._2Xs,
    backgroundColor: colors.surfaceNeutral,
  },
  fittedContent: { flex: 1, overflow: "visible", position: "relative" },
  content: { flexDirection: "row" },
  scroll: { flexGrow: 0, flexShrink: 0, maxWidth: "100%", borderRadius: BorderRadius.full },
  button: {
    flexShrink: 0,
    alignItems: "center",
    justifyContent: "center",
    paddingVertical: Space.xs,
    paddingHorizontal: Space.md,
  },
  share: { flexGrow: 1, flexBasis: 0, minWidth: 0 },
  unevenShare: { flexGrow: 1, flexShrink: 1, minWidth: 0 },
  pressed: { opacity: Opacity._80 },
  buttonRow: { flexDirection: "row", alignItems: "center" },
  icon: { marginRight: Space.xl },
  label: { color: colors.textHeading, textAlign: "center", marginTop: IS_ANDROID ? Space._2Xs : 0 },
  slider: { position: "absolute", borderRadius: BorderRadius.full, zIndex: SLIDER_Z_INDEX },
}));
