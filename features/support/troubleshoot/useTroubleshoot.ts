import { mayHaveArrived } from "@quarvel/core/network";
import { sendOrLook, useSend } from "@quarvel/core/sending";
import { sessionTimeout } from "@quarvel/core/session";
import { getAppSelector } from "@quarvel/core/store";
import { type ServiceResult, Tempo, TimeInMs } from "@quarvel/core/utils/pure";
import { ChatLocation, requestChat } from "@quarvel/features/chat/entry";
import {
  type AppointmentInfo,
  getAppointmentSummary,
  hasMoved,
} from "@quarvel/features/support/appointments";
import { selectSupportInternetLabelsData } from "@quarvel/features/support/state";
import { recordOf } from "@quarvel/frame/adaptive-cards";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { addAppointmentToCalendar } from "@quarvel/frame/prompts/calendar";
import { useEffect, useRef, useState } from "react";
import { text } from "./texts";
import { getTroubleshootCard, type TroubleshootAnswer } from "./troubleshootService";

const EXPORT_TO_CALENDAR = "Export to calendar";
const NavigationUrlType = { liveChat: "liveChat" } as const;

export interface Subject {
  flowIdentifier: string;
  macAddress: string;
  ban: string;
}

interface NoCard {
  /** The home has one, which a step whose answer was lost may have booked. */
  hasVisit: boolean;
}

/**
 * The first card changes nothing. Any later step can book a visit, so after a lost answer the home is asked for one that
 * it didn't have at the start, or not at that time.
 */
async function nextCard(
  query: Record<string, unknown>,
  atStart?: AppointmentInfo,
): Promise<ServiceResult<TroubleshootAnswer, NoCard>> {
  const ask = () => getTroubleshootCard(query);
  const [error, next] = await ("olSessionId" in query
    ? sendOrLook({
        name: { thing: `troubleshooting ${query.olSessionId}`, wish: query },
        send: ask,
        look: () => getAppointmentSummary(String(query.ban)),
        // A visit that was moved keeps its number. One without a time counts as unmoved: most steps book nothing, and
        // nobody should wait for looks that can't tell.
        isMade: (seen, before) =>
          !!seen.appointment &&
          (seen.appointment.workOrderId !== before?.appointment?.workOrderId || !!hasMoved(seen, before)),
        before: atStart,
        // The home tells of a visit, but has no card.
        answerOf: () => undefined,
      })
    : ask());
  const mayHaveBooked = error ? mayHaveArrived(error) : !next || next.exportToCalendar;
  if (mayHaveBooked) realTimeUpdateService.invokeRefresh(UpdateTriggers.TECH_APPOINTMENT_UPDATED);
  return next ? [undefined, next] : [{ hasVisit: !error }, undefined];
}

function instantOf(date: string | undefined): string | undefined {
  const moment = Tempo.timeOf(date);
  return Number.isNaN(moment) ? undefined : new Date(moment).toISOString();
}

/** One session: the card on screen, and what its actions lead to. */
export function useTroubleshoot({ flowIdentifier, macAddress, ban }: Subject, close: () => void) {
  const [{ answer, cardNumber }, setShown] = useState<{ answer?: TroubleshootAnswer; cardNumber: number }>({
    cardNumber: 0,
  });
  const { send, state, error } = useSend(nextCard, {
    onSent: (next) =>
      setShown({
        answer: { ...next, olSessionId: next.olSessionId ?? answer?.olSessionId },
        cardNumber: cardNumber + 1,
      }),
  });
  const ask = useRef<() => unknown>(() => send({ flowIdentifier, macAddress, ban }));
  const homeAtStart = useRef<AppointmentInfo>(undefined);
  const isExporting = useRef(false);

  useEffect(() => {
    ask.current();
  }, []);
  useEffect(() => {
    void getAppointmentSummary(ban).then(([, info]) => {
      homeAtStart.current = info;
    });
  }, [ban]);

  function addToCalender() {
    const startDate = instantOf(answer?.exportToCalendar?.startDate);
    const endDate = instantOf(answer?.exportToCalendar?.endDate);
    if (!startDate || !endDate || isExporting.current) return;
    const title = getAppSelector(selectSupportInternetLabelsData)?.daasTechAppointmentTitle;
    isExporting.current = true;
    sessionTimeout(async () => {
      await addAppointmentToCalendar({ title: title || text("troubleshoot.visit"), startDate, endDate });
      isExporting.current = false;
    }, TimeInMs.HALF_SECOND);
  }

  function handleAction(data: unknown, again: () => void) {
    if (data === EXPORT_TO_CALENDAR) return addToCalender();
    const fields = recordOf(data);
    if (!fields) return;
    if (answer?.processingRules?.flowComplete === "false") {
      ask.current = again;
      return void send({ ban, olSessionId: answer.olSessionId, ...fields }, homeAtStart.current);
    }
    close();
    if (fields.url === NavigationUrlType.liveChat) requestChat(ChatLocation.FOOTER);
  }

  return {
    card: answer?.card,
    cardNumber,
    isLoading: state === "sending" || (state === "idle" && !answer),
    hasFailed: state === "failed",
    hasVisit: error?.hasVisit,
    retry: () => ask.current(),
    handleAction,
  };
}
