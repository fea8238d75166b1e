/*
 * Shows the customer's next technician visit and lets them move it to another free time. The
 * opening answer carries a calendar; a day picked there comes to the `day` step, which lists that
 * day's slots, and a slot picked from the list comes to `time`, which moves the visit. Both steps
 * go through `offerTimes`, so a slot that is lost in between leads back to what is left of the
 * same day. The steps keep nothing of their own between turns: the day or slot id arrives in the
 * payload, and free slots are looked up afresh.
 */
import type { ListCardRecord } from "@quarvel/features/assistant/blocks";
import { freeSlotsOf } from "../../support/slots";
import type { Visit } from "../../support/visits";
import { addressText, dayText, windowText } from "../../support/visitWords";
import type { AssistantAnswer } from "../answers";
import { moveVisit, nextVisitOf } from "../effects";
import { choice, defineScript, type Turn } from "../script";
import { block, subjectChips, withBlocks } from "./blocks/write";

/** "555.010.0142", as the app writes it in English. */
const dotted = (ctn: string) => ctn.replace(/^(\d{3})(\d{3})/, "$1.$2.");

/** The app puts bare digits into words by their English names; other languages get them written out. */
function visitCard({ call, say }: Turn, visit: Visit): ListCardRecord {
  // Strips whatever is not a digit: a day written as "2031-05-07" goes out as "20310507" in
  // English.
  const digits = (written: string) => written.replace(/\D/g, "");
  // A customer without a number gets an empty string here, and the filter on `displayText` below
  // then leaves the phone row out.
  const { ctn = "" } = call.customer;
  const rows = [
    [say("Date", "Fecha"), say(digits(visit.day), dayText(call, visit.day))],
    // Not as digits: the app would call them Eastern Time, whatever the home's time zone is.
    [say("Arrival", "Llegada"), windowText(visit)],
    [say("Contact phone number", "Teléfono de contacto"), say(ctn, dotted(ctn))],
  ];
  return {
    casetype: "schedappointment",
    cardHeader: {
      text: say("Technician visit", "Visita del técnico"),
      description: addressText(call, visit.ban),
    },
    values: rows
      .map(([displayName, displayText]) => ({ displayName, displayText }))
      .filter((row) => row.displayText),
  };
}

/**
 * The range runs from the first free slot to the last, so it relies on `freeSlotsOf` giving them
 * in order of day. With no free slot at all, both ends are undefined.
 */
function calendarChip({ call, say }: Turn, labels: string) {
  const slots = freeSlotsOf(call);
  return block("button", {
    type: "Calendar",
    labels,
    step: choice("appointment", "day"),
    calendar: {
      title: say("Choose a new day", "Elige otro día"),
      firstDay: slots[0]?.day,
      lastDay: slots.at(-1)?.day,
      markedDay: nextVisitOf(call)?.day,
    },
  });
}

function offerTimes(turn: Turn, day: string, response: string): AssistantAnswer {
  const { call, say } = turn;
  const slots = freeSlotsOf(call).filter((slot) => slot.day === day);
  const otherDay = calendarChip(turn, say("Choose another day", "Elegir otro día"));
  // The calendar limits only the range, so a day within it may have no slot. The answer then
  // offers just the calendar again, and the caller's `response` is not used.
  if (slots.length === 0) {
    return {
      response: say("That day is fully booked.", "Ese día ya no tiene horarios."),
      ...withBlocks(otherDay),
    };
  }
  // The slot's id is what comes back as `selectedValue` in the `time` step.
  const times = slots.map((slot) => ({ service: windowText(slot), submitValue: slot.id }));
  return {
    response,
    ...withBlocks(
      block("ChoiceList", {
        type: "optionList",
        step: choice("appointment", "time"),
        list: { values: times },
      }),
      otherDay,
    ),
  };
}

export default defineScript<AssistantAnswer>({
  start(turn) {
    const { call, say } = turn;
    const visit = nextVisitOf(call);
    if (!visit) {
      return {
        response: say(
          "You have no technician visit coming up.",
          "No tienes ninguna visita del técnico pendiente.",
        ),
        ...withBlocks(subjectChips(turn, "topics", "agent")),
      };
    }
    return {
      response: say("Here is your next visit.", "Esta es tu próxima visita."),
      ...withBlocks(
        block("list", visitCard(turn, visit)),
        calendarChip(turn, say("Choose a new day", "Elegir otro día")),
      ),
    };
  },
  steps: {
    day(turn) {
      const day: string = turn.payload.formData.selectedValue;
      const words = dayText(turn.call, day);
      return offerTimes(
        turn,
        day,
        turn.say(`${words}: when should we come?`, `${words}: ¿a qué hora vamos?`),
      );
    },
    time(turn) {
      const { call, say } = turn;
      const slotId: string = turn.payload.formData.selectedValue;
      // The slot may have gone since the list was shown, so the result has to be checked before
      // the move is confirmed.
      const visit = moveVisit(call, slotId);
      if (!visit) {
        const taken = say(
          "That time was just taken. These are still free.",
          "Ese horario se acaba de ocupar. Estos siguen libres.",
        );
        // A slot's id begins with its day in ten characters, the same form as `slot.day`. That is
        // enough to list the day again without finding the lost slot.
        return offerTimes(turn, slotId.slice(0, 10), taken);
      }
      // The card is drawn from the visit that `moveVisit` returned, so it shows the new time.
      return {
        response: say("Done. Your visit has been moved.", "Listo. Tu visita se cambió."),
        jsondata: { refresh: "TECH_APPOINTMENT_UPDATED" },
        ...withBlocks(block("list", visitCard(turn, visit))),
      };
    },
  },
});
