import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { CloseButton } from "@quarvel/ui/library/nav-buttons";
import { StyleSheet, View } from "react-native";
import { useLabel } from "../labels";

interface CancelAndSaveButtonsProps {
  cancelButtonPressed: () => void;
  saveButtonPressed: () => void;
  saveButtonLabel?: string;
  saveButtonDisabled?: boolean;
}

export function CancelAndSaveButtons(props: CancelAndSaveButtonsProps) {
  const label = useLabel();
  const cancel = label("headerCancelBtnLabel");
  return (
    <View style={styles.row}>
      <CloseButton textLabelButton={cancel} accessibilityLabel={cancel} onPress={props.cancelButtonPressed} />
      <ButtonWithStyle
        testID={getGeneratedTestID("SaveButton")}
        variant="btnDefLink"
        text={props.saveButtonLabel ?? label("save")}
        disabled={props.saveButtonDisabled}
        onPress={props.saveButtonPressed}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
