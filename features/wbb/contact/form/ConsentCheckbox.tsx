import { CheckBox } from "@quarvel/ui/design-system/check-box";
import { useUnlessHeld } from "@quarvel/ui/design-system/press";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { Pressable, StyleSheet } from "react-native";

interface ConsentCheckboxProps {
  consentText: string;
  checkBoxSelectionCB: (isChecked: boolean) => void;
  isChecked?: boolean;
  /** Turns a box red that is not ticked. */
  validationAlert?: boolean;
}

export function ConsentCheckbox(props: ConsentCheckboxProps) {
  const { consentText, checkBoxSelectionCB, isChecked = false, validationAlert = false } = props;
  const toggle = useUnlessHeld(() => checkBoxSelectionCB(!isChecked));
  return (
    // The words only enlarge the box for fingers.
    <Pressable accessible={false} tabIndex={-1} onPress={toggle} style={styles.row}>
      <CheckBox
        testID="phoneNumberConsentCheckboxTestId"
        accessibilityLabel={consentText}
        selected={isChecked}
        status={validationAlert && !isChecked ? "error" : "default"}
        onPress={toggle}
      />
      <Words styleName="bodySmRegular" color="textBodySubtle" text={consentText} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, minHeight: 44 },
});
