/*
 * Draws a short, centred bar in a wrapper as wide as its parent, with the colour taken from the
 * current theme.
 */
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from "react-native";
import { bottomSheetTestIds } from "./modalTestIds";

interface ModalGrabberProps extends ViewProps {
  customGrabberStyle?: StyleProp<ViewStyle>;
  customWrapperStyle?: StyleProp<ViewStyle>;
}

/** The small bar that says: this can be pulled. */
export function ModalGrabber({ customGrabberStyle, customWrapperStyle, ...rest }: ModalGrabberProps) {
  const { grays400 } = useColors();
  // `rest` is spread after the test id and the style, so a `style` or `testID` passed by a caller
  // replaces them whole. `customWrapperStyle` is merged instead and keeps the centring.
  return (
    <View testID={bottomSheetTestIds.GRABBER} style={[styles.wrapper, customWrapperStyle]} {...rest}>
      <View style={[styles.grabber, { backgroundColor: grays400 }, customGrabberStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { width: "100%", alignItems: "center", justifyContent: "center", paddingBottom: Space._2Xs },
  grabber: { width: 36, height: 5, borderRadius: BorderRadius.full },
});
