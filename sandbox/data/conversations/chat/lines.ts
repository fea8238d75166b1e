/*
 * Compares wireless plans with the data that a customer's lines have used. The chat first asks
 * which lines are meant, then shows a form with one plan list per line, then draws usage against
 * the chosen limits. Line numbers tie the steps together: they are the values submitted by the
 * first card and the field keys of the form. If `lineChange` has advice for the opening message,
 * that advice is the whole answer.
 */
import { formatCtn } from "@quarvel/core/utils/pure";
import { dollars } from "../../bills/words";
import { plans } from "../../shop/catalogue/plans";
import { allLinesOf, type WirelessLine } from "../../wireless/lines";
import { cycleUsage } from "../../wireless/usage";
import type { ChatAnswer } from "../answers";
import { lineChange } from "../places";
import { defineScript, type Turn } from "../script";
import { advise } from "./cards/advise";
import { cancelled, form } from "./cards/forms";
import { card, chips, withCards } from "./cards/write";

const PLANS = Object.values(plans);
/**
 * Plan ids by device category. The order on screen follows the catalogue, not these lists, because
 * the catalogue is what gets filtered.
 */
const OFFERED = {
  phone: ["unlimited-premium", "unlimited-starter", "prepaid-15"],
  tablet: ["unlimited-starter", "tablet-10"],
};

/**
 * Starts from the customer's own lines, so submitted numbers that belong to none of them drop out.
 */
const linesAmong = ({ call }: Turn, numbers: string[]) =>
  allLinesOf(call).filter(({ ctn }) => numbers.includes(ctn));

/**
 * The line's number is the field's key and the plan's id its value, which is the shape that
 * `usage` reads back.
 */
const plansFor = ({ call, say }: Turn, { ctn, name, device }: WirelessLine) => ({
  type: "optionList",
  key: ctn,
  label: say(`Plan for ${name}`, `Plan para ${name}`),
  choicelist: PLANS.filter(({ id }) => OFFERED[device.category].includes(id)).map((plan) => ({
    planId: plan.id,
    displayName: plan.name[call.language],
    displayText: `${dollars(plan.monthlyCents)}${say("/mo", "/mes")}`,
    description: plan.features.map(({ title }) => title[call.language]).join(" · "),
  })),
});

export default defineScript<ChatAnswer>({
  start(turn) {
    const { call, say } = turn;
    const change = lineChange(turn);
    if (change) return advise(turn, change);
    const choices = allLinesOf(call).map(({ ctn, name, device }) => ({
      service: "Quarvel Wireless",
      name,
      number: formatCtn(ctn),
      device: device.name,
      submitValue: ctn,
    }));
    if (choices.length === 0)
      return {
        response: say("You have no wireless lines with us.", "No tienes líneas móviles con nosotros."),
      };
    return {
      response: say("Which lines is this about?", "¿De qué líneas se trata?"),
      ...withCards(
        turn,
        card("SelectionCard", {
          type: "multiList",
          mappings: { displayName: "name", ctn: "number", description: "device" },
          list: { values: choices },
          button: { values: [{ labels: say("Continue", "Continuar") }] },
        }),
      ),
      displayType: "chooseYourService",
      next: "plans",
    };
  },
  steps: {
    plans(turn) {
      const { say, payload } = turn;
      const fields = linesAmong(turn, payload?.selectedValues ?? []).map((line) => plansFor(turn, line));
      // Nothing selected, or typed words in place of a selection, gives no fields and so no answer
      // from this step.
      if (fields.length === 0) return undefined;
      const mappings = { usecase: "addfibreCrossPlans", submitValue: "planId" };
      return {
        response: say(
          "Pick a plan, and I’ll compare it with your usage.",
          "Elige un plan y lo comparo con tu consumo.",
        ),
        ...withCards(turn, card("SingleForm", form(turn, fields, say("Compare", "Comparar"), { mappings }))),
        next: "usage",
      };
    },

    usage(turn) {
      const { call, say, payload } = turn;
      // No payload means that the form was not submitted: a cancel gets a reply, other words get
      // none from here.
      if (!payload) return cancelled(turn);
      const entries = linesAmong(turn, Object.keys(payload)).map((line) => {
        // A line whose submitted plan id is not in the catalogue is measured against its present
        // plan.
        const { name, dataGb } = PLANS.find(({ id }) => id === payload[line.ctn]) ?? line.plan;
        // Usage is rounded to one decimal, so 3.14 shows as 3.1. An unlimited plan has no number
        // to compare with and leaves the limit undefined.
        return {
          title: line.name,
          subtitle: `${formatCtn(line.ctn)} · ${name[call.language]}`,
          usedGb: Number(cycleUsage(call, line).dataGb.toFixed(1)),
          limitGb: dataGb === "unlimited" ? undefined : dataGb,
        };
      });
      return {
        response: say("This is how your data so far would fit.", "Así encajaría tu consumo hasta hoy."),
        ...withCards(
          turn,
          card("GroupCard", entries),
          chips([{ labels: say("Change my plan", "Cambiar mi plan"), linkUrl: "/plans/wireless" }]),
        ),
      };
    },
  },
});
