/*
 * Tells the payment status of a bill as a row of icon and text, followed by a shaded box when a
 * payment is scheduled. The wording comes from billStatus and scheduledPaymentNote; the code here
 * feeds them flags, labels and today's date and lays out the result. Both places use the same row,
 * which vanishes when there is no message.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useIconPaddingTop } from "@quarvel/core/utils/hooks";
import { Tempo } from "@quarvel/core/utils/pure";
import type { CardButton } from "@quarvel/features/bills/links";
import type { BillService } from "@quarvel/features/bills/model";
import { type BillLabels, isCombinedUnlinked, StatusText } from "@quarvel/features/bills/wording";
import { ServiceIcons } from "@quarvel/features/payments/model";
import { BillAndPaymentImages } from "@quarvel/features/payments/parts";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, LineHeight, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { type BillStatus, billStatus, type StatusSetting, scheduledPaymentNote } from "./billStatus";
import { billAndPaymentTestIds as ids } from "./testIds";

/**
 * Also sets the inset of the link in the shaded box, so the two stay aligned if the size changes.
 */
const ICON_SIZE = 20;

/**
 * Gathers what billStatus needs from the app, so that the flags and the date are passed in as
 * plain values. The date is asked for on each render, and the caller picks its format.
 */
export function useBillStatus(
  service: BillService,
  labels: BillLabels,
  dayFormat: StatusSetting["dayFormat"],
): BillStatus {
  const isInstantAutopayOn = useFeatureFlagEnabled("SVC_BP_INSTANT_AUTOPAY_PAY_NOW");
  const isRedesignOn = useFeatureFlagEnabled("SVC_ABP_STATUS_REDESIGN");
  return billStatus(service, { labels, today: Tempo.today(), isInstantAutopayOn, isRedesignOn, dayFormat });
}

interface StatusProps {
  service: BillService;
  labels: BillLabels;
  scheduledPaymentLink: CardButton | undefined;
}

export function BillAndPaymentStatusMessage(props: StatusProps) {
  const { service, labels } = props;
  const status = useBillStatus(service, labels, "MMM DD");
  // The same flag also goes into billStatus through the hook above, so the status text and the box
  // switch together.
  const showsScheduledPayment = useFeatureFlagEnabled("SVC_BP_INSTANT_AUTOPAY_PAY_NOW");
  // Of a bill that is not linked, the message is all that can be told.
  const isAllToTell = isCombinedUnlinked(service) && Boolean(service.paymentMessage?.text);
  // When the payment message is all there is, the status is drawn large and the box is left out
  // even with the flag on.
  return (
    <>
      <StatusRow {...status} accountNumber={service.accountNumber} isLarge={isAllToTell} />
      {showsScheduledPayment && !isAllToTell && <PaymentArrangementStatusCard {...props} />}
    </>
  );
}

/**
 * Extends the status so that the result of the hook can be spread straight into the row.
 */
interface StatusRowProps extends BillStatus {
  accountNumber: string;
  isUrgent?: boolean;
  isLarge?: boolean;
}

function StatusRow({
  statusMessage,
  accountNumber,
  icon,
  isIconDisabled,
  isUrgent,
  isLarge,
}: StatusRowProps) {
  const { BLUE, BLUE_DISABLED } = useColors();
  // Worked out from the height of a small text line and the icon's size, since the row aligns both
  // at the top.
  const marginTop = useIconPaddingTop(LineHeight.S, ICON_SIZE);
  // Without a message the icon goes too, so no icon is left standing alone.
  if (!statusMessage) return null;

  // Only the autopay icon is tinted, paler when it is disabled; other icons get no fill from here.
  const autopayFill = isIconDisabled ? BLUE_DISABLED : BLUE;
  return (
    <View testID={ids.hasStatus} style={styles.row}>
      <BillAndPaymentImages
        icon={icon}
        size={ICON_SIZE}
        fill={icon === ServiceIcons.AUTO_PAY ? autopayFill : undefined}
        customStyle={{ marginTop }}
      />
      <StatusText
        testID={ids.paymentStatusMessageTestId}
        html={statusMessage}
        accountNumber={accountNumber}
        size={isLarge ? "lg" : "sm"}
        isUrgent={isUrgent}
        customStyle={styles.words}
      />
    </View>
  );
}

/** The shaded box of a scheduled payment. */
export function PaymentArrangementStatusCard({ service, labels, scheduledPaymentLink: link }: StatusProps) {
  const { ALWAYS_TRANSP_QUARVEL_BLUE_10, BLUE } = useColors();
  const note = scheduledPaymentNote(service, labels);
  // No note means no box, so callers need not check for a scheduled payment first.
  if (!note) return null;
  // The link shows only if it has a title, yet its words come from the labels. The !! matters: an
  // empty title would otherwise itself be rendered as a child of the View, and React Native allows
  // text only inside Text.
  return (
    <View style={[styles.box, { backgroundColor: ALWAYS_TRANSP_QUARVEL_BLUE_10 }]}>
      <StatusRow
        statusMessage={note.html}
        accountNumber={service.accountNumber}
        icon={ServiceIcons.CALENDAR_ICON}
        isUrgent={note.isLate}
      />
      {!!link?.title && (
        <Touchable onPress={link.onPress} hitSlop={Spacing.S} style={styles.link}>
          <TextWithStyle
            text={labels.scheduledPaymentCTA}
            styleName="bodySmMedium"
            customStyle={{ color: BLUE }}
          />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: Spacing.XS },
  words: { flexShrink: 1 },
  box: { alignSelf: "stretch", gap: Spacing.XS, padding: Spacing.S, borderRadius: BorderRadius.M },
  link: { alignSelf: "flex-start", marginLeft: ICON_SIZE + Spacing.XS },
});
