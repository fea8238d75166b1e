/*
 * Spanish words for the overview templates, under the same keys as the English ones. The type is
 * taken from the English object, so a key that is missing here fails the type check, though a
 * misspelt slot such as {{active}} does not.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  overviewTemplates: {
    promoLabel: "Promoción {{page}} de {{count}}.",
    infoLinkAccessibilityLabel: "Mostrar las cuentas afectadas",
    gotIt: "Entendido",
    share: "⇧ Compartir",
    shareTitle: "Información de depuración",
    shareTraceId: "⇪ Compartir ID de rastreo de Brenlow",
    traceIdTitle: "ID de rastreo de Brenlow",
    debugDetails: "Detalles de depuración",
    callBlocking: "Bloqueo de llamadas",
    deviceProtection: "Seguridad del equipo",
    activeOn: "Activo en {{active}} de {{total}}",
    allActive: "Activo en todos",
    manageSecurity: "Administrar seguridad",
    device: "Tu equipo",
    seeUpgradeOptions: "Ver tus opciones",
    needsAttention: "Requiere atención",
  },
};
