/*
 * Turns a press on a lander button into a change of the assistant's state. `change` hides the last
 * toast, lets `changeAssistant` run the mutation and, if no error comes back, waits for the page
 * data to be read anew. As that wait is part of the send, `isSending` covers both steps. An error
 * ends in a toast.
 */
import { useSend } from "@quarvel/core/sending";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { failureToast } from "@quarvel/features/call-assistant/common";
import { IMenuButtonTypes } from "@quarvel/features/call-assistant/names";
import { showToast } from "@quarvel/ui/library/toast";
import { useState } from "react";
import { changeAssistant } from "./changeAssistant";
import type { ActionButton, AssistantState } from "./records";
import { readAssistant, useUpdateAssistantEnabledMutation } from "./state";

/**
 * Partial, since the buttons that merely open something have no state to send.
 */
const STATES: Partial<Record<IMenuButtonTypes, AssistantState>> = {
  [IMenuButtonTypes.PAUSE]: "PAUSED",
  [IMenuButtonTypes.PLAY]: "ACTIVE",
  [IMenuButtonTypes.DEACTIVATE]: "OFF",
};

/** Pauses, resumes and switches off. The button stays busy until the lander shows what holds now. */
export function useAssistantState() {
  const [update] = useUpdateAssistantEnabledMutation();
  const [pressed, setPressed] = useState<IMenuButtonTypes>();

  async function change({ buttonId, formResponse }: ActionButton): Promise<ServiceResult<unknown, unknown>> {
    const state = STATES[buttonId];
    // A button without an entry, such as `VIEW_REPORTS`, ends here: nothing is sent, and `pressed`
    // stays as it was.
    if (!state) return [undefined, undefined];
    setPressed(buttonId);
    // What the last try said no longer holds, and a success says nothing.
    showToast({ show: false });
    const outcome = await changeAssistant(state, () => until(update({ state }).unwrap()), formResponse);
    if (!outcome[0]) await readAssistant();
    return outcome;
  }

  const { send, isSending } = useSend(change, { tellFailure: (error) => showToast(failureToast(error)) });
  // `pressed` is not cleared after a send, so it counts only while one is running.
  return { send, underWay: isSending ? pressed : undefined };
}
