/*
 * Puts the shared list under a transparent header and shows an opened payment in a bottom sheet.
 * The page and the sheet end in the same help line, which opens the assistant; from the sheet it
 * closes the sheet as well. The list state and the opened payment live in usePaymentHistory, and
 * useDetails turns that payment into named rows, which are put in order here.
 */
import { askForHelp } from "@quarvel/features/assistant/entry";
import { type PaymentActivity, statusWord } from "@quarvel/features/payments/model";
import { BillAndPaymentImages, HelpLine, PaymentDetails } from "@quarvel/features/payments/parts";
import { useRibbonHeight } from "@quarvel/frame/navigation/headers/ribbon";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Modal } from "@quarvel/ui/design-system/modal";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import type { PaymentHistoryParams } from "./names";
import { PaymentList } from "./PaymentList";
import { CardInCircle } from "./pictures";
import { paymentHistoryTestIds as ids, paymentHistoryDetailsModalTestIds as modalIds } from "./testIds";
import { useDetails } from "./useDetails";
import { usePaymentHistory } from "./usePaymentHistory";
import type { Label } from "./wording";

export default function PaymentHistoryZidarudu({ route }: ScreenProps<"PaymentHistoryPageZidarudu">) {
  const styles = useStyles();
  const history = usePaymentHistory(route.params?.accountNumber ?? "");
  const { label, details } = history;
  // This page's header is registered as transparent, so the content would otherwise begin beneath
  // it; the ribbon's height as top padding pushes the list clear.
  return (
    <View style={[styles.page, { paddingTop: useRibbonHeight() }]}>
      <PaymentList
        history={history}
        emptyPicture={<CardInCircle />}
        hasChevron
        help={<GetHelp label={label} />}
      />
      {details && <PaymentHistoryDetailsModalZidarudu {...details} account={route.params} label={label} />}
    </View>
  );
}

interface DetailsProps {
  payment: PaymentActivity;
  account: PaymentHistoryParams;
  label: Label;
  isVisible: boolean;
  onClose: () => void;
}

function PaymentHistoryDetailsModalZidarudu({ payment, account, label, isVisible, onClose }: DetailsProps) {
  const styles = useStyles();
  const { rows, amount, status, statusIcon } = useDetails(payment, account, label);
  // Held as a list of one or none, so that spreading it into the rows leaves no hole. A returned
  // or declined payment thus shows no confirmation number here, whereas the classic details show
  // it.
  const confirmation = statusWord(payment.paymentStatus) === "POSTED" ? [rows.confirmation] : [];
  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      onCloseModal={onClose}
      headerText={label("paymentDetailsTitle")}
      headerTestId={modalIds.paymentHistoryDetailsModalHeader}
    >
      <View testID={modalIds.paymentHistoryDetailsModalScrollView} style={styles.details}>
        <PaymentDetails
          amount={amount}
          status={status}
          statusMark={<BillAndPaymentImages icon={statusIcon} />}
          rows={[rows.account, rows.date, rows.method, ...confirmation, rows.splitType, rows.postedVia]}
          ids={modalIds}
        />
        <GetHelp label={label} onOpened={onClose} />
      </View>
    </Modal>
  );
}

/**
 * onOpened is left out on the page, where nothing needs closing; the sheet passes its own onClose.
 */
function GetHelp({ label, onOpened }: { label: Label; onOpened?: () => void }) {
  function openAssistant() {
    askForHelp("Get billing support");
    onOpened?.();
  }
  return (
    <HelpLine
      testID={ids.paymentGetHelpContainer}
      linkTestID={ids.paymentGetHelpButton}
      text={label("getHelpText")}
      linkText={label("getHelpLink")}
      onPress={openAssistant}
    />
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  details: { gap: Space.xs, paddingHorizontal: Space.lg },
}));
