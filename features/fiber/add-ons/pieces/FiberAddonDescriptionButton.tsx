/*
 * Draws a text link with an arrow after it and calls `onPress` when either is touched. Both sit in
 * one pressable row, inside an outer view that the caller may style.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ChevronRightSvg } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

export const CHEVRON_RIGHT_SIZE = 24;

/**
 * Gives the four test ids one common prefix, so the parts can be told apart from those of other
 * components.
 */
const ofButton = (element: string) => getGeneratedTestID("fiberAddonDescriptionButton", element);
export const fiberAddonDescriptionButtonContainerTestId = ofButton("container");
export const fiberAddonDescriptionButtonPressableTestId = ofButton("pressable");
export const fiberAddonDescriptionButtonTextTestId = ofButton("text");
export const fiberAddonDescriptionButtonIconTestId = ofButton("icon");

interface FiberAddonDescriptionButtonProps {
  text: string;
  onPress: () => void;
  /**
   * Reaches only the outer view; the layout and height of the row can't be changed from outside.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** Leads to more about an extra. */
export const FiberAddonDescriptionButton = (props: FiberAddonDescriptionButtonProps) => (
  <View testID={fiberAddonDescriptionButtonContainerTestId} style={props.containerStyle}>
    <Pressable
      testID={fiberAddonDescriptionButtonPressableTestId}
      accessibilityRole="link"
      onPress={props.onPress}
      style={styles.row}
    >
      <Words
        testID={fiberAddonDescriptionButtonTextTestId}
        styleName="bodySmMedium"
        color="textLink"
        text={props.text}
      />
      <ChevronRightSvg
        testID={fiberAddonDescriptionButtonIconTestId}
        size={CHEVRON_RIGHT_SIZE}
        colorKey="iconLink"
      />
    </Pressable>
  </View>
);

/**
 * `alignSelf` keeps the row as wide as its content, so the empty space to its right doesn't react
 * to touches. The minimum height of 44 leaves enough room for a finger around the small text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    minHeight: 44,
    marginBottom: Space._2Xs + Space._3Xs,
  },
});
