/*
 * Defines what a customer can change about lines and accounts on the web pages, one form for each
 * kind of change. A form's rows lists what can be changed at the moment, and its make carries out
 * the change for one of those rows. make alters the world in place, so the next call of rows
 * already reflects it. Charges take one of two ways: billOnce puts them on the next bill, while
 * book enters a payment in the ledger.
 */
import { formatCtn } from "@quarvel/core/utils/pure";
import { dayOf } from "../../frame/clock";
import { accountOfLine, own, ownAccount } from "../../frame/guards";
import type { Language, Localized } from "../../frame/language";
import type { World } from "../../frame/world";
import { nameWithAddress } from "../accountNames";
import { dayText, dollars } from "../bills/words";
import { book, ledgerOf, scheduledPaymentOf } from "../ledger/ledger";
import { instrumentOf } from "../ledger/seed";
import { internetPlans, planAt } from "../shop/catalogue/internet";
import { plansOnSale, protections } from "../shop/catalogue/plans";
import { claimStep } from "../wireless/claims";
import {
  allLinesOf,
  isOnItsWay,
  type LineState,
  lineOf,
  lineState,
  paymentsToUpgrade,
  resume,
  suspendByChoice,
  type WirelessLine,
} from "../wireless/lines";
import { words } from "../wireless-dashboard/words";

/**
 * The name is a plain string or comes in both languages: UNPROTECTED brings both, a fiber plan
 * just one string.
 */
interface Plan {
  id: string;
  name: Localized | string;
  monthlyCents: number;
}

/** A line or an account, with what to choose from where there is a choice. */
export interface Row {
  /**
   * What make gets back to find the row again: the ctn of a line or the ban of an account.
   */
  id: string;
  name: string;
  detail: string;
  /** It has no button yet. */
  isWaiting?: boolean;
  plans?: Plan[];
  /**
   * The plan in use now, as the id of one of the plans.
   */
  planId?: string;
}

/**
 * Texts and behavior of one kind of change. make does not repeat the conditions of rows, so it
 * expects an id that rows offers at that moment and, where the row has plans, the id of one of
 * them. Forms without plans ignore planId.
 */
export interface Form {
  button: Localized;
  done: Localized;
  /** Stands in place of the rows. */
  nothing: Localized;
  rows: (world: World, language: Language) => Row[];
  make: (world: World, id: string, planId: string) => void;
}

/** A second tap must not pay for another month. */
const isPaidToday = (world: World, { ctn }: WirelessLine) =>
  ledgerOf(world, accountOfLine(world.customer, ctn)).payments.some(
    ({ day, status }) => status === "POSTED" && day === dayOf(world),
  );

/**
 * Stands for having no protection, which on a line is a missing protection and not an entry of the
 * catalogue. Its id must not be that of a catalogue entry, or choosing it would add that
 * protection.
 */
const UNPROTECTED: Plan = {
  id: "none",
  name: { en: "No protection", es: "Sin protección" },
  monthlyCents: 0,
};

/**
 * Read from the catalogue by id, not from the line. It is 0 for a line without protection or with
 * one that the catalogue does not list.
 */
const deductibleOf = ({ protection }: WirelessLine) =>
  protections.find(({ id }) => id === protection?.id)?.deductibleCents ?? 0;

/** What is still due for a line's phone. Credits that it earned end with the installments: they are taken off. */
function restOf({ installments }: WirelessLine): number {
  if (!installments) return 0;
  const { monthlyCents, tradeInCents = 0, numberCreditCents = 0, count, paid } = installments;
  // With 36 installments of 2500 cents, 20 of them paid, and credits of 1000 and 500 a month, 16 ×
  // 1000 = 16000 cents are left.
  return (count - paid) * (monthlyCents - tradeInCents - numberCreditCents);
}

/** Puts what is due for a line's phone onto its next bill, as "Rest of Lumo 12". */
function billOnce(world: World, { ctn, device }: WirelessLine, { en, es }: Localized, cents: number) {
  const name = { en: `${en} ${device.name}`, es: `${es} ${device.name}` };
  // Adds to the charges of the next bill and leaves the present balance alone. The charge goes to
  // the account that the line belongs to.
  ledgerOf(world, accountOfLine(world.customer, ctn)).unbilled.push({ group: "oneTime", ctn, name, cents });
}

/**
 * A line must be in the given state and must not be on its way; one that is on its way is left out
 * even if its state matches.
 */
