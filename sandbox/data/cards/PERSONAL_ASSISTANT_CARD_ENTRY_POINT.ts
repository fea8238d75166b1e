/*
 * Leads to the call assistant from another page, with a subtitle that tells its state. Customers
 * for whom assistantOf finds no assistant get no card.
 */
import type { EntryPointCardRecord } from "@quarvel/features/call-assistant/entry";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { noCalls } from "../call-assistant/labels";
import { assistantOf, takesCalls } from "../call-assistant/lines";
import { iconUrl } from "../call-assistant/media";
import { press } from "../call-assistant/reports";

const card: Card = (call): EntryPointCardRecord | undefined => {
  const assistant = assistantOf(call);
  if (!assistant) return undefined;
  const say = speaking(call);
  // Keyed by the assistant's state. ACTIVE alone does not mean that calls are answered: takesCalls
  // decides between that promise and the noCalls text.
  const subtitles = {
    ACTIVE: takesCalls(call, assistant)
      ? say("On: it answers your calls", "Encendido: contesta tus llamadas")
      : noCalls(call),
    PAUSED: say("Paused", "En pausa"),
    OFF: say("Let an assistant answer the phone", "Deja que un asistente conteste el teléfono"),
  };
  // Spread in after press, so these fields win over any of the same name there.
  const report = {
    slotOrder: 1,
    componentOrder: 1,
    contentSystem: "Tamrel",
    contentFriendlyName: "Call assistant",
  };
  // The page name comes from the query, with "accountPage" when it is absent.
  return {
    data: {
      title: say("Call assistant", "Asistente de llamadas"),
      subtitle: subtitles[assistant.state],
      icon: iconUrl(call, "assistant"),
      pageName: call.query.pageName ?? "accountPage",
    },
    analytics: {
      linkClick: {
        ...press("Call assistant"),
        ...report,
        componentName: "PERSONAL_ASSISTANT_CARD_ENTRY_POINT",
      },
    },
  };
};

export default card;
