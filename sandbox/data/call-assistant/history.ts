/*
 * Answers the call history screens: a summary with one record for each day that had calls, the
 * calls of one day in three groups, and the filing of a call under another heading. The summary
 * and the day both read their calls through one window filter. The summary hands out each day's
 * bounds under the names that this filter looks for in a query, so they can be sent back as they
 * are to open that day. Filing a call changes the heading by which both screens count and group
 * it.
 */
import type {
  CallGroup,
  CallHistoryDay,
  CallHistorySummary,
  CallRecord,
  FeedbackAnswer,
  FeedbackReport,
  ViewReportsData,
} from "@quarvel/features/call-assistant/history";
import { CallHistoryCardType } from "@quarvel/features/call-assistant/names";
import { DAY_MS, dayOf, dayOfMoment } from "../../frame/clock";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { dateText, midnightOf, timeText } from "./days";
import { isOver, ownAssistant, ownCall, type ScreenedCall } from "./lines";
import { iconUrl } from "./media";
import { form, page, press } from "./reports";
import { scriptNamed } from "./scripts";
import { topicText } from "./topics";

/** The finished calls that began in the window that the request names, the newest first. */
function callsInWindow(call: Call): ScreenedCall[] {
  const { startedAfter = "", startedBefore = "" } = call.query;
  // A bound that is missing or unreadable becomes NaN. Every comparison with NaN is false, so the
  // list is then empty rather than unlimited.
  const [from, to] = [Date.parse(startedAfter), Date.parse(startedBefore)];
  // The start belongs to the window and the end does not, so a call at exactly midnight counts for
  // one day only. filter makes a new array, so reverse leaves the assistant's own list as it was.
  // The newest come first provided that this list runs from oldest to newest.
  return ownAssistant(call)
    .calls.filter((screened) => screened.startsAt >= from && screened.startsAt < to && isOver(call, screened))
    .reverse();
}

const countOf = (calls: ScreenedCall[], type: CallHistoryCardType) =>
  calls.filter(({ filedAs }) => filedAs === type).length;

export function historySummary(call: Call): CallHistorySummary {
  const say = speaking(call);
  // Groups keep the order in which their first call turns up, so newest-first calls give
  // newest-first days. Days without calls get no record.
  const days = Map.groupBy(callsInWindow(call), ({ startsAt }) => dayOfMoment(call, startsAt));
  return {
    title: say("Last 30 days", "Últimos 30 días"),
    noCalls: {
      title: say("No calls yet", "Aún no hay llamadas"),
      description: say(
        "Once your assistant has answered a call, you can read it here.",
        "Cuando tu asistente haya contestado una llamada, podrás leerla aquí.",
      ),
    },
    summaryRecords: [...days].map(([day, calls]) => {
      // Both bounds are the customer's own midnights. At four hours behind UTC, July 16 runs from
      // 04:00Z to 04:00Z on July 17. Asking midnightOf for each, instead of adding 24 hours to the
      // first, allows for days on which the clocks change.
      const midnight = midnightOf(call, day);
      return {
        displayDate: dayName(call, day, midnight),
        description: countsText(call, calls),
        startedAfter: new Date(midnight).toISOString(),
        startedBefore: new Date(midnightOf(call, nextDay(day))).toISOString(),
      };
    }),
    analytics: { analyticsPageLoad: page("All Calls") },
  };
}

/**
 * Singular first, plural second. countsText looks words up by card type and language, so a new
 * card type needs an entry here, or the lookup fails even when its count is zero.
 */
const COUNTED = {
  IMPORTANT: { en: ["important", "important"], es: ["importante", "importantes"] },
  BLOCKED: { en: ["rejected", "rejected"], es: ["rechazada", "rechazadas"] },
  UNCATEGORIZED: { en: ["other", "others"], es: ["otra", "otras"] },
} as const;

/** "2 important, 1 other" */
const countsText = ({ language }: Call, calls: ScreenedCall[]) =>
  Object.values(CallHistoryCardType)
    .map((type) => ({ count: countOf(calls, type), words: COUNTED[type][language] }))
    .filter(({ count }) => count > 0)
    .map(({ count, words }) => `${count} ${words[count === 1 ? 0 : 1]}`)
    .join(", ");

/**
 * Works on the date as UTC, where each day has 24 hours, so "2023-12-31" gives "2024-01-01"
 * whatever the customer's zone.
 */
const nextDay = (day: string) => new Date(Date.parse(day) + DAY_MS).toISOString().slice(0, 10);

/**
 * Today and yesterday are found by comparing day strings, so dayOf and dayOfMoment must write days
 * in the same form. The midnight is needed just for older days, which are written out as a date.
 */
function dayName(call: Call, day: string, midnight: number): string {
  const say = speaking(call);
  if (day === dayOf(call)) return say("Today", "Hoy");
  if (day === dayOf(call, -1)) return say("Yesterday", "Ayer");
  return dateText(call, midnight);
}

