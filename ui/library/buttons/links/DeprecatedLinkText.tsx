/*
 * Shows an underlined text link that is hidden from assistive technology unless the caller opts
 * in. One flag drives three settings together: whether the element is accessible, whether it is
 * aria-hidden, and whether the Tab key reaches it. Presses go through regardless, and the caller's
 * handler gets no press event.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { FontSize, FontsFamily, useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { getDeprecatedLinkTestId, getDeprecatedLinkTextTestId } from "./testIds";

type DeprecatedLinkTextProps = {
  children?: string;
  onPress: () => void;
  /**
   * Read in place of the link's text; it matters while isAccessible is true, since the link is
   * hidden otherwise.
   */
  screenReaderText?: string;
  /** Whether screen readers reach the link; it takes presses either way. */
  isAccessible?: boolean;
  testID?: string;
  numberOfLines?: number;
  /**
   * Applies to the box inside the safe area, whose flex of 1 and start alignment can be replaced
   * here.
   */
  containerOverrideStyle?: StyleProp<ViewStyle>;
  textOverrideStyle?: StyleProp<TextStyle>;
};

/** An underlined link; it stays blue whatever its text style says. */
export function DeprecatedLinkText({
  children,
  onPress,
  screenReaderText,
  isAccessible = false,
  testID,
  numberOfLines,
  containerOverrideStyle,
  textOverrideStyle,
}: DeprecatedLinkTextProps) {
  const { BLUE } = useColors();
  return (
    <SafeAreaView>
      <View style={[styles.container, containerOverrideStyle]}>
        <Touchable
          accessible={isAccessible}
          aria-hidden={!isAccessible}
          tabIndex={isAccessible ? undefined : -1}
          accessibilityRole="link"
          accessibilityState={{ selected: true }}
          accessibilityLabel={screenReaderText}
          testID={getDeprecatedLinkTestId(testID)}
          onPress={() => onPress()}
        >
          <TextWithStyle
            text={children}
            numberOfLines={numberOfLines}
            testID={getDeprecatedLinkTextTestId(testID)}
            customStyle={[styles.text, textOverrideStyle, { color: BLUE }]}
          />
        </Touchable>
      </View>
    </SafeAreaView>
  );
}

/**
 * Start alignment keeps the pressable area as wide as the text instead of stretching it across the
 * container.
 */
const styles = StyleSheet.create({
  container: { flex: 1, alignItems: "flex-start" },
  text: { fontFamily: FontsFamily.SANS_REGULAR, fontSize: FontSize.M, textDecorationLine: "underline" },
});
