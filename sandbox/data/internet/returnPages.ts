/*
 * Prepares the texts, pictures and analytics for every step of returning extenders or cancelling
 * the extender service. Everything is built in one pass from the call and the home, and nothing is
 * changed in either. Two separate facts decide which steps exist: whether the home has extenders,
 * and whether its coverage is active. Wording that several steps need is made once near the top
 * and reused, so an edit there shows in each of them.
 */
import type { ReturnEquipmentInfo } from "@quarvel/features/internet/equipment-return";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { Home } from "../household/model";
import { pageReport } from "../services/reports";
import { DASHBOARD_PATH } from "./dashboard";
import { addressOf, clicked, coverageOf, helpOptions } from "./home";
import { internetPictureUrl } from "./pictures";

/**
 * Kept without a leading slash, because clicked puts it straight after a slash of its own.
 */
const PATH = "support/internet/returnequipment";

/**
 * Takes only the page-load part of the report and wraps it in data, the shape used by the steps
 * below. The path is the step's own ending, so getstarted is reported under the return path.
 */
const shown = (name: string, path: string) => ({
  pageLoad: { data: pageReport(name, `${PATH}/${path}`).pageLoad },
});
/**
 * Swipes are wrapped in data as well, whereas closeX and backClick pass the link click bare. Each
 * swipe reports the common path, so the name alone tells the two apart.
 */
const swiped = (name: string) => ({ data: clicked(name, PATH).analytics.linkClick });

