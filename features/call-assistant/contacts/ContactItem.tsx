/*
 * Draws one contact of the address book with a check box at its line. The row holds no state:
 * whether it is checked comes in as a prop, and a press hands the whole contact back to the
 * parent. Contact and loader go on to ContactLine, while the box is drawn here.
 */
import { contactsListTestID } from "@quarvel/features/call-assistant/names";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Opacity, useColors } from "@quarvel/ui/theme";
import { memo } from "react";
import { StyleSheet } from "react-native";
import { buildDisplayName } from "./contactRules";
import { ContactLine } from "./pieces";
import type { ContactRow } from "./records";

interface ContactItemProps {
  item: ContactRow;
  isChecked: boolean;
  /**
   * Should stay the same function between drawings. The memo compares props by identity, so a new
   * one each time would draw every row anew.
   */
  onContactsPress: (item: ContactRow) => void;
  showLoader?: boolean;
  disabled?: boolean;
}

/** A contact with its check box. An address book has thousands: each is drawn anew only when it changes. */
export const ContactItem = memo(function ContactItem({
  item,
  isChecked,
  onContactsPress,
  showLoader = false,
  disabled = false,
}: ContactItemProps) {
  const { BLUE, WHITE } = useColors();
  return (
    <ContactLine item={item} showLoader={showLoader}>
      <ChoicePressable
        kind="checkbox"
        isOn={isChecked}
        disabled={disabled}
        testID={contactsListTestID.contactItem}
        accessibilityLabel={`${buildDisplayName(item)} ${item.phoneNumber}`}
        hitSlop={10}
        onPress={() => onContactsPress(item)}
        style={[
          styles.box,
          { borderColor: BLUE },
          isChecked && { backgroundColor: BLUE },
          disabled && styles.disabled,
        ]}
      >
        {isChecked && <MyQuarvelIcons.Check size={16} color={WHITE} />}
      </ChoicePressable>
    </ContactLine>
  );
});

/**
 * The box stays 24 wide with or without its 16 wide check, so checking a contact does not shift
 * the line.
 */
const styles = StyleSheet.create({
  box: {
    width: 24,
    height: 24,
    borderRadius: 6,
    borderWidth: 1,
    alignItems: "center",
    justifyContent: "center",
  },
  disabled: { opacity: Opacity.M },
});
