import { mayHaveArrived } from "@quarvel/core/network";
import { keepConfirmed, sendOrLook } from "@quarvel/core/sending";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { type FormTemplate, reportOutcome } from "@quarvel/features/call-assistant/common";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { inState, stateOf } from "./readLander";
import type { AssistantState, LanderPageData } from "./records";
import { LANDER, readAssistant } from "./state";

/** Brings the assistant into a state; after a lost answer the lander tells which one holds. */
export async function changeAssistant(
  state: AssistantState,
  send: () => Promise<ServiceResult<unknown, unknown>>,
  template?: FormTemplate,
): Promise<ServiceResult<unknown, unknown>> {
  const thing = "call assistant";
  const isMade = (lander: LanderPageData) => stateOf(lander) === state;
  const outcome = await sendOrLook({ name: { thing, wish: state }, send, look: readAssistant, isMade });
  const [failure] = outcome;
  if (!failure) {
    const lay = (lander: LanderPageData) => inState(state, lander);
    void keepConfirmed({ thing, reading: LANDER, isMade, lay, askAgain: readAssistant });
  }
  reportOutcome(template, failure);
  // Cards elsewhere show it. Where nobody knows, they may find out.
  if (!failure || mayHaveArrived(failure))
    realTimeUpdateService.invokeRefresh(UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT);
  return outcome;
}
