import { loadFolder } from "../../frame/folders";
import { guarded } from "../../frame/guards";
import { speaking } from "../../frame/language";
import type { Call, GuestCall } from "../../frame/routes";
import { type Conversation, record } from "./conversation";
import type { Reply, Script, Turn } from "./script";
import { isCalledBy, isSubject, SUBJECTS, type Subject, subjectOf } from "./subjects";

export interface Message {
  text: string;
  /** What the customer saw of it, where that differs. */
  shown?: string;
  payload?: unknown;
  /** Anybody can write a link: its text may start a script, but never take a step in one. */
  isFromLink?: boolean;
}

/** What a service says when no script does. */
interface OwnWords<Answer> {
  notUnderstood: (turn: Turn<GuestCall>, subjects: Subject[]) => Answer;
  askToSignIn: (turn: Turn<GuestCall>) => Answer;
}

type Worded = { response?: string | string[] };

/** A service's bot: it answers with the scripts in the folder of that name. */
export async function loadBot<Answer extends Worded>(folder: "chat" | "assistant", own: OwnWords<Answer>) {
  const scripts = await loadFolder<Script<Answer> & { isForGuests?: boolean }>(
    `data/conversations/${folder}`,
  );
  const subjects = Object.keys(SUBJECTS).filter((name): name is Subject => scripts.has(name));

  /** Lets a script speak, from its start or at a step. */
  function run(
    call: GuestCall,
    conversation: Conversation,
    message: Message,
    subject: Subject,
    step?: string,
  ) {
    const script = scripts.get(subject);
    if (!script) return undefined;
    if (!call.customer && !script.isForGuests) {
      conversation.afterSignIn = subject;
      return (script.askToSignIn ?? own.askToSignIn)(turnOf(call, message));
    }
    const memory = (step && conversation.memory[subject]) || {};
    const speak = step ? script.steps?.[step] : script.start;
    const reply: Reply<Answer> | undefined = speak?.(turnOf(asCustomer(call), message, memory));
    if (!reply) return undefined;
    const { next, ...answer } = reply;
    Object.assign(conversation, { subject, step: next, afterSignIn: undefined });
    conversation.memory[subject] = memory;
    return answer as unknown as Answer;
  }

  function reply(call: GuestCall, conversation: Conversation, message: Message): Answer | undefined {
    const named = subjectOf(message.text, subjects);
    if (message.isFromLink) return named && run(call, conversation, message, named);

    const chosen = choiceIn(message);
    if (chosen)
      return run(call, conversation, { ...message, text: chosen.value }, chosen.subject, chosen.step);

    const { subject, step, afterSignIn } = conversation;
    const changesSubject = !message.payload && named && named !== subject && isCalledBy(named, message.text);
    const ofStep =
      subject && step && !changesSubject ? run(call, conversation, message, subject, step) : undefined;
    const started = named ?? (call.customer && afterSignIn);
    return ofStep ?? (started && run(call, conversation, message, started));
  }

  function answer(call: GuestCall, conversation: Conversation, message: Message): Answer {
    const found = reply(call, conversation, message) ?? own.notUnderstood(turnOf(call, message), subjects);
    const shown = message.shown ?? (parseChoice(message.text) ? "" : message.text);
    record(conversation, { sender: "user", text: shown, at: call.now() });
    record(conversation, { sender: "bot", text: [found.response].flat().join("\n"), at: call.now() });
    return found;
  }

  return { answer, subjects };
}

export const turnOf = <Caller extends GuestCall>(
  call: Caller,
  { text, payload }: Message = { text: "" },
  memory: Turn["memory"] = {},
): Turn<Caller> => ({ call, text, payload, memory, say: speaking(call), isOlder: call.flagSet === "legacy" });

/** The guard is not shown the body: a form's "accountNumber" is the bank's, and its "CTN" an order's. */
export const asCustomer = (call: GuestCall): Call =>
  call.customer
    ? { ...guarded((checked) => checked, { ...call, body: undefined }), body: call.body }
    : (call as Call);

/** The `choice` that was tapped: the message itself, or a value that came with it. */
function choiceIn({ text, payload }: Message) {
  const values = typeof payload === "object" ? Object.values(payload ?? {}) : [payload];
  return [text, ...values].map(parseChoice).find(Boolean);
}

function parseChoice(value: unknown) {
  const [, subject = "", step, rest = ""] =
    (typeof value === "string" && /^(\w+)\/([\w-]+)\/(.*)$/s.exec(value)) || [];
  return isSubject(subject) ? { subject, step, value: rest } : undefined;
}
