import { Hairline } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { IconTypes, ModalTray } from "@quarvel/ui/library/modal";
import { Pressable, StyleSheet } from "react-native";
import type { Label } from "../storedMethods";
import { paymentsTestIds as ids } from "../testIds";

interface ManagePaymentsModalProps {
  isVisible: boolean;
  methodName?: string;
  label: Label;
  onEdit: () => void;
  onDelete: () => void;
  onClose: () => void;
}

/** What can be done with one method, in the classic look. */
export function ManagePaymentsModal({
  isVisible,
  methodName,
  label,
  onEdit,
  onDelete,
  onClose,
}: ManagePaymentsModalProps) {
  return (
    <ModalTray
      isVisible={isVisible}
      title={methodName}
      modalCloseRequest={onClose}
      rightAction={{ iconType: IconTypes.CLOSE, onPress: onClose }}
    >
      <Option testID={ids.modalEditOption} icon="Pencil" text={label("editLabel")} onPress={onEdit} />
      <Hairline />
      <Option testID={ids.modalDeleteOption} icon="Trash" text={label("deleteLabel")} onPress={onDelete} />
    </ModalTray>
  );
}

function Option({
  icon,
  text,
  ...press
}: {
  icon: IconName;
  text: string;
  onPress: () => void;
  testID: string;
}) {
  return (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.option, pressed && styles.pressed]}
      {...press}
    >
      <MyQuarvelIconByName name={icon} size={IconSize._MD} />
      <Text styleName="bodyBaseMedium" text={text} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: "row", alignItems: "center", gap: Space.sm, padding: Space.md },
  pressed: { opacity: Opacity._60 },
});
