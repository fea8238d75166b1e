/*
 * Holds the words of the suspension pages in English and Spanish and registers them for lookup by
 * path. Many of them are a fallback, because the server may send its own titles and texts with an
 * answer. For a whole page, wordsOf lays the words that were sent over the ones here; for a single
 * reason, titleOf does the same with its title. A server that sends few or no words therefore
 * still leaves the pages readable.
 */
import { registerTexts, translate, wordsOver } from "@quarvel/core/i18n";
import type { Reason } from "./suspension";

/**
 * The keys are part of the contract with other code. Those under "reasons" equal the values of
 * ReasonCodeId, because titleOf builds its path from the id. Groups such as "overdue" and
 * "refused" use the field names of the server's answers, so that wordsOf can lay one over the
 * other; a renamed field would lose its fallback. Names in single braces, such as {count}, are
 * filled in by the caller, while [[balanceQuantity]] is replaced later by overdueHtml and has to
 * stay as written, in both languages.
 */
const en = {
  suspension: {
    cancel: "Cancel",
    close: "Close",
    back: "Back",
    continue: "Continue",
    done: "Done",
    tryAgain: "Try again",
    balanceNotChecked: "We couldn't check your account. Please try again.",
    notStarted: "We can't suspend your service right now",
    notStartedHelp: "Try again in a moment, or contact us and we'll set it up with you.",
    notLoaded: "We couldn't check your request",
    notSubmitted: "Your suspension wasn't submitted",
    notSubmittedHelp: "Try again, or contact us and we'll set it up with you.",
    unanswered: "Your suspension may have been submitted",
    unansweredHelp:
      "We didn't get an answer. Check your internet service before you try again, or contact us.",
    submitting: "Submitting your suspension",
    needHelp: "Need help?",
    chat: "Chat with us",
    call: "Call us",
    makePayment: "Make a payment",
    startsOn: "Suspension starts",
    restoresOn: "Service comes back",
    days: "{count} days",
    until: "From today until {date}",
    account: "Account",
    address: "Address",
    reason: "Reason",
    fee: "One-time fee",
    confirmationNumber: "Confirmation number",
    changeDates: "Change dates",
    submit: "Suspend service",
    terms: "Suspension terms",
    agreementText: "I agree to suspend my service on these days.",
    agreementWithFee: "I agree to suspend my service on these days, and to the fee of {fee}.",
    confirmed: {
      title: "Your suspension is set",
      addToCalendarLabel: "Add to calendar",
      addToCalendarTitle: "Quarvel internet suspended",
    },
    dates: { datesTitle: "How long will you be away?" },
    reasons: { Vacation: "Vacation", Military: "Military service", Disaster: "Natural disaster" },
    overdue: {
      headerText: "Pay your past-due balance first",
      subTitle: "Once it's paid, you can suspend your service.",
      overdueAmountSubtitle: "<p>Past due: <b>[[balanceQuantity]]</b></p>",
    },
    nonSelfService: {
      headerText: "Let's set this up together",
      subTitle: "This suspension needs one of our agents.",
    },
    refused: {
      headerText: "Give us a call",
      subTitle: "This account can't be suspended right now. We'll go through your options with you.",
    },
  },
};

/**
 * Typed after the English texts, so a key that is missing or misspelt here fails to compile. The
 * type doesn't look inside the strings: a placeholder such as {date} or {fee} that is lost in
 * translation goes unnoticed until the page is shown.
 */
const es: typeof en = {
  suspension: {
    cancel: "Cancelar",
    close: "Cerrar",
    back: "Atrás",
    continue: "Continuar",
    done: "Listo",
    tryAgain: "Intentar de nuevo",
    balanceNotChecked: "No pudimos revisar tu cuenta. Inténtalo de nuevo.",
    notStarted: "No podemos suspender tu servicio ahora",
    notStartedHelp: "Inténtalo en un momento, o contáctanos y lo hacemos contigo.",
    notLoaded: "No pudimos revisar tu solicitud",
    notSubmitted: "Tu suspensión no se envió",
    notSubmittedHelp: "Inténtalo de nuevo, o contáctanos y lo hacemos contigo.",
    unanswered: "Puede que tu suspensión se haya enviado",
    unansweredHelp:
      "No recibimos respuesta. Revisa tu servicio de internet antes de intentarlo de nuevo, o contáctanos.",
    submitting: "Enviando tu suspensión",
    needHelp: "¿Necesitas ayuda?",
    chat: "Chatea con nosotros",
    call: "Llámanos",
    makePayment: "Hacer un pago",
    startsOn: "Inicio de la suspensión",
    restoresOn: "Regreso del servicio",
    days: "{count} días",
    until: "Desde hoy hasta {date}",
    account: "Cuenta",
    address: "Dirección",
    reason: "Motivo",
    fee: "Cargo único",
    confirmationNumber: "Número de confirmación",
    changeDates: "Cambiar las fechas",
    submit: "Suspender el servicio",
    terms: "Términos de la suspensión",
    agreementText: "Acepto suspender mi servicio en estos días.",
    agreementWithFee: "Acepto suspender mi servicio en estos días y pagar el cargo de {fee}.",
    confirmed: {
      title: "Tu suspensión está programada",
      addToCalendarLabel: "Agregar al calendario",
      addToCalendarTitle: "Internet de Quarvel suspendido",
    },
    dates: { datesTitle: "¿Cuánto tiempo estarás fuera?" },
    reasons: { Vacation: "Vacaciones", Military: "Servicio militar", Disaster: "Desastre natural" },
    overdue: {
      headerText: "Primero paga tu saldo vencido",
      subTitle: "Cuando lo pagues, podrás suspender tu servicio.",
      overdueAmountSubtitle: "<p>Saldo vencido: <b>[[balanceQuantity]]</b></p>",
    },
    nonSelfService: {
      headerText: "Hagámoslo juntos",
      subTitle: "Esta suspensión requiere a uno de nuestros agentes.",
    },
    refused: {
      headerText: "Llámanos",
      subTitle: "Esta cuenta no se puede suspender ahora. Revisaremos tus opciones contigo.",
    },
  },
};

/**
 * Both languages have to be passed together, under the same paths. A path names the groups down to
 * the text, as in "suspension.dates.datesTitle".
 */
export const text = registerTexts({ en, es });

/**
 * An empty title counts as missing, since || is used rather than ??. The reason { id: "Military" }
 * gives "Military service" in English, and one with the title "Deployment" keeps it. The reasons
 * that reasonsOf puts in for an empty list have no title, so they depend on this.
 */
export const titleOf = ({ id, title }: Reason) => title || text(`suspension.reasons.${id}`);

/** A page's words: ours, under those that came with the answer. */
export const wordsOf = <Words extends object>(
  page: keyof typeof en.suspension,
  sent: Words | undefined,
): Words => wordsOver(translate<Words>(`suspension.${page}`), sent);
