import { registerTexts } from "@quarvel/core/i18n";

const en = {
  equipmentReturn: {
    notLoaded: "We couldn't load your equipment",
    notReturned: "Your return wasn't submitted",
    notCancelled: "Your service wasn't canceled",
    tryAgain: "Swipe to try again.",
    unanswered: "We didn't get an answer",
    checkFirst: "It may have worked. Check your home's equipment before you try again.",
  },
};

const es: typeof en = {
  equipmentReturn: {
    notLoaded: "No pudimos cargar tus equipos",
    notReturned: "Tu devolución no se envió",
    notCancelled: "Tu servicio no se canceló",
    tryAgain: "Desliza para intentarlo de nuevo.",
    unanswered: "No recibimos respuesta",
    checkFirst: "Puede que haya funcionado. Revisa los equipos de tu hogar antes de intentarlo de nuevo.",
  },
};

export const text = registerTexts({ en, es });
