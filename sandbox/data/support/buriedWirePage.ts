/*
 * Builds the page about a crew burying a wire in the customer's yard. One function turns the visit
 * and the current day into a status of planned, today or completed, and the texts and actions
 * follow from it. The visit is passed in by the caller, and the wording is picked by the language
 * of the call.
 */
import { formatCtn } from "@quarvel/core/utils/pure";
import type { BdrDetails } from "@quarvel/features/support/buried-wire";
import { dayOf } from "../../frame/clock";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { Visit } from "./visits";
import { addressText, CARE_NUMBER, calendarEventOf, dayText, isToday, windowText } from "./visitWords";

export function buriedWirePage(call: Call, visit: Visit): BdrDetails {
  const say = speaking(call);
  // Only the day counts, not the hour: a visit earlier today isn't done yet, and yesterday's is.
  // Both values are compared as they stand, so they have to share a form that sorts in order of
  // date.
  const isDone = visit.day < dayOf(call);
  // Used twice, on the page and as the notes of the calendar event, so both give the same
  // instructions.
  const reminder = say(
    "Unlock your gates, keep pets inside and turn off the sprinklers.",
    "Abre los portones, mantén a las mascotas adentro y apaga los aspersores.",
  );
  // Built for every visit, but handed out only while the visit isn't done, through the calendar
  // entry in the list further down.
  const calendarEvent = calendarEventOf(
    call,
    visit,
    say("Quarvel wire crew visit", "Visita del equipo de cableado de Quarvel"),
    reminder,
  );
  // Means something only if the visit isn't done: a past day also yields "planned" here, but the
  // status below checks `isDone` first.
  const coming = isToday(call, visit) ? "today" : "planned";
  // A finished visit loses its second description and the calendar entry, which is spread in from
  // an empty or a one-item list so that it keeps its place between the other two. The address is
  // looked up by the visit's own `ban`, not by the home being viewed. Without a phone number, `&&`
  // passes the missing value on unformatted.
  return {
    status: isDone ? "completed" : coming,
    header: isDone
      ? say("Your wire is buried", "Tu cable está enterrado")
      : say("We're burying your wire", "Vamos a enterrar tu cable"),
    description1: isDone
      ? say("The grass grows back within a few weeks.", "El césped vuelve a crecer en unas semanas.")
      : say(
          "A crew will bury the wire that runs across your yard.",
          "Un equipo enterrará el cable que cruza tu jardín.",
        ),
    description2: isDone ? undefined : say("You don't need to be home.", "No necesitas estar en casa."),
    reminderLabel: say("Reminder for today", "Recordatorio para hoy"),
    reminderDescription: reminder,
    phoneNumberLabel: say("We'll text updates to", "Enviaremos avisos al"),
    phoneNumber: call.customer.ctn && formatCtn(call.customer.ctn),
    serviceDetails: [
      { label: say("Day", "Día"), value: dayText(call, visit.day) },
      { label: say("Time", "Horario"), value: windowText(visit) },
      { label: say("Address", "Dirección"), value: addressText(call, visit.ban) },
      { label: say("Work order", "Orden de trabajo"), value: visit.workOrderId },
    ],
    contactNumber: CARE_NUMBER,
    supportContentHeader: say("Anything buried in your yard?", "¿Hay algo enterrado en tu jardín?"),
    supportContentDescription: say(
      "Tell us about sprinkler lines or a pet fence before we dig.",
      "Avísanos de tuberías de riego o cercas para mascotas antes de cavar.",
    ),
    additionalContent: {
      header: say("More for this visit", "Más sobre esta visita"),
      content: [
        {
          id: "call",
          action: "phone",
          label: say("Call the crew's office", "Llamar a la oficina del equipo"),
        },
        ...(isDone
          ? []
          : [
              {
                id: "calendar",
                action: "calendar" as const,
                label: say("Add to calendar", "Agregar al calendario"),
                calendarEvent,
              },
            ]),
        {
          id: "info",
          action: "info",
          label: say("What to expect", "Qué esperar"),
          link: { url: "/support/buried-wire" },
        },
      ],
    },
  };
}
