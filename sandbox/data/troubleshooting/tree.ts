/*
 * Answers each step of the Wi-Fi troubleshooting with a card that the app draws. The query says
 * which page is wanted, and the buttons of a page carry the query of the following one, so the
 * path runs from the choice of a problem through advice to `solved`, or through `contact`, `dates`
 * and `check` to `book`. Only the booked visit is kept in the `Session`; the caller has to pass
 * the same object again for a repeated booking to be recognised.
 */
import type { CardNode, TroubleshootAnswer } from "@quarvel/features/support/troubleshoot";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { pictureUrl } from "../activation/pictures";
import { bookVisit, claimSlot, freeSlotsOf, instantOf, type Slot } from "../support/slots";
import type { Visit } from "../support/visits";

export interface Session {
  ban: string;
  /** Of the device; none when it is about the whole Wi-Fi. */
  deviceName?: string;
  /**
   * Set once by the `book` page and not cleared here. While it is there, no further slot is
   * claimed.
   */
  visit?: Visit;
}

/**
 * `exportToCalendar` is filled in by the booked page alone.
 */
type Page = CardNode & Pick<TroubleshootAnswer, "processingRules" | "exportToCalendar">;

const SLOTS_OFFERED = 5;
/**
 * The flag is a string, not a boolean. `ENDS` goes with the solved and the booked page, this one
 * with the rest.
 */
const GOES_ON = { flowComplete: "false" };
const ENDS = { flowComplete: "true" };

const paragraph = (text: string): CardNode => ({ type: "TextBlock", text });
const title = (text: string): CardNode => ({
  type: "TextBlock",
  text: `**${text}**`,
  size: 24,
  textAlign: "center",
});
const icon = (name: string): CardNode => ({ type: "Icon", name });
const button = (label: string, data: unknown, style = "primary"): CardNode => ({
  type: "Action.Submit",
  title: label,
  style,
  data,
});
const actionSet = (style: string, ...actions: CardNode[]): CardNode => ({
  type: "ActionSet",
  style,
  actions,
});
/**
 * The items share one container, and the action sets follow it as its neighbours in the body, in
 * the order given.
 */
const page = (processingRules: object, items: CardNode[], ...actionSets: CardNode[]): Page => ({
  type: "AdaptiveCard",
  body: [{ type: "Container", items }, ...actionSets],
  processingRules,
});

function whenOf({ language }: Call, { day, from, to }: Omit<Slot, "id">) {
  // The `Z` and the UTC zone belong together: the time is read and written in the same zone, so
  // the hour of the slot comes out unchanged wherever the server runs. Dropping either one would
  // shift it by the server's offset.
  const written = (time: string, parts: Intl.DateTimeFormatOptions) =>
    new Date(`${day}T${time}Z`).toLocaleString(`${language}-US`, { ...parts, timeZone: "UTC" });
  return {
    date: written(from, { weekday: "long", month: "long", day: "numeric" }),
    hours: [from, to].map((time) => written(time, { hour: "numeric", minute: "2-digit" })).join(" – "),
  };
}

