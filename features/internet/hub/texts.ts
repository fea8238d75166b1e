/*
 * Registers the hub's wording in English and Spanish and exports the function that looks it up.
 * The English table sets the shape that the Spanish one is checked against.
 */
import { registerTexts } from "@quarvel/core/i18n";

const en = {
  internetHub: {
    changePlan: "Change plan",
    cancelService: "Cancel service",
    noAccount: "No internet account is chosen",
    chooseAccount: "Go back and choose one of your internet services.",
    feedNotLoaded: "Costs and help didn't load.",
    tryAgain: "Try again",
    seeCost: "See cost details",
    total: "Total",
    suspensionSet: "Your suspension is set",
    suspensionComing: "It can take a while to show.",
  },
};

/**
 * The type holds the keys and leaves each value a plain string, so a key that is missing here
 * fails the type check.
 */
const es: typeof en = {
  internetHub: {
    changePlan: "Cambiar de plan",
    cancelService: "Cancelar el servicio",
    noAccount: "No hay una cuenta de internet elegida",
    chooseAccount: "Regresa y elige uno de tus servicios de internet.",
    feedNotLoaded: "No se cargaron los costos ni la ayuda.",
    tryAgain: "Intentar de nuevo",
    seeCost: "Ver los detalles del costo",
    total: "Total",
    suspensionSet: "Tu suspensión está programada",
    suspensionComing: "Puede tardar un poco en aparecer.",
  },
};

export const text = registerTexts({ en, es });
