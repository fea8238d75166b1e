/*
 * Builds the data for a technician visit: its summary page, the free slots for moving it and the
 * confirmation of the new time. The summary looks up the visit of the home asked for, derives a
 * status from the clock, and lets that status steer the badge, the actions and the technician
 * text. Texts are written in pairs, English first, and `speaking(call)` returns the function that
 * picks one. Nothing is stored here: the functions read the call and the visit and return fresh
 * objects.
 */
import { formatCtn } from "@quarvel/core/utils/pure";
import type {
  AppointmentConfirmation,
  AppointmentInfo,
  AvailableAppointments,
} from "@quarvel/features/support/appointments";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { supportFooter } from "../gateway/supportFooter";
import { askedHome } from "../internet/home";
import { appointmentOf, freeSlotsOf, instantOf } from "./slots";
import type { Visit } from "./visits";
import { addressText, CARE_NUMBER, calendarEventOf, dayText, isToday, windowText } from "./visitWords";

/**
 * Derives the status on each request instead of reading a stored one, so it moves on as the clock
 * does.
 */
function statusOf(call: Call, visit: Visit) {
  // The day is tested first, so the start time below matters only on the day of the visit.
  if (!isToday(call, visit)) return "future";
  // The comparison is strict, so the status flips at the very start of the window: with a visit
  // from 8:00, 7:59 still gives "today" and 8:00 gives "dispatched".
  return call.now() < instantOf(visit.day, visit.from).getTime() ? "today" : "dispatched";
}

/**
 * Shared by the summary and the confirmation, so a visit gets the same calendar title and notes
 * from either one.
 */
function eventOf(call: Call, visit: Visit) {
  const say = speaking(call);
  const notes = say("Someone 18 or older needs to be home.", "Debe haber en casa alguien mayor de 18 años.");
  return calendarEventOf(call, visit, say("Quarvel technician visit", "Visita técnica de Quarvel"), notes);
}

/**
 * Everything about the visit hangs on the home found first: its `ban` selects the visit and the
 * address, and its site supplies the outage and the package name.
 */
export function appointmentSummary(call: Call): AppointmentInfo {
  const say = speaking(call);
  const home = askedHome(call);
  const visit = appointmentOf(call, home.ban);
  // Without a visit the result is the footer alone, so whoever reads it has to cope with every
  // other field being absent.
  if (!visit) return { footer: supportFooter(call) };

  const { workOrderId, kind } = visit;
  const { firstName, ctn, userId } = call.customer;
  const apptStatus = statusOf(call, visit);
  // Once the technician is on the way, this flag leaves the phone as the only action, with no
  // rescheduling, calendar or canceling, and changes both the window field and the technician
  // text.
  const isOnTheWay = apptStatus === "dispatched";
  // The first part becomes the street and the rest is joined again: "12 Elm St, Springfield, IL"
  // gives "12 Elm St" and "Springfield, IL". An address without a comma leaves the second line
  // empty.
  const [street = "", ...town] = addressText(call, home.ban).split(", ");
  // Kept apart because both action lists use it. `as const` keeps the type as the literal "phone"
  // instead of any string.
  const phone = { type: "phone", label: say("Call about this visit", "Llamar sobre esta visita") } as const;
  // The external order id is the work order id with its first "WO" turned into "EO", so WO123
  // gives EO123. A missing outage or phone number passes through `&&` as it is, without building a
  // notice or formatting a number. The labels are spread in last and would replace fields of the
  // same name above.
  return {
    appointment: {
      apptType: kind === "install" ? "Install" : "Repair",
      workOrderId,
      externalOrderId: workOrderId.replace("WO", "EO"),
      apptStatus,
      apptWindow: isOnTheWay ? "During" : "Before",
      customerRegion: "SW",
    },
    outage: home.site.outage && {
      icon: "warning",
      text: say(
        "**There's an outage in your area.** If your internet works once it's fixed, you can cancel this visit.",
        "**Hay una interrupción en tu zona.** Si tu internet funciona al resolverse, puedes cancelar esta visita.",
      ),
      linkLabel: say("See outage details", "Ver detalles de la interrupción"),
    },
    appointmentCard: {
      statusLabel: {
        future: say("Scheduled", "Programada"),
        today: say("Today", "Hoy"),
        dispatched: say("On the way", "En camino"),
      }[apptStatus],
      header:
        kind === "install"
          ? say("Your installation", "Tu instalación")
          : say("Your repair visit", "Tu visita de reparación"),
      description: say(
        "Someone 18 or older needs to be home to let us in.",
        "Debe haber en casa alguien mayor de 18 años para recibirnos.",
      ),
      additionalInfo: [
        {
          icon: "Calendar1",
          label: say("Arrival", "Llegada"),
          value: dayText(call, visit.day),
          subvalue: windowText(visit),
        },
        { icon: "Pinpoint", label: say("Address", "Dirección"), value: street, subvalue: town.join(", ") },
      ],
      actions: isOnTheWay
        ? [phone]
        : [
            { type: "reschedule", label: say("Reschedule", "Reprogramar") },
            { type: "addToCalendar", label: say("Add to calendar", "Agregar al calendario") },
            phone,
            { type: "cancel", label: say("Cancel visit", "Cancelar la visita") },
          ],
    },
    calendarEvent: eventOf(call, visit),
    phoneNumber: CARE_NUMBER,
    technician: {
      title: say("Your technician", "Tu técnico"),
      description: isOnTheWay
        ? say(
            "Is on the way, and carries a Quarvel photo ID.",
            "Va en camino y lleva una credencial de Quarvel.",
          )
        : say("We'll text you who's coming on the day.", "Ese día te diremos por mensaje quién irá."),
    },
    userDetails: {
      detailsHeader: say("Your details", "Tus datos"),
      details: [
        { name: say("Account", "Cuenta"), value: home.ban },
        { name: say("Service", "Servicio"), value: home.site.packageName },
      ],
      additionalDetails: [{ name: say("Work order", "Orden de trabajo"), value: workOrderId }],
    },
    contactInfo: {
      label: say("How we'll reach you", "Cómo te contactaremos"),
      name: firstName,
      phoneNum: ctn && formatCtn(ctn),
      email: `${userId}@example.com`,
    },
    disclaimer: {
      title: say("Good to know", "Para tener en cuenta"),
      description:
        kind === "install"
          ? say(
              "Connecting your home is free. It takes two to four hours.",
              "Conectar tu casa no cuesta nada. Toma de dos a cuatro horas.",
            )
          : say(
              "The visit is free when the fault is in our network or equipment. We ask before any work that costs extra.",
              "La visita es gratis si la falla está en nuestra red o equipo. Te consultamos antes de cualquier trabajo con costo.",
            ),
    },
    footer: supportFooter(call),
    ...labelsOf(call, kind),
  };
}

