import { useColors } from "@quarvel/ui/design-system/tokens";
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Animated, { type AnimatedStyle } from "react-native-reanimated";

interface ScrimProps {
  onPress?: () => void;
  style?: StyleProp<AnimatedStyle<ViewStyle>>;
}

/** Darkens the page below. Screen readers leave it out: the close button does the same. */
export function Scrim({ onPress, style }: ScrimProps) {
  const { uiGenericScrim } = useColors();
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: uiGenericScrim }, style]}>
      <Pressable
        style={StyleSheet.absoluteFill}
        onPress={onPress}
        focusable={false}
        accessible={false}
        importantForAccessibility="no"
        aria-hidden
      />
    </Animated.View>
  );
}