export function returnPages(call: Call, home: Home): ReturnEquipmentInfo {
  const say = speaking(call);
  const picture = internetPictureUrl(call, "parcel");
  // Light and dark mode get the same picture.
  const header = (title: string, description: string) => ({
    title,
    description,
    imageUrlLightMode: picture,
    imageUrlDarkMode: picture,
  });
  // Decides three things: whether a return can be started, whether the cancel review mentions the
  // deadline, and whether the cancel confirmation tells where to drop things off.
  const hasExtenders = home.extenders.length > 0;
  const { city, state, zip } = addressOf(call, home) ?? {};
  const submittingLabel = say("Submitting…", "Enviando…");
  // Appears as the last instruction of a return, as a note in the cancel review and as the next
  // step after confirming. The 21 days are written out in both languages and have to be changed
  // together.
  const deadline = {
    title: say("Drop it off within 21 days", "Entrégalo en 21 días"),
    description: say(
      "Bring each extender and its power cord. The store packs it for you.",
      "Lleva cada extensor y su cable. La tienda lo empaca por ti.",
    ),
  };
  // Shared by the return review and the cancel review.
  const subnote = say(
    "Equipment that isn't returned in time is charged to your bill.",
    "Los equipos que no se devuelvan a tiempo se cobran en tu factura.",
  );
  const ending = { help: helpOptions(call), doneLabel: say("Done", "Listo") };
  // Kept as one object so that it can be spread in or left out whole. The return confirmation
  // always has it; the cancel confirmation spreads false when there are no extenders, which adds
  // no fields.
  const dropOff = {
    upNext: { heading: say("Up next", "Lo que sigue"), ...deadline },
    location: {
      name: say("Directions to the nearest store", "Cómo llegar a la tienda más cercana"),
      address: `200 Market Street #4, ${city}, ${state} ${zip}`,
    },
  };

  // createReturn follows the extenders and cancelEWCSReview follows the coverage, so either can be
  // undefined without the other. A home that has sent back its extenders but still pays for
  // coverage gets no return steps, yet can cancel, with a single note and no drop-off. The
  // getStarted texts and both confirmations are present in every case, including the nothingLeft
  // message, so their presence says nothing about what the home may do.
  return {
    equipment: home.extenders.map(({ name, model, serialNo }) => ({
      icon: model,
      serial: serialNo,
      name,
      description: say(`Serial number ${serialNo}`, `Número de serie ${serialNo}`),
      imageUrl: internetPictureUrl(call, "extender"),
    })),
    getStarted: {
      header: header(
        say("Return equipment", "Devolver equipos"),
        say(
          "Returns are free. What would you like to do?",
          "Las devoluciones son gratis. ¿Qué quieres hacer?",
        ),
      ),
      returnOption: {
        title: say("Return an extender", "Devolver un extensor"),
        description: say("Send back one that you don't use.", "Devuelve uno que no uses."),
      },
      cancelOption: {
        title: say("Cancel extender service", "Cancelar el servicio de extensores"),
        description: say("Your internet service stays as it is.", "Tu servicio de internet no cambia."),
      },
      nothingLeft: {
        title: say("Nothing to return", "Nada que devolver"),
        description: say("This home has no extenders.", "Este hogar no tiene extensores."),
      },
      analytics: shown("Return Equipment", "getstarted"),
    },
    createReturn: hasExtenders
      ? {
          simpleReturn: {
            header: header(
              say("Returning is simple", "Devolverlo es fácil"),
              say("You don't need a box or a label.", "No necesitas caja ni etiqueta."),
            ),
            instructions: [
              {
                title: say("Tell us which extenders", "Dinos qué extensores"),
                description: say("We take them off your network.", "Los quitamos de tu red."),
              },
              {
                title: say("Unplug them", "Desenchúfalos"),
                description: say(
                  "Their devices move to your gateway.",
                  "Sus equipos pasan a tu puerta de enlace.",
                ),
              },
              deadline,
            ],
            continueLabel: say("Continue", "Continuar"),
            analytics: shown("Simple Return", "simplereturn"),
          },
          returnEquipment: {
            header: {
              title: say("Review your return", "Revisa tu devolución"),
              description: say(
                "Choose the extenders to send back.",
                "Elige los extensores que vas a devolver.",
              ),
            },
            chooseFirst: say("Choose an extender first.", "Primero elige un extensor."),
            subnote,
            swipeLabel: say("Swipe to submit", "Desliza para enviar"),
            submittingLabel,
            analytics: {
              ...shown("Return Review", "review"),
              backClick: clicked("Back_Arrow", `${PATH}/getstarted`).analytics.linkClick,
            },
          },
        }
      : undefined,
    cancelEWCSReview: coverageOf(call, home).isActive
      ? {
          header: {
            title: say("Cancel extender service", "Cancelar el servicio de extensores"),
            description: say("Your internet service stays as it is.", "Tu servicio de internet no cambia."),
          },
          notes: [
            {
              title: say("Your Wi-Fi may not reach as far", "Tu Wi-Fi podría tener menos alcance"),
              description: say(
                "Rooms far from the gateway can lose their signal.",
                "Las habitaciones alejadas de la puerta de enlace pueden perder la señal.",
              ),
            },
            ...(hasExtenders ? [deadline] : []),
          ],
          subnote,
          swipeLabel: say("Swipe to cancel", "Desliza para cancelar"),
          submittingLabel,
          analytics: shown("Cancel Coverage Review", "cancelservice"),
        }
      : undefined,
    confirmation: {
      title: say("Your return is set", "Tu devolución está registrada"),
      description: say("We've taken this equipment off your network.", "Quitamos estos equipos de tu red."),
      ...dropOff,
      ...ending,
      analytics: shown("Return Confirmation", "confirmation"),
    },
    cancelEWCSConfirmation: {
      title: say("Your extender service is canceled", "Se canceló tu servicio de extensores"),
      description: say("You won't be charged for it again.", "No volveremos a cobrártelo."),
      ...(hasExtenders && dropOff),
      ...ending,
      analytics: shown("Cancel Coverage Confirmation", "cancelconfirmation"),
    },
    analytics: {
      closeX: clicked("Close_X", DASHBOARD_PATH).analytics.linkClick,
      swipeSubmit: swiped("Swipe to submit"),
      swipeEWCSCancel: swiped("Swipe to cancel"),
    },
  };
}
