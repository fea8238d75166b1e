/*
 * Renders a panel choice whose label sits on a thin rule, with a thicker underline laid over that
 * rule while selected. The spoken label is the position text, then a line break with eight spaces,
 * then the reader text.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { TovaneFonts, useDeprecatedColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { type PanelActionProps, positionText, readerText } from "./bottomPanel";

type NewBottomActionProps = PanelActionProps;

/** A choice of a bottom panel on the panel's rule, which an underline covers while the choice is selected. */
export function NewBottomAction(action: NewBottomActionProps) {
  const { DARK_BLACK_LIGHT_GREY, QUARVEL_BLUE, UI_BLACK } = useDeprecatedColors();
  const { cta, isSelected = false, onPress } = action;
  return (
    <Touchable
      withoutFeedback
      accessibilityLabel={`${positionText(action)}\n${" ".repeat(8)}${readerText(cta)}`}
      onPress={() => onPress?.()}
    >
      <View style={[styles.rule, { borderBottomColor: DARK_BLACK_LIGHT_GREY }]}>
        <View
          testID="bottomActionTextWrapper"
          style={[
            styles.labelBox,
            {
              borderBottomColor: QUARVEL_BLUE,
              borderBottomWidth: isSelected ? UNDERLINE : 0,
              paddingBottom: isSelected ? 0 : UNDERLINE,
            },
          ]}
        >
          <TextWithStyle
            text={cta.bottomPanelCTALabel}
            numberOfLines={1}
            customStyle={[styles.label, { color: UI_BLACK }, isSelected && styles.selectedLabel]}
          />
        </View>
      </View>
    </Touchable>
  );
}

/**
 * Spent as border when selected and as padding otherwise, so the label box reserves 3 + 0 or 0 + 3
 * points below the label, which keeps its place.
 */
const UNDERLINE = 3;

/**
 * The bottom margin of -1 pulls the label box down over the rule's border of 1; without it the
 * underline would sit above the rule instead of covering it.
 */
const styles = StyleSheet.create({
  rule: { flexGrow: 1, borderBottomWidth: 1 },
  labelBox: {
    flexGrow: 1,
    justifyContent: "center",
    marginHorizontal: 11,
    marginBottom: -1,
    paddingHorizontal: 5,
  },
  label: { fontFamily: TovaneFonts.SANS_REGULAR, fontSize: 16, textAlign: "center" },
  selectedLabel: { fontFamily: TovaneFonts.SANS_MEDIUM },
});
