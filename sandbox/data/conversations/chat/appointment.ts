/*
 * Guides a customer through a technician visit: it shows the next one, offers free times and moves
 * the visit to the chosen slot. Chips and time buttons carry a choice that names the step to run;
 * for a move it also holds the slot id, which reaches the step as the turn's text. A day picked in
 * the calendar arrives as a payload instead, in the step that `next` names. Free slots are read
 * again whenever times are listed, so an offer is never kept between turns.
 */
import { freeSlotsOf, type Slot } from "../../support/slots";
import type { Visit } from "../../support/visits";
import { addressText, dayText, windowText } from "../../support/visitWords";
import type { ChatAnswer } from "../answers";
import { moveVisit, nextVisitOf } from "../effects";
import { choice, defineScript, type Reply, type Turn } from "../script";
import { iconUrl } from "./cards/pictures";
import { card, chips, withCards } from "./cards/write";

/**
 * Caps the time buttons alone; the calendar below them still gets all days that have a free slot.
 */
const EARLIEST_SHOWN = 5;

const digitsOf = (text: string) => text.replace(/\D/g, "");

/** The newer card makes words of bare digits, under English names only; every other reader gets the words. */
function visitCard({ call, say, isOlder }: Turn, visit: Visit) {
  const writesWords = !isOlder && call.language === "en";
  // Label and text pairs, which become rows below. The phone row joins only when the card is fed
  // bare digits, which implies English, so its label has no Spanish.
  const when = [
    [say("Date", "Fecha"), writesWords ? digitsOf(visit.day) : dayText(call, visit.day)],
    // Not as digits: the card would call them Eastern Time, whatever the home's time zone is.
    [say("Arrival", "Llegada"), windowText(visit)],
    ...(writesWords ? [["Contact phone number", call.customer.ctn]] : []),
  ];
  return card("ListCard", {
    cardHeader: {
      text: say("Technician visit", "Visita del técnico"),
      description: addressText(call, visit.ban),
      imageUrl: iconUrl(call, "chat/calendar.svg"),
    },
    casetype: "schedappointment",
    values: [...when, [say("Status", "Estado"), say("Scheduled", "Programada")]].map(
      ([displayName, displayText]) => ({
        displayName,
        displayText,
      }),
    ),
  });
}

/**
 * Serves the first offer and the retry after a lost slot; the two differ only in the opening
 * sentence.
 */
function offerTimes(turn: Turn, response: string): Reply<ChatAnswer> {
  const { call, say } = turn;
  const slots = freeSlotsOf(call);
  // A press here leads straight to `move`, skipping the `day` step, because the slot is already
  // known.
  const action = (slot: Slot) => ({
    type: "Action.Submit",
    title: `${dayText(call, slot.day)}, ${windowText(slot)}`,
    data: { slot: choice("appointment", "move", slot.id) },
  });
  const times = {
    type: "AdaptiveCard",
    body: [
      {
        type: "TextBlock",
        text: say("These are our **earliest** times.", "Estos son los horarios **más próximos**."),
      },
      { type: "ActionSet", style: "dateList", actions: slots.slice(0, EARLIEST_SHOWN).map(action) },
    ],
  };
  // Several slots can share a day, so the set folds them: three slots over two days give two
  // dates. `next` hands the calendar's pick to `day`.
  return {
    response,
    processingRules: { taskName: "DISPATCH" },
    ...withCards(
      turn,
      card("AdaptiveCard", times),
      card("Calendar", {
        labels: say("Pick another day", "Elegir otro día"),
        dates: [...new Set(slots.map(({ day }) => day))],
      }),
    ),
    next: "day",
  };
}

export default defineScript<ChatAnswer>({
  start(turn) {
    const { call, say } = turn;
    const visit = nextVisitOf(call);
    if (!visit)
      return { response: say("You have no visit coming up.", "No tienes ninguna visita pendiente.") };
    return {
      response: say("Here’s your next visit.", "Esta es tu próxima visita."),
      ...withCards(
        turn,
        visitCard(turn, visit),
        chips([
          { labels: say("Move it", "Cambiarla"), value: choice("appointment", "times") },
          { labels: say("Keep it", "Mantenerla"), value: choice("appointment", "keep") },
        ]),
      ),
    };
  },
  steps: {
    keep: ({ say }) => ({ response: say("Great, see you then.", "Perfecto, nos vemos entonces.") }),

    times: (turn) => offerTimes(turn, turn.say("When suits you better?", "¿Cuándo te viene mejor?")),

    day(turn) {
      const { call, say, payload } = turn;
      // Without a payload the wanted day is undefined and matches no slot, so the step gives no
      // answer, just as for a day that has filled up.
      const slots = freeSlotsOf(call).filter(({ day }) => day === payload?.selectedValue);
      if (!slots[0]) return undefined;
      const day = dayText(call, slots[0].day);
      return {
        response: say(`Which time on ${day}?`, `${day}: ¿a qué hora?`),
        ...withCards(
          turn,
          chips(
            slots.map((slot) => ({
              labels: windowText(slot),
              value: choice("appointment", "move", slot.id),
            })),
          ),
        ),
      };
    },

    move(turn) {
      const { call, say, text } = turn;
      // The slot may have gone since it was offered. An empty result therefore leads back to a
      // fresh list, not to an error.
      const visit = moveVisit(call, text);
      if (!visit)
        return offerTimes(
          turn,
          say("Sorry, that time was just taken.", "Lo siento, ese horario se acaba de ocupar."),
        );
      return {
        response: say("Done, your visit is moved.", "Listo, cambié tu visita."),
        refresh: "TECH_APPOINTMENT_UPDATED",
        ...withCards(turn, visitCard(turn, visit)),
      };
    },
  },
});
