/*
 * Draws a back arrow and a filled button in the colours of the current theme. Both hand the press
 * straight to the caller and keep no state of their own.
 */
import { translate } from "@quarvel/core/i18n";
import { chevronLeftIcon } from "@quarvel/ui/icons/chevrons";
import { DeprecatedButton } from "@quarvel/ui/library/buttons/links";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, useColors, useDarkModeSelect } from "@quarvel/ui/theme";
import { StyleSheet } from "react-native";

export function BackArrow({ onPress }: { onPress: () => void }) {
  const { HIGH_EMPHASIS } = useColors();
  // The arrow has no words, so its translated label is what a screen reader can say. The icon of
  // 24 sits centred in a square of 44, which leaves 10 to press on each side.
  return (
    <Touchable
      accessibilityLabel={translate("headerIconsAccessibilitylabel.back")}
      onPress={onPress}
      style={styles.arrow}
    >
      {chevronLeftIcon(HIGH_EMPHASIS, { height: 24, width: 24 })}
    </Touchable>
  );
}

interface BlueButtonProps {
  text: string;
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
}

/** The one way on. */
export function BlueButton(props: BlueButtonProps) {
  const { BLUE, ALWAYS_QUARVEL_BLUE, ALWAYS_WHITE } = useColors();
  // On the dark page's lighter blue the words would be hard to read.
  const blue = useDarkModeSelect(BLUE, ALWAYS_QUARVEL_BLUE);
  // The props are spread first, so the label, colours and style set after them win. Border and
  // background share one blue, so no edge shows.
  return (
    <DeprecatedButton
      {...props}
      accessibilityLabel={props.text}
      colors={{ textColor: ALWAYS_WHITE, backgroundColor: blue, borderColor: blue }}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  arrow: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  button: { borderRadius: BorderRadius["5XL"] },
});
