import { sendOrLook } from "@quarvel/core/sending";
import { isEqual, type ServiceResult } from "@quarvel/core/utils/pure";
import type { CardNode } from "@quarvel/frame/adaptive-cards";
import type { ActionData, ActivationResponse } from "../document/activationResponse";
import { type Capture, getActivationStatus, postActivationAction } from "./activationService";

export interface Setup {
  ban: string;
  /** Which equipment is set up. */
  type: string | undefined;
  isOlder: boolean;
}

/** The service asks one step after the other, and each takes one answer. One for each visit to a setup. */
export function createStepExchange({ ban, type, isOlder }: Setup) {
  /** What the service asked last: the scan and success cards that may stand there instead are the app's own. */
  let asked: CardNode | undefined;
  let isAnswered = false;

  const getStep = (signal?: AbortSignal) => getActivationStatus(ban, type, signal);
  const post = (data: ActionData, capture?: Capture) =>
    postActivationAction(data, ban, isOlder ? type : undefined, capture);

  /** Once the step was answered, a card without an id is a new one. */
  const isOtherCard = (card: CardNode) => !asked || card.id !== asked.id || (!card.id && isAnswered);

  return {
    getStep,
    /** For what is no answer to the step. */
    post,

    /** The step was answered, and only what follows it is missing: it must not be answered again before. */
    get isAnswered() {
      return isAnswered;
    },

    /** Takes the card for what the service asks from now on. Answers whether it is another one than before. */
    accept(card: CardNode | undefined): boolean {
      const isNew = !card || isOtherCard(card);
      asked = card;
      isAnswered = false;
      return isNew;
    },

    /** Brings the next step only if it had to look for it. */
    async answer(
      data: ActionData,
      capture?: Capture,
    ): Promise<ServiceResult<ActivationResponse | undefined>> {
      const result = await sendOrLook({
        // A step takes one answer, whatever is typed and chosen at the next try.
        name: { thing: `setup ${ban} ${type}`, wish: `answer ${asked?.id}` },
        async send(): Promise<ServiceResult<undefined>> {
          const [failure] = await post(data, capture);
          return [failure, undefined];
        },
        look: () => getStep(),
        isMade: ({ adaptiveCard: card }) => !card || isOtherCard(card) || (!card.id && !isEqual(card, asked)),
        once: true,
        isSlow: !!capture,
      });
      if (!result[0]) isAnswered = true;
      return result;
    },
  };
}
