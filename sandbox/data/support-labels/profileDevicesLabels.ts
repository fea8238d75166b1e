/*
 * Provides the messages for profiles and their devices in both languages, along with the choices
 * for how long to pause. Those choices come from `PAUSE_DURATIONS`, picked by language, so a
 * change to them is made there and not here.
 */
import { PAUSE_DURATIONS } from "../household/pauseDurations";
import type { LabelSet } from "../support/labelSet";

export default {
  en: {
    hmmSomethingWrong: "Hmm, something went wrong",
    pleaseTryAgainMoments: "Please try again in a few moments.",
    profileNameAlreadyExists: "A profile with this name already exists.",
    pauseDurationOptions: PAUSE_DURATIONS.en,
    somethingWrongOurEnd: "Something went wrong on our end",
    pleaseTryAgainLater: "Please try again later.",
  },
  es: {
    hmmSomethingWrong: "Vaya, algo salió mal",
    pleaseTryAgainMoments: "Inténtalo de nuevo en unos momentos.",
    profileNameAlreadyExists: "Ya existe un perfil con este nombre.",
    pauseDurationOptions: PAUSE_DURATIONS.es,
    somethingWrongOurEnd: "Algo salió mal de nuestro lado",
    pleaseTryAgainLater: "Inténtalo de nuevo más tarde.",
  },
} satisfies LabelSet<"profileDevicesLabels">;
