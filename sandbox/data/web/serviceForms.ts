import { formatCtn } from "@quarvel/core/utils/pure";
import { dayOf } from "../../frame/clock";
import { accountOfLine, own, ownAccount } from "../../frame/guards";
import type { Language, Localized } from "../../frame/language";
import { escapeHtml } from "../../frame/page";
import type { GuestCall } from "../../frame/routes";
import type { World } from "../../frame/world";
import { dollars } from "../bills/words";
import { book, ledgerOf } from "../ledger/ledger";
import { instrumentOf } from "../ledger/seed";
import { internetPlans, planAt } from "../shop/catalogue/internet";
import { plansOnSale } from "../shop/catalogue/plans";
import { inShop, SCRIPT, STYLE } from "../shop/site/parts";
import {
  allLinesOf,
  isOnItsWay,
  type LineState,
  lineOf,
  lineState,
  resume,
  suspendByChoice,
  type WirelessLine,
} from "../wireless/lines";

export const SERVICE_CHANGES_PATH = "/msapi/site/service-changes";

interface Plan {
  id: string;
  name: Localized | string;
  monthlyCents: number;
}

/** A line or an account, with the plans to choose from where that is what changes. */
interface Row {
  id: string;
  name: string;
  detail: string;
  plans?: Plan[];
  planId?: string;
}

interface Form {
  button: Localized;
  done: Localized;
  /** Stands in place of the rows. */
  nothing: Localized;
  rows: (world: World) => Row[];
  make: (world: World, id: string, planId: string) => void;
}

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

const forms = {
  activate: {
    button: { en: "Activate", es: "Activar" },
    done: { en: "Your line is on.", es: "Tu línea está activa." },
    nothing: { en: "All your lines are on.", es: "Todas tus líneas están activas." },
    rows: (world) => linesIn(world, "notActivated"),
    make(world, ctn) {
      const account = accountOfLine(world.customer, ctn);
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
    rows: (world) =>
      allLinesOf(world)
        .filter(({ protection }) => protection?.claim)
        .map(rowOfLine),
    make(world, ctn) {
      own(lineOf(world, ctn).protection).claim = undefined;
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
    rows: (world) =>
      allLinesOf(world)
        .filter(({ plan }) => plansOnSale.some(({ id }) => id === plan.id))
        .map((line) => ({ ...rowOfLine(line), plans: plansOnSale, planId: line.plan.id })),
    make(world, ctn, planId) {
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
      own(ownAccount(world.customer, ban).internet).plan = plan.id;
    },
  },
  refill: {
    button: { en: "Refill for a month", es: "Recargar un mes" },
    done: { en: "Thank you. Your next month is paid.", es: "Gracias. Tu próximo mes está pagado." },
    nothing: { en: "You have no prepaid plan.", es: "No tienes un plan de prepago." },
    rows: (world) =>
      allLinesOf(world)
        .filter(({ ctn }) => accountOfLine(world.customer, ctn).type === "prepaid")
        .map((line) => ({ ...rowOfLine(line), detail: dollars(line.plan.monthlyCents) })),
    make(world, ctn) {
      const account = accountOfLine(world.customer, ctn);
      const paidWith = instrumentOf(own(ledgerOf(world, account).methods[0]));
      book(world, account, { day: dayOf(world), cents: lineOf(world, ctn).plan.monthlyCents, paidWith });
    },
  },
} satisfies Record<string, Form>;

const FORM_OF_PAGE: Record<string, keyof typeof forms> = {
  "/acctmgmt/wireless/activate": "activate",
  "/acctmgmt/wireless/device-protection/activate-replacement": "replacement",
  "/acctmgmt/wireless/suspend": "suspend",
  "/support/lost-or-stolen-phone": "suspend",
  "/acctmgmt/wireless/reactivate": "reactivate",
  "/acctmgmt/wireless/plan": "wirelessPlan",
  "/acctmgmt/planconfigurator": "wirelessPlan",
  "/acctmgmt/internet/plan": "internetPlan",
  "/acctmgmt/prepaid": "refill",
};

/** Only what the page offers can be changed. */
export function changeService(world: World, { what, id, planId }: Record<string, string>) {
  const form: Form = own(forms[what as keyof typeof forms]);
  own(form.rows(world).find((row) => row.id === id));
  // What was billed so far was billed for the state before.
  for (const account of world.customer.accounts) ledgerOf(world, account);
  form.make(world, id ?? "", planId ?? "");
}

/** On the site's pages about a line or a plan: what can be changed there. The app shows it as soon as it is. */
export function serviceFormOn({ customer, language, ...call }: GuestCall, path: string): string {
  const what = FORM_OF_PAGE[path];
  if (!what || !customer) return "";
  const form: Form = forms[what];
  const rows = form.rows({ ...call, customer }).map((row) => rowHtml(row, form, language));
  return `${STYLE}${inShop(rows.join("") || `<p>${form.nothing[language]}</p>`)}
<p id="note" role="status"></p>
<script>${SCRIPT}
async function change(id) {
  const planId = document.getElementById("plan-" + id)?.value;
  const answer = await request("POST", "${SERVICE_CHANGES_PATH}", { what: "${what}", id, planId });
  if (!answer?.ok) return say(${JSON.stringify(FAILED[language])});
  announce("ACCOUNT_STATUS_CHANGED_EVENT", { what: "${what}", id, planId });
  announce("BILL_PAY_STATUS_CHANGED", { what: "${what}", id, planId });
  await redraw();
  document.querySelector("#shop > p")?.remove();
  say(${JSON.stringify(form.done[language])});
}
</script>`;
}

const FAILED = {
  en: "That didn’t work. Please try again.",
  es: "No funcionó. Inténtalo de nuevo.",
};

function rowHtml({ id, name, detail, plans, planId }: Row, { button }: Form, language: Language): string {
  const options = plans?.map((plan) => {
    const planName = typeof plan.name === "string" ? plan.name : plan.name[language];
    const isChosen = plan.id === planId ? " selected" : "";
    return `<option value="${plan.id}"${isChosen}>${escapeHtml(planName)}, ${dollars(plan.monthlyCents)}</option>`;
  });
  const select = options && `<select id="plan-${id}" aria-label="Plan">${options.join("")}</select>`;
  return `<section class="purchase"><div class="item"><div>${escapeHtml(name)}<small>${escapeHtml(detail)}</small></div></div>${select ?? ""}
<div><button aria-label="${button[language]}: ${escapeHtml(name)}" onclick="change('${id}')">${button[language]}</button></div></section>`;
}
