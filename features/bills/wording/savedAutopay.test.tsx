/*
 * Checks what the bill cards say between the saving of AutoPay and the moment the carrier's data
 * agrees. The tests open a card, hold the server's data back, change AutoPay through its own flow
 * and read the card again. They cover turning it off and on, payments already made, and a save
 * whose answer is lost. `Status` tries the wording rule of `useCurrentStatus` without a whole
 * card.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { openManageAutopay } from "@quarvel/features/payments/openers";
import { keepAutopay } from "@quarvel/features/payments/service";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import {
  type Bench,
  holdRequests,
  renderBuilderCard,
  renderCard,
  renderInApp,
  renderScreen,
  type Situation,
  untilQuiet,
} from "@quarvel/testing/screens";
import { Text } from "react-native";
import { expect, it } from "vitest";
import { useCurrentStatus } from "./savedAutopay";

const WORDS = "AutoPay is off. It doesn't pay this bill.";
/**
 * The two ways in which the cards word an open bill that AutoPay does not pay.
 */
const DUE = /^(Your payment is|Payment) due/;

/**
 * The click goes straight to the knob as an event, in place of a real swipe.
 */
async function swipe(app: Bench) {
  const knob = await app.getByRole("button", { name: /^Swipe/ }).findElement();
  knob.dispatchEvent(new MouseEvent("click", { bubbles: true }));
}

const jane = { customer: "jane", flags: { SVC_ENABLE_ACCOUNT_LANDER: true } };

// Cards that draw the server's status get its first paragraph replaced. Those that build their
// words from the service lose the AutoPay message and fall back to the due date and the offer to
// set it up.
it.each([
  {
    where: "the account page",
    open: () => renderScreen("MyQuarvelRnBillAndPaymentUnified", jane),
    words: [WORDS, "Off"],
  },
  {
    where: "home",
    open: () => renderBuilderCard("HOME_BILL_AND_PAYMENT_SUMMARY_CARD", jane),
    words: [WORDS],
  },
  {
    where: "the older home",
    open: () => renderCard("BILL_AND_PAYMENT_CARD", { ...jane, flagSet: "legacy" }),
    words: [DUE, "Set up AutoPay"],
  },
  {
    where: "the account tab",
    open: () => renderCard("VOVOVAVAZ_ACCOUNT_BILL_AND_PAYMENT_CARD", { ...jane, flagSet: "new" }),
    words: [DUE, "Set up AutoPay"],
  },
])("$where says that AutoPay is off while the carrier still takes it for on", async ({ open, words }) => {
  const app = await open();
  await expect.element(app.getByText(/^AutoPay pays this bill/)).toBeVisible();
  // Set before the change, so that the carrier goes on answering with the old state and the new
  // words can come only from what was saved.
  await app.control("lag", { seconds: 600 });
  await openManageAutopay({ accountNumber: "004417285" });
  await app.getByRole("button", { name: "Turn off AutoPay" }).click();
  await app.getByRole("button", { name: "Turn off", exact: true }).click();

  for (const each of words) await expect.element(app.getByText(each).first()).toBeVisible();
  // Needs no waiting, as the new words are already on the screen.
  expect(app.getByText(/^AutoPay pays this bill/).query()).toBeNull();
});

const PAID = /^AutoPay paid this bill on/;

it.each([
  {
    where: "the account page",
    open: (situation: Situation) => renderScreen("MyQuarvelRnBillAndPaymentUnified", situation),
  },
  {
    where: "the older home",
    open: (situation: Situation) => renderCard("BILL_AND_PAYMENT_CARD", { ...situation, flagSet: "legacy" }),
  },
  {
    where: "the account tab",
    open: (situation: Situation) =>
      renderCard("VOVOVAVAZ_ACCOUNT_BILL_AND_PAYMENT_CARD", { ...situation, flagSet: "new" }),
  },
])("$where goes on saying what AutoPay has paid before it was turned off", async ({ open }) => {
  // Twelve days on, AutoPay has paid the bill. What it has paid must outlast its being turned off.
  const app = await open({ ...jane, prepare: (world) => world.moveClock(12 * TimeInMs.DAY) });
  await expect.element(app.getByText(PAID)).toBeVisible();
  await app.control("lag", { seconds: 600 });
  await openManageAutopay({ accountNumber: "004417285" });
  await app.getByRole("button", { name: "Turn off AutoPay" }).click();
  expect(app.getByText("Next payment").query()).toBeNull();
  await app.getByRole("button", { name: "Turn off", exact: true }).click();
  await expect.element(app.getByText("AutoPay is off", { exact: true })).toBeVisible();
  await expect.element(app.getByText(PAID)).toBeVisible();
});

