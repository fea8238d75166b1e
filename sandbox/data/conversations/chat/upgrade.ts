/*
 * Leads a customer from a choice of phones to the monthly cost of an upgrade. An obstacle found at
 * the start ends in advice instead of an offer. Otherwise the path runs through phone, protect and
 * total: the first puts the chosen id into memory, the second asks by a form, and the third needs
 * both the memory and the form's payload. Amounts stay in cents until they are shown. Nothing is
 * ordered here; the last chip leads on to the shop.
 */
import { dollars } from "../../bills/words";
import { type Device, devicePictureUrl, devicesOnSale } from "../../shop/catalogue/devices";
import { INSTALLMENTS, installmentOf } from "../../shop/catalogue/items";
import { deviceProtection } from "../../shop/catalogue/plans";
import { isUpgradeOffered, upgradeUrl } from "../../upgrade/eligibility";
import { allLinesOf } from "../../wireless/lines";
import type { ChatAnswer } from "../answers";
import { beforeUpgrade } from "../firstAid";
import { choice, defineScript, type Turn } from "../script";
import { advise } from "./cards/advise";
import { cancelled, form } from "./cards/forms";
import { iconUrl } from "./cards/pictures";
import { card, chips, withCards } from "./cards/write";

/**
 * At most four phones, picked once when the module loads. Offers and look-ups share this list, so
 * an id from elsewhere in the catalogue isn't found.
 */
const PHONES = devicesOnSale.filter(({ category }) => category === "phone").slice(0, 4);
/**
 * Tells the card which field of an offer fills which slot: displayName is read from name, amount
 * from price. Renaming a field in offerOf means changing it here too.
 */
const SLOTS = { displayName: "name", description: "details", amount: "price" };

const phoneOf = (id: string | undefined) => PHONES.find((phone) => phone.id === id);
const monthly = ({ say }: Turn, cents: number) => `${dollars(cents)}${say("/mo", "/mes")}`;

/**
 * The phone's own color comes first, then those of the first two other phones: for the third of
 * four, the colors of the third, the first and the second.
 */
const offerOf = (turn: Turn, phone: Device) => ({
  name: phone.name,
  details: `${phone.storageGb} GB · ${phone.screenInches}″`,
  price: monthly(turn, installmentOf(phone)),
  imageUrl: devicePictureUrl(turn.call, phone),
  colors: [phone, ...PHONES.filter((other) => other !== phone).slice(0, 2)].map(({ color }) => color),
  submitValue: choice("upgrade", "phone", phone.id),
});

const offer = (turn: Turn): ChatAnswer => ({
  response: turn.say("Which phone would you like?", "¿Qué teléfono te gustaría?"),
  ...withCards(
    turn,
    card("SelectionCard", {
      type: "optionList",
      mappings: SLOTS,
      choicelist: PHONES.map((phone) => offerOf(turn, phone)),
    }),
  ),
});

/**
 * Also runs as the step again, so "See others" checks for obstacles anew before it offers
 * anything.
 */
function start(turn: Turn): ChatAnswer {
  const obstacle = beforeUpgrade(turn);
  return obstacle ? advise(turn, obstacle) : offer(turn);
}

function protectionForm(turn: Turn) {
  const { say, call } = turn;
  // The key is the name under which total finds the reply in the payload. Both options get the
  // same type and terms from the map at the end, and the mappings below point protectionPlanURL to
  // that terms field.
  const field = {
    type: "optionList",
    key: "protection",
    CommonContent: say(
      'By continuing you confirm that you have read the <a href="!DynamicHyperlink">protection terms</a>.',
      'Al continuar confirmas que leíste los <a href="!DynamicHyperlink">términos de protección</a>.',
    ),
    choicelist: [
      {
        displayName: deviceProtection.name[call.language],
        displayText: monthly(turn, deviceProtection.monthlyCents),
        description: say("Covers loss, theft and damage.", "Cubre pérdida, robo y daños."),
        submitValue: "yes",
      },
      {
        displayName: say("No protection", "Sin protección"),
        description: say("You pay for repairs yourself.", "Tú pagas las reparaciones."),
        submitValue: "no",
      },
    ].map((item) => ({ ...item, type: "option", terms: "/legal/device-protection" })),
  };
  return form(turn, [field], say("Confirm", "Confirmar"), {
    mappings: { usecase: "confirmInsurancePolicyMenu", protectionPlanURL: "terms" },
  });
}

