/*
 * Walks a customer through a phone upgrade: an offer, then the line, the phone, the extras and a
 * summary that links to the shop. Nothing is kept in memory between the steps. Each choice carries
 * what was chosen so far in its own value, first the line's number, then the number and the
 * phone's id, and the next step reads it from `text`. The steps therefore depend on each other's
 * format and have to be changed together. The helpers at the top only build the sales blocks that
 * these steps put together.
 */
import { formatCtn } from "@quarvel/core/utils/pure";
import type {
  SalesButton,
  SalesCard,
  SalesChoice,
  SalesComponent,
} from "@quarvel/features/assistant/conversation";
import { dollars } from "../../bills/words";
import { type Device, devicePictureUrl, devicesOnSale } from "../../shop/catalogue/devices";
import { installmentOf } from "../../shop/catalogue/items";
import { addOns, deviceProtection } from "../../shop/catalogue/plans";
import { shopPictureUrl } from "../../shop/pictures";
import { isReadyToUpgrade, upgradeUrl } from "../../upgrade/eligibility";
import { allLinesOf, lineOf } from "../../wireless/lines";
import type { AssistantAnswer } from "../answers";
import { beforeUpgrade, nothingToUpgrade } from "../firstAid";
import { choice, defineScript, type Turn } from "../script";
import { advise } from "./blocks/advise";
import { withSalesBlocks } from "./blocks/write";

/**
 * The offer shows the first of these, the `phones` step lists them all, and `phoneNamed` searches
 * nowhere else. A phone that drops out of the first three can thus no longer be summed up, even if
 * it was chosen earlier.
 */
const PHONES = devicesOnSale.filter(({ category }) => category === "phone").slice(0, 3);
/**
 * Shared by `extras`, which lists them, and `summary`, which prices them, so both know the same
 * ids.
 */
const EXTRAS = [deviceProtection, addOns.photoStorage, addOns.callBlocker];

/**
 * Catalogue prices are in cents, while this block takes whole units: 1050 becomes 10.5 a month.
 */
const monthly = (cents: number) => ({ amount: cents / 100, unit: "month" });

const buttons = (...values: SalesButton[]): SalesComponent => ({
  componentType: "button",
  button: { values },
});

/**
 * Rows that carry a step as their `submitValue` need no actions. Rows that can be ticked together
 * do, because a button has to send them off.
 */
const choices = (
  type: string,
  Label: string,
  values: SalesChoice[],
  ...actions: SalesButton[]
): SalesComponent => ({
  componentType: "ChoiceList",
  ChoiceList: { values: [{ type, Label, list: { values }, button: { values: actions } }] },
});

/**
 * `cents` is passed in and not read from the phone, because the summary shows a total with extras
 * while the other cards show the installment alone. Without a badge the header stays, with an
 * empty list.
 */
const cardOf = (
  { call, say }: Turn,
  phone: Device,
  cents: number,
  paragraph: string,
  badge?: string,
): SalesCard => ({
  thumbnail: { values: [{ type: "image", url: devicePictureUrl(call, phone) }] },
  header: { values: badge ? [{ type: "badge", text: badge }] : [] },
  body: {
    values: [
      { type: "header", text: phone.name },
      { type: "paragraph", text: paragraph },
      { type: "priceLockUp", amount: dollars(cents), suffix: say("/mo.", "/mes") },
    ],
  },
});

const phoneCard = (...card: Parameters<typeof cardOf>): SalesComponent => ({
  componentType: "Card",
  Card: { values: [cardOf(...card)] },
});

/**
 * Buttons open this by its id, "terms". An answer with such a button has to include the modal too,
 * as both `offer` and `phones` do.
 */
const termsModal = ({ say }: Turn): SalesComponent => ({
  componentType: "Modal",
  Modal: {
    values: [
      {
        id: "terms",
        title: say("How installments work", "Cómo funcionan las cuotas"),
        message: [
          say(
            "You pay for your phone in **36 equal parts**, with no interest.",
            "Pagas tu teléfono en **36 partes iguales**, sin intereses.",
          ),
          say(
            "Taxes on the full price are due at checkout. You can pay off the rest at any time.",
            "Los impuestos del precio total se pagan al comprar. Puedes liquidar el resto cuando quieras.",
          ),
        ],
      },
    ],
  },
});

const phoneNamed = (id?: string) => PHONES.find((phone) => phone.id === id);

function offer(turn: Turn): AssistantAnswer {
  const { call, say } = turn;
  // Takes the first phone in catalogue order as the newest. The `!` holds only as long as at least
  // one phone is on sale.
  const newest = PHONES[0]!;
  // Shared by the poster and the "Get started" button, so both lead to the `lines` step.
  const seeLines = { value: choice("upgrade", "lines") };
  return {
    response: say("Let’s find your next phone.", "Busquemos tu próximo teléfono."),
    ...withSalesBlocks(
      {
        componentType: "list",
        list: { values: [{ imageUrl: shopPictureUrl(call, "tradeInPoster"), cta: [seeLines] }] },
      },
      phoneCard(
        turn,
        newest,
        installmentOf(newest),
        `${newest.storageGb} GB. ${newest.color.name}`,
        say("New", "Nuevo"),
      ),
      termsModal(turn),
      buttons(
        { labels: say("Get started", "Empezar"), type: "primary", cta: [seeLines] },
        { labels: say("See terms", "Ver condiciones"), cta: [{ modalIdToOpen: "terms" }] },
      ),
    ),
  };
}