const linesIn = (world: World, state: LineState) =>
  allLinesOf(world)
    .filter((line) => lineState(world, line) === state && !isOnItsWay(world, line))
    .map(rowOfLine);

const rowOfLine = ({ ctn, name, device }: WirelessLine): Row => ({
  id: ctn,
  name,
  detail: `${device.name} · ${formatCtn(ctn)}`,
});

const fiberPlans = Object.values(internetPlans).filter(({ kind }) => kind === "fiber");

const CHANGE_PLAN = {
  button: { en: "Change plan", es: "Cambiar de plan" },
  done: {
    en: "Your plan is changed. Your next bill has the new price.",
    es: "Tu plan cambió. Tu próxima factura tiene el nuevo precio.",
  },
  nothing: { en: "There is no other plan for you right now.", es: "Por ahora no hay otro plan para ti." },
};

export const forms = {
  activate: {
    button: { en: "Activate", es: "Activar" },
    done: { en: "Your line is on.", es: "Tu línea está activa." },
    nothing: { en: "All your lines are on.", es: "Todas tus líneas están activas." },
    rows: (world) => linesIn(world, "notActivated"),
    make(world, ctn) {
      const account = accountOfLine(world.customer, ctn);
      // The change is made on the account, not on the line. If its status is no longer "new",
      // nothing happens, so a second call does not move startsAt.
      if (account.status === "new") Object.assign(account, { status: "active", startsAt: world.now() });
    },
  },
  replacement: {
    button: { en: "Activate", es: "Activar" },
    done: {
      en: "Your replacement is active, and your claim is closed.",
      es: "Tu reemplazo está activo y tu reclamo está cerrado.",
    },
    nothing: { en: "You have no open claim.", es: "No tienes ningún reclamo abierto." },
    // Lines without a claim yield no row. A claim whose replacement has not been delivered is
    // still shown, with its number and step, but as waiting.
    rows: (world, language) =>
      allLinesOf(world).flatMap((line) => {
        const { claim } = line.protection ?? {};
        if (!claim) return [];
        const step = claimStep(world, claim);
        const detail = `${claim.number} · ${words[language].protection.steps[step]}`;
        return { ...rowOfLine(line), detail, isWaiting: step !== "delivered" };
      }),
    make(world, ctn) {
      // Clears just the claim; the protection stays on the line. After that the line can be
      // offered under claim again.
      own(lineOf(world, ctn).protection).claim = undefined;
    },
  },
  claim: {
    button: { en: "File a claim", es: "Presentar un reclamo" },
    done: {
      en: "Your claim is filed. A replacement leaves tomorrow, and its deductible comes with your next bill.",
      es: "Tu reclamo está presentado. Mañana sale un reemplazo, y su deducible llega con tu próxima factura.",
    },
    nothing: {
      en: "Claims are for protected phones that have none open.",
      es: "Los reclamos son para teléfonos protegidos que no tienen uno abierto.",
    },
    // Protection is required and an open claim rules a line out, so a line holds one claim at
    // most.
    rows: (world, language) =>
      allLinesOf(world)
        .filter(({ protection }) => protection && !protection.claim)
        .map((line) => {
          const word = { en: "deductible", es: "de deducible" }[language];
          return {
            ...rowOfLine(line),
            detail: `${line.device.name} · ${dollars(deductibleOf(line))} ${word}`,
          };
        }),
    make(world, ctn) {
      const line = lineOf(world, ctn);
      // The number is made from the last six digits of the ctn: 5550100127 gives CL-100127.
      own(line.protection).claim = { number: `CL-${ctn.slice(-6)}`, filedOn: dayOf(world) };
      // The deductible depends on the protection that the line has now, and waits for the next
      // bill instead of being paid at once.
      billOnce(world, line, { en: "Deductible for", es: "Deducible de" }, deductibleOf(line));
    },
  },
  protection: {
    button: { en: "Save", es: "Guardar" },
    done: {
      en: "Your protection is changed. Your next bill has the new price.",
      es: "Tu protección cambió. Tu próxima factura tiene el nuevo precio.",
    },
    nothing: {
      en: "You have no phone whose protection can change now.",
      es: "No tienes ningún teléfono cuya protección pueda cambiar ahora.",
    },
    rows: (world, language) =>
      allLinesOf(world)
        .filter(
          (line) =>
            lineState(world, line) === "active" && accountOfLine(world.customer, line.ctn).type !== "prepaid",
        )
        .map((line) => {
          const usual = { ...rowOfLine(line), planId: line.protection?.id ?? UNPROTECTED.id };
          // The claim is stored inside the protection, so dropping the protection would drop the
          // claim too. That is why "none" is offered only while no claim is open; one protection
          // can still be exchanged for another.
          if (!line.protection?.claim) return { ...usual, plans: [UNPROTECTED, ...protections] };
          const reason = {
            en: "Its protection can end once your claim is closed",
            es: "Su protección puede terminar cuando se cierre tu reclamo",
          }[language];
          return { ...usual, detail: `${usual.detail} · ${reason}`, plans: protections };
        }),
    make(world, ctn, protectionId) {
      const line = lineOf(world, ctn);
      const chosen = protections.find(({ id }) => id === protectionId);
      // "none" matches no catalogue entry, so chosen is undefined and the protection is removed.
      // Otherwise the line gets a copy of its own, into which an open claim is carried over;
      // without the copy, a claim would be written into the shared catalogue.
      line.protection = chosen && { ...chosen, claim: line.protection?.claim };
    },
  },
  installments: {
    button: { en: "Pay off", es: "Pagar todo" },
    done: {
      en: "Your phone is paid off, and can be upgraded. The rest comes with your next bill.",
      es: "Tu teléfono está pagado y se puede renovar. El resto llega con tu próxima factura.",
    },
    nothing: { en: "All your phones are paid off.", es: "Todos tus teléfonos están pagados." },
    rows: (world, language) =>
      allLinesOf(world)
        .filter((line) => restOf(line) > 0)
        .map((line) => {
          const missing = paymentsToUpgrade(line);
          const wait = {
            en: `payments until your next upgrade: ${missing}`,
            es: `pagos hasta tu próxima renovación: ${missing}`,
          }[language];
          // When no payments are missing, the last fact is 0, and the filter below drops it. The
          // row then shows just the device and the amount.
          const facts = [line.device.name, dollars(restOf(line)), missing && wait];
          return { ...rowOfLine(line), detail: facts.filter(Boolean).join(" · ") };
        }),
    make(world, ctn) {
      const line = lineOf(world, ctn);
      // Must come before paid is raised to count: restOf works with the installments still open,
      // and would give 0 afterwards.
      billOnce(world, line, { en: "Rest of", es: "Resto de" }, restOf(line));
      const installments = own(line.installments);
      installments.paid = installments.count;
    },
  },
  payment: {
    button: { en: "Pay now", es: "Pagar ahora" },
    done: { en: "Thank you. Your bill is paid.", es: "Gracias. Tu factura está pagada." },
    nothing: { en: "There is nothing to pay here.", es: "No hay nada que pagar aquí." },
    rows: (world, language) =>
      world.customer.accounts.flatMap((account) => {
        const { balanceCents, methods } = ledgerOf(world, account);
        // Accounts that owe nothing or have a credit are left out, and so are those without a
        // payment method, because make pays with the first one.
        if (balanceCents <= 0 || methods.length === 0) return [];
        return { id: account.ban, name: nameWithAddress(account, language), detail: dollars(balanceCents) };
      }),
    make(world, ban) {
      const account = ownAccount(world.customer, ban);
      const { balanceCents, methods } = ledgerOf(world, account);
      // Pays the whole balance, dated today; there is no partial payment.
      book(world, account, {
        day: dayOf(world),
        cents: balanceCents,
        paidWith: instrumentOf(own(methods[0])),
      });
    },
  },
  scheduledPayment: {
    button: { en: "Cancel payment", es: "Cancelar el pago" },
    done: {
      en: "Your payment is canceled, and nothing will be charged.",
      es: "Tu pago está cancelado y no se cobrará nada.",
    },
    nothing: { en: "No payment is scheduled.", es: "No hay pagos programados." },
    rows: (world, language) =>
      world.customer.accounts.flatMap((account) => {
        const payment = scheduledPaymentOf(ledgerOf(world, account));
        // Without a scheduled payment there is no detail either, and the account gets no row.
        const detail = payment && `${dollars(payment.cents)} · ${dayText(payment.day, language)}`;
        return detail ? { id: account.ban, name: nameWithAddress(account, language), detail } : [];
      }),
    make(world, ban) {
      const ledger = ledgerOf(world, ownAccount(world.customer, ban));
      // The payment stays in the ledger and is only marked, after which scheduledPaymentOf no
      // longer finds it.
      own(scheduledPaymentOf(ledger)).status = "CANCELED";
    },
  },
  suspension: {
    button: { en: "End suspension", es: "Terminar la suspensión" },
    done: { en: "It has ended. Your internet is on.", es: "Terminó. Tu internet está activo." },
    nothing: { en: "None of your homes is suspended.", es: "Ninguno de tus hogares está suspendido." },
    rows: ({ customer }, language) =>
      customer.accounts.flatMap((account) => {
        if (!account.hold) return [];
        // dayText takes a day as text, so the time stamps are cut to year, month and day.
        // toISOString counts in UTC, so these are UTC days.
        const [from, to] = [account.hold.startsAt, account.hold.endsAt].map((at) =>
          dayText(new Date(at).toISOString().slice(0, 10), language),
        );
        return { id: account.ban, name: nameWithAddress(account, language), detail: `${from} – ${to}` };
      }),
    make({ customer, now }, ban) {
      const hold = own(ownAccount(customer, ban).hold);
      // A suspension that is still ahead gets its start pulled forward, or it would end before it
      // starts. With a start at 500 and now at 200 both become 200; one that began at 100 runs
      // from 100 to 200.
      Object.assign(hold, { startsAt: Math.min(hold.startsAt, now()), endsAt: now() });
    },
  },
  suspend: {
    button: { en: "Suspend", es: "Suspender" },
    done: {
      en: "Your line is suspended. It keeps its number.",
      es: "Tu línea está suspendida. Conserva su número.",
    },
    nothing: { en: "None of your lines is in use.", es: "Ninguna de tus líneas está en uso." },
    rows: (world) => linesIn(world, "active"),
    make: (world, ctn) => suspendByChoice(world, lineOf(world, ctn)),
  },
  reactivate: {
    button: { en: "Reactivate", es: "Reactivar" },
    done: { en: "Your line is on again.", es: "Tu línea funciona de nuevo." },
    nothing: { en: "None of your lines is suspended.", es: "Ninguna de tus líneas está suspendida." },
    rows: (world) => linesIn(world, "suspendedByChoice"),
    make: (world, ctn) => resume(lineOf(world, ctn)),
  },
  wirelessPlan: {
    ...CHANGE_PLAN,
    // Only lines whose present plan is still on sale can change, so planId is always among the
    // plans of the row.
    rows: (world) =>
      allLinesOf(world)
        .filter(({ plan }) => plansOnSale.some(({ id }) => id === plan.id))
        .map((line) => ({ ...rowOfLine(line), plans: plansOnSale, planId: line.plan.id })),
    make(world, ctn, planId) {
      // The line gets a copy of its own, so a later change to its plan cannot reach the catalogue
      // or other lines.
      lineOf(world, ctn).plan = structuredClone(own(plansOnSale.find(({ id }) => id === planId)));
    },
  },
  internetPlan: {
    ...CHANGE_PLAN,
    rows: (world) =>
      world.customer.accounts.flatMap(({ ban, status, internet }) =>
        internet?.kind === "fiber" && status === "active"
          ? {
              id: ban,
              name: internet.address.street,
              detail: planAt(internet).name,
              plans: fiberPlans,
              planId: planAt(internet).id,
            }
          : [],
      ),
    make(world, ban, planId) {
      const plan = own(fiberPlans.find(({ id }) => id === planId));
      // Unlike a wireless line, home internet keeps only the id of its plan; planAt finds the
      // rest.
      own(ownAccount(world.customer, ban).internet).plan = plan.id;
    },
  },
  refill: {
    button: { en: "Refill for a month", es: "Recargar un mes" },
    done: { en: "Thank you. Your next month is paid.", es: "Gracias. Tu próximo mes está pagado." },
    nothing: { en: "You have no prepaid plan.", es: "No tienes un plan de prepago." },
    // Prepaid lines stay listed after a refill, but wait for the rest of the day. Any payment
    // posted to the account today has that effect, not just a refill.
    rows: (world) =>
      allLinesOf(world)
        .filter(({ ctn }) => accountOfLine(world.customer, ctn).type === "prepaid")
        .map((line) => ({
          ...rowOfLine(line),
          detail: dollars(line.plan.monthlyCents),
          isWaiting: isPaidToday(world, line),
        })),
    make(world, ctn) {
      const account = accountOfLine(world.customer, ctn);
      const paidWith = instrumentOf(own(ledgerOf(world, account).methods[0]));
      // Pays the monthly price of the plan, whatever the balance is, unlike the payment form.
      book(world, account, { day: dayOf(world), cents: lineOf(world, ctn).plan.monthlyCents, paidWith });
    },
  },
} satisfies Record<string, Form>;
