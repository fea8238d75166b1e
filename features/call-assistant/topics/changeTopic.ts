import { sendOrLook } from "@quarvel/core/sending";
import { askAnew } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { type FormTemplate, reportOutcome } from "@quarvel/features/call-assistant/common";
import type { UpdateTopicBody } from "./records";
import { rejectedCallApi, TOPICS } from "./state";

const { getBlockedIntentsList, updateBlockedIntentsList } = rejectedCallApi.endpoints;

/** The rejected topics as they are now. */
export const readTopics = () => askAnew(getBlockedIntentsList, undefined);

/** The topic goes back as it came: the assistant knows it letter for letter. */
async function changeTopic(
  body: UpdateTopicBody,
  template?: FormTemplate,
): Promise<ServiceResult<unknown, unknown>> {
  const { intent, action } = body;
  const outcome = await sendOrLook({
    name: { thing: `topic ${intent}`, wish: action },
    send: () => askAnew(updateBlockedIntentsList, body),
    look: readTopics,
    isMade: ({ rejectedIntents }) => rejectedIntents.includes(intent) === (action === "block"),
    kept: {
      reading: TOPICS,
      lay({ rejectedIntents, ...topics }) {
        const others = rejectedIntents.filter((topic) => topic !== intent);
        return { ...topics, rejectedIntents: action === "block" ? [...others, intent] : others };
      },
      askAgain: readTopics,
    },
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