export default defineScript<AssistantAnswer>({
  start(turn) {
    // Whatever `beforeUpgrade` returns is answered in place of the offer, so the sales steps start
    // only when nothing stands in the way.
    const obstacle = beforeUpgrade(turn);
    return obstacle ? advise(turn, obstacle) : offer(turn);
  },
  steps: {
    lines(turn) {
      const { call, say } = turn;
      // Both conditions must hold: a line whose device is not a phone is left out even if it could
      // be upgraded.
      const ready = allLinesOf(call).filter(
        (line) => line.device.category === "phone" && isReadyToUpgrade(call, line),
      );
      if (ready.length === 0) return advise(turn, nothingToUpgrade(turn));
      // The title shows the line's name, but the value carries its number, which is what `summary`
      // needs to find the line again.
      const rows = ready.map(({ ctn, name, device }) => ({
        submitValue: choice("upgrade", "phones", ctn),
        title: name,
        description: `${device.name} · ${formatCtn(ctn)}`,
        imageUrl: devicePictureUrl(call, device),
        badge: { text: say("Ready to upgrade", "Listo para renovar"), styleIntent: "badgeSecondarySuccess" },
      }));
      return withSalesBlocks(
        choices("optionList", say("Which line is it for?", "¿Para qué línea es?"), rows),
      );
    },
    phones(turn) {
      const { say, text: ctn } = turn;
      // Adds the phone's id to the line's number, as in "5550104477,phone-a". `summary` splits
      // this at the comma, so neither part may contain one.
      const rows = PHONES.map((phone) => ({
        submitValue: choice("upgrade", "extras", `${ctn},${phone.id}`),
        ...cardOf(turn, phone, installmentOf(phone), `${phone.storageGb} GB · ${phone.color.name}`),
      }));
      const tip = {
        message: say(
          "Prices are for 36 months, with no interest.",
          "Los precios son por 36 meses, sin intereses.",
        ),
        cta: [{ modalIdToOpen: "terms" }],
      };
      return withSalesBlocks(
        choices("optionList", say("Choose a phone", "Elige un teléfono"), rows),
        { componentType: "Tip", Tip: { values: [tip] } },
        termsModal(turn),
      );
    },
    extras({ call, say, text: lineAndPhone }) {
      // These rows submit a bare id and no step, since several can be ticked. The step is carried
      // by the buttons below.
      const rows = EXTRAS.map(({ id, name, monthlyCents }) => ({
        submitValue: id,
        title: name[call.language],
        price: monthly(monthlyCents),
      }));
      // Both buttons go to `summary` with the same line and phone. They differ only in the first
      // one's "submit" type.
      const cta = [{ value: choice("upgrade", "summary", lineAndPhone) }];
      return withSalesBlocks(
        choices(
          "selectionList",
          say("Would you like any extras?", "¿Quieres algún complemento?"),
          rows,
          { labels: say("Add these", "Añadir estos"), type: "submit", cta },
          { labels: say("No, thanks", "No, gracias"), cta },
        ),
      );
    },
    summary(turn) {
      const { call, say, text, payload } = turn;
      const [ctn = "", phoneId] = text.split(",");
      const phone = phoneNamed(phoneId);
      // An id that is missing or not among `PHONES` ends the step without an answer, before any
      // price is worked out.
      if (!phone) return undefined;
      const line = lineOf(call, ctn);
      // Filtering the known extras, and not the submitted ids, ignores unknown ids, counts a
      // repeated one once and keeps the listed order. With no selection sent, the result is empty.
      const extras = EXTRAS.filter(({ id }) => payload.selectedValues?.includes(id));
      // The sum starts from the phone's monthly installment, so without extras it is just that. An
      // installment of 2500 cents with extras of 1000 and 500 comes to 4000 a month.
      const cents = extras.reduce((sum, { monthlyCents }) => sum + monthlyCents, installmentOf(phone));
      // Joining an empty list gives an empty string, which is falsy and so becomes "No extras".
      const included =
        extras.map((extra) => extra.name[call.language]).join(", ") || say("No extras", "Sin complementos");
      return {
        response: say(
          `Here is the upgrade for ${line.name}. You can finish it in the shop.`,
          `Esta es la renovación para ${line.name}. Puedes terminarla en la tienda.`,
        ),
        ...withSalesBlocks(
          phoneCard(turn, phone, cents, included),
          buttons({
            labels: say("Finish in the shop", "Terminar en la tienda"),
            type: "primary",
            cta: [{ url: upgradeUrl(call, line, phone) }],
          }),
        ),
      };
    },
  },
});
