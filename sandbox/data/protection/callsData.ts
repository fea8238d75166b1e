/*
 * Prepares two answers about one phone: its call blocking choices, and how many calls were blocked
 * in the last 30 days. Both start from phoneViewOf and give undefined when it returns nothing. The
 * first matches the options on offer against the line's protection, and the second adds up the
 * daily counts that blockedCalls works out.
 */
import type { BlockedCallsData, CallSettingsData } from "@quarvel/features/security/device-details";
import type {
  RingmoatSettingsToggleAction,
  RingmoatSettingsToggleId,
} from "@quarvel/features/security/names";
import { type Localized, speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { linkClick } from "../services/reports";
import { ENROLL_PATH, forLine } from "./links";
import { blockedCalls, type Protection, sumOf } from "./protection";
import { phoneViewOf } from "./view";

const ACTIONS: Record<RingmoatSettingsToggleAction, Localized> = {
  Allow: { en: "Allow", es: "Permitir" },
  Block: { en: "Block", es: "Bloquear" },
  Voicemail: { en: "Voicemail", es: "Buzón" },
};

/** Fraud leaves no messages. */
const OFFERED: Record<RingmoatSettingsToggleId, RingmoatSettingsToggleAction[]> = {
  Spam: ["Allow", "Block", "Voicemail"],
  Fraud: ["Allow", "Block"],
};

/**
 * Besides the settings, the answer holds all the messages that saving a choice may need.
 * optedOutData is present only for a line that is not enrolled, and its button leads to enrollment
 * for that same line.
 */
export function callSettingsOf(call: Call): CallSettingsData | undefined {
  const view = phoneViewOf(call);
  if (!view) return undefined;
  const { line, protection, say } = view;
  // Options keep the order of OFFERED, so Spam gets three and Fraud two. With Spam stored as
  // "Voicemail" on an enrolled line, only the third option is selected. A stored action that
  // OFFERED lacks would leave none selected.
  const setting = (id: RingmoatSettingsToggleId, label: string) => ({
    id,
    label,
    options: OFFERED[id].map((action) => ({
      action,
      label: ACTIONS[action][call.language],
      isSelected: isChosen(protection, id, action),
    })),
  });
  return {
    title: say("Call blocking", "Bloqueo de llamadas"),
    subtitle: say("What happens to unwanted calls", "Qué pasa con las llamadas no deseadas"),
    lineNumber: line.ctn,
    settings: [
      setting("Spam", say("Spam calls", "Llamadas de spam")),
      setting("Fraud", say("Fraud calls", "Llamadas de fraude")),
    ],
    messageTexts: {
      successMessage: say("Your choice is saved", "Tu elección está guardada"),
      errorTitle: say("We can't change this setting", "No podemos cambiar esta opción"),
      errorMessage: say(
        "Nothing has changed. Call 611 and we'll help.",
        "Nada ha cambiado. Llama al 611 y te ayudaremos.",
      ),
      tryAgainErrorTitle: say("We couldn't save your choice", "No pudimos guardar tu elección"),
      tryAgainErrorMessage: say("Nothing has changed.", "Nada ha cambiado."),
      tryAgainAction: say("Try again", "Intentar de nuevo"),
    },
    analyticsData: {
      ...linkClick("Call blocking", "/myquarvelapp/virtual/mobile-security-device-details"),
      eventCode: "myQuarvel_Native_MobileSecurity_CallBlocking_Submit",
    },
    optedOutData: protection.isEnrolled
      ? undefined
      : {
          title: say("Start call blocking first", "Primero activa el bloqueo de llamadas"),
          message: say("It's free and takes a minute.", "Es gratis y toma un minuto."),
          getStartedButton: { label: say("Get started", "Comenzar"), handoffUrl: forLine(ENROLL_PATH, line) },
          analytics: { linkClick: linkClick("Get started", ENROLL_PATH) },
        },
  };
}

/** All calls come through to a line that nobody has enrolled. */
const isChosen = (
  { isEnrolled, calls }: Protection,
  id: RingmoatSettingsToggleId,
  action: RingmoatSettingsToggleAction,
) => action === (isEnrolled ? calls[id] : "Allow");

/**
 * Counts days, today included. The subtitle below spells out 30 in both languages, so the three
 * must change together.
 */
const MONTH = 30;

/**
 * The title and the list of kinds come from the same counts, so the kinds add up to the number in
 * the title. For example, 12 spam, 5 fraud and 2 sales calls make "19 calls blocked".
 */
export function blockedCallsOf(call: Call): BlockedCallsData | undefined {
  const view = phoneViewOf(call);
  if (!view) return undefined;
  const { line } = view;
  const say = speaking(call);
  // Today is day 0 and both ends count, so 1 - 30 = -29 gives the days -29 to 0, which are 30.
  // Starting at -30 would make it 31.
  const blocked = blockedCalls(call, line, 1 - MONTH);
  // Only a total of exactly 1 takes the singular; zero reads "0 calls blocked".
  const total = sumOf(blocked);
  return {
    title:
      total === 1
        ? say("1 call blocked", "1 llamada bloqueada")
        : say(`${total} calls blocked`, `${total} llamadas bloqueadas`),
    subtitle: say("Last 30 days", "Últimos 30 días"),
    kinds: [
      { kind: "spam", label: "Spam", count: blocked.spam },
      { kind: "fraud", label: say("Fraud", "Fraude"), count: blocked.fraud },
      { kind: "sales", label: say("Sales", "Ventas"), count: blocked.sales },
    ],
    bottom: {
      label: say("See phone details", "Ver detalles del teléfono"),
      disclaimer: say(
        "Without calls that your phone blocks itself",
        "Sin las que bloquea tu propio teléfono",
      ),
    },
    lineNumber: line.ctn,
  };
}
