import { mayHaveArrived } from "@quarvel/core/network";
import { uuid } from "@quarvel/platform/uuid";

interface Message {
  /** The entry that it answers. Typed words answer the last one that was heard. */
  to?: string;
  words: string;
  payload?: object;
  /** All that a form holds, as an object that every edit replaces. In its place no card number is kept to compare. */
  draft?: object;
  /** What tells a form's button from another of the same name. */
  button?: unknown;
}

/**
 * The ids by which a service hears a message once. The same words and payload in answer to the same entry keep theirs
 * until they were answered; anything else is a message of its own.
 */
export function createMessageIds() {
  /** By what was said, and to which entry. */
  const unanswered = new Map<string, string>();
  const drafts = new WeakMap<object, string>();
  /** By id, the first failure after which a message may have been heard. */
  const open = new Map<string, unknown>();

  function markOf(draft: object): string {
    const mark = drafts.get(draft) ?? uuid();
    drafts.set(draft, mark);
    return mark;
  }

  return {
    idOf({ to, words, payload, draft, button }: Message): string {
      const message = JSON.stringify([to, words, draft ? markOf(draft) : payload, button]);
      const id = unanswered.get(message) ?? uuid();
      unanswered.set(message, id);
      return id;
    },
    /** What a failure comes to: that of a later try says nothing of an earlier one, which may have been heard. */
    outcomeOf<Failure>(messageID: string, failure: Failure): Failure {
      if (!open.has(messageID) && mayHaveArrived(failure)) open.set(messageID, failure);
      return (open.get(messageID) ?? failure) as Failure;
    },
    answered(messageID: string) {
      open.delete(messageID);
      for (const [message, id] of unanswered) if (id === messageID) unanswered.delete(message);
    },
    forget() {
      unanswered.clear();
      open.clear();
    },
  };
}
