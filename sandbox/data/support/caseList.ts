/*
 * Turns the stored cases into what the app's case list shows, in the language of the call.
 * caseListAnswer walks the customer's cases, and entryOf builds each entry from the activities
 * that the clock has reached, with statusOf adding the state. Nothing is stored here: state, dates
 * and activities are worked out again on each call, so an entry changes as time passes. Days are
 * formatted in UTC, which keeps a day like "2027-07-16" from slipping to the day before.
 */
import { ActivityTemplate } from "@quarvel/features/support/case-names";
import type { CaseListAnswer, SupportCase } from "@quarvel/features/support/state";
import { dayOfMoment } from "../../frame/clock";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { Case } from "./caseModel";
import { caseState, casesOf, isAtMessageLimit, pastActivities } from "./cases";
import { CARE_NUMBERS } from "./moreHelp";

/**
 * Sent to the app as uploadFileSize in the page labels.
 */
export const UPLOAD_LIMIT_KB = 5000;

/**
 * Needs an entry for each kind of CaseActivity, as entryOf looks the template up by kind.
 */
const TEMPLATES = {
  customerNote: ActivityTemplate.CUSTOMER_RESPONSE,
  agentAnswer: ActivityTemplate.AGENT_RESPONSE,
  infoNeeded: ActivityTemplate.INFO_NEEDED,
};

/** "Jul 16, 2027", of a day like "2027-07-16" or of a moment. */
export const dayText = (call: Call, day: string | number) =>
  new Date(typeof day === "string" ? day : dayOfMoment(call, day)).toLocaleDateString(`${call.language}-US`, {
    dateStyle: "medium",
    timeZone: "UTC",
  });

/**
 * Builds the wording of the three states and picks one. The keys must match what caseState
 * returns, so a new state there needs an entry here.
 */
function statusOf(
  call: Call,
  found: Case,
): Pick<SupportCase, "status" | "statusLabel" | "statusDescription"> {
  const say = speaking(call);
  const statuses = {
    waitsForCustomer: {
      status: "actionRequired",
      statusLabel: say("Action required", "Acción necesaria"),
      statusDescription: say(
        "We need something from you to go on.",
        "Necesitamos algo de ti para continuar.",
      ),
    },
    open: {
      status: "open",
      statusLabel: say("In progress", "En curso"),
      statusDescription: say(
        "We're working on it, and will write to you here.",
        "Estamos trabajando en ello y te escribiremos aquí.",
      ),
    },
    closed: {
      status: "closed",
      statusLabel: say("Closed", "Cerrado"),
      statusDescription: say("This case is resolved.", "Este caso está resuelto."),
    },
  } as const;
  return statuses[caseState(call, found)];
}

/**
 * Builds one entry of the list. The stored case is only read, and the activities are mapped into
 * new objects.
 */
function entryOf(call: Call, found: Case): SupportCase {
  const { caseNumber, openedAt, closedAt } = found;
  const { language } = call;
  const say = speaking(call);
  // An agent's answer that still lies ahead is left out here, so it affects neither the entries
  // nor the date of the last update.
  const past = pastActivities(call, found);
  const isClosed = caseState(call, found) === "closed";
  // Places are counted oldest first, before the list is reversed for display. An entry thus keeps
  // its id when a newer one arrives: the first note of CM2048117 stays CM2048117-1.
  const activities = past.map(({ kind, at, text, fileName }, place) => {
    // The file of an entry shares this id. Its type is taken from the name, so "receipt.pdf" gives
    // "PDF".
    const id = `${caseNumber}-${place + 1}`;
    return {
      id,
      template: TEMPLATES[kind],
      comments: text[language],
      lastModifiedDateString: dayText(call, at),
      files: fileName ? [{ id, fileName, fileType: fileName.split(".").at(-1)?.toUpperCase() }] : undefined,
    };
  });
  // The second date is the closing day, else that of the latest visible activity, else the opening
  // day. A case opened three days ago with a question from yesterday shows yesterday as its last
  // update. Feedback is asked for only while a closed case has no rating, and the activities go
  // out newest first.
  return {
    caseNumber,
    title: found.title[language],
    caseType: found.topic,
    ...statusOf(call, found),
    caseDetails: {
      maxMessageLimitReached: isAtMessageLimit(found),
      showFeedback: isClosed && found.rating === undefined,
      dates: [
        { label: say("Opened", "Abierto"), value: dayText(call, openedAt) },
        {
          label: isClosed ? say("Closed on", "Cerrado el") : say("Last update", "Última novedad"),
          value: dayText(call, closedAt ?? past.at(-1)?.at ?? openedAt),
        },
      ],
      summary: found.summary[language],
      description: found.description?.[language],
      caseInfoDetails: { activities: activities.toReversed() },
    },
  };
}

