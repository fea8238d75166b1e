import type { LinkClick } from "@quarvel/core/analytics";
import { sendOrLook } from "@quarvel/core/sending";
import { getAppDispatch } from "@quarvel/core/store";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { reportOutcome } from "@quarvel/features/call-assistant/common";
import type { RejectedTopics, UpdateTopicBody } from "./records";
import { rejectedCallApi } from "./state";

type FormTemplate = LinkClick & { eventCode?: string };

const { getBlockedIntentsList, updateBlockedIntentsList } = rejectedCallApi.endpoints;
const ASKED_ANEW = { forceRefetch: true, subscribe: false };

/** The rejected topics as they are now. */
export const readTopics = (): Promise<ServiceResult<RejectedTopics>> =>
  until(getAppDispatch()(getBlockedIntentsList.initiate(undefined, ASKED_ANEW)).unwrap());

/** The topic goes back as it came: the assistant knows it letter for letter. */
async function changeTopic(
  body: UpdateTopicBody,
  template?: FormTemplate,
): Promise<ServiceResult<unknown, unknown>> {
  const { intent, action } = body;
  const outcome = await sendOrLook({
    name: { thing: `topic ${intent}`, wish: action },
    send: () =>
      until<unknown, unknown>(getAppDispatch()(updateBlockedIntentsList.initiate(body, ASKED_ANEW)).unwrap()),
    look: readTopics,
    isMade: ({ rejectedIntents }) => rejectedIntents.includes(intent) === (action === "block"),
  });
  reportOutcome(template, outcome[0]);
  return outcome;
}

/** Calls on the topic are turned away from now on. */
export const blockTopic = (intent: string, sessionId: string, template?: FormTemplate) =>
  changeTopic({ intent, sessionId, action: "block" }, template);

/** Calls on the topic are screened and reported again. */
export const removeItemFromList = (intent: string, sessionId?: string, template?: FormTemplate) =>
  changeTopic({ intent, sessionId, action: "allow" }, template);
