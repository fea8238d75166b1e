/*
 * Registers the English and Spanish screen titles, and exports what registerTexts returns.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { messageCenterTitles: { Messages: "Messages", MessageDetails: "Message" } },
  es: { messageCenterTitles: { Messages: "Mensajes", MessageDetails: "Mensaje" } },
});
