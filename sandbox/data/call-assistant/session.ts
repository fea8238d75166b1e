/*
 * Builds the view of one screened call by replaying its script against the clock. The moment of
 * the request decides how much has been heard, so the topic, the transcript and the end time
 * appear as the call goes on. heardUntil sets the cut-off that topic and transcript share, entryOf
 * turns each line heard so far into a transcript entry, and labels words the page to match whether
 * the call is still live.
 */
import type { CallSession, TranscriptEntry } from "@quarvel/features/call-assistant/screening";
import { SECOND_MS } from "../../frame/clock";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { viewReports } from "./history";
import { rejectTopic } from "./labels";
import { isOver, ownAssistant, ownCall, type ScreenedCall } from "./lines";
import { iconUrl } from "./media";
import { form, page, press } from "./reports";
import { type ScriptLine, scriptNamed } from "./scripts";
import { topicText } from "./topics";

export function callSession(call: Call): CallSession {
  const assistant = ownAssistant(call);
  const screened = ownCall(call, call.query.id);
  const common = {
    labels: labels(call, screened),
    callHistoryData: viewReports(call),
    analytics: analytics(),
  };
  if (!screened) return { ...common, transcript: [] };

  const { id, startsAt, endsAt, filedAs } = screened;
  const { callerName, callerNumber, topic, topicAt = 0 } = scriptNamed(screened.script);
  // topicAt counts seconds from the start of the call, and 0 makes the topic known at once. With
  // topicAt 8, the intent shows from the eighth second on. A call that ends after 5 seconds never
  // reveals it, because heardUntil stops at endsAt.
  const isTopicKnown = topic && heardUntil(call, screened) >= startsAt + topicAt * SECOND_MS;
  // Entry ids are positions counted after the filter, so they stay the same from one request to
  // the next only while the script lists its lines in order of time. isIntentRejected looks at the
  // script's topic directly and can be true before the intent itself is shown.
  return {
    id,
    startTimestamp: new Date(startsAt).toISOString(),
    updatedTimestamp: new Date(call.now()).toISOString(),
    isTransferring: screened.outcome === "takenOver" && !isOver(call, screened),
    endTimestamp: isOver(call, screened) ? new Date(endsAt).toISOString() : undefined,
    callerName,
    callerNumber,
    intent: isTopicKnown ? topicText(topic, call.language) : undefined,
    isIntentRejected: topic ? assistant.rejectedTopics.includes(topic) : false,
    classification: filedAs,
    transcript: scriptNamed(screened.script)
      .lines.filter(({ at }) => startsAt + at * SECOND_MS <= heardUntil(call, screened))
      .map((line, index) => entryOf(call, screened, line, index)),
    labels: labels(call, screened),
    callHistoryData: viewReports(call),
    analytics: analytics(),
  };
}

/**
 * Time stands still once the call has ended. If it ended 60 seconds in, a line set at 70 seconds
 * stays out however late the page is opened.
 */
const heardUntil = ({ now }: Call, { endsAt }: ScreenedCall) => Math.min(now(), endsAt);

function entryOf(call: Call, { startsAt }: ScreenedCall, line: ScriptLine, index: number): TranscriptEntry {
  const id = String(index);
  // The name is read when the entry is built, so a changed name also shows in the transcripts of
  // earlier calls.
  const message = line[call.language].replaceAll("[[name]]", ownAssistant(call).preferences.name);
  if (line.by === "warning") return { id, kind: "warning", message };
  if (line.by === "flag") {
    // A flag covers the call from its start up to its own line: one at 12 seconds runs from 0 to
    // 12.
    const [startTime, endTime] = [startsAt, startsAt + line.at * SECOND_MS].map((time) =>
      new Date(time).toISOString(),
    );
    return { id, kind: "flag", flagName: message, startTime, endTime };
  }
  if (line.by === "caller")
    return { id, kind: "utterance", authorId: "CALLER", state: "CALLER_UTTERANCE", message };
  // Only the assistant's line at the very top is the greeting. If the caller speaks first, no
  // entry gets that state.
  const state = index === 0 ? "GREETING" : "ASSISTANT_UTTERANCE";
  return { id, kind: "utterance", authorId: "ASSISTANT", state, message };
}

/**
 * Each pair is English, then Spanish; labels takes them apart by position. byItself serves a call
 * without an outcome.
 */
const ENDINGS = {
  takenOver: ["You took the call", "Contestaste la llamada"],
  rejected: ["You rejected the call", "Rechazaste la llamada"],
  byItself: ["Call ended", "Llamada terminada"],
} as const;

function labels(call: Call, screened: ScreenedCall): CallSession["labels"] {
  const say = speaking(call);
  const { name } = ownAssistant(call).preferences;
  const isLive = !isOver(call, screened);
  // The ending is picked even while the call is live, but callEnded holds it back until isOver. A
  // call that was taken over and still runs therefore shows no ending yet.
  const [english, spanish] = ENDINGS[screened.outcome ?? "byItself"];
  return {
    status: isLive ? say("Screening", "Atendiendo") : say("Ended", "Terminada"),
    assistantName: say(`${name}’s assistant`, `Asistente de ${name}`),
    callStarted: say("Call answered", "Llamada atendida"),
    callEnded: isLive ? undefined : say(english, spanish),
    accept: say("Accept", "Contestar"),
    reject: say("Reject", "Rechazar"),
    manageTopics: say("Rejected topics", "Temas rechazados"),
    transferring: {
      title: say("Connecting you", "Conectándote"),
      subtitle: scriptNamed(screened.script).callerName ?? "",
      description: say("Your phone rings in a moment.", "Tu teléfono sonará en un momento."),
    },
    rejectTopic: rejectTopic(call),
    topicRejected: say("Topic rejected from now on", "Tema rechazado de ahora en adelante"),
    weHitASnag: say("We hit a snag", "Algo no salió bien"),
    pleaseTryAgainLater: say("Please try again in a moment.", "Inténtalo de nuevo en un momento."),
    youSeemToBeOffline: say("You seem to be offline", "Parece que no tienes conexión"),
    icons: {
      caller: iconUrl(call, "caller"),
      warning: iconUrl(call, "warning"),
      offline: iconUrl(call, "offline"),
    },
  };
}

/**
 * These names are English in either language, unlike the labels, so a page is reported under one
 * name for all customers.
 */
const analytics = (): CallSession["analytics"] => ({
  callScreeningPageLoad: page("Call Screening"),
  afterCallImportantPageLoad: page("Important Call"),
  afterCallUncategorizedPageLoad: page("Uncategorized Call"),
  afterCallRejectedPageLoad: page("Rejected Call"),
  callScreeningPage: { rejectCallsLinkClick: press("Reject call") },
  rejectIntentConfirmationModal: { yesRemoveFormResponse: form("Reject topic", "RejectTopic") },
});
