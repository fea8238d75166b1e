/*
 * Builds the two dialogs that go with a bill: its charges part by part, and a comparison with
 * earlier bills that ends in an offer to pay. The bill's card refers to the first only by
 * `CHARGES_MODAL` and the account's number, whereas the second is placed whole in the answer that
 * explains a change. Both take a plain call instead of a turn, and so get their language from
 * `speaking`.
 */
import type { ModalRecord } from "@quarvel/features/assistant/blocks";
import { speaking } from "../../../../frame/language";
import { type Call, refuse } from "../../../../frame/routes";
import { breakdownOf } from "../../../bills/statements";
import { dayText, dollars } from "../../../bills/words";
import type { Account } from "../../../customers";
import { ledgerOf } from "../../../ledger/ledger";
import { choice } from "../../script";

/** Before the number of the account whose bill it is. */
export const CHARGES_MODAL = "bill/charges/";

/**
 * Rounding is needed because the product can fall just short of a whole cent: "19.99" times 100
 * gives 1998.9999999999998, which becomes 1999.
 */
export const money = (decimal: string) => dollars(Math.round(Number(decimal) * 100));

/** Each part of the newest bill, folded. */
export function chargesModal(call: Call, account: Account): ModalRecord {
  const say = speaking(call);
  // Without a bill there is nothing to show, so the call is refused with 404 before `breakdownOf`
  // is reached.
  const { sections } = breakdownOf(call, ledgerOf(call, account).bills[0] ?? refuse(404));
  // Items are joined into one text, a line for each. A section without items keeps its heading and
  // has no text, and only the first section starts unfolded.
  const parts = sections.map(({ description, amount, items }, place) => ({
    heading: `${description}: ${money(amount)}`,
    displayName: items?.map((item) => `${item.description}: ${money(item.amount)}`).join("\n"),
    expand: place === 0,
  }));
  return {
    title: say("Your charges", "Tus cargos"),
    modalBody: say(
      "<p>Plans are billed <b>a month ahead</b>, one-time charges after they occur.</p>",
      "<p>Los planes se facturan <b>un mes por adelantado</b>; los cargos únicos, después.</p>",
    ),
    listType: "accordion",
    mappings: { headingText: "heading" },
    list: { values: parts },
    closedButtonEnabled: true,
  };
}

/** Earlier bills, ways to save and common questions, with an offer to pay. */
export function helpModal(call: Call, account: Account): ModalRecord {
  const say = speaking(call);
  // The dialog shows no more than the first two of these; its link leads to the rest. With no
  // bills the list is simply empty.
  const { bills } = ledgerOf(call, account);
  // `step` carries the account's number, so that the `help` step of the bill script can offer
  // payment for the same account.
  return {
    linkText: say("Compare and save", "Compara y ahorra"),
    title: say("Compare and save", "Compara y ahorra"),
    step: choice("bill", "help", account.ban),
    modalBody: say(
      `<p>These are your last bills. <a href="${call.site}/acctmgmt/passthrough/history">See all of them</a></p>`,
      `<p>Estas son tus últimas facturas. <a href="${call.site}/acctmgmt/passthrough/history">Verlas todas</a></p>`,
    ),
    list: {
      values: bills.slice(0, 2).map(({ day, cents }) => ({
        title: dayText(day, call.language, { month: "long", year: "numeric" }),
        displayName: dollars(cents),
      })),
    },
    formData: {
      planMoreDetailsAndDescription: [
        {
          title: "AutoPay",
          description: say("Never miss a due date.", "No vuelvas a pasar una fecha de pago."),
        },
      ],
      listType: "accordion",
      list: [
        {
          displayName: say("What if I pay late?", "¿Y si pago tarde?"),
          description: say(
            "Your service stays on for a while, and a late fee may be added to your next bill.",
            "Tu servicio sigue activo un tiempo y puede añadirse un recargo a tu próxima factura.",
          ),
        },
        {
          displayName: say("Can I pay in parts?", "¿Puedo pagar en partes?"),
          description: say(
            "Yes. Pay any amount now and the rest later.",
            "Sí. Paga una parte ahora y el resto después.",
          ),
        },
      ],
    },
    cancelButtonEnabled: true,
    acceptButtonText: say("Ways to pay", "Formas de pago"),
  };
}
