/*
 * Builds the wording for buying Velora internet, from the booster offer through the checkout to
 * the confirmation, in the language of the call. The call is handed on to the helpers for the
 * film, the legal footer and the booster, and their results go into one nested object. isUpgrade
 * changes only the replacement card and the pieces of the checkout title; the other texts are the
 * same with or without present internet. The booster's monthly price is read from the shop
 * catalogue instead of being written into the sentences.
 */
import { formatCents } from "@quarvel/core/utils/pure";
import type { WbbLabels } from "@quarvel/features/wbb/feed";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { internetExtras } from "../shop/catalogue/internet";
import { shopPictureUrl } from "../shop/pictures";
import { legalsFooter } from "./legals";
import { boosterFilm } from "./productTexts";

/**
 * Taken out of the catalogue once, when the module loads. The price itself is read from this entry
 * at each call of boosterTexts.
 */
const { veloraBooster } = internetExtras;

/** From the choice of a booster to the confirmation. Whoever has internet there already is told what becomes of it. */
export function purchaseTexts(call: GuestCall, isUpgrade: boolean): WbbLabels {
  const say = speaking(call);
  // The checkout title is given in pieces. For an upgrade they read "Upgrade your", "internet",
  // "at" and "to Velora"; otherwise "Get", "Velora" and "at", with no suffix, because the product
  // is already named in the middle. The film is spread after videoTitle, so a videoTitle of its
  // own would win.
  return {
    upgradeCard: {
      upgradeTitle: say("Velora reaches every room", "Velora llega a cada cuarto"),
      boosterServiceVideo: {
        videoTitle: say(
          "A booster passes the signal on to the next room",
          "Un amplificador pasa la señal a la otra habitación",
        ),
        ...boosterFilm(call),
      },
    },
    serviceReplacementCard: isUpgrade
      ? {
          cardTitle: say("Velora replaces your present internet", "Velora reemplaza tu internet actual"),
          cardSubtitle: say(
            "It works until your gateway arrives, and ends by itself.",
            "Funciona hasta que llegue tu equipo y termina por sí solo.",
          ),
        }
      : undefined,
    boosters: boosterTexts(call),
    missingInfo: {
      title: say("Before we go on", "Antes de seguir"),
      description: say(
        "We need this to tell you about your order.",
        "Lo necesitamos para informarte sobre tu pedido.",
      ),
    },
    checkout: isUpgrade
      ? {
          pageTitle: say("Review your order", "Revisa tu pedido"),
          nonADSLUpgradeTitlePrefix: say("Upgrade your", "Cambia tu"),
          nonADSLUpgradeTitleDefaultInternetType: "internet",
          nonADSLUpgradeTitleAddressPrefix: say("at", "en"),
          nonADSLUpgradeTitleSuffix: say("to Velora", "a Velora"),
        }
      : {
          pageTitle: say("Review your order", "Revisa tu pedido"),
          nonADSLUpgradeTitlePrefix: say("Get", "Recibe"),
          nonADSLUpgradeTitleDefaultInternetType: "Velora",
          nonADSLUpgradeTitleAddressPrefix: say("at", "en"),
        },
    legalsFooter: legalsFooter(call),
    confirmationOrderDetails: {
      header: say("Thank you for your order", "Gracias por tu pedido"),
      emailConfirmation: say("We've sent a confirmation to", "Enviamos la confirmación a"),
    },
    orderConfirmation: {
      upNextContent: {
        serviceSubHeader: say("What happens next", "Qué sigue"),
        serviceDescription: say(
          "Your gateway comes by mail. Plug it in, and you're online: myQuarvel shows you the Wi-Fi password.",
          "Tu equipo llega por correo. Conéctalo y ya tienes internet: myQuarvel te muestra la contraseña del Wi-Fi.",
        ),
        links: [
          {
            iconType: "bell",
            title: say("Know when it arrives", "Entérate cuando llegue"),
            description: say("Choose how we tell you", "Elige cómo avisarte"),
            url: "native://notificationSettings",
          },
          {
            iconType: "phone",
            title: say("Call us", "Llámanos"),
            description: "800.555.0142",
            url: "tel:8005550142",
          },
        ],
      },
    },
  };
}

/**
 * The offer of a booster, with its explanation and its terms. The 21 days and the $80 stand as
 * plain text in both languages, so a change to either has to be made twice. The doubled backslash
 * in titleDescription puts a backslash and an n into the text, not a line break.
 */
function boosterTexts(call: GuestCall): WbbLabels["boosters"] {
  const say = speaking(call);
  // Formatted once, so that both languages quote the same amount. The terms put no currency sign
  // before it, so any sign has to come from formatCents.
  const price = formatCents(veloraBooster.monthlyCents);
  return {
    title: say("Do you need a booster?", "¿Necesitas un amplificador?"),
    informationSheet: {
      title: say("What a booster does", "Qué hace un amplificador"),
      titleDescription: say(
        "It picks up the signal of your gateway and passes it on.\\nPut it halfway between the gateway and the room where your Wi-Fi is weak.",
        "Recibe la señal de tu equipo y la pasa.\\nPonlo a medio camino entre el equipo y el cuarto donde el Wi-Fi es débil.",
      ),
      subtitle: say("You can change your mind", "Puedes cambiar de idea"),
      subtitleDescription: say(
        "Add or cancel it at any time. If you cancel, send it back.",
        "Agrégalo o cancélalo cuando quieras. Si lo cancelas, devuélvelo.",
      ),
    },
    description: say(
      "Carries the signal to the far end of a big home, or through thick walls.",
      "Lleva la señal al fondo de una casa grande o a través de paredes gruesas.",
    ),
    imageUrl: shopPictureUrl(call, "signal"),
    terms: say(
      `${price} a month, with equipment. Send it back within 21 days after you cancel, or we charge $80.`,
      `${price} al mes, con el equipo. Devuélvelo en los 21 días después de cancelar, o cobraremos $80.`,
    ),
    noBooster: say("No booster", "Sin amplificador"),
    helpMeDecide: say("Help me decide", "Ayúdame a decidir"),
  };
}
