/*
 * Draws two kinds of caption that share their lettering. The plain one keeps its text clear of the
 * screen's unsafe sides, and the boxed one sits in a frame whose colours come from the caller. In
 * both, the caller's text style comes last and so wins over the defaults.
 */
import { getEyebrowTextTestId } from "@quarvel/ui/library/test-ids";
import { PlainText } from "@quarvel/ui/library/text";
import { TovaneFonts, useDeprecatedColors } from "@quarvel/ui/theme";
import { type ReactNode, useContext } from "react";
import {
  type AccessibilityState,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";

type EyebrowProps = {
  children?: ReactNode;
  testID?: string;
  /** Stands in place of the container's own style. */
  overrideContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Merged over the caption's own style, unlike the container's.
   */
  overrideEyebrowStyle?: StyleProp<TextStyle>;
  accessibilityState?: AccessibilityState;
};

/** A small caption in capitals over a title. */
export function Eyebrow({
  children,
  testID,
  overrideContainerStyle = styles.container,
  overrideEyebrowStyle,
  accessibilityState,
}: EyebrowProps) {
  const { DARK_GREY } = useDeprecatedColors();
  // Read from the context itself because it is null without a provider, where the library's hook
  // would throw. The padding is then left unset.
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <View testID={testID} style={overrideContainerStyle}>
      <View style={{ paddingLeft: insets?.left, paddingRight: insets?.right }}>
        <PlainText
          testID={getEyebrowTextTestId(testID)}
          accessibilityState={accessibilityState}
          style={[styles.caption, { color: DARK_GREY }, overrideEyebrowStyle]}
        >
          {children}
        </PlainText>
      </View>
    </View>
  );
}

type EyebrowBoxedProps = {
  children?: ReactNode;
  borderColor?: string;
  textColor?: string;
  /** Brings the border's width, too. */
  overrideBoxStyle?: StyleProp<ViewStyle>;
  overrideTextStyle?: StyleProp<TextStyle>;
  /**
   * Goes on the text itself, whereas Eyebrow puts it on the outer view and gives its text a
   * derived id.
   */
  testID?: string;
};

export function EyebrowBoxed({
  children,
  borderColor,
  textColor,
  overrideBoxStyle,
  overrideTextStyle,
  testID,
}: EyebrowBoxedProps) {
  // The box's bottom padding of 25 outlasts a general padding in the caller's style, because a
  // named side wins over it. Only a paddingBottom replaces it.
  return (
    <View style={[styles.box, { borderColor }, overrideBoxStyle]}>
      <PlainText testID={testID} style={[styles.boxed, { color: textColor }, overrideTextStyle]}>
        {children}
      </PlainText>
    </View>
  );
}

/**
 * Spread into the caption and used as it stands in the box, so a change here alters both.
 */
const letters: TextStyle = { fontFamily: TovaneFonts.SANS_MEDIUM, fontSize: 15, letterSpacing: 0.83 };

const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: "center", marginHorizontal: 20 },
  caption: { ...letters, fontWeight: "500", lineHeight: 16, textTransform: "uppercase" },
  box: {
    alignSelf: "flex-start",
    alignItems: "center",
    justifyContent: "center",
    paddingBottom: 25,
    backgroundColor: "transparent",
  },
  boxed: letters,
});
