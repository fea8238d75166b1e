import type { Call, GuestCall } from "../../frame/routes";
import type { Subject } from "./subjects";

/** One message of the customer, with all that a script may want to know to answer it. */
export interface Turn<Caller = Call> {
  call: Caller;
  /** What was typed, or the value of what was tapped. Of a `choice` only its last part. */
  text: string;
  /** What a form or a card sent along. It may hold card numbers: never keep or repeat it. */
  // biome-ignore lint/suspicious/noExplicitAny: a back end in miniature trusts its own app.
  payload: any;
  say: (en: string, es: string) => string;
  /** The chat draws its older cards for this browser: answer without `isSanity`. */
  isOlder: boolean;
  /** The script's own notes, from one `start` to the next. */
  memory: Record<string, string | undefined>;
}

/** A service's answer, and the step that hears the customer's next message first. */
export type Reply<Answer> = Answer & { next?: string };

export interface Script<Answer, Caller = Call> {
  start: (turn: Turn<Caller>) => Reply<Answer>;
  /** A step that answers nothing leaves the message to the keywords. */
  steps?: Record<string, (turn: Turn<Caller>) => Reply<Answer> | undefined>;
  /** What a guest reads in place of the plain request to sign in. After the sign-in, `start` answers. */
  askToSignIn?: (turn: Turn<GuestCall>) => Answer;
}

/** A script about the customer's own accounts. */
export const defineScript = <Answer>(script: Script<Answer>) => script;

/** A script that guests hear too. */
export const defineGuestScript = <Answer>(script: Script<Answer, GuestCall>) => ({
  ...script,
  isForGuests: true,
});

/**
 * A value for a button, a row or a form that leads straight to a step, wherever the conversation stands by then.
 * The step finds `value` in its turn's `text`.
 */
export const choice = (subject: Subject, step: string, value = "") => `${subject}/${step}/${value}`;
