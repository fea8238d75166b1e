/*
 * Sets up the add-method screens in states worth looking at. Each scene renders the picker or the
 * app and stops where the screen in question shows. Scenes reached by hand share one helper that
 * presses its way there; those that follow a bank link open their route directly, without going
 * through the provider.
 */
import { authorizeApplePay } from "@quarvel/features/payments/apple-pay";
import { type PickerSituation, renderPicker } from "@quarvel/features/payments/methods/testing";
import { openManagePaymentMethods } from "@quarvel/features/payments/openers";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { renderInApp, type Scenes } from "@quarvel/testing/screens";
import { bankLink } from "../bank-link/linkedAccount";

/**
 * Presses the names strictly in turn, since each is found on the screen that the one before
 * opened. An empty list stops where renderPicker leaves off. `situation` is spread last, so it may
 * replace the customer.
 */
async function after(way: string[], situation?: PickerSituation) {
  const flow = await renderPicker({ customer: "ravi", ...situation });
  for (const name of way) await flow.press(name);
  return flow;
}

const BANK = "Checking or savings account";

export default {
  select: () => renderPicker(),
  sheet: () => renderPicker({ flagSet: "legacy", options: { acceptCheck: false } }),
  async clickToPay() {
    const { app } = await renderPicker();
    await app.getByRole("radio", { name: "Click to Pay" }).click();
  },
  options: () => after([]),
  linking: () => after([BANK]),
  provider: () => after([BANK, "Sign in to your bank"]),
  async card() {
    const { app, type, press } = await after(["Credit or debit card"]);
    await app.getByRole("checkbox", { name: "Save for future payments" }).click();
    // Shows several problems at once: 1339 would be month 13, and the security code and ZIP code
    // stay empty. The number has 15 digits, not 16, so the scene also shows how such a number is
    // grouped.
    await type({ "Card number": "378282246310005", "Expiry (MM/YY)": "1339" });
    await press("Save");
  },
  olderCard: () => after(["Credit or debit card"], { flagSet: "legacy" }),
  bank: () => after([BANK, "Enter bank info"]),
  checkHelp: () => after([BANK, "Enter bank info", "Where is my account number?"]),
  bankErrors: () => after([BANK, "Enter bank info", "Save"]),
  async linked() {
    await after([BANK], { options: { flowID: "autopay" } });
    const bankAccount = {
      accountType: "Checking",
      bankAccountNumber: "**5512",
      routingNumber: "**0021",
    } as const;
    // Must come before navigating: the form reads bankLink once, at its first render, and would
    // show the failure screen without an account.
    bankLink.value = { account: { bankName: "Harbor Bank", bankAccount } };
    rootNavigation.navigate("payWithBankAccountModal");
  },
  async linkFailed() {
    await after([BANK]);
    rootNavigation.navigate("makePaymentAddPaymentMethodError");
  },
  async manage() {
    await renderInApp(null, { customer: "jane" });
    await openManagePaymentMethods("004417285");
  },
  // Last: the sheet stays open until it is answered.
  async applePay() {
    // A dialog still open from an earlier scene would lie over this one.
    document.querySelector("dialog")?.close();
    await renderPicker();
    // Not awaited, since the promise stays open as long as the sheet does and the scene would not
    // finish.
    void authorizeApplePay({ amount: { amountDue: "84.37" } });
  },
} satisfies Scenes;
