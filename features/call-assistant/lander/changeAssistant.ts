/*
 * Hands a wished state to `sendOrLook`, together with the means to read the lander, to judge
 * whether the state holds and to rewrite an older reading. The outcome is then reported and
 * returned unchanged to the caller.
 */
import { mayHaveArrived } from "@quarvel/core/network";
import { sendOrLook } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { type FormTemplate, reportOutcome } from "@quarvel/features/call-assistant/common";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { inState, stateOf } from "./readLander";
import type { AssistantState } from "./records";
import { LANDER, readAssistant } from "./state";

/**
 * One trigger for both the first refresh and the later repeat, so the same listeners hear both.
 */
const STATE_CHANGED = UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT;

/** Brings the assistant into a state; after a lost answer the lander tells which one holds. */
export async function changeAssistant(
  state: AssistantState,
  send: () => Promise<ServiceResult<unknown, unknown>>,
  template?: FormTemplate,
): Promise<ServiceResult<unknown, unknown>> {
  const outcome = await sendOrLook({
    name: { thing: "call assistant", wish: state },
    send,
    look: readAssistant,
    isMade: (lander) => stateOf(lander) === state,
    kept: {
      reading: LANDER,
      // For "PAUSED", for example, `inState` swaps the pause button for a resume button.
      lay: (lander) => inState(state, lander),
      askAgain() {
        void readAssistant();
        realTimeUpdateService.announceAgain(STATE_CHANGED);
      },
    },
  });
  const [failure] = outcome;
  reportOutcome(template, failure);
  // Cards elsewhere show it. Where nobody knows, they may find out.
  if (!failure || mayHaveArrived(failure)) realTimeUpdateService.invokeRefresh(STATE_CHANGED);
  return outcome;
}
