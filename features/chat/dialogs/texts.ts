/*
 * Registers the English and Spanish texts of the chat's dialogs and exports the lookup for them.
 */
import { registerTexts } from "@quarvel/core/i18n";

const en = { chatDialogs: { chooseDay: "Choose a day", chooseTime: "Choose a time", confirm: "Confirm" } };
const es: typeof en = {
  chatDialogs: { chooseDay: "Elige un día", chooseTime: "Elige un horario", confirm: "Confirmar" },
};

export const text = registerTexts({ en, es });
