/*
 * Carries a customer through suspending home internet: choosing a reason, reviewing the terms,
 * recording the hold and confirming it. The page functions only read the account and return texts
 * in the customer's language; suspend alone changes data, adding a fee to the ledger and setting
 * the hold. canBeSuspended is the common test for whether the review may be shown. The fee and the
 * length limits are constants here, so that what the pages say agrees with what is charged and
 * sent.
 */
import type {
  ReasonCodeList,
  SuspensionConfirmation,
  SuspensionEligibility,
} from "@quarvel/features/internet/suspension";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { World } from "../../frame/world";
import type { Account } from "../customers";
import { ledgerOf } from "../ledger/ledger";
import { linkClick, pageReport } from "../services/reports";
import { CARE_NUMBER } from "../support/visitWords";

/**
 * Sent whole to the app as limits. minDays and maxDays are also written into the dates subtitle,
 * so changing them here keeps text and limits in step.
 */
const LIMITS = { latestStart: 30, minDays: 30, maxDays: 180 };
/**
 * Whole dollars, as the review page reports it. The ledger counts in cents, so suspend multiplies
 * by 100 and books 700.
 */
const FEE_DOLLARS = 7;

/**
 * Puts Suspend before the name: Review is reported as Suspend Review. Names given to pressed stay
 * as they are.
 */
const shown = (name: string, path: string) =>
  pageReport(`Suspend ${name}`, `services/internet/suspend/${path}`).pageLoad;
const pressed = (name: string, path: string) =>
  linkClick(name, `/myquarvelapp/virtual/services/internet/suspend/${path}`);

export function reasonCodeList(call: Call): ReasonCodeList {
  const say = speaking(call);
  // Only this one refusal takes self-service away from the vacation and disaster reasons. Any
  // other refusal leaves them marked as self-service here and takes effect in eligibility instead.
  const isSelfService = call.account.holdRefusal !== "notSelfService";
  const { minDays, maxDays } = LIMITS;
  // The overdue, nonSelfService and refused texts are all included whatever the state of the
  // account. The [[balanceQuantity]] marker goes out unfilled. Military service is never
  // self-service, even on an account without a refusal.
  return {
    limits: LIMITS,
    labels: {
      suspendFlowModalTitle: say("Why are you suspending your service?", "¿Por qué suspendes tu servicio?"),
      subTitle: say("You keep your plan and your equipment.", "Conservas tu plan y tus equipos."),
      datesTitle: say("How long will you be away?", "¿Cuánto tiempo estarás fuera?"),
      datesSubTitle: say(
        `A suspension lasts ${minDays} to ${maxDays} days. Your internet comes back by itself.`,
        `Una suspensión dura de ${minDays} a ${maxDays} días. Tu internet regresa automáticamente.`,
      ),
    },
    reasons: [
      {
        id: "Vacation",
        isSelfService,
        title: say("Vacation", "Vacaciones"),
        description: say("Travel, or a season at another home", "Un viaje o una temporada en otra casa"),
      },
      {
        id: "Military",
        isSelfService: false,
        title: say("Military service", "Servicio militar"),
        description: say("Deployment or training away from home", "Despliegue o entrenamiento fuera de casa"),
      },
      {
        id: "Disaster",
        isSelfService,
        title: say("Natural disaster", "Desastre natural"),
        description: say("You can't live in your home for now", "No puedes vivir en tu casa por ahora"),
      },
    ],
    overdue: {
      headerText: say("Pay your past-due balance first", "Primero paga tu saldo vencido"),
      subTitle: say(
        "Once it's paid, you can suspend your service.",
        "Cuando lo pagues, podrás suspender tu servicio.",
      ),
      overdueAmountSubtitle: say(
        "<p>Past due: <b>[[balanceQuantity]]</b></p>",
        "<p>Saldo vencido: <b>[[balanceQuantity]]</b></p>",
      ),
    },
    nonSelfService: {
      headerText: say("Let's set this up together", "Hagámoslo juntos"),
      subTitle: say(
        "This suspension needs one of our agents. It takes about five minutes.",
        "Esta suspensión requiere a uno de nuestros agentes. Toma unos cinco minutos.",
      ),
    },
    refused: {
      headerText: say("Give us a call", "Llámanos"),
      subTitle: say(
        "This account can't be suspended right now. We'll go through your options with you.",
        "Esta cuenta no se puede suspender ahora. Revisaremos tus opciones contigo.",
      ),
    },
    phoneNumber: CARE_NUMBER,
    analytics: {
      pageLoad: shown("Reason", "reason"),
      contactSupportPageLoadAnalytics: shown("Contact Support", "contact"),
    },
  };
}

