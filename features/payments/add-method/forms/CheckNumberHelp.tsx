/*
 * Explains where the routing and account numbers stand on a check. CheckNumberHelp draws the
 * button and remembers whether its sheet is open; CheckPicture draws a check out of plain views
 * and frames the number in question. One CheckNumber value picks the texts, the test id and the
 * frame.
 */
import {
  CHECK_BANK_ACCOUNT_NUMBER_ACTION_SHEET,
  CHECK_ROUTING_NUMBER_ACTION_SHEET,
} from "@quarvel/features/payments/model";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { Keyboard, Pressable, View } from "react-native";
import { text } from "../texts";

/**
 * The names are also parts of text keys: routingNumber leads to addMethod.routingNumber,
 * addMethod.routingNumberWhere and addMethod.routingNumberFound. Renaming one means renaming its
 * texts and its key in PRINTED.
 */
export type CheckNumber = "routingNumber" | "bankAccountNumber";

const SHEET_IDS = {
  routingNumber: CHECK_ROUTING_NUMBER_ACTION_SHEET,
  bankAccountNumber: CHECK_BANK_ACCOUNT_NUMBER_ACTION_SHEET,
};

/**
 * Digits for the picture alone. The order of the keys is their order on the check, and checkNumber
 * is never marked, as it is no CheckNumber.
 */
const PRINTED = { routingNumber: "123456789", bankAccountNumber: "0012345678", checkNumber: "1025" };

/** The question mark at the end of a field, and the sheet that shows where its number stands on a check. */
export function CheckNumberHelp({ number }: { number: CheckNumber }) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);

  function open() {
    // The keyboard is sent away first, as it would compete with a sheet at the bottom of the
    // screen.
    Keyboard.dismiss();
    setIsOpen(true);
  }

  return (
    <View>
      <Pressable
        accessibilityLabel={text(`addMethod.${number}Where`)}
        accessibilityRole="button"
        onPress={open}
        style={styles.button}
      >
        <MyQuarvelIcons.QuestionCircle colorKey="iconLink" size={IconSize._MD} />
      </Pressable>
      <Modal
        headerText={text(`addMethod.${number}`)}
        isVisible={isOpen}
        onCloseModal={() => setIsOpen(false)}
        testID={SHEET_IDS[number]}
        variation="bottomSheet"
      >
        <View style={styles.content}>
          <CheckPicture marked={number} />
          <Text styleName="bodyBaseRegular" text={text(`addMethod.${number}Found`)} />
        </View>
      </Modal>
    </View>
  );
}

/**
 * Hidden from screen readers, which are left with the sentence under the picture. For
 * routingNumber the first of the three numbers gets the frame and the heavier type. The digits
 * ignore the device's text size, so the drawing keeps its proportions.
 */
function CheckPicture({ marked }: { marked: CheckNumber }) {
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.check}>
      <View style={styles.row}>
        <MyQuarvelIcons.Bank colorKey="iconNeutral" size={IconSize._MD} />
        <View style={[styles.blank, styles.date]} />
      </View>
      <View style={styles.row}>
        <View style={[styles.blank, styles.payee]} />
        <View style={styles.amount} />
      </View>
      <View style={styles.blank} />
      <View style={styles.numbers}>
        {Object.entries(PRINTED).map(([name, digits]) => (
          <View key={name} style={[styles.number, name === marked && styles.marked]}>
            <Text
              maxFontSizeMultiplier={1}
              styleName={name === marked ? "bodySmMedium" : "bodySmRegular"}
              text={digits}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Each number has a border of 2, transparent until marked, so marking one doesn't move the others.
 * The button is 44 wide for the finger, but its margins of -10 on both sides leave it only 24 in
 * the row.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  button: { width: 44, height: 44, marginHorizontal: -10, alignItems: "center", justifyContent: "center" },
  content: { gap: Space.md, paddingHorizontal: Space.lg, paddingVertical: Space.sm },
  check: {
    gap: Space.md,
    padding: Space.md,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiRibbonBackgroundBlue,
  },
  row: { flexDirection: "row", alignItems: "flex-end", justifyContent: "space-between", gap: Space.sm },
  blank: { height: Space.xs, borderBottomWidth: 1, borderColor: colors.textBodySubtle },
  date: { width: "25%" },
  payee: { flex: 1 },
  amount: { width: "25%", height: Space.lg, borderWidth: 1, borderColor: colors.textBodySubtle },
  numbers: { flexDirection: "row", flexWrap: "wrap" },
  number: { padding: Space._2Xs, borderWidth: 2, borderRadius: BorderRadius._8, borderColor: "transparent" },
  marked: { borderColor: colors.uiBorderActive, backgroundColor: colors.uiContainersNested },
}));
