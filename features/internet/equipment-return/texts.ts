/*
 * Holds the English and Spanish words of the return screens and registers them when the module
 * loads. Single lines are read through `text` by dotted key, while ownPages fetches the whole
 * `pages` branch as one object. That branch has the shape of the service's return information, so
 * its wording can be read with the same property names as an answer's.
 */
import { registerTexts, translate } from "@quarvel/core/i18n";
import type { ReturnEquipmentInfo } from "./returnEquipment";

/**
 * The keys notReturned and notCancelled are put together at run time in useSubmitReturn, so a
 * search for the full dotted key doesn't find their use. The screen tests look for these English
 * words, and both swipe labels must begin with "Swipe to" for their helper.
 */
const en = {
  equipmentReturn: {
    notLoaded: "We couldn't load your equipment",
    notReturned: "Your return wasn't submitted",
    notCancelled: "Your extender service wasn't canceled",
    tryAgain: "Swipe to try again.",
    unanswered: "We didn't get an answer",
    checkFirst: "It may have worked. Check your home's equipment before you try again.",
    extender: "Extender",
    pages: {
      getStarted: {
        header: { title: "Return equipment" },
        returnOption: { title: "Return an extender" },
        cancelOption: {
          title: "Cancel extender service",
          description: "Your internet service stays as it is.",
        },
        nothingLeft: { title: "Nothing to return" },
      },
      createReturn: {
        simpleReturn: { header: { title: "Returning is simple" }, continueLabel: "Continue" },
        returnEquipment: {
          header: { title: "Review your return" },
          chooseFirst: "Choose an extender first.",
          swipeLabel: "Swipe to submit",
          submittingLabel: "Submitting…",
        },
      },
      cancelEWCSReview: {
        header: { title: "Cancel extender service" },
        swipeLabel: "Swipe to cancel",
        submittingLabel: "Submitting…",
      },
      confirmation: { title: "Your return is set", doneLabel: "Done" },
      cancelEWCSConfirmation: { title: "Your extender service is canceled", doneLabel: "Done" },
    },
  },
};

/**
 * The type makes a missing or misspelled Spanish key a compile error. The values of `en` are typed
 * as plain strings, so the wording itself is free to differ.
 */
const es: typeof en = {
  equipmentReturn: {
    notLoaded: "No pudimos cargar tus equipos",
    notReturned: "Tu devolución no se envió",
    notCancelled: "No se canceló tu servicio de extensores",
    tryAgain: "Desliza para intentarlo de nuevo.",
    unanswered: "No recibimos respuesta",
    checkFirst: "Puede que haya funcionado. Revisa los equipos de tu hogar antes de intentarlo de nuevo.",
    extender: "Extensor",
    pages: {
      getStarted: {
        header: { title: "Devolver equipos" },
        returnOption: { title: "Devolver un extensor" },
        cancelOption: {
          title: "Cancelar el servicio de extensores",
          description: "Tu servicio de internet no cambia.",
        },
        nothingLeft: { title: "Nada que devolver" },
      },
      createReturn: {
        simpleReturn: { header: { title: "Devolverlo es fácil" }, continueLabel: "Continuar" },
        returnEquipment: {
          header: { title: "Revisa tu devolución" },
          chooseFirst: "Primero elige un extensor.",
          swipeLabel: "Desliza para enviar",
          submittingLabel: "Enviando…",
        },
      },
      cancelEWCSReview: {
        header: { title: "Cancelar el servicio de extensores" },
        swipeLabel: "Desliza para cancelar",
        submittingLabel: "Enviando…",
      },
      confirmation: { title: "Tu devolución está registrada", doneLabel: "Listo" },
      cancelEWCSConfirmation: { title: "Se canceló tu servicio de extensores", doneLabel: "Listo" },
    },
  },
};

export const text = registerTexts({ en, es });

/**
 * A function, so the words are looked up at the time of the call and not once at load. The branch
 * holds wording only; the equipment has to come from the service.
 */
export const ownPages = () => translate<Required<ReturnEquipmentInfo>>("equipmentReturn.pages");
