/*
 * Shows one allowed address in a sheet and lets the customer block it. The button passes the block
 * request to send, which goes through sendOrLook: if the answer is lost, the exception list is
 * read again to see whether the address is gone. Success is recorded and announced inside the
 * sending function, and closing the sheet is left to onSent. A failure stays in the sheet as a
 * message.
 */
import { mayHaveArrived } from "@quarvel/core/network";
import { keepConfirmed, sendOrLook, useSend } from "@quarvel/core/sending";
import { createIdsMap, until } from "@quarvel/core/utils/pure";
import { refusalLine } from "@quarvel/frame/failure-words";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Space } from "@quarvel/ui/design-system/tokens";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import {
  blockIOTUrl,
  getIOTExceptionList,
  type IOTException,
  keyOf,
  readingOfExceptions,
} from "./IOTServices";
import { BLOCK_CLICK } from "./reports";
import { text } from "./texts";

const IoTUrlDetailsTestIds = createIdsMap(
  ["modal", "urlRowComponent", "deviceRowComponent", "dateAllowedRowComponent", "blockButton"],
  "IoTUrlDetails",
);

interface IoTUrlDetailsProps {
  ban: string;
  exception: IOTException;
  isVisible: boolean;
  onClose: () => void;
  onBlocked: () => void;
}

export function IoTUrlDetails({ ban, exception, isVisible, onClose, onBlocked }: IoTUrlDetailsProps) {
  const ids = IoTUrlDetailsTestIds;
  const { block } = exception;
  const { send, error, isSending } = useSend(
    async (request: NonNullable<typeof block>) => {
      reportClick(BLOCK_CLICK);
      const thing = `exception ${ban} ${keyOf(exception)}`;
      // Address and device together identify an exception, so the same address allowed to another
      // device stays in the list.
      const others = (list: IOTException[]) => list.filter((other) => keyOf(other) !== keyOf(exception));
      // If filtering removes nothing, the exception is gone and the block was made. A list of 3
      // that still holds it shrinks to 2, which means not made; a list of 2 without it stays at 2,
      // which means made.
      const isMade = (list: IOTException[]) => others(list).length === list.length;
      const outcome = await sendOrLook({
        name: { thing, wish: "block" },
        // blockIOTUrl throws when it fails; until turns that into the tuple with the error first
        // that is read below.
        send: () => until(blockIOTUrl(request)),
        look: () => until(getIOTExceptionList({ ban })),
        isMade,
      });
      // Also when the customer has gone on to another address meanwhile.
      if (!outcome[0]) {
        // The reading key must be the one under which the service module passes fetched lists to
        // withConfirmed, hence the shared function. The call isn't awaited, so the list and the
        // toast don't wait for it.
        void keepConfirmed({ thing, reading: readingOfExceptions(ban), isMade, lay: others });
        onBlocked();
        showToast({
          iconType: ToastIconType.SUCCESS,
          title: text("iotExceptions.blocked"),
          text: exception.address,
        });
      }
      // Returning the outcome lets useSend tell success from failure: it closes the sheet or fills
      // `error`.
      return outcome;
    },
    { isFinal: true, onSent: onClose },
  );

  // The message prefers the refusal's own words. Otherwise it depends on whether the request may
  // have arrived: if so, the outcome is called unknown, and if not, the address is said to be
  // still allowed.
  return (
    <Sheet
      testID={ids.modal}
      headerText={text("iotExceptions.details.title")}
      isVisible={isVisible}
      isSaving={isSending}
      onCloseModal={onClose}
    >
      <View style={styles.sheet}>
        <Detail
          testID={ids.urlRowComponent}
          label={text("iotExceptions.details.address")}
          value={exception.address}
        />
        <Detail
          testID={ids.deviceRowComponent}
          label={text("iotExceptions.details.device")}
          value={exception.deviceName}
        />
        <Detail
          testID={ids.dateAllowedRowComponent}
          label={text("iotExceptions.details.dateAllowed")}
          value={exception.dateAllowed}
        />
        {error && (
          <InlineMessage
            isSpoken
            showBackplate
            preset="urgent"
            message={
              refusalLine(error) || text(`iotExceptions.${mayHaveArrived(error) ? "unknown" : "notBlocked"}`)
            }
          />
        )}
        {block && (
          <Button
            testID={ids.blockButton}
            label={text("iotExceptions.block")}
            showSpinner={isSending}
            onPress={() => send(block)}
            style={styles.block}
          />
        )}
      </View>
    </Sheet>
  );
}

/**
 * The double negation turns an empty value into false. React Native fails on a bare empty string
 * inside a View, while false draws nothing. `accessible` makes label and value one element for
 * screen readers.
 */
const Detail = ({ label, value, testID }: { label?: string; value?: string; testID: string }) =>
  !!value && (
    <View accessible testID={testID}>
      <Words styleName="bodySmRegular" color="textBodySubtle" text={label} />
      <Words styleName="bodyBaseMedium" text={value} />
    </View>
  );

const styles = StyleSheet.create({ sheet: { gap: Space.md }, block: { marginTop: Space.xs } });
