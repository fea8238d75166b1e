import { own } from "../../frame/guards";
import type { Language } from "../../frame/language";
import { escapeHtml } from "../../frame/page";
import type { GuestCall } from "../../frame/routes";
import type { World } from "../../frame/world";
import { dollars } from "../bills/words";
import { ledgerOf } from "../ledger/ledger";
import { inShop, SCRIPT, STYLE } from "../shop/site/parts";
import { type Form, forms, type Row } from "./forms";

export const SERVICE_CHANGES_PATH = "/msapi/site/service-changes";

const FORM_OF_PAGE: Record<string, keyof typeof forms> = {
  "/acctmgmt/wireless/activate": "activate",
  "/acctmgmt/wireless/device-protection/activate-replacement": "replacement",
  "/acctmgmt/wireless/device-protection/claim-status": "replacement",
  "/acctmgmt/wireless/device-protection/track-replacement": "replacement",
  "/acctmgmt/wireless/device-protection/file-a-claim": "claim",
  "/acctmgmt/wireless/file-a-claim": "claim",
  "/acctmgmt/wireless/device-protection": "protection",
  "/acctmgmt/wireless/device-protection/upgrade": "protection",
  "/acctmgmt/wireless/protection": "protection",
  "/acctmgmt/billing/mybillingcenter": "scheduledPayment",
  // Where the app leads after a payment that was refused: a way back into it would lead in a circle.
  "/acctmgmt/passthrough/billandpay": "payment",
  "/acctmgmt/internet/suspension": "suspension",
  "/acctmgmt/wireless/installments": "installments",
  "/acctmgmt/wireless/suspend": "suspend",
  "/support/lost-or-stolen-phone": "suspend",
  "/acctmgmt/wireless/reactivate": "reactivate",
  "/acctmgmt/wireless/plan": "wirelessPlan",
  "/acctmgmt/planconfigurator": "wirelessPlan",
  "/acctmgmt/internet/plan": "internetPlan",
  "/acctmgmt/prepaid": "refill",
};

export const hasServiceForm = (path: string) => path in FORM_OF_PAGE;

/** Only what the page offers can be changed. */
export function changeService(world: World, { what, id, planId }: Record<string, string>) {
  const form: Form = own(forms[what as keyof typeof forms]);
  const { plans } = own(form.rows(world, "en").find((row) => row.id === id && !row.isWaiting));
  if (plans) own(plans.find((plan) => plan.id === planId));
  // What was billed so far was billed for the state before.
  for (const account of world.customer.accounts) ledgerOf(world, account);
  form.make(world, id ?? "", planId ?? "");
}

/** On the site's pages about a line or a plan: what can be changed there. The app shows it as soon as it is. */
export function serviceFormOn({ customer, language, ...call }: GuestCall, path: string): string {
  const what = FORM_OF_PAGE[path];
  if (!what || !customer) return "";
  const form: Form = forms[what];
  const rows = form.rows({ ...call, customer }, language).map((row) => rowHtml(row, form, language));
  return `${STYLE}${inShop(rows.join("") || `<p>${form.nothing[language]}</p>`)}
<p id="note" role="status"></p>
<script>${SCRIPT}
let isChanging = false;
async function change(id) {
  if (isChanging) return;
  isChanging = true;
  const planId = document.getElementById("plan-" + id)?.value;
  const answer = await request("POST", "${SERVICE_CHANGES_PATH}", { what: "${what}", id, planId });
  isChanging = false;
  if (!answer?.ok) {
    const { errorTitle, errorMessage } = (await answer?.json().catch(() => undefined)) ?? {};
    return say(errorTitle ? errorTitle + ". " + errorMessage : ${JSON.stringify(FAILED[language])});
  }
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

function rowHtml(row: Row, { button }: Form, language: Language): string {
  const { id, name, detail, isWaiting, plans, planId } = row;
  const options = plans?.map((plan) => {
    const planName = typeof plan.name === "string" ? plan.name : plan.name[language];
    const isChosen = plan.id === planId ? " selected" : "";
    const price = plan.monthlyCents ? `, ${dollars(plan.monthlyCents)}` : "";
    return `<option value="${plan.id}"${isChosen}>${escapeHtml(planName)}${price}</option>`;
  });
  const select = options && `<select id="plan-${id}" aria-label="Plan">${options.join("")}</select>`;
  const press = `<div><button aria-label="${button[language]}: ${escapeHtml(name)}" onclick="change('${id}')">${button[language]}</button></div>`;
  return `<section class="purchase"><div class="item"><div>${escapeHtml(name)}<small>${escapeHtml(detail)}</small></div></div>${select ?? ""}
${isWaiting ? "" : press}</section>`;
}
