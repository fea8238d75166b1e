/*
 * Lets the customer pick a time range and, with several accounts, an account, in a bottom sheet.
 * Choices are held as a draft inside the sheet and reach the caller only through the save button,
 * which hands over both at once. Closing by any other way calls onClose alone. The sheet never
 * hides itself: the caller owns isVisible and has to change it in both callbacks.
 */
import type { HomeAccount } from "@quarvel/features/home-network/names";
import { TimeRangeSelection } from "@quarvel/features/usage/calculations";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { RadioButton } from "@quarvel/ui/design-system/radio-button";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { View } from "react-native";
import { text } from "../texts";

/**
 * The key is what gets stored; the label is only its wording.
 */
export interface DateFilterOption {
  key: TimeRangeSelection;
  label: string;
}

interface SheetProps {
  isVisible: boolean;
  range: TimeRangeSelection;
  ban: string;
  /** Offered when there are several. */
  accounts?: HomeAccount[];
  onClose(): void;
  /**
   * Called with both values even if just one of them, or neither, was changed.
   */
  onSave(option: DateFilterOption, ban: string): void;
}

/**
 * Deriving the label from the key keeps the option that is saved the same as the one that was
 * listed.
 */
const optionOf = (key: TimeRangeSelection): DateFilterOption => ({
  key,
  label: text(`dataUsage.timeRangeToLabel.${key}`),
});

/**
 * Visibility and closing stay with the modal, and everything else is passed on to the choices.
 */
export function DataUsageDateFilterBottomSheet({ isVisible, onClose, ...choice }: SheetProps) {
  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      onCloseModal={onClose}
      headerText={text("dataUsage.sheet.title")}
      accessibilityCloseButtonLabel={text("dataUsage.sheet.close")}
    >
      <Choices {...choice} />
    </Modal>
  );
}

/** Drawn anew at each opening, so a choice that was not saved is forgotten. */
function Choices({ accounts = [], onSave, ...saved }: Omit<SheetProps, "isVisible" | "onClose">) {
  const styles = useStyles();
  // The saved values only seed the state. If they change while the sheet is open, the draft stays
  // as it is.
  const [range, setRange] = useState(saved.range);
  // Kept even when no account list is drawn, so that saving a range hands back the current
  // account.
  const [ban, setBan] = useState(saved.ban);
  const accountTitle = text("dataUsage.sheet.account");
  // The account list needs at least two accounts to be worth drawing. An account with a missing or
  // empty address is listed by its number instead.
  return (
    <View style={styles.sheet}>
      <RadioList<TimeRangeSelection>
        title={text("dataUsage.sheet.title")}
        options={Object.values(TimeRangeSelection).map(optionOf)}
        chosen={range}
        onChoose={setRange}
      />
      {accounts.length > 1 && (
        <View>
          <Text
            styleName="headingSmBold"
            accessibilityRole="header"
            text={accountTitle}
            customStyle={styles.title}
          />
          <RadioList
            title={accountTitle}
            options={accounts.map((account) => ({
              key: account.ban,
              label: account.address || text("dataUsage.sheet.accountNumber", { ban: account.ban }),
            }))}
            chosen={ban}
            onChoose={setBan}
          />
        </View>
      )}
      <Button label={text("dataUsage.sheet.save")} onPress={() => onSave(optionOf(range), ban)} />
    </View>
  );
}

interface RadioListProps<Key> {
  title: string;
  options: { key: Key; label: string }[];
  chosen: Key;
  onChoose(key: Key): void;
}

/**
 * Holds no state of its own: the selected button follows from chosen, and a press only reports its
 * key. Keys must be unique within a list, because they identify the row to React and also mark the
 * selection. The generic type lets ranges and account numbers come back as the type they went in.
 */
function RadioList<Key extends string>({ title, options, chosen, onChoose }: RadioListProps<Key>) {
  const styles = useStyles();
  return (
    <View role="radiogroup" aria-label={title}>
      {options.map(({ key, label }) => (
        <View key={key} style={styles.option}>
          <RadioButton
            label={label}
            state={key === chosen ? "selected" : "default"}
            onPress={() => onChoose(key)}
          />
        </View>
      ))}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  sheet: { gap: Space.lg, paddingHorizontal: Space.lg, paddingBottom: Space.md },
  title: { color: colors.textHeading },
  option: {
    paddingVertical: Space._2Xs,
    borderBottomWidth: BorderWidth.md,
    borderColor: colors.uiGenericStrokeOpaque,
  },
}));