/** Each action names the page that follows it in `next`. */
export function troubleshootPage(call: Call, session: Session): Page {
  const say = speaking(call);
  const { next, problem, slot } = call.query;
  // With hyphens at which no line breaks: it stands in the heading.
  const subject = session.deviceName ?? say("your Wi\u2011Fi", "tu Wi\u2011Fi");
  const chat = button(say("Chat with us", "Chatear con nosotros"), { url: "liveChat" }, "secondary");
  const done = actionSet("textLink", button(say("Done", "Listo"), {}));

  // The dates page with another remark. It asks for the free slots anew, so the lost one is no
  // longer among those it starts from.
  const taken = () =>
    dates(
      say(
        "**That time was just taken.** Please choose another.",
        "**Ese horario acaba de ocuparse.** Elige otro.",
      ),
    );

  // The positions are counted in the list of free slots: of 23, those at 0, 5, 10, 15 and 20 are
  // offered. With five or fewer free there is a single choice, and with none the list of buttons
  // is empty.
  function dates(remark: string) {
    // One time a day, the mornings and afternoons in turn.
    const offered = freeSlotsOf(call)
      .filter((_, index) => index % 5 === 0)
      .slice(0, SLOTS_OFFERED);
    const options = offered.map((free) => {
      const { date, hours } = whenOf(call, free);
      // The day is the button's title and the hours stand beneath it. The slot's id goes along in
      // the data, for `check` to find it again.
      return { ...button(date, { next: "check", slot: free.id }), subtitle: hours };
    });
    return page(
      GOES_ON,
      [title(say("Choose a time", "Elige un horario")), paragraph(remark)],
      actionSet("dateList", ...options),
    );
  }

  switch (next) {
    // Only `slow` has advice of its own; `drops`, `offline` and a missing problem get the other
    // one.
    case "advice":
      return page(
        GOES_ON,
        [
          { type: "Image", url: pictureUrl(call, "gateway") },
          title(say("Try this first", "Prueba esto primero")),
          paragraph(
            problem === "slow"
              ? say(
                  "Move **closer to your gateway** and pause any large downloads.",
                  "**Acércate a tu puerta de enlace** y pausa las descargas grandes.",
                )
              : say(
                  "Turn the device's **Wi-Fi off and on again**, then wait a minute.",
                  "**Apaga y enciende el Wi-Fi** del dispositivo y espera un minuto.",
                ),
          ),
          actionSet("linkPreview", {
            type: "Action.OpenUrl",
            title: say("More Wi-Fi tips", "Más consejos de Wi-Fi"),
            url: `${call.site}/support`,
          }),
          paragraph(say("Did that help?", "¿Funcionó?")),
        ],
        actionSet(
          "expanded",
          button(say("Not yet", "Todavía no"), { next: "contact" }, "secondary"),
          button(say("Yes", "Sí"), { next: "solved" }),
        ),
      );

    case "solved":
      return page(
        ENDS,
        [icon("CheckCircle"), title(say("Glad it works again", "Qué bueno que ya funciona"))],
        actionSet("dispatchExpanded", chat),
        done,
      );

    // The pattern wants ten digits, with a 1 before them if need be and anything but digits in
    // between: both 800-555-0100 and 1 (800) 555-0100 pass, nine digits don't. Back has
    // `associatedInputs` set to none, so an empty or half-written number doesn't hold it up. Its
    // `start` has no case of its own and falls to the default page.
    case "contact":
      return page(
        GOES_ON,
        [
          icon("Truck"),
          title(say("Let's send a technician", "Enviemos a un técnico")),
          paragraph(say("They'll call you when they're on their way.", "Te llamará cuando vaya en camino.")),
          {
            type: "Input.Text",
            id: "callbackNumber",
            label: say("Phone number", "Número de teléfono"),
            regex: "^\\D*1?(\\D*\\d){10}\\D*$",
            errorMessage: say("Enter a number with ten digits.", "Escribe un número de diez dígitos."),
          },
        ],
        actionSet(
          "dispatchExpanded",
          button(say("See available times", "Ver horarios disponibles"), { next: "dates" }),
        ),
        actionSet("textLink", {
          ...button(say("Back", "Atrás"), { next: "start" }),
          associatedInputs: "none",
        }),
      );

    case "dates":
      return dates(
        say("Someone 18 or older has to be home.", "Debe haber alguien mayor de 18 años en casa."),
      );

    case "check": {
      // Looks without claiming, so somebody else may still take the slot before `book`. An id that
      // is unknown or missing ends up at the dates as well.
      const free = freeSlotsOf(call).find(({ id }) => id === slot);
      if (!free) return taken();
      const { date, hours } = whenOf(call, free);
      return page(
        GOES_ON,
        [
          icon("Calendar"),
          title(say("Book this visit?", "¿Programar esta visita?")),
          paragraph(`**${date}, ${hours}**`),
        ],
        actionSet(
          "dispatchExpanded",
          button(say("Book it", "Programarla"), { next: "book", slot }),
          button(say("Choose another time", "Elegir otro horario"), { next: "dates" }, "secondary"),
        ),
      );
    }

    case "book": {
      // The app repeats a GET that failed: a session books once.
      const free = session.visit ? undefined : claimSlot(call, slot ?? "");
      if (free) session.visit = bookVisit(call, session.ban, free);
      // Reached without a visit only when the claim failed and no earlier one succeeded.
      if (!session.visit) return taken();
      const { day, from, to } = session.visit;
      const { date, hours } = whenOf(call, session.visit);
      const items = [
        icon("Calendar"),
        title(say("Your visit is booked", "Tu visita está programada")),
        paragraph(
          // In Spanish the hours end with a point of their own: "10:00 a.m."
          say(`A technician comes on **${date}, ${hours}**.`, `Un técnico irá el **${date}, ${hours}**`),
        ),
        paragraph(
          say(
            "You can change or cancel it on your home page, or with us in the chat.",
            "Puedes cambiarla o cancelarla en tu página de inicio, o con nosotros en el chat.",
          ),
        ),
        paragraph(say("Questions? Call [[800-555-0100]].", "¿Tienes preguntas? Llama al [[800-555-0100]].")),
      ];
      // The data is a plain string instead of a `next`, and it stays English in both languages,
      // unlike the label. The times themselves travel in `exportToCalendar`, as real instants from
      // `instantOf` and not as the written hours.
      const toCalendar = button(say("Export to calendar", "Exportar al calendario"), "Export to calendar");
      return {
        ...page(ENDS, items, actionSet("dispatchExpanded", toCalendar, chat), done),
        exportToCalendar: {
          startDate: instantOf(day, from).toISOString(),
          endDate: instantOf(day, to).toISOString(),
        },
      };
    }

    // The first page, and also the answer to a `next` that is missing or unknown.
    default: {
      const option = (label: string, kind: string) =>
        button(label, { next: "advice", problem: kind }, "secondary");
      return page(
        GOES_ON,
        [icon("Wifi"), title(say(`What's wrong with ${subject}?`, `¿Qué pasa con ${subject}?`))],
        actionSet(
          "dispatchExpanded",
          option(say("It's slow", "Va lento"), "slow"),
          option(say("It keeps dropping", "Se desconecta"), "drops"),
          option(say("It won't connect", "No se conecta"), "offline"),
        ),
      );
    }
  }
}
