/*
 * Shows AutoPay without a switch or a Save button: the footer holds a swipe while there is
 * something to confirm, and an enrolled account gets a button for turning AutoPay off. Whether the
 * swipe is needed follows from isEnrolled and hasNewMethod. The legal text stands at the end of
 * the page just when an enrolled account needs no swipe.
 */
import { LegalAgreement } from "@quarvel/features/payments/parts";
import { ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { AutoPayPage } from "./AutoPayPage";
import { Offers } from "./offers/Offers";
import {
  ArrangedPayment,
  AutoPayPaymentMethodZidarudu,
  type AutoPayProps,
  AutoPaySwipe,
  ContextualMessage,
  Heading,
  legalOf,
} from "./sections";
import type { AutoPay } from "./useAutoPay";

/** A swipe enrols; once enrolled, a method is saved as soon as it is chosen. */
export function NewerAutoPay(props: AutoPayProps) {
  const { data, autopay } = props;
  // An enrolled account needs the swipe only for another try of a change that failed.
  const needsSwipe = !autopay.isEnrolled || autopay.hasNewMethod;
  // A new account sees the swipe and no end section. An enrolled one sees the end section, and the
  // swipe as well if a chosen method is still unsaved.
  return (
    <AutoPayPage footer={needsSwipe && <AutoPaySwipe {...props} />}>
      <Heading {...props} />
      <ContextualMessage data={data} />
      <ArrangedPayment data={data} />
      <AutoPayPaymentMethodZidarudu {...props} />
      <Offers {...props} />
      {autopay.isEnrolled && (
        <ScreenFooter style={styles.end}>
          {!needsSwipe && <LegalAgreement {...legalOf(props, false)} />}
          <TurnOff autopay={autopay} />
        </ScreenFooter>
      )}
    </AutoPayPage>
  );
}

/**
 * The first button just opens the question; turnOff runs from the sheet. isSending is shared with
 * method changes, so hasNewMethod tells them apart: with a new method the button is disabled,
 * without one the request is taken to be the turning off and the spinner shows.
 */
function TurnOff({ autopay: { label, turnOff, isSending, hasNewMethod } }: { autopay: AutoPay }) {
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);
  return (
    <>
      <Button
        variant="secondary"
        label={label("turnOff")}
        showSpinner={isSending && !hasNewMethod}
        disabled={isSending && hasNewMethod}
        onPress={() => setIsAsking(true)}
      />
      <Modal
        variation="bottomSheet"
        isVisible={isAsking}
        onCloseModal={close}
        headerText={label("turnOffTitle")}
        customContentViewStyle={styles.sheet}
      >
        <Text styleName="bodyBaseRegular" text={label("turnOffText")} />
        <Button
          label={label("turnOffConfirm")}
          onPress={() => {
            // Closing first uncovers the button beneath, where the spinner shows during the
            // request.
            close();
            void turnOff();
          }}
        />
        <Button variant="secondary" label={label("keepOn")} onPress={close} />
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  end: { gap: Space.md, marginTop: "auto" },
  sheet: { gap: Space.md, paddingHorizontal: Space.lg },
});
