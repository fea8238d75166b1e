import { outlines } from "@quarvel/ui/icons/outlines";
import { GlyphShapes, Picture, placeOn } from "@quarvel/ui/icons/picture";
import { useLoadable } from "@quarvel/ui/library/images/sources";
import { Touchable } from "@quarvel/ui/library/touchable";
import { customEasing, Durations, useColors } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { Image, type ImageSourcePropType, type StyleProp, View, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";

export type AnimatedChevronProps = {
  /**
   * The chevron points to where content would open: down while `isOpen`, up otherwise. A picture of the
   * caller's stands as it is while closed, and on its head while `isOpen`.
   */
  isOpen?: boolean;
  animationDurationMS?: number;
  /** Without a press area. */
  iconOnly?: boolean;
  fill?: string;
  source?: ImageSourcePropType;
  width?: number;
  height?: number;
  customStyle?: StyleProp<ViewStyle>;
  customContainerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** False for the chevron of a row that takes the presses itself. */
  isClickable?: boolean;
  callback?: () => void;
};

/** Tells whether a section is open. */
export function AnimatedChevron({
  isOpen = false,
  animationDurationMS = Durations.S,
  iconOnly = false,
  fill,
  source: givenSource,
  width = 24,
  height = 24,
  customStyle,
  customContainerStyle,
  disabled = false,
  isClickable = true,
  callback,
}: AnimatedChevronProps) {
  const { BLUE } = useColors();
  const source = useLoadable()(givenSource);
  const isTurned = source ? isOpen : !isOpen;
  const turn = useSharedValue(isTurned ? 1 : 0);
  useEffect(() => {
    turn.value = withTiming(isTurned ? 1 : 0, {
      duration: animationDurationMS,
      easing: customEasing.supportiveInOutApp,
    });
  }, [isTurned, animationDurationMS, turn]);
  const turnStyle = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.value * 180}deg` }] }));

  const chevron = (
    <Animated.View style={[{ width, height }, customStyle, turnStyle]}>
      {source ? (
        <Image source={source} style={[{ width, height }, !!fill && { tintColor: fill }]} />
      ) : (
        <Picture canvas={24} width={width} height={height}>
          <GlyphShapes glyph={outlines.caretDown} place={placeOn(24)} color={fill ?? BLUE} />
        </Picture>
      )}
    </Animated.View>
  );
  if (iconOnly) return chevron;
  if (disabled || !isClickable || !callback) return <View style={customContainerStyle}>{chevron}</View>;
  return (
    <Touchable
      aria-expanded={source ? isOpen : !isOpen}
      onPress={() => callback()}
      style={customContainerStyle}
    >
      {chevron}
    </Touchable>
  );
}
