import { useColors } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { type AnimatedStyle } from "react-native-reanimated";

interface ScrimProps {
  onPress?: () => void;
  style?: StyleProp<AnimatedStyle<ViewStyle>>;
}

/**
 * Darkens the page below. It is no button, or it would be the first thing that a keyboard or a screen reader
 * meets in a window: the close button does the same.
 */
export function Scrim({ onPress, style }: ScrimProps) {
  const { uiGenericScrim } = useColors();
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: uiGenericScrim }, style]}>
      <View
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => true}
        onResponderRelease={onPress}
      />
    </Animated.View>
  );
}
