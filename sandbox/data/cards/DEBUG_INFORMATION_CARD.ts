/*
 * Shows the trace id, the site and the flag set as indented JSON. The id is made anew for each
 * call, so it differs on every load.
 */
import type { TemplateContent } from "@quarvel/features/account-overview/templates";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";

export default (call: Call): { data: TemplateContent } => ({
  data: {
    card_title: { text: speaking(call)("Debug information", "Información de depuración") },
    card_content: {
      text: JSON.stringify(
        { "brenlow-trace-id": crypto.randomUUID(), site: call.site, flagSet: call.flagSet },
        null,
        2,
      ),
    },
  },
});
