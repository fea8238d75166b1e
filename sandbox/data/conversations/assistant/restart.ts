/*
 * Offers to restart the customer's gateway through an Adaptive Card and then carries the restart
 * out. The opening turn ends early with a plain answer when the account has no home or when there
 * is trouble at home, so the card appears only past both checks. The card's two buttons name the
 * steps `now` and `later`. `now` reboots the gateway, keeps the end of the phone number in the
 * conversation's memory and names `restarting` as the next step, which reads that memory once the
 * response timer reports back.
 */
import { reboot } from "../../household/changes";
import { homesOf } from "../../household/households";
import { shopPictureUrl } from "../../shop/pictures";
import type { AssistantAnswer } from "../answers";
import { choice, defineScript } from "../script";
import { troubleAtHome } from "../troubleAtHome";
import { subjectChips, withBlocks } from "./blocks/write";

/**
 * Gives a list holding a single card. Without actions the card has no buttons, as in the progress
 * message of `now`.
 */
const card = (body: object[], actions: object[] = []) => [
  { type: "AdaptiveCard", version: "1.5", body, actions },
];
const words = (text: string) => ({ type: "TextBlock", text });

export default defineScript<AssistantAnswer>({
  start(turn) {
    const { call, say } = turn;
    if (homesOf(call).length === 0) {
      return {
        response: say(
          "There is no gateway on your account.",
          "No hay ninguna puerta de enlace en tu cuenta.",
        ),
        ...withBlocks(subjectChips(turn, "topics")),
      };
    }
    const trouble = troubleAtHome(call);
    // Must stay ahead of the card: while there is trouble, its text is the whole response and no
    // restart is offered.
    if (trouble) return { response: trouble, ...withBlocks(subjectChips(turn, "agent", "topics")) };
    const tips = `${call.site}/support/internet`;
    // The phone pattern wants ten digits, with an optional 1 in front and any punctuation between:
    // "(555) 010-4477" passes, "010-4477" has only seven and does not. `now` counts on this check,
    // since it reads the number without testing it again.
    return {
      response: say(
        "I can restart your gateway from here.",
        "Puedo reiniciar tu puerta de enlace desde aquí.",
      ),
      adaptiveCards: card(
        [
          {
            type: "Image",
            url: shopPictureUrl(call, "gateway"),
            altText: say("Your gateway", "Tu puerta de enlace"),
          },
          {
            type: "Container",
            items: [
              words(
                say("Your Wi-Fi will be off for **a few minutes**.", "Tu Wi-Fi se apagará **unos minutos**."),
              ),
              words(
                say(
                  `Not a good time? [Try these tips](${tips}) first.`,
                  `¿No es buen momento? [Prueba estos consejos](${tips}).`,
                ),
              ),
            ],
          },
          {
            type: "Input.Text",
            id: "phone",
            style: "tel",
            label: say("Where can we text you when it’s back?", "¿A qué número te avisamos cuando vuelva?"),
            placeholder: say("Mobile number", "Número móvil"),
            isRequired: true,
            regex: "^\\D*1?(\\D*\\d){10}\\D*$",
            errorMessage: say("Enter 10 digits", "Ingresa 10 dígitos"),
          },
          {
            type: "Input.Text",
            id: "note",
            label: say("What is going wrong?", "¿Qué está fallando?"),
            placeholder: say("Details (optional)", "Detalles (opcional)"),
            isMultiline: true,
            maxLength: 200,
          },
        ],
        [
          {
            type: "Action.Submit",
            title: say("Restart now", "Reiniciar ahora"),
            data: { step: choice("restart", "now") },
          },
          {
            type: "Action.Submit",
            title: say("Not now", "Ahora no"),
            associatedInputs: "none",
            data: { step: choice("restart", "later") },
          },
        ],
      ),
    };
  },
  steps: {
    now({ call, say, payload, memory }) {
      const [home] = homesOf(call);
      // Only the first home's gateway is rebooted. An empty list leaves `home` undefined, and the
      // guard keeps its gateway from being read.
      if (home) reboot(call, home.gateway);
      // Punctuation goes first, so that the last four characters are digits: "1 (555) 010-4477"
      // becomes "15550104477" and then "4477". Only these four are kept.
      memory.phoneEnd = payload.inputs.phone.replace(/\D/g, "").slice(-4);
      return {
        adaptiveCards: card([
          words(
            say(
              "One moment, I’m reaching your gateway.",
              "Un momento, estoy contactando con tu puerta de enlace.",
            ),
          ),
        ]),
        jsondata: { refresh: "RG_REBOOT_OCCURRED" },
        processingRules: { responseTimer: 3 },
        next: "restarting",
      };
    },
    restarting({ call, say, memory: { phoneEnd } }) {
      // Only the timer's own request brings the confirmation. For anything else the customer sends
      // meanwhile, this step has no answer.
      if (call.body.requestType !== "RESPONSE_TIMER") return undefined;
      return {
        response: say(
          `Your gateway is restarting. We’ll text the number ending in ${phoneEnd} when it’s back.`,
          `Tu puerta de enlace se está reiniciando. Avisaremos al número terminado en ${phoneEnd} cuando vuelva.`,
        ),
      };
    },
    // The "Not now" button sends no inputs, so that the required phone number cannot hold it back.
    // This step must therefore not read `payload.inputs`.
    later: (turn) => ({
      response: turn.say(
        "All right. Ask me again whenever it suits you.",
        "De acuerdo. Pídemelo cuando te convenga.",
      ),
      ...withBlocks(subjectChips(turn, "slow", "topics")),
    }),
  },
});
