import type { LinkClick } from "@quarvel/core/analytics";
import { mayHaveArrived } from "@quarvel/core/network";
import { oneAtATime } from "@quarvel/core/sending";
import { getAppDispatch } from "@quarvel/core/store";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";
import { reportOutcome } from "@quarvel/features/call-assistant/common";
import type { UpdateTopicBody } from "./records";
import { rejectedCallApi } from "./state";

type FormTemplate = LinkClick & { eventCode?: string };

/** After a lost answer the list alone knows whether the topic has joined or left it. */
async function isMade({ intent, action }: UpdateTopicBody): Promise<boolean> {
  const request = getAppDispatch()(
    rejectedCallApi.endpoints.getBlockedIntentsList.initiate(undefined, {
      forceRefetch: true,
      subscribe: false,
    }),
  );
  const [, list] = await until(request.unwrap());
  return list?.rejectedIntents?.includes(intent) === (action === "block");
}

/** The topic goes back as it came: the assistant knows it letter for letter. */
const changeTopic = oneAtATime(
  async (body: UpdateTopicBody, template?: FormTemplate): Promise<ServiceResult<unknown, unknown>> => {
    const request = getAppDispatch()(
      rejectedCallApi.endpoints.updateBlockedIntentsList.initiate(body, {
        forceRefetch: true,
        subscribe: false,
      }),
    );
    const [error, answer] = await until<unknown, unknown>(request.unwrap());
    const failure = error && mayHaveArrived(error) && (await isMade(body)) ? undefined : error;
    reportOutcome(template, failure);
    return failure ? [failure, undefined] : [undefined, answer];
  },
  ({ intent, action }) => `${action} ${intent}`,
);

/** Calls on the topic are turned away from now on. */
export const blockTopic = (intent: string, sessionId: string, template?: FormTemplate) =>
  changeTopic({ intent, sessionId, action: "block" }, template);

/** Calls on the topic are screened and reported again. */
export const removeItemFromList = (intent: string, sessionId?: string, template?: FormTemplate) =>
  changeTopic({ intent, sessionId, action: "allow" }, template);
