import type { HandedContact } from "@quarvel/features/call-assistant/contacts";
import type { AssistantState } from "@quarvel/features/call-assistant/lander";
import type {
  AssistantColors,
  CallHistoryCardType,
  FeedbackSentimentType,
  VoiceStyle,
} from "@quarvel/features/call-assistant/names";
import { DAY_MS, dayOf, HOUR_MS, MINUTE_MS, SECOND_MS } from "../../frame/clock";
import { own } from "../../frame/guards";
import type { Call } from "../../frame/routes";
import { defineShare } from "../../frame/world";
import { lineOf, lineState } from "../wireless/lines";
import { midnightOf } from "./days";
import { type ScriptName, scriptNamed } from "./scripts";
import type { Topic } from "./topics";

/** A call that the assistant has answered, or answers now. What was said follows from its script and the clock. */
export interface ScreenedCall {
  id: string;
  script: ScriptName;
  startsAt: number;
  endsAt: number;
  /** The customer put it through or turned it away. */
  outcome?: "takenOver" | "rejected";
  filedAs: CallHistoryCardType;
  sentiment: FeedbackSentimentType;
}

export interface AssistantLine {
  ctn: string;
  state: AssistantState;
  preferences: { voiceGender: string; voiceStyle: VoiceStyle; color: AssistantColors; name: string };
  contacts: HandedContact[];
  /** Names of topics, or texts that no call has had. */
  rejectedTopics: string[];
  /** The newest comes last. */
  calls: ScreenedCall[];
}

const RING_MS = 3 * SECOND_MS;

const newCall = (script: ScriptName, startsAt: number, id: string = crypto.randomUUID()): ScreenedCall => ({
  id,
  script,
  startsAt,
  endsAt: startsAt + scriptNamed(script).endsAfter * SECOND_MS,
  filedAs: scriptNamed(script).filedAs,
  sentiment: "NEUTRAL",
});

const USUAL_DAY: ScriptName[] = ["offer", "doctor", "unknown", "warranty", "delivery", "survey", "silence"];

/** Calls on most of the last days, the ones of today before now. */
function janesCalls(call: Pick<Call, "now" | "headers">): ScreenedCall[] {
  const now = call.now();
  // Shortly after midnight they come in quick succession.
  const pause = Math.min(7 * MINUTE_MS, (now - midnightOf(call, dayOf(call))) / 5);
  const days = Array.from({ length: 29 }, (_, day) => 28 - day).filter((day) => day === 0 || day % 5 !== 3);
  return days.flatMap((day) => {
    const count = day === 0 ? 4 : 1 + ((day * 3) % 5);
    return Array.from({ length: count }, (_, index) =>
      newCall(
        USUAL_DAY[(day + index * 2) % USUAL_DAY.length]!,
        now - day * DAY_MS - (count - index) * pause,
        `jane-${day}-${index}`,
      ),
    );
  });
}

/** Three hundred calls on yesterday alone. */
function colesCalls(call: Pick<Call, "now" | "headers">): ScreenedCall[] {
  const noon = Date.parse(`${dayOf(call, -1)}T18:00:00Z`);
  return Array.from({ length: 300 }, (_, index) =>
    newCall(USUAL_DAY[index % USUAL_DAY.length]!, noon - 3 * HOUR_MS + index * MINUTE_MS, `cole-${index}`),
  );
}

const JANES_TOPICS: Topic[] = ["warranty", "solar", "carpets"];

const linesOfCustomer = defineShare(() => new Map<string, AssistantLine>());

/** The assistant of the line that the customer has signed in with; customers without a phone have none. */
export function assistantOf(call: Call): AssistantLine | undefined {
  const { customer } = call;
  const line = customer.accounts.flatMap(({ lines }) => lines).find(({ ctn }) => ctn === customer.ctn);
  if (!line) return undefined;
  const lines = linesOfCustomer(call);
  const known = lines.get(line.ctn);
  if (known) return known;
  const hasCalls = customer.userId === "jane" || customer.userId === "cole";
  const assistant: AssistantLine = {
    ctn: line.ctn,
    state: hasCalls ? "ACTIVE" : "OFF",
    preferences: { voiceGender: "FEMALE", voiceStyle: "FRIENDLY", color: "CYAN", name: customer.firstName },
    contacts: [],
    rejectedTopics: customer.userId === "jane" ? [...JANES_TOPICS] : [],
    calls: customer.userId === "cole" ? colesCalls(call) : hasCalls ? janesCalls(call) : [],
  };
  lines.set(line.ctn, assistant);
  return assistant;
}

/** For routes that make no sense without a line. */
export const ownAssistant = (call: Call): AssistantLine => own(assistantOf(call));

export const ownCall = (call: Call, id: unknown): ScreenedCall =>
  own(ownAssistant(call).calls.find((screened) => screened.id === id));

export const isOver = ({ now }: Pick<Call, "now">, { endsAt }: ScreenedCall) => endsAt <= now();

/** Nobody reaches a line that is suspended or not yet active. */
export const takesCalls = (call: Call, { ctn }: AssistantLine): boolean =>
  lineState(call, lineOf(call, ctn)) === "active";

/** Nothing when nobody follows the call: it does not come in, the assistant is off, or its topic is rejected. */
export function beginCall(call: Call, script: ScriptName): ScreenedCall | undefined {
  const assistant = ownAssistant(call);
  const { topic } = scriptNamed(script);
  const isTurnedAway = !!topic && assistant.rejectedTopics.includes(topic);
  if (assistant.state !== "ACTIVE" || isTurnedAway || !takesCalls(call, assistant)) return undefined;
  const begun = newCall(script, call.now());
  assistant.calls.push(begun);
  return begun;
}

/** The phone rings for a moment before the customer is through. */
export function takeOver(call: Call, id: unknown): void {
  const screened = ownCall(call, id);
  if (isOver(call, screened) || screened.outcome) return;
  Object.assign(screened, { outcome: "takenOver", filedAs: "IMPORTANT", endsAt: call.now() + RING_MS });
}

export function turnAway(call: Call, id: unknown): void {
  const screened = ownCall(call, id);
  if (isOver(call, screened) || screened.outcome) return;
  Object.assign(screened, { outcome: "rejected", filedAs: "BLOCKED", endsAt: call.now() });
}
