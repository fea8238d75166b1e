import { logger } from "@quarvel/core/logger";
import { mayHaveArrived } from "@quarvel/core/network";
import { type SendState, sendOrLook, useSend } from "@quarvel/core/sending";
import { failureWords } from "@quarvel/frame/failure-words";
import { focusForAccessibility } from "@quarvel/platform/accessibility";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import {
  EventCode,
  Pages,
  sendEventAnalytics,
  sendLinkClickAnalytics,
  sendPageLoadAnalytics,
} from "../analytics";
import { type AppointmentInfo, type CancelLabels, idsOf, type PendingAppointmentInfo } from "../appointment";
import { cancelAppointment, getAppointmentSummary } from "../appointmentService";
import { keepCancellation, visitThing } from "../keepChange";
import { announceOwnChange } from "../state";
import { CancelAppointmentModalTestId as ids } from "../testIds";
import { text } from "../texts";

/** "unknown": it may be cancelled, and nobody could look. */
type Step = "confirmation" | "progress" | "success" | "error" | "unknown";

const STEP_OF_SENDING = { idle: "confirmation", sending: "progress", failed: "error" } as const;

function stepOf(state: SendState, error: Error | undefined): Step {
  return state === "failed" && mayHaveArrived(error) ? "unknown" : STEP_OF_SENDING[state];
}

function serverLabels(step: Step, { cancelLabels, techLabels }: AppointmentInfo): CancelLabels {
  if (step !== "error" && step !== "unknown") return cancelLabels?.[step] ?? {};
  const buttons = { primaryCta: techLabels?.tryAgainText, secondaryCta: techLabels?.cancelLinkText };
  if (step === "unknown") return buttons;
  return {
    header: techLabels?.somethingWentWrongHeader,
    subDesc: techLabels?.sorryWeAreNotAbleToCancelTryAgainText,
    ...buttons,
  };
}

/** Our own words stand in for what the server does not send: without a button nobody could leave. */
function getScreenLabels(step: Step, info: AppointmentInfo): CancelLabels {
  const given = serverLabels(step, info);
  const labelOf = (key: keyof CancelLabels) => given[key] || text(`appointments.cancel.${step}.${key}`);
  return {
    header: labelOf("header"),
    subDesc: given.header ? given.subDesc : labelOf("subDesc"),
    primaryCta: labelOf("primaryCta"),
    secondaryCta: labelOf("secondaryCta"),
  };
}

async function cancelSelectedAppointment(info: PendingAppointmentInfo, ban: string, pressedLabel?: string) {
  const { appointment } = info;
  const customer = { region: appointment.customerRegion };
  const result = await sendOrLook({
    name: { thing: visitThing(info), wish: "cancel" },
    send: () => cancelAppointment({ appointment: { ...idsOf(appointment), customer } }),
    look: () => getAppointmentSummary(ban),
    isMade: (now) => now.appointment?.workOrderId !== appointment.workOrderId,
  });
  const [error] = result;
  if (error) logger.info(`Error occured while cancelling appointment - ${error}`);
  else keepCancellation(ban, info);
  announceOwnChange(error);

  sendEventAnalytics(pressedLabel, error ? Pages.APPOINTMENT_DETAILS : Pages.TECH_APPT_INFO, {
    isSuccess: !error,
    eventCode: EventCode.cancel,
    data: {
      appointmentType: appointment.apptType ?? "",
      appointmentStatus: appointment.apptStatus,
      appointmentWindow: appointment.apptWindow,
    },
  });
  sendPageLoadAnalytics(error ? Pages.CANCEL_APPOINTMENT_ERROR_MODAL : Pages.CANCEL_CONFIRMATION_MODAL);
  return result;
}

interface CancelAppointmentModalProps {
  ban: string;
  appointmentInfoLayout: PendingAppointmentInfo;
  /** Closes the modal. */
  callback: (isCancelled: boolean) => void;
}

/** Only its buttons close it: the customer is to read how the cancellation ended. */
export function CancelAppointmentModal({
  ban,
  appointmentInfoLayout: info,
  callback,
}: CancelAppointmentModalProps) {
  const [isCancelled, setIsCancelled] = useState(false);
  const { send, state, error } = useSend(cancelSelectedAppointment, {
    isFinal: true,
    onSent: () => setIsCancelled(true),
  });
  const step = isCancelled ? "success" : stepOf(state, error);
  const labels = getScreenLabels(step, info);
  const reason = step === "error" ? failureWords("refused", error) : undefined;
  const { header, subDesc } = reason
    ? { header: reason.title || text("appointments.cancel.error.header"), subDesc: reason.text }
    : labels;
  const { secondaryCta } = labels;
  // Another try would be refused, too.
  const primaryCta = reason ? undefined : labels.primaryCta;

  const message = useRef<View>(null);
  useEffect(() => {
    if (step !== "confirmation" && step !== "progress") focusForAccessibility(message);
  }, [step]);

  function handlePrimaryBtnPress() {
    if (!isCancelled) return send(info, ban, primaryCta);
    sendLinkClickAnalytics(primaryCta, Pages.TECH_APPT_INFO);
    sendPageLoadAnalytics(Pages.TECH_APPT_INFO);
    callback(true);
  }

  return (
    <Modal variation="popup" visible accessibilityLabel={header}>
      <View testID={ids.container} style={styles.content}>
        <View style={styles.icon}>
          <StepIcon step={step} />
        </View>
        <View ref={message} accessible style={styles.message}>
          <Words isTitle isCentered styleName="headingLgBold" text={header} testID={ids.header} />
          <Words isCentered styleName="bodyBaseRegular" color="textBodySubtle" text={subDesc} />
        </View>
        {!!primaryCta && (
          <Button
            label={primaryCta}
            disabled={step === "progress"}
            testID={ids.primaryCta}
            onPress={handlePrimaryBtnPress}
          />
        )}
        {!!secondaryCta && step !== "progress" && (
          <Button
            variant="frameless"
            label={secondaryCta}
            testID={ids.secondaryCta}
            onPress={() => callback(isCancelled)}
          />
        )}
      </View>
    </Modal>
  );
}

function StepIcon({ step }: { step: Step }) {
  if (step === "progress") return <LoadingIndicator variation="spinner" size={IconSize._3XL} />;
  if (step === "success") return <MyQuarvelIcons.CheckCircleFilled size={ICON_SIZE} colorKey="iconSuccess" />;
  return <MyQuarvelPictograms.ExclamationTriangle size={ICON_SIZE} />;
}

const ICON_SIZE = 72;

const styles = StyleSheet.create({
  content: { gap: Space.sm },
  icon: { height: ICON_SIZE, alignItems: "center", justifyContent: "center" },
  message: { gap: Space.xs, marginBottom: Space.sm },
});
