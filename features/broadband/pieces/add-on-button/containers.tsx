/*
 * Holds the two containers of the add-on button, which wrap the content and report its height
 * after layout. The selectable one also keeps a selection of its own, so that a press shows before
 * the owner answers.
 */
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, useColors } from "@quarvel/ui/theme";
import { type ReactNode, useState } from "react";
import { type LayoutChangeEvent, StyleSheet, View } from "react-native";
import {
  broadbandAddonButtonNonSelectableContainerTestId,
  broadbandAddonButtonSelectableContainerTestId,
} from "./testIds";

interface ContentContainerProps {
  onHeightMeasure?: (height: number) => void;
  children?: ReactNode;
}

interface SelectableProps extends ContentContainerProps {
  isSelected: boolean;
  onSelectionChange?: (isSelected: boolean) => void;
  /** Out of sight, it takes neither presses nor the keyboard's focus. */
  isHidden?: boolean;
}

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/** Shows a press at once. What the owner says of the selection afterwards holds. */
export function BroadbandAddonButtonSelectableContentContainer(props: SelectableProps) {
  const { isSelected, onSelectionChange, isHidden, onHeightMeasure, children } = props;
  const { BLUE, FLOATING_CARD, GRAY_300, UTILITY_BLUE } = useColors();
  // `isOn` is what is shown, and `given` is the owner's value at the time it was set.
  const [selection, setSelection] = useState({ isOn: isSelected, given: isSelected });
  // Setting state while rendering makes React start over with the new value before it draws the
  // children. The comparison is needed, or this would loop.
  if (selection.given !== isSelected) setSelection({ isOn: isSelected, given: isSelected });
  const { isOn } = selection;

  function flip() {
    // `given` keeps the owner's present value, so the press stays shown until that value changes.
    // From false, a press gives `isOn` true and `given` false; once the owner passes true, both
    // are true.
    setSelection({ isOn: !isOn, given: isSelected });
    onSelectionChange?.(!isOn);
  }

  const look = isOn
    ? { borderColor: BLUE, backgroundColor: UTILITY_BLUE }
    : { borderColor: GRAY_300, backgroundColor: FLOATING_CARD };
  return (
    <Touchable
      testID={broadbandAddonButtonSelectableContainerTestId}
      isChosen={isOn}
      disabled={isHidden}
      onPress={flip}
    >
      <View onLayout={(event) => onHeightMeasure?.(heightOf(event))} style={[styles.box, look]}>
        {children}
      </View>
    </Touchable>
  );
}

/**
 * It has no border, press handling or state, and its height is that of its content.
 */
export const BroadbandAddonButtonNonSelectableContentContainer = (props: ContentContainerProps) => (
  <View
    testID={broadbandAddonButtonNonSelectableContainerTestId}
    onLayout={(event) => props.onHeightMeasure?.(heightOf(event))}
  >
    {props.children}
  </View>
);

const styles = StyleSheet.create({ box: { borderWidth: 1.5, borderRadius: BorderRadius.M } });