/**
 * Any refusal blocks the suspension, notSelfService included, and so does any status but active.
 */
export const canBeSuspended = ({ account }: Call) => account.status === "active" && !account.holdRefusal;

/** There is no monthly charge for that time, but a fee on the next bill. */
export function suspend(world: World, account: Account, hold: Account["hold"]) {
  // Checks nothing itself, so canBeSuspended has to be asked beforehand. Every call adds another
  // fee, so it must run once per suspension. The fee joins the unbilled entries, which is how it
  // reaches the next bill.
  ledgerOf(world, account).unbilled.push({
    group: "oneTime",
    name: { en: "Suspension fee", es: "Cargo por suspensión" },
    cents: FEE_DOLLARS * 100,
  });
  // Replaces whatever hold the account had. The status is left alone.
  account.hold = hold;
}

export function eligibility(call: Call): SuspensionEligibility {
  const say = speaking(call);
  // A refused account gets the bare flag, with no fee, terms or texts, so the flag has to be read
  // before anything else in the answer.
  if (!canBeSuspended(call)) return { suspendRestoreEligibility: false };
  // The amount is sent only as suspensionFee, in dollars; the texts speak of the fee without
  // naming a figure, so they need no edit when it changes.
  return {
    suspendRestoreEligibility: true,
    suspensionFee: FEE_DOLLARS,
    title: say("Review your suspension", "Revisa tu suspensión"),
    subTitle: say("Nothing changes until you submit.", "Nada cambia hasta que la envíes."),
    information: say(
      "Cameras and alarms that use your Wi-Fi will be offline too.",
      "Las cámaras y alarmas que usan tu Wi-Fi también quedarán sin conexión.",
    ),
    closingText: say(
      "The fee goes on your next bill. The suspension terms apply.",
      "El cargo irá en tu próxima factura. Aplican los términos de la suspensión.",
    ),
    agreementText: say(
      "I agree to the suspension terms and the fee.",
      "Acepto los términos de la suspensión y el cargo.",
    ),
    terms: {
      title: say("Suspension terms", "Términos de la suspensión"),
      paragraphs: [
        say(
          "While your service is suspended, you have no internet and pay no monthly charge for it.",
          "Mientras tu servicio esté suspendido, no tendrás internet ni pagarás su cargo mensual.",
        ),
        say(
          "Service and billing resume on the day you chose, or earlier if you ask us.",
          "El servicio y la facturación se reanudan el día que elegiste, o antes si nos lo pides.",
        ),
        say(
          "The one-time fee isn't refunded once the suspension has begun.",
          "El cargo único no se reembolsa una vez iniciada la suspensión.",
        ),
      ],
    },
    analytics: {
      pageLoad: shown("Review", "review"),
      termsAndConditionsLinkClickAnalytics: pressed("Suspension terms", "terms"),
      termsAndConditionsPageLoadAnalytics: shown("Terms", "terms"),
      submitLinkClickAnalytics: pressed("Suspend service", "confirmation"),
    },
  };
}

export function suspensionConfirmation(call: Call): SuspensionConfirmation {
  const say = speaking(call);
  // The confirmation number is made from the last six characters of the account number: 123456789
  // gives SU456789. It is not stored and not unique to one suspension, since the same account gets
  // the same number each time.
  return {
    title: say("Your suspension is set", "Tu suspensión está programada"),
    subTitle: say("Your internet comes back by itself.", "Tu internet regresará automáticamente."),
    confirmationNumber: `SU${call.account.ban.slice(-6)}`,
    furtherInformationHeading: say("Keep track of it", "Para no olvidarlo"),
    addToCalendarLabel: say("Add to calendar", "Agregar al calendario"),
    addToCalendarTitle: say("Quarvel internet suspended", "Internet de Quarvel suspendido"),
    addToCalendarNotes: say(
      "Your internet comes back on the last day.",
      "Tu internet regresa el último día.",
    ),
    notesHeading: say("Important notes", "Notas importantes"),
    notes: say(
      "Leave your gateway plugged in, so that it reconnects on time.",
      "Deja tu puerta de enlace enchufada para que se reconecte a tiempo.",
    ),
    analytics: {
      pageLoad: shown("Confirmation", "confirmation"),
      addToCalendarLinkClickAnalytics: pressed("Add to calendar", "calendar"),
    },
  };
}
