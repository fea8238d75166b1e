/*
 * Draws a row with a cancel link at one end and a save link at the other, and passes both presses
 * on to the caller, who does the saving, reporting and closing.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { useLabel } from "../labels";

interface CancelAndSaveButtonsProps {
  cancelButtonPressed: () => void;
  saveButtonPressed: () => void;
  /**
   * Concerns the save link alone. The sheet for a typed amount sets it while that amount has a
   * message, and the sheet of suggested amounts leaves it out.
   */
  saveButtonDisabled?: boolean;
}

export function CancelAndSaveButtons(props: CancelAndSaveButtonsProps) {
  const label = useLabel();
  const { HIGH_EMPHASIS } = useColors();
  return (
    <View style={styles.row}>
      <ButtonWithStyle
        variant="btnDefLink"
        text={label("headerCancelBtnLabel")}
        customTextStyle={{ color: HIGH_EMPHASIS }}
        onPress={props.cancelButtonPressed}
      />
      <ButtonWithStyle
        testID={getGeneratedTestID("SaveButton")}
        variant="btnDefLink"
        text={label("save")}
        disabled={props.saveButtonDisabled}
        onPress={props.saveButtonPressed}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
