/*
 * Shows the topics whose calls the assistant rejects, and adds or removes one. Both functions
 * share the assistant's rejectedTopics, which holds topic keys where one is known, while the app
 * sees and sends texts. topicText translates on the way out and topicOf on the way in, so a topic
 * blocked in English is listed in Spanish after a change of language.
 */
import type { RejectedTopics, UpdateTopicBody } from "@quarvel/features/call-assistant/topics";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { ownAssistant, ownCall } from "./lines";
import { page, press } from "./reports";
import { topicOf, topicText } from "./topics";

export function topicsPage(call: Call): RejectedTopics {
  const say = speaking(call);
  // The removeButton label goes out with its placeholder unfilled, since one label serves the
  // whole list.
  return {
    rejectedIntents: ownAssistant(call).rejectedTopics.map((topic) => topicText(topic, call.language)),
    labels: {
      title: say("Rejected topics", "Temas rechazados"),
      description: say(
        "Calls on these topics are rejected and stay out of your reports. Remove a topic to have its calls screened and reported again.",
        "Las llamadas sobre estos temas se rechazan y no aparecen en tus informes. Quita un tema para que se atiendan e informen de nuevo.",
      ),
      noRejectedCalls: {
        title: say("No rejected topics", "Ningún tema rechazado"),
        description: say(
          "When you reject a call, you can have its topic rejected from then on.",
          "Cuando rechazas una llamada, puedes rechazar también su tema de ahí en adelante.",
        ),
      },
      closeButton: say("Close", "Cerrar"),
      removeButton: say("Remove [[topic]]", "Quitar [[topic]]"),
    },
    analytics: {
      analyticsPageLoad: page("Rejected Topics Modal"),
      closeLinkClick: press("Close rejected topics"),
      trashCanLinkClick: press("Remove topic"),
    },
  };
}

export function updateTopic(call: Call): void {
  const assistant = ownAssistant(call);
  const { intent, sessionId, action }: UpdateTopicBody = call.body;
  if (sessionId) ownCall(call, sessionId);
  // The match is letter for letter in either language. A text that fits no topic is kept as its
  // own key.
  const topic = topicOf(intent);
  // Taking the topic out first keeps the list free of duplicates: blocking parcel in parcel, solar
  // gives solar, parcel. An action other than block stops at the removal.
  const others = assistant.rejectedTopics.filter((rejected) => rejected !== topic);
  assistant.rejectedTopics = action === "block" ? [...others, topic] : others;
}
