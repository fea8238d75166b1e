/*
 * Registers the trial dashboard's header and button texts under the same keys in English and
 * Spanish.
 */
import { registerTexts } from "@quarvel/core/i18n";

export const title = registerTexts({
  en: { trialDashboard: { trialHeader: "Quarvel trial", cancelButton: "Cancel", closeButton: "Close" } },
  es: { trialDashboard: { trialHeader: "Quarvel prueba", cancelButton: "Cancelar", closeButton: "Cerrar" } },
});