/**
 * Kept apart so that the same wording can be used outside the case list; caseListAnswer spreads it
 * into its page labels.
 */
export function sendErrorLabels(call: Call) {
  const say = speaking(call);
  return {
    toastErrorHeader: say("That wasn't sent", "No se envió"),
    toastErrorMessage: say("All you entered is still here.", "Todo lo que ingresaste sigue aquí."),
    toastErrorButton: say("Try again", "Intentar de nuevo"),
    toastErrorFinalMessage: say(
      "Something is wrong on our end. Please try later.",
      "Algo falla de nuestro lado. Inténtalo más tarde.",
    ),
  };
}

/**
 * Cases keep the order of casesOf, newest first. The labels travel with the list, so the app gets
 * its texts in the same language as the cases.
 */
export function caseListAnswer(call: Call): CaseListAnswer {
  const say = speaking(call);
  return {
    caseList: casesOf(call).map((found) => entryOf(call, found)),
    pageLabels: {
      summaryHeader: say("Summary", "Resumen"),
      activityHeader: say("Activity", "Actividad"),
      seeAllLabel: say("See all activity", "Ver toda la actividad"),
      agentLabel: say("Quarvel support", "Soporte de Quarvel"),
      customerLabel: say("You", "Tú"),
      replyToAgentLabel: say("Reply to agent", "Responder al agente"),
      messageLabel: say("Your message", "Tu mensaje"),
      sendButtonLabel: say("Send", "Enviar"),
      attachFileLabel: say("Add a file", "Adjuntar"),
      uploadFileLabel: say("Upload a file", "Subir un archivo"),
      uploadFileSize: UPLOAD_LIMIT_KB,
      maxMessageLength: 1000,
      toastMaxMessageHeader: say("This case takes no more messages", "Este caso no admite más mensajes"),
      toastMaxMessageMessage: say("To add something, give us a call.", "Para agregar algo, llámanos."),
      toastMaxMessageButton: say("Call us", "Llamar"),
      contactNumber: CARE_NUMBERS.wireless,
      ...sendErrorLabels(call),
    },
    feedbackLabels: {
      feedbackStarLabel: say("How did we handle your case?", "¿Cómo atendimos tu caso?"),
      feedbackStarModalReasonCodeHeader: say("What went wrong?", "¿Qué salió mal?"),
      feedbackStarModalPositiveHeader: say("We're glad it went well", "Nos alegra que saliera bien"),
      feedbackStarModalPositiveSubHeader: say(
        "Add a comment if you like.",
        "Agrega un comentario si quieres.",
      ),
      feedbackStarModalNegativeHeader: say("Tell us more", "Cuéntanos más"),
      feedbackStarModalNegativeSubHeader: say(
        "What should we have done better?",
        "¿Qué debimos hacer mejor?",
      ),
      feedbackStarModalPositiveTextHint: say("Your comment", "Tu comentario"),
      feedbackStarModalPositiveSubmit: say("Submit", "Enviar"),
      maxCommentLength: 500,
    },
  };
}

/**
 * The reasons are plain texts without codes, so the same reason comes as "It took too long" or
 * "Tardó demasiado" depending on the language.
 */
export function reasonCodes(call: Call): string[] {
  const say = speaking(call);
  return [
    say("It took too long", "Tardó demasiado"),
    say("My issue isn't solved", "Mi problema no se resolvió"),
    say("I wasn't kept informed", "No me mantuvieron al tanto"),
    say("The answers were unclear", "Las respuestas no fueron claras"),
    say("I had to repeat myself", "Tuve que repetirme"),
    say("Something else", "Otro motivo"),
  ];
}