export default defineScript<ChatAnswer>({
  start,
  steps: {
    again: start,

    phone(turn) {
      const { say, text, memory } = turn;
      const phone = phoneOf(text);
      if (!phone) return undefined;
      // The form that follows brings only the choice of protection, so total has to find the phone
      // here. Choosing another phone overwrites it.
      memory.phone = phone.id;
      // In the card, submitValue stands after the spread and so replaces the one from offerOf.
      // Without that, picking the phone would lead back to this step instead of on to protect.
      return {
        response: say("Good choice. Here’s a closer look.", "Buena elección. Míralo de cerca."),
        ...withCards(
          turn,
          card("SelectionCard", {
            type: "optionList",
            mappings: { ...SLOTS, usecase: "upgradeFlow" },
            choicelist: [{ ...offerOf(turn, phone), submitValue: choice("upgrade", "protect") }],
            button: {
              values: [
                { labels: say("Take this one", "Quiero este"), value: choice("upgrade", "protect") },
                { labels: say("See others", "Ver otros"), value: choice("upgrade", "again") },
              ],
            },
          }),
        ),
      };
    },

    // The form itself names no step; next makes total hear what is submitted.
    protect: (turn) => ({
      response: turn.say("Would you like to protect it?", "¿Quieres protegerlo?"),
      ...withCards(turn, card("SingleForm", protectionForm(turn))),
      next: "total",
    }),

    total(turn) {
      const { call, say, payload, memory } = turn;
      const phone = phoneOf(memory.phone);
      // Without a remembered phone or a reply there is nothing to add up. Declining protection
      // gets past this check, because "no" is a string that isn't empty.
      if (!phone || !payload?.protection) return cancelled(turn);
      // May find no line, in which case the chip at the end leads to the phone's own page in the
      // shop.
      const line = allLinesOf(call).find((each) => isUpgradeOffered(call, each));
      const protectionCents = payload.protection === "yes" ? deviceProtection.monthlyCents : 0;
      const protection = {
        displayName: deviceProtection.name[call.language],
        displayText: dollars(protectionCents),
      };
      // Protection is listed only when it costs something. With an installment of 2500 cents and
      // protection at 1700, the phone's row shows 25.00 and the total is made from 4200 cents.
      return {
        response: say(
          "This is what your upgrade adds to each bill.",
          "Esto es lo que la renovación suma a cada factura.",
        ),
        ...withCards(
          turn,
          card("ListCard", {
            cardHeader: {
              text: say("Your upgrade", "Tu renovación"),
              imageUrl: iconUrl(call, "chat/phone.svg"),
            },
            casetype: "modifyservice",
            values: [
              ...(protectionCents ? [protection] : []),
              { serviceName: phone.name, devicePlanCost: (installmentOf(phone) / 100).toFixed(2) },
            ],
            total: {
              footerLabel: say("Monthly total", "Total mensual"),
              footerLabelTotal: dollars(installmentOf(phone) + protectionCents),
              terms: say(
                `${INSTALLMENTS} months at 0% APR, before taxes.`,
                `${INSTALLMENTS} meses con 0% de interés, más impuestos.`,
              ),
            },
          }),
          chips([
            {
              labels: say("Finish in the shop", "Terminar en la tienda"),
              linkUrl: line ? upgradeUrl(call, line, phone) : `${call.site}/buy/phones/${phone.id}`,
            },
          ]),
        ),
      };
    },
  },
});
