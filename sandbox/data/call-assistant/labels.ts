/*
 * Builds the texts of the call assistant's screens in the language of the call, together with the
 * reports of clicks and page loads that belong to them. A request names its screen in the query;
 * screenLabels finds the builder for that id in LABELS and runs it for the call. rejectTopic and
 * noCalls stay outside that table and are exported for direct use. Nothing is stored here, so the
 * same call gives the same words again.
 */
import type { ConfirmationLabels } from "@quarvel/features/call-assistant/common";
import type { ContactsLabels } from "@quarvel/features/call-assistant/contacts";
import { ScreenIds } from "@quarvel/features/call-assistant/names";
import type { NotificationPage } from "@quarvel/features/call-assistant/onboarding";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { iconUrl } from "./media";
import { form, page, press } from "./reports";

/**
 * Keyed by the whole of ScreenIds, so a new id there fails the type check until it has a builder
 * here. The builders further down can be named already because function declarations are hoisted;
 * as const arrows they would not be initialized yet.
 */
const LABELS: Record<ScreenIds, (call: Call) => object> = {
  // ConfirmationLabels come without a page report, so the one for this modal is added around them.
  [ScreenIds.ALLOW_CONFIRMATION_MODAL]: (call) => ({
    ...allowTopic(call),
    analytics: { analyticsPageLoad: page("Allow Topic Modal") },
  }),
  [ScreenIds.CONTACTS]: contacts,
  [ScreenIds.NOTIFICATIONS]: notifications,
};

/**
 * Shared with the lander page, which shows it as its status. The test of the suspended line
 * compares the English text word for word.
 */
export const noCalls = (call: Call) =>
  speaking(call)("Your line takes no calls right now", "Por ahora tu línea no recibe llamadas");

/** The words stand beside the reports. */
export const screenLabels = (call: Call): object | undefined => LABELS[call.query.id as ScreenIds]?.(call);

/**
 * “[[topic]]” is sent as it stands; this code puts no topic in its place. Saying yes carries a
 * form report besides the click, saying no just the click.
 */
function allowTopic(call: Call): ConfirmationLabels {
  const say = speaking(call);
  return {
    title: say("Allow calls on this topic?", "¿Permitir llamadas sobre este tema?"),
    description: say(
      "“[[topic]]” leaves the list. Your assistant screens such calls again and reports them.",
      "«[[topic]]» sale de la lista. Tu asistente volverá a atender estas llamadas y a informarte.",
    ),
    yesButton: { title: say("Allow", "Permitir"), linkClick: press("Allow topic") },
    yesRemoveFormResponse: form("Allow topic", "AllowTopic"),
    noButton: { title: say("Keep rejecting", "Seguir rechazando"), linkClick: press("Keep rejecting topic") },
  };
}

/**
 * Has the same shape as allowTopic, but without a form response and without a page report, so
 * whoever uses these labels has to bring their own where they need one.
 */
export function rejectTopic(call: Call): ConfirmationLabels {
  const say = speaking(call);
  return {
    title: say("Reject this topic from now on?", "¿Rechazar este tema de ahora en adelante?"),
    description: say(
      "Calls about “[[topic]]” will be rejected and won’t appear in your reports.",
      "Las llamadas sobre «[[topic]]» se rechazarán y no aparecerán en tus informes.",
    ),
    yesButton: { title: say("Reject topic", "Rechazar el tema"), linkClick: press("Reject topic") },
    noButton: {
      title: say("Only this call", "Solo esta llamada"),
      linkClick: press("Reject only this call"),
    },
  };
}

/**
 * Covers three views: no contacts yet, the list of imported ones, and the modal for choosing them.
 * The count stays a placeholder after a colon, which reads well for 1 as for 12 and needs no
 * plural. The list and the modal have their own page reports, the empty view has none.
 */
function contacts(call: Call): ContactsLabels {
  const say = speaking(call);
  return {
    empty: {
      title: say("Let it recognize your people", "Que reconozca a tu gente"),
      description: say(
        "Hand over contacts, and your assistant greets them by name. Quarvel stores their names and numbers for this alone.",
        "Comparte contactos y tu asistente los saludará por su nombre. Quarvel guarda sus nombres y números solo para esto.",
      ),
      ctaImportContacts: {
        title: say("Import", "Importar"),
        linkClick: press("Import contacts"),
      },
      ctaSkip: { title: say("Skip", "Omitir"), linkClick: press("Skip contacts") },
    },
    contactsListScreen: {
      title: say("Your assistant knows them", "Tu asistente los conoce"),
      description: say("Their calls are greeted by name.", "Sus llamadas reciben un saludo por su nombre."),
      listHeaderTitle: say("Contacts: [[numOfImportedContacts]]", "Contactos: [[numOfImportedContacts]]"),
      ctaAddMore: { title: say("Add more", "Añadir"), linkClick: press("Add more contacts") },
      ctaNext: { title: say("Next", "Siguiente"), linkClick: press("Next from Contacts") },
      analyticsPageLoad: page("Contacts"),
    },
    contactsListModal: {
      cancel: say("Cancel", "Cancelar"),
      title: say("Contacts", "Contactos"),
      done: say("Done", "Listo"),
      search: {
        icon: iconUrl(call, "search"),
        placeholder: say("Search by first name", "Buscar por nombre"),
      },
      analyticsPageLoad: page("Contacts Selector"),
    },
  };
}

/**
 * The names given to press stay English in both languages, so a click is reported alike whatever
 * the customer reads.
 */
function notifications(call: Call): NotificationPage {
  const say = speaking(call);
  return {
    title: say("Know when it answers", "Entérate cuando conteste"),
    description: say(
      "A notification opens the conversation while the caller is still on the phone.",
      "Una notificación abre la conversación mientras la persona sigue al teléfono.",
    ),
    turnOnNotificationsCta: {
      title: say("Turn on notifications", "Activar notificaciones"),
      linkClick: press("Turn on notifications"),
    },
    continueCta: { title: say("Continue", "Continuar"), linkClick: press("Continue from Notifications") },
    skipCta: { title: say("Not now", "Ahora no"), linkClick: press("Skip notifications") },
    analyticsPageLoad: page("Notifications"),
  };
}
