/*
 * Returns one fixed promise about outages, in the language of the call. It reads nothing from the
 * account here, and the superscript is the same in both languages.
 */
import type { QuarvelGuaranteeData } from "@quarvel/features/network-health";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";

const card: Card = (call) => {
  const say = speaking(call);
  const data: QuarvelGuaranteeData = {
    heading: say("Quarvel Guarantee", "Garantía Quarvel"),
    superscript: "SM",
    subHeading: say("You can count on your connection", "Puedes contar con tu conexión"),
    content: say(
      "If an outage on our side keeps you offline, we credit your account. You don't have to ask.",
      "Si una interrupción nuestra te deja sin servicio, abonamos un crédito a tu cuenta. No tienes que pedirlo.",
    ),
  };
  return { data };
};

export default card;