/**
 * Draws the hook's result as a bare string, tags included, so that the test can compare it whole.
 */
function Status({ html }: { html: string }) {
  return <Text>{useCurrentStatus("004417285", `<p>${html}</p>`)}</Text>;
}

// The third case speaks of a past payment but also of one to come, and the fourth says "paid by
// AutoPay" of a future day. Both would promise a payment that no longer happens, so they are
// replaced.
it.each([
  { html: "AutoPay pagó esta factura el <b>10 mar</b>.", isKept: true },
  { html: "AutoPay has paid your bill.", isKept: true },
  { html: "AutoPay paid your last bill, and pays this one on <b>Mar 10</b>.", isKept: false },
  { html: "Your bill is paid by AutoPay on <b>Mar 10</b>.", isKept: false },
])("keeps '$html' after AutoPay was turned off: $isKept", async ({ html, isKept }) => {
  const app = await renderInApp(<Status html={html} />, { customer: "jane" });
  keepAutopay("004417285", false, { isMade: () => false, lay: (answer) => answer });
  // The hook reads the saved state again only when it is drawn again, and this update is what
  // makes it do so.
  await realTimeUpdateService.invokeRefresh(UpdateTriggers.AUTOPAY_OCCURRED);
  await untilQuiet();
  // The paragraph is cut at its closing tag and joined again with it, so the replaced words stand
  // in a paragraph as before.
  await expect.element(app.getByText(`<p>${isKept ? html : WORDS}</p>`)).toBeVisible();
});

it("the account page says that AutoPay is on while the carrier still takes it for off", async () => {
  const accountNumber = "318820417";
  const app = await renderScreen("MyQuarvelRnBillAndPaymentUnified", { ...jane, params: { accountNumber } });
  await expect.element(app.getByText("Off", { exact: true })).toBeVisible();
  await app.control("lag", { seconds: 600 });
  await openManageAutopay({ accountNumber });
  await swipe(app);
  await expect.element(app.getByText("You're all set")).toBeVisible();
  // Leaves the flow's last screen for the account page beneath it.
  rootNavigation.goBack();

  await expect.element(app.getByText("On", { exact: true })).toBeVisible();
  // The bill goes on asking to be paid, since saving AutoPay as on changes nothing in the
  // service's due date.
  await expect.element(app.getByText(/^Your payment is due/)).toBeVisible();
});

it("finds out whether AutoPay is on again after a lost answer, while the page still tells of before it was off", async () => {
  const app = await renderScreen("MyQuarvelRnBillAndPaymentUnified", jane);
  await expect.element(app.getByText(/^AutoPay pays this bill/)).toBeVisible();
  // Keeps the page on the data from before AutoPay was turned off, which still says that it is on.
  holdRequests("/cards");
  await openManageAutopay({ accountNumber: "004417285" });
  await app.getByRole("button", { name: "Turn off AutoPay" }).click();
  await app.getByRole("button", { name: "Turn off", exact: true }).click();
  await expect.element(app.getByText(WORDS)).toBeVisible();

  // The request arrives and takes effect, but its answer is a 503. The flow has to find out the
  // outcome by itself, and the page's old data is no proof of it.
  await app.haveFaults({
    route: `POST ${API_ROUTES.PAYMENTS.manageAutoPayData}`,
    status: 503,
    arrives: true,
  });
  await openManageAutopay({ accountNumber: "004417285" });
  await swipe(app);
  await expect.element(app.getByText("You're all set")).toBeVisible();
});
