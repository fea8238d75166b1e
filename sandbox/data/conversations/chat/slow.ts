/*
 * Guides a guest with slow internet through three turns. The opening only asks for patience and
 * names checked as the step to hear the next message. That step either tells of trouble at the
 * home or sends a finding with a form, and the form's button leads to advice. Nothing is kept in
 * memory between the turns: the room that was chosen comes back in the payload.
 */
import { NativeUrl } from "@quarvel/core/types";
import type { GuestCall } from "../../../frame/routes";
import { ACTIVATION_MEDIA_PATH } from "../../activation/pictures";
import { homesOf } from "../../household/households";
import { internetPictureUrl } from "../../internet/pictures";
import type { ChatAnswer } from "../answers";
import { choice, defineGuestScript, type Turn } from "../script";
import { SUBJECTS } from "../subjects";
import { troubleAtHome } from "../troubleAtHome";
import { card, chips, withCards } from "./cards/write";

/**
 * Words for a connection without known trouble. A guest, or a customer without a home, gets the
 * general sentence. Otherwise the first home alone counts: with 3 devices in it, the answer says
 * that 3 devices share its Wi-Fi.
 */
function finding({ call, say }: Turn<GuestCall>): string {
  // Naming customer again after the spread gives homesOf a call whose customer is certain to be
  // there; the check before it narrows the property, but not the type of the call as a whole.
  const [home] = call.customer ? homesOf({ ...call, customer: call.customer }) : [];
  if (!home)
    return say(
      "Our network looks fine. Wi-Fi is the usual cause.",
      "Nuestra red está bien. La causa suele ser el Wi-Fi.",
    );
  const count = home.devices.length;
  return say(
    `Your gateway gets its full speed, and ${count} devices share its Wi-Fi.`,
    `Tu puerta de enlace recibe toda su velocidad y ${count} dispositivos comparten su Wi-Fi.`,
  );
}

const toAgent = ({ call }: Turn<GuestCall>) =>
  chips([{ labels: SUBJECTS.agent.title[call.language], type: "connectMe" }]);

/**
 * The ids of the inputs become the names under which advice finds the replies, so "room" and its
 * values must stay in step with the comparison there. The ZIP pattern is a string, hence its
 * doubled backslash: 02134 fits it, 2134 does not.
 */
const questions = ({ call, say }: Turn<GuestCall>) => ({
  type: "AdaptiveCard",
  body: [
    {
      type: "Image",
      url: internetPictureUrl(call, "extender"),
      altText: say("A Wi-Fi extender", "Un extensor de Wi-Fi"),
    },
    {
      type: "TextBlock",
      text: say(
        "### Let’s find the weak spot\nWalls and distance slow Wi-Fi **the most**. See [how Wi-Fi travels](/support/wifi-coverage).",
        "### Busquemos el punto débil\nLas paredes y la distancia son lo que **más** frena el Wi-Fi. Mira [cómo viaja el Wi-Fi](/support/wifi-coverage).",
      ),
    },
    {
      type: "Media",
      sources: [{ url: `${call.site}${ACTIVATION_MEDIA_PATH}/gateway.mp4` }],
      altText: say("The gateway and its light", "La puerta de enlace y su luz"),
    },
    {
      type: "Container",
      items: [
        {
          type: "Input.ChoiceSet",
          id: "room",
          label: say("Where is it slow?", "¿Dónde va lento?"),
          isRequired: true,
          errorMessage: say("Choose a place.", "Elige un lugar."),
          choices: [
            { title: say("Everywhere", "En todas partes"), value: "everywhere" },
            { title: say("In one room", "En una habitación"), value: "room" },
          ],
        },
        {
          type: "Input.Text",
          id: "zipCode",
          hint: "Zip code",
          label: say("ZIP code", "Código postal"),
          regex: "^\\d{5}$",
          maxLength: 5,
          errorMessage: say("Enter 5 digits.", "Escribe 5 dígitos."),
        },
        { type: "Input.Text", id: "note", label: say("Anything else?", "¿Algo más?"), isMultiline: true },
      ],
    },
    {
      type: "ActionSet",
      actions: [
        {
          type: "Action.Submit",
          title: say("Get advice", "Ver consejos"),
          data: { step: choice("slow", "advice") },
        },
      ],
    },
  ],
  actions: [
    {
      type: "Action.OpenUrl",
      title: say("Check for outages", "Ver interrupciones"),
      url: "/support/outages",
    },
  ],
});

export default defineGuestScript<ChatAnswer>({
  start: ({ say }) => ({
    response: say("One moment while I check your connection.", "Un momento, estoy revisando tu conexión."),
    responseType: "WAIT",
    ETTP: "1500",
    next: "checked",
  }),
  steps: {
    checked(turn) {
      // Typed words bring no payload, and the step declines them. Any payload will do, as its
      // content isn't read.
      if (!turn.payload) return undefined;
      // Has to come before the finding, which praises the connection and would contradict an
      // outage.
      const trouble = troubleAtHome(turn.call);
      if (trouble) return { response: trouble, ...withCards(turn, toAgent(turn)) };
      return {
        response: finding(turn),
        ...withCards(turn, card("AdaptiveCard", questions(turn))),
      };
    },

    // Hears the submitted form. The value "room" gets the tip about the extender; "everywhere", or
    // no payload at all, gets the restart of the gateway. Two general tips follow in both cases,
    // so the list has three entries.
    advice(turn) {
      const { say, payload } = turn;
      const texts = [
        payload?.room === "room"
          ? say(
              "Place an extender halfway to that room.",
              "Coloca un extensor a medio camino de esa habitación.",
            )
          : say("Unplug the gateway for 20 seconds.", "Desconecta la puerta de enlace por 20 segundos."),
        say(
          "Keep the gateway in the open, off the floor.",
          "Deja la puerta de enlace a la vista y lejos del suelo.",
        ),
        say("Pause large downloads in the evening.", "Pausa las descargas grandes por la noche."),
      ];
      return {
        response: say(
          `Try these, then <a href="${NativeUrl.SPEED_TEST}">run a speed test</a> to compare.`,
          `Prueba esto y luego <a href="${NativeUrl.SPEED_TEST}">haz una prueba de velocidad</a> para comparar.`,
        ),
        ...withCards(turn, card("UnorderedList", { texts }), toAgent(turn)),
      };
    },
  },
});
