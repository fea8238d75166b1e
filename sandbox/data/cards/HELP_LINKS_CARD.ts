/*
 * Fills one card template with three links, worded in the caller's language. Each link names its
 * target in its own way: an action type with an app to hand off to, a redirect to the call's site,
 * or a relative href.
 */
import type { TemplateContent } from "@quarvel/features/account-overview/templates";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { redirectTo } from "../overview/wording";

const card: Card = (call) => {
  const say = speaking(call);
  const data: TemplateContent = {
    card_title: { text: say("How can we help?", "¿Cómo podemos ayudarte?") },
    dest_links: [
      {
        label: say("Update my profile", "Actualizar mi perfil"),
        action_type: "profileoverview",
        hand_off_app: "caspery",
      },
      { label: say("Find a store", "Encontrar una tienda"), ...redirectTo(`${call.site}/stores`) },
      { label: say("Tips and tricks", "Consejos y trucos"), href: "support/tips-and-tricks" },
    ],
  };
  return { template: "CardWithImageTemplate", data };
};

export default card;
