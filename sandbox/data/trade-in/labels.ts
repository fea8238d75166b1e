/*
 * Supplies the wording of a trade-in, from choosing brand, model and storage through the questions
 * on the phone's condition to the estimate and its terms. Each text is picked by the call's
 * language as the object is built, and the condition questions are nested inside the rest. Amounts
 * are not filled in here: the texts leave with their double-bracketed marks.
 */
import type { QuestionsAndTips, TradeInLabels } from "@quarvel/features/trade-in/offers";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";

/**
 * The keys name the checks, and the wording under them can change freely. `tips` is a list even
 * where it holds one tip, and `questionSubtitle` may be left out, as `DEACTIVATED` does. That last
 * question asks about a later step, so its tip tells the customer to wait: signing out and erasing
 * come after the new phone works.
 */
const questionsOf = (call: GuestCall): QuestionsAndTips => {
  const say = speaking(call);
  return {
    POWER_ON: {
      question: say("Does it turn on and stay on?", "¿Enciende y se mantiene encendido?"),
      questionSubtitle: say("Without being plugged in.", "Sin estar conectado."),
      tips: [
        say("Charge it for half an hour, then unplug it.", "Cárgalo media hora y desconéctalo."),
        say("It should start and show its home screen.", "Debe encender y mostrar su pantalla de inicio."),
      ],
    },
    LCD_FUNCTIONALITY: {
      question: say("Is the screen whole?", "¿Está entera la pantalla?"),
      questionSubtitle: say("No cracks, lines or dark spots.", "Sin grietas, rayas ni manchas oscuras."),
      tips: [
        say(
          "Look at it with a white picture at full brightness.",
          "Mírala con una imagen blanca y todo el brillo.",
        ),
        say("Small scratches are fine.", "Los rasguños pequeños no importan."),
      ],
    },
    DEACTIVATED: {
      question: say(
        "Can you sign out of it before you send it?",
        "¿Podrás cerrar sesión en él antes de enviarlo?",
      ),
      tips: [
        say(
          "Don't do it yet. Once your new phone works, sign out in the old one's settings, then erase it.",
          "No lo hagas todavía. Cuando tu teléfono nuevo ya funcione, cierra sesión en los ajustes del anterior y borra su contenido.",
        ),
      ],
    },
  };
};

/** The partner's texts, which come with every card that offers a trade-in. */
export function tradeInLabelsOf(call: GuestCall): TradeInLabels {
  const say = speaking(call);
  // The object is built afresh on each call, and `tradeInCardData` relies on that: it deletes a
  // label from the one it gets, which in a shared constant would stay missing for later cards. The
  // marks are translated along with the text, as `[[value]]` and `[[valor]]` or `[[months]]` and
  // `[[meses]]`, so whatever fills them can't count on the English names. The two condition
  // buttons answer the questions as a whole, hence "all of it" and "not all".
  return {
    tradeInADevice: say("Trade in a [[phone]]", "Canjear un [[teléfono]]"),
    estimatedTradeInValue: say("Estimated value [[$]][[value]]", "Valor estimado [[$]][[valor]]"),
    estimatedGiftCardValue: say("Reward card of [[$]][[value]]", "Tarjeta de regalo de [[$]][[valor]]"),
    currency: "$",
    tradeInCreditLegalText: say(
      "[[$]][[value]] in bill credits over [[months]] months.",
      "[[$]][[valor]] en créditos durante [[meses]] meses.",
    ),
    tradeInRewardCardLegalText: say(
      "[[$]][[value]] on a reward card, sent once we have your phone.",
      "[[$]][[valor]] en una tarjeta de regalo cuando recibamos tu teléfono.",
    ),
    tradeInDetailsTitle: say("Trade-in details", "Detalles del canje"),
    accessibilityHintText: say("Opens the full terms", "Abre las condiciones"),

    selectABrand: say("What brand is your phone?", "¿De qué marca es tu teléfono?"),
    selectAModel: say("Which one is it?", "¿Cuál es?"),
    selectCapacity: say("How much storage does it have?", "¿Cuánto almacenamiento tiene?"),
    notEligiblePhone: say("We take no phones of other brands.", "No aceptamos teléfonos de otras marcas."),
    notEligiblePhoneModel: say("We take no other models.", "No aceptamos otros modelos."),

    deviceConditionYesBtnText: say("Yes, all of it", "Sí, todo"),
    deviceConditionNoBtnText: say("No, not all", "No, no todo"),
    checkDeviceQuestionsAndTips: questionsOf(call),
    deviceConditionsTipsLink: say("See how to check it", "Mira cómo revisarlo"),

    deviceConditionsEstimatedTradeInValue: say("Estimated trade-in value", "Valor estimado de tu equipo"),
    deviceConditionsEstimatedGiftCardInValue: say("Estimated reward card", "Tarjeta de regalo estimada"),
    infoBlockPromotional: say("You get a reward card", "Recibes una tarjeta de regalo"),
    infoBlockPromotionalDescription: say(
      "It comes by mail once we have your phone.",
      "Llega por correo cuando recibamos tu teléfono.",
    ),
    infoBlockCreditBill: say("You get credits on your bill", "Recibes créditos en tu factura"),
    deviceConditionError: {
      title: say("No price yet", "Aún sin precio"),
      message: say("Our trade-in partner didn't answer.", "Nuestro socio de canjes no respondió."),
      tryAgainCtaText: say("Try again", "Intentar de nuevo"),
    },
    doneBtnText: say("Done", "Listo"),
  };
}