/**
 * Returns a partial summary that `appointmentSummary` spreads into its own. Here `kind` affects
 * only the text after a cancellation: an installation invites a call to get connected, a repair
 * offers help if the trouble returns.
 */
function labelsOf(call: Call, kind: Visit["kind"]): AppointmentInfo {
  const say = speaking(call);
  return {
    cancelLabels: {
      confirmation: {
        header: say("Cancel this visit?", "¿Cancelar esta visita?"),
        subDesc: say(
          "Your time goes to someone else. You can book again later.",
          "Tu horario quedará libre. Podrás reservar de nuevo más tarde.",
        ),
        primaryCta: say("Yes, cancel it", "Sí, cancelarla"),
        secondaryCta: say("Keep visit", "Mantener la visita"),
      },
      progress: {
        header: say("Canceling your visit", "Cancelando tu visita"),
        subDesc: say("This takes a moment.", "Esto toma un momento."),
      },
      success: {
        header: say("Your visit is canceled", "Tu visita está cancelada"),
        subDesc:
          kind === "install"
            ? say(
                "Call us when you want your internet connected.",
                "Llámanos cuando quieras que conectemos tu internet.",
              )
            : say(
                "If the trouble comes back, we're here to help.",
                "Si el problema regresa, aquí estamos para ayudarte.",
              ),
        primaryCta: say("Done", "Listo"),
      },
    },
    techLabels: {
      scheduleAnAppointmentHeaderText: say("Pick a new time", "Elige otro horario"),
      somethingWrongErrorText: say(
        "We couldn't load the free times.",
        "No pudimos cargar los horarios libres.",
      ),
      noAppointmentsAvailableText: say(
        "We couldn't book that time. It may just have been taken.",
        "No pudimos reservar ese horario. Puede que se acabe de ocupar.",
      ),
      tryAnotherDayButtonText: say("Try another day", "Probar otro día"),
      doubleTapSelect: say("Double tap to select", "Toca dos veces para elegir"),
      somethingWentWrongHeader: say("Something went wrong", "Algo salió mal"),
      sorryWeAreNotAbleToCancelTryAgainText: say(
        "We couldn't cancel your visit. Please try again.",
        "No pudimos cancelar tu visita. Inténtalo de nuevo.",
      ),
      tryAgainText: say("Try again", "Intentar de nuevo"),
      cancelLinkText: say("Close", "Cerrar"),
    },
  };
}

/**
 * Limits the list only when no day is asked for; a requested day shows all its free slots, even if
 * there are eight.
 */
const NEXT_SLOTS_SHOWN = 5;

/** The slots of a day, or without one the next few. */
export function availableAppointments(call: Call, requestDate: string): AvailableAppointments {
  // Read once and used for both lists below, so the dates and the slots come from the same state.
  const free = freeSlotsOf(call);
  // A day with nothing free gives an empty list, not an error. The slice takes the first entries
  // as they come, so "next" relies on `freeSlotsOf` returning them in order of time.
  const offered = requestDate
    ? free.filter(({ day }) => day === requestDate)
    : free.slice(0, NEXT_SLOTS_SHOWN);
  // The dates come from all the free slots, not just those offered, so other days can still be
  // picked after one is chosen. The Set drops repeats and keeps the order: slots on Monday, Monday
  // and Tuesday give Monday, Tuesday.
  return {
    availableDates: [...new Set(free.map(({ day }) => day))],
    availableAppointments: offered.map((slot) => ({
      id: slot.id,
      date: slot.day,
      startTime: slot.from,
      endTime: slot.to,
      dateStr: dayText(call, slot.day),
      timeStr: windowText(slot),
    })),
  };
}

/**
 * Only describes the visit it is given and moves nothing. The caller has to pass the visit with
 * its new day and window, as the text, the date and the calendar event are all taken from it.
 */
export function appointmentConfirmation(call: Call, visit: Visit): AppointmentConfirmation {
  const say = speaking(call);
  return {
    header: say("Your visit is rescheduled", "Tu visita está reprogramada"),
    description: say(
      "We'll text you a reminder the day before.",
      "Te enviaremos un recordatorio el día anterior.",
    ),
    dateStr: dayText(call, visit.day),
    timeStr: windowText(visit),
    doneLabel: say("Done", "Listo"),
    addToCalendarLabel: say("Add to calendar", "Agregar al calendario"),
    calendarEvent: eventOf(call, visit),
  };
}
