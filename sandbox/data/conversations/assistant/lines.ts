/*
 * Answers questions about the customer's wireless lines in up to three turns. Words that ask for a
 * change to a line are met with advice at once; otherwise the customer picks a line, then what to
 * know about it, and gets a card with the answers. `factsOf` serves both later steps: `line` takes
 * the names from it as options, and `facts` takes the answers for the keys that were ticked. The
 * line's number passes from one to the other in the step's text.
 */
import { formatCtn } from "@quarvel/core/utils/pure";
import { dollars } from "../../bills/words";
import { devicePictureUrl } from "../../shop/catalogue/devices";
import { isReadyToUpgrade } from "../../upgrade/eligibility";
import { allLinesOf, lineOf, monthlyCents, paymentsLeft, type WirelessLine } from "../../wireless/lines";
import { cycleUsage } from "../../wireless/usage";
import type { AssistantAnswer } from "../answers";
import { lineChange } from "../places";
import { choice, defineScript, type Turn } from "../script";
import { advise } from "./blocks/advise";
import { block, subjectChips, withBlocks } from "./blocks/write";

/** What can be asked about a line: each a name and its answer. */
function factsOf({ call, say }: Turn, line: WirelessLine): Record<string, [string, string]> {
  const { dataGb, talkMinutes } = cycleUsage(call, line);
  // The keys are what the list submits and what `facts` looks for, so they stay the same in both
  // languages while names and answers are translated. Data is rounded to one decimal: 12.34 shows
  // as "12.3 GB".
  return {
    plan: ["Plan", line.plan.name[call.language]],
    data: [say("Data used", "Datos usados"), `${dataGb.toFixed(1)} GB`],
    talk: [say("Minutes used", "Minutos usados"), String(talkMinutes)],
    installments: [say("Payments left", "Cuotas pendientes"), String(paymentsLeft(line))],
    cost: [say("Monthly cost", "Costo mensual"), dollars(monthlyCents(line))],
  };
}

export default defineScript<AssistantAnswer>({
  start(turn) {
    const { call, say } = turn;
    // This comes before the lines are looked up, so a customer without lines can get this advice
    // too.
    const change = lineChange(turn);
    if (change) return advise(turn, change);
    const lines = allLinesOf(call);
    if (lines.length === 0) {
      return {
        response: say("You have no wireless lines.", "No tienes líneas móviles."),
        ...withBlocks(subjectChips(turn, "topics")),
      };
    }
    // Tablets stay in the list, with a note in place of a silent gap. Their `phone` is empty, and
    // since that is the field submitted for a row, they have no number to send on.
    const rows = lines.map((line) => {
      const isPhone = line.device.category === "phone";
      return {
        owner: line.name,
        displayName: `${line.device.name} · ${formatCtn(line.ctn)}`,
        description: isPhone
          ? undefined
          : say("I can’t help with tablets yet", "Aún no puedo ayudar con tabletas"),
        imageUrl: devicePictureUrl(call, line.device),
        phone: isPhone ? line.ctn : "",
      };
    });
    // `mappings` tells the list which field of a row plays which part: the owner's name is shown
    // as the service, and `phone` is submitted. The `line` step relies on that value being the
    // line's number.
    return {
      response: say("Which line is it about?", "¿De qué línea se trata?"),
      ...withBlocks(
        block("ChoiceList", {
          type: "optionList",
          step: choice("lines", "line"),
          mappings: { service: "owner", submitValue: "phone", usecase: "tradein-noselect" },
          list: { values: rows },
        }),
      ),
    };
  },
  steps: {
    line(turn) {
      const { call, say, payload } = turn;
      const line = lineOf(call, payload.formData.selectedValue);
      // Only keys and names are used in this step; the answers are worked out again once the
      // customer has chosen.
      const facts = Object.entries(factsOf(turn, line));
      return {
        response: say(
          `What would you like to know about ${line.name}’s line?`,
          `¿Qué quieres saber de la línea de ${line.name}?`,
        ),
        ...withBlocks(
          block("ChoiceList", {
            type: "multiList",
            step: choice("lines", "facts", line.ctn),
            list: { values: facts.map(([submitValue, [service]]) => ({ submitValue, service })) },
            button: { values: [{ labels: say("Continue", "Continuar") }] },
          }),
        ),
      };
    },
    facts(turn) {
      const { call, say, text: ctn, payload } = turn;
      const line = lineOf(call, ctn);
      // Filtering the facts, not walking through the selection, keeps the card in the order of
      // `factsOf` whatever was ticked first. A key that is not among the facts is ignored, and an
      // empty selection gives a card without rows.
      const asked = Object.entries(factsOf(turn, line)).filter(([key]) =>
        payload.formData.selectedValues.includes(key),
      );
      return {
        response: say("Here you go.", "Aquí lo tienes."),
        ...withBlocks(
          block("CardList", {
            cardHeader: { text: line.name, description: formatCtn(ctn) },
            values: asked.map(([, [displayName, displayText]]) => ({ displayName, displayText })),
          }),
          isReadyToUpgrade(call, line)
            ? subjectChips(turn, "upgrade", "topics")
            : subjectChips(turn, "topics"),
        ),
      };
    },
  },
});
