/*
 * Draws texts as pressable rows in a scrolling frame with a fixed height. The height is worked out
 * before drawing, from the font size, the system's font scale and the padding. A press hands the
 * text and its index to the caller and then puts the keyboard away. The list keeps no state, so
 * hiding it after a pick is up to the caller.
 */
import { useFontScale } from "@quarvel/platform/appearance";
import { LineDivider } from "@quarvel/ui/library/layout";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import {
  BorderRadius,
  FontsFamily,
  getTextSizeTovaneMedium,
  MAX_FONT_SIZE_MULTIPLIER,
  useColors,
} from "@quarvel/ui/theme";
import { Keyboard, ScrollView, StyleSheet, View } from "react-native";

type DropDownProps = {
  textList: readonly string[];
  onItemSelect?: (text: string, index: number) => void;
  colors: { textColor: string; borderColor: string; backgroundColor: string };
  /** How many rows show without scrolling. */
  maxItemCount?: number;
  overrideItemHeightPadding?: number;
  overrideItemWidthPadding?: number;
  overrideFontSize?: number;
};

const DEFAULTS = { VISIBLE_ITEM_COUNT: 3, ITEM_HEIGHT_PADDING: 15, ITEM_WIDTH_PADDING: 14, FONT_SIZE: 14 };

// In a browser a press would first take the focus from the input, and with it this list from the page.
const keepsFocus: object = { onMouseDown: (event: Event) => event.preventDefault() };

/** Some texts to choose from, under an input or alone. */
export function DropDown({
  textList,
  onItemSelect,
  colors,
  maxItemCount,
  overrideItemHeightPadding,
  overrideItemWidthPadding,
  overrideFontSize,
}: DropDownProps) {
  const { GRAY_300 } = useColors();
  // The scale is capped, so the rows stop growing at the same factor however large the system's
  // text is set.
  const fontScale = Math.min(useFontScale(), MAX_FONT_SIZE_MULTIPLIER);
  // An override of 0 counts as not given and yields the default, here and in the values below.
  const paddingVertical = overrideItemHeightPadding || DEFAULTS.ITEM_HEIGHT_PADDING;
  const paddingHorizontal = overrideItemWidthPadding || DEFAULTS.ITEM_WIDTH_PADDING;
  const fontSize = overrideFontSize || DEFAULTS.FONT_SIZE;
  // Two texts get a frame of two rows, ten get three by default, and an empty list gets a height
  // of 0.
  const rows = Math.min(maxItemCount || DEFAULTS.VISIBLE_ITEM_COUNT, textList.length);
  // Only the text grows with the scale, not the padding. If the text height were 20 and the scale
  // 1.2, a row would be 24 + 30 = 54, and three rows 162.
  const rowHeight = Math.ceil(getTextSizeTovaneMedium(fontSize) * fontScale + 2 * paddingVertical);

  // Taps must persist, or the first one would only put the keyboard away instead of pressing a
  // row. Rows have their index as key because texts may repeat.
  return (
    <View
      style={[styles.frame, { height: rowHeight * rows, borderColor: colors.borderColor }]}
      {...keepsFocus}
    >
      <ScrollView nestedScrollEnabled keyboardDismissMode="none" keyboardShouldPersistTaps="always">
        {textList.map((text, index) => (
          <View key={index}>
            <Touchable
              onPress={() => {
                onItemSelect?.(text, index);
                Keyboard.dismiss();
              }}
              style={{ paddingVertical, paddingHorizontal, backgroundColor: colors.backgroundColor }}
            >
              <TextWithStyle text={text} customStyle={[styles.text, { fontSize, color: colors.textColor }]} />
            </Touchable>
            <LineDivider marginTop={0} width="100%" color={GRAY_300} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The frame has no top border and square upper corners, so it joins the input above. With
 * content-box the bottom border is added to the height and takes nothing from the rows.
 */
const styles = StyleSheet.create({
  frame: {
    borderWidth: 2,
    borderTopWidth: 0,
    borderBottomLeftRadius: BorderRadius.S,
    borderBottomRightRadius: BorderRadius.S,
    overflow: "hidden",
    boxSizing: "content-box",
  },
  text: { flexGrow: 1, fontFamily: FontsFamily.SANS_MEDIUM },
});
