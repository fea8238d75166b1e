/*
 * Gives the texts and contact details for the support footer, with labels in the caller's
 * language. The chat address is built on the call's own site, while the phone number is the same
 * for everyone.
 */
import type { FooterContent } from "@quarvel/features/home-network/support-cards";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";

export function supportFooter(call: Call): FooterContent {
  const say = speaking(call);
  return {
    eyebrowText: say("Need more help?", "¿Necesitas más ayuda?"),
    chatText: say("Chat with us", "Chatea con nosotros"),
    webChatText: say("Chat on our website", "Chatea en nuestro sitio"),
    chatUrl: `${call.site}/support`,
    findStoreText: say("Find a store", "Buscar una tienda"),
    callText: say("Call us", "Llámanos"),
    customerServiceNumber: "8005550100",
    adb_reporting: { linkPosition: "Footer" },
  };
}
