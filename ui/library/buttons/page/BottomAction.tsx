/*
 * Renders a panel choice as a label of set width with a bar below it while selected. The spoken
 * label puts the position text and the reader text on indented lines of their own and ends with an
 * empty indented line. The page button test spells out this exact form, so a change of the indent
 * has to be made there too.
 */
import { useFontScale } from "@quarvel/platform/appearance";
import { LineDivider } from "@quarvel/ui/library/layout";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { MAX_FONT_SIZE_MULTIPLIER, TovaneFonts, useDeprecatedColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { type PanelActionProps, positionText, readerText } from "./bottomPanel";

/** `width` is that of the label in points; larger letters get more. */
type BottomActionProps = PanelActionProps & { width: number };

/** A choice of a bottom panel, underlined while selected. */
export function BottomAction({ width, ...action }: BottomActionProps) {
  const { TANGERINE, UI_BLACK } = useDeprecatedColors();
  const { cta, isSelected = false, onPress } = action;
  // With a cap of at least 1.2, a width of 80 at font scale 1.2 becomes 96 and the bar 92; past
  // the cap the width stops growing.
  const labelWidth = width * Math.min(useFontScale(), MAX_FONT_SIZE_MULTIPLIER);
  return (
    <Touchable
      withoutFeedback
      accessibilityLabel={lines(positionText(action), readerText(cta))}
      testID={`button-${cta.bottomPanelCTALabel}`}
      onPress={() => onPress?.()}
    >
      <View style={styles.box}>
        <TextWithStyle
          text={cta.bottomPanelCTALabel}
          customStyle={[styles.label, { width: labelWidth, color: UI_BLACK }]}
        />
        <View style={styles.strip}>
          {isSelected && <LineDivider marginTop={5} width={labelWidth - 4} height={4} color={TANGERINE} />}
        </View>
      </View>
    </Touchable>
  );
}

/** Screen readers pause between the lines. */
const lines = (...texts: string[]) => [...texts, ""].map((text) => `\n${" ".repeat(12)}${text}`).join("");

/**
 * The strip keeps its height of 4 with or without the bar, so selecting a choice does not shift
 * the layout.
 */
const styles = StyleSheet.create({
  box: { marginHorizontal: 10 },
  label: { fontFamily: TovaneFonts.SANS_MEDIUM, fontSize: 16, textAlign: "center" },
  strip: { height: 4 },
});
