import { useSend } from "@quarvel/core/sending";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { failureToast, reportOutcome } from "@quarvel/features/call-assistant/common";
import { IMenuButtonTypes } from "@quarvel/features/call-assistant/names";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { showToast } from "@quarvel/ui/library/toast";
import { useState } from "react";
import type { ActionButton, AssistantState, LanderPageData } from "./records";
import { useUpdateAssistantEnabledMutation } from "./state";

const STATES: Partial<Record<IMenuButtonTypes, AssistantState>> = {
  [IMenuButtonTypes.PAUSE]: "PAUSED",
  [IMenuButtonTypes.PLAY]: "ACTIVE",
  [IMenuButtonTypes.DEACTIVATE]: "OFF",
};

/** Pauses, resumes and switches off. The lander that is read afterwards tells what holds, also after a lost answer. */
export function useAssistantState(readLander: () => Promise<{ data?: LanderPageData }>) {
  const [update] = useUpdateAssistantEnabledMutation();
  const [pressed, setPressed] = useState<IMenuButtonTypes>();

  async function change(button: ActionButton): Promise<ServiceResult<unknown, unknown>> {
    const state = STATES[button.buttonId];
    if (!state) return [undefined, undefined];
    setPressed(button.buttonId);
    const [error] = await until<unknown, unknown>(update({ state }).unwrap());
    const { data: lander } = await readLander();
    const isStillOffered = lander?.actionButtons?.some(({ buttonId }) => buttonId === button.buttonId);
    const failure = error && (!lander || isStillOffered) ? error : undefined;
    reportOutcome(button.formResponse, failure);
    if (failure) return [failure, undefined];
    realTimeUpdateService.invokeRefresh(UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT);
    return [undefined, lander];
  }

  const { send, isSending } = useSend(change, { onFailed: (error) => showToast(failureToast(error)) });
  return { send, underWay: isSending ? pressed : undefined };
}
