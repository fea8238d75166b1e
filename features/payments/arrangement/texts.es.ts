/*
 * Holds the Spanish wording of the pay-later flow, key for key like the English table. The import
 * is for its type only, so loading this table does not load the English one.
 */
import type { en } from "./texts.en";

/**
 * The annotation demands the same keys but leaves the wording free, because the values of en are
 * typed as plain strings. It cannot notice a lost [[X]] or a changed URL, so those need care by
 * hand.
 */
export const es: typeof en = {
  paymentArrangement: {
    title: "Pagar después",
    dateTitle: "¿Cuándo puedes pagar?",
    dateSubHeading: "Dinos el día y programaremos tu pago para esa fecha.",
    dateDisclosure: "Aún puede aplicarse un cargo por demora.",
    inputFieldText: "Fecha (MM/DD/AAAA)",
    fieldRequiredText: "Ingresa una fecha.",
    invalidDateText: "Ingresa una fecha real como MM/DD/AAAA.",
    selectDateText: "Ingresa una fecha posterior a hoy.",
    supportText: "¿No puedes pagar todo de una vez?",
    arrangeFooterCTA: "Ver más opciones",
    moreOptionsCtaUrl: "/acctmgmt/billandpay?ban=[ban]",
    continueCTA: "Continuar",

    arrangeHeaderText: "Esa fecha es muy tarde",
    arrangePrimarySubText: "No podemos programar tu pago para el [[X]].",
    chooseByText: "Elige un día hasta el [[X]].",
    confirmPaymentDate: "Usar esta fecha",

    approvedHeaderText: "Esa fecha está bien",
    afterDueText:
      "Esta fecha es posterior al vencimiento. Confírmala y luego desliza para programar tu pago.",
    byDueText: "Confírmala y luego desliza para programar tu pago.",
    confirmCTA: "Confirmar fecha",

    leaveTitle: "¿Salir sin esta fecha?",
    leaveBody: "Tu fecha de pago aún no se guardó.",
    leaveCTA: "Salir",
    stayCTA: "Quedarme",
  },
};
