/*
 * Shows a button that opens a bottom sheet with a list of payment options, and sends the chosen
 * one as a reply to the assistant. Each option in the record becomes a list row, whose press
 * closes the sheet and passes on the option's name and value with the record's `step`. Whether the
 * sheet is open is local state, while the store tells whether an answer is under way, which
 * disables the rows but not the button.
 */
import { useAppSelector } from "@quarvel/core/store";
import { selectIsAnswering } from "@quarvel/features/assistant/conversation";
import { Button } from "@quarvel/ui/design-system/button";
import { List, type ListRow } from "@quarvel/ui/design-system/list";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useAnswer } from "../answer/AnswerContext";
import { layout } from "../answer/layout";
import type { PaymentOptionsRecord } from "../records";

/** The ways to pay, in a sheet behind a button. A choice waits for the answer before it. */
export function PaymentOptionModal({ modalData }: { modalData: PaymentOptionsRecord }) {
  const { linkText, headingText, description, listMappingValues, step } = modalData;
  const { reply } = useAnswer();
  const isAnswering = useAppSelector(selectIsAnswering);
  const [isVisible, setIsVisible] = useState(false);

  // An option without a `selectionValue` takes its index as row id, so the third gets "2"; its
  // reply still carries undefined as the value.
  const rows = listMappingValues.map(
    ({ displayName = "", selectionValue }, index): ListRow => ({
      id: selectionValue ?? String(index),
      data: {
        disabled: isAnswering,
        content: { items: [{ inputType: "text", styleName: "bodyBaseMedium", text: displayName }] },
        trailing: { items: [{ variation: "chevronRight", size: 20 }] },
        onPress() {
          setIsVisible(false);
          // `displayName` is the text of the reply and `selectedValue` the data behind it. The
          // promise is not awaited, so the sheet does not wait for the answer to close.
          void reply(displayName, { step, type: "Modal", formData: { selectedValue: selectionValue } });
        },
      },
    }),
  );

  return (
    <>
      <Button label={linkText ?? headingText} onPress={() => setIsVisible(true)} />
      <Modal
        variation="bottomSheet"
        size="MEDIUM"
        disableScroll
        isVisible={isVisible}
        onCloseModal={() => setIsVisible(false)}
        headerText={headingText}
      >
        <View style={[layout.sheet, layout.fill]}>
          {!!description && <Text styleName="bodyBaseRegular" text={description} />}
          <List variant="fullWidthMenu" data={rows} style={styles.list} />
        </View>
      </Modal>
    </>
  );
}

// The rows bring an inset of their own.
const styles = StyleSheet.create({ list: { marginHorizontal: -Space.md } });