export function historyDay(call: Call): CallHistoryDay {
  const say = speaking(call);
  const calls = callsInWindow(call);
  // The start of the window doubles as the day shown in the header, so the request has to begin at
  // the customer's midnight and not at some later hour.
  const midnight = Date.parse(call.query.startedAfter ?? "");
  // Each group is present even when it is empty, with its noCalls text to show instead. The calls
  // keep the newest-first order of the window.
  const group = (type: CallHistoryCardType, title: string, noCalls: string): CallGroup => ({
    type,
    title,
    noCalls,
    calls: calls.filter(({ filedAs }) => filedAs === type).map((screened) => recordOf(call, screened)),
  });
  // The header counts the whole window, whatever the calls are filed as. In the feedback sheet,
  // [[label]] is sent out unfilled; the three words beside it are the group names that can take
  // its place.
  return {
    header: {
      time: dateText(call, midnight),
      title1: say("Your assistant answered", "Tu asistente contestó"),
      title2:
        calls.length === 1
          ? say("1 call", "1 llamada")
          : say(`${calls.length} calls`, `${calls.length} llamadas`),
    },
    groups: [
      group(
        CallHistoryCardType.IMPORTANT,
        say("Important", "Importantes"),
        say("No important calls on this day", "Ninguna llamada importante en este día"),
      ),
      group(
        CallHistoryCardType.BLOCKED,
        say("Rejected", "Rechazadas"),
        say("No rejected calls on this day", "Ninguna llamada rechazada en este día"),
      ),
      group(
        CallHistoryCardType.UNCATEGORIZED,
        say("Other", "Otras"),
        say("No other calls on this day", "Ninguna otra llamada en este día"),
      ),
    ],
    labels: {
      thumbsUp: say("Filed correctly", "Bien clasificada"),
      thumbsDown: say("Filed wrongly", "Mal clasificada"),
    },
    feedbackSheet: {
      title: say("Where does this call belong?", "¿Dónde va esta llamada?"),
      description: say(
        "Your assistant learns from your choice. Under “Rejected”, it turns away later calls on the topic, too.",
        "Tu asistente aprende de lo que eliges. En «Rechazadas», también rechaza las próximas llamadas sobre el tema.",
      ),
      actionButtons: [
        { type: "CANCEL", title: say("Cancel", "Cancelar"), analyticsClick: press("Cancel feedback") },
        {
          type: "IMPORTANT",
          title: say("Important", "Importante"),
          analyticsClick: form("Important", "Feedback"),
        },
        {
          type: "BLOCKED",
          title: say("Rejected", "Rechazada"),
          analyticsClick: form("Rejected", "Feedback"),
        },
        {
          type: "UNCATEGORIZED",
          title: say("Other", "Otra"),
          analyticsClick: form("Uncategorized", "Feedback"),
        },
        {
          type: "REMOVE_FROM_REJECTED",
          title: say("Don’t reject such calls", "No rechazar llamadas así"),
          analyticsClick: form("Remove from rejected", "Feedback"),
        },
      ],
      successMessagesForFeedBack: {
        successReCategorizeTitle: say("Moved to “[[label]]”", "Pasó a «[[label]]»"),
        important: say("Important", "Importantes"),
        blocked: say("Rejected", "Rechazadas"),
        uncategorized: say("Other", "Otras"),
      },
      undoButton: say("Undo", "Deshacer"),
      analytics: { pageLoad: page("Feedback Modal") },
    },
    analytics: {
      analyticsPageLoad: page("Calls Of A Day"),
      thumbsUpSwipe: form("Thumbs up", "ThumbsUp"),
      allowIntentConfirmationModal: { yesRemoveFormResponse: form("Allow topic", "AllowTopic") },
      rejectIntentConfirmationModal: { yesRemoveFormResponse: form("Reject topic", "RejectTopic") },
    },
  };
}

/**
 * The caller's name, number and topic come from the script that the call followed, while its id,
 * start and sentiment are its own. A script without a topic leaves intentText without a text.
 */
function recordOf(call: Call, { id, script, startsAt, sentiment }: ScreenedCall): CallRecord {
  const { callerName, callerNumber, topic } = scriptNamed(script);
  return {
    id,
    callerName,
    callerNumber,
    timestamp: timeText(call, startsAt),
    intentText: topic && topicText(topic, call.language),
    sentiment,
  };
}

/** Answers with what the call had before, which undoes the report. */
export function fileCall(call: Call): FeedbackAnswer {
  const { sessionId, sentiment, desiredValue }: FeedbackReport = call.body;
  const screened = ownCall(call, sessionId);
  // Has to be copied before the next line, which overwrites both values. A call filed as
  // UNCATEGORIZED and then reported as IMPORTANT answers with currentValue UNCATEGORIZED, and
  // sending that back as desiredValue restores it.
  const before = { sentiment: screened.sentiment, currentValue: screened.filedAs };
  // Both fields are written each time, so a report without a sentiment clears the one that was
  // there.
  Object.assign(screened, { sentiment, filedAs: desiredValue });
  return before;
}

export const viewReports = (call: Call): ViewReportsData => ({
  viewAllReports: speaking(call)("View all reports", "Ver todos los informes"),
  viewReportsIcon: iconUrl(call, "list"),
  analytics: { viewAllReportsLinkClick: press("View all reports") },
});
