/*
 * Shows PaymentDetails in a tray, with a line under it that leads to the assistant. The caller
 * owns the visibility: the tray's close request, the close icon and the help link all call
 * onClose, and the tray goes only when isVisible changes. One map of test ids, built from the
 * caller's prefix, serves the tray's own parts and the details within.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import type { ServiceIcons } from "@quarvel/features/payments/model";
import { NativeUrl } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Space } from "@quarvel/ui/design-system/tokens";
import { IconTypes, ModalTray } from "@quarvel/ui/library/modal";
import { StyleSheet, View } from "react-native";
import { HelpLine } from "../HelpLine";
import { BillAndPaymentImages } from "../icons/BillAndPaymentImages";
import { text } from "../texts";
import { PaymentDetails, type PaymentDetailsProps } from "./PaymentDetails";

export const accountLanderPaymentDetailsModalTestIdPrefix = "AccountLanderPaymentDetailsModal_";
export const paymentHistoryPaymentDetailsModalTestIdPrefix = "PaymentHistoryPaymentDetailsModal_";

/**
 * PaymentDetails and its rows need seven of these names in their ids; containerScrollView,
 * needHelp and contactUs are used by the tray itself. A name taken out here must go there too.
 */
const ELEMENTS = [
  "containerScrollView",
  "dollarSign",
  "amount",
  "status",
  "confirmationHeading",
  "service",
  "accountNumber",
  "confirmation",
  "needHelp",
  "contactUs",
] as const;

export const paymentDetailsModalTestIds = (prefix = "") =>
  createIdsMap(ELEMENTS, `${prefix}PaymentDetailsModal`);

interface PaymentDetailsModalProps extends Pick<PaymentDetailsProps, "amount" | "status" | "rows"> {
  isVisible: boolean;
  onClose: () => void;
  statusIcon?: ServiceIcons;
  testIdPrefix?: string;
}

/** A payment's details in the classic look. */
export function PaymentDetailsModal(props: PaymentDetailsModalProps) {
  // What is left in payment is amount, status and rows, which go to PaymentDetails untouched.
  const { isVisible, onClose, statusIcon, testIdPrefix, ...payment } = props;
  const ids = paymentDetailsModalTestIds(testIdPrefix);
  return (
    <ModalTray
      isVisible={isVisible}
      modalCloseRequest={onClose}
      title={text("paymentParts.details")}
      rightAction={{ iconType: IconTypes.CLOSE, onPress: onClose }}
    >
      <View testID={ids.containerScrollView} style={styles.content}>
        <PaymentDetails {...payment} statusMark={<BillAndPaymentImages icon={statusIcon} />} ids={ids} />
        <HelpLine
          testID={ids.needHelp}
          linkTestID={ids.contactUs}
          text={text("paymentParts.needHelp")}
          linkText={text("paymentParts.contactUs")}
          onPress={() => {
            // The tray is asked to close before the app moves on, as nothing else here would take
            // it away from over the next page.
            onClose();
            openAssistant();
          }}
        />
      </View>
    </ModalTray>
  );
}

/**
 * The press doesn't wait for the navigation: void drops what the call returns.
 */
const openAssistant = () => void urlNavigationHandler.navigateToURL(NativeUrl.VOZIDI);

const styles = StyleSheet.create({ content: { gap: Space.md, paddingHorizontal: Space.xs } });
