/*
 * Walks through the trade-in from the option rows to the finished choice and back, in a real
 * browser against a simulated partner. Tests check two things side by side: what the customer
 * sees, and what the page's other cards are told, read as JSON from the bench. Where it matters
 * whether the partner was asked, they look into the journal of hyla-offer requests. Cases that
 * must hold for both generations stand in the describe.each block; those outside it open one
 * generation.
 */
import { analyticsHandler } from "@quarvel/core/analytics";
import { type Bench, comeBackAfter, holdRequests, untilQuiet } from "@quarvel/testing/screens";
import { describe, expect, it, onTestFinished, vi } from "vitest";
import { page } from "vitest/browser";
import { openPage } from "./bench";
import { getTradeInDisplay } from "./tradeInOption";

const LUMO_10 = { name: "Lumo 10", storageGb: 128 };
/**
 * Each IMEI stands for a situation: two phones with a price, one reported as lost or stolen, and
 * one that the partner prices after seeing it.
 */
const KESTREL_K7 = "004402110000068";
const LUMO_11 = "004402110000019";
const STOLEN = "004402110000043";
const NOT_PRICED = "004402110000084";

const button = (app: Bench, name: string) => app.getByRole("button", { name, exact: true });
const question = (app: Bench, name: RegExp) => app.getByRole("switch", { name });

/** What the page's other cards have been told. */
const told = (app: Bench) => JSON.parse(app.getByTestId("told").element().textContent ?? "{}");

/**
 * Works for a Lumo 10 in hand with the carrier's own labels; without these the button reads just
 * "No".
 */
async function openQuestions(app: Bench) {
  await app.getByText("Trade in a Lumo 10").click();
  await app.getByText("No, not all").click();
}

it("takes the line's own phone as it is, at the price that the page named", async () => {
  const app = await openPage({ inHand: LUMO_10 });
  await expect.element(app.getByText("Estimated value $480")).toBeVisible();
  // A price on the row is no choice yet: the whole object is compared, so a trade-in told too
  // early would fail here.
  expect(told(app)).toEqual({ isAnyTradeInOptionSelected: false });

  await app.getByText("Trade in a Lumo 10").click();
  await expect.element(app.getByText("3. Can you sign out of it before you send it?")).toBeVisible();
  await app.getByText("Yes, all of it").click();
  // $480 over 36 months makes $13.33 a month.
  await expect.element(app.getByText("$13.33")).toBeVisible();
  expect(app.route().name).toBe("Start");
  expect(told(app)).toMatchObject({ price: 480, code: "HYLA-LUMO-10-128", condition: "Good Condition" });
  // The price came with the card and the phone was taken as whole, so the partner must not have
  // been asked at all.
  expect(await app.journal("hyla-offer")).toHaveLength(0);

  await app.getByText("No thanks").click();
  // Declining counts as a choice, and the trade-in told before has to be gone.
  expect(told(app)).toEqual({ isAnyTradeInOptionSelected: true });
});

it("keeps the answers for another visit, and asks anew for a phone that is whole after all", async () => {
  const app = await openPage({ inHand: LUMO_10 });
  await openQuestions(app);
  await question(app, /screen/).click();
  // Checked right after the answer, while its price is still on the way: Done must not submit the
  // price of a whole phone.
  await expect.element(button(app, "Done")).toBeDisabled();
  await expect.element(app.getByText("$240")).toBeVisible();
  await button(app, "Done").click();
  await expect.element(app.getByText("Estimated value $240")).toBeVisible();
  expect(told(app)).toMatchObject({ price: 240, condition: "Bad Condition" });

  await app.getByText("Trade in a Lumo 10").click();
  await app.getByText("No, not all").click();
  // The flow opens again with the earlier answers: the fault is still marked, and the question
  // about turning on is still a yes.
  await expect.element(question(app, /screen/)).not.toBeChecked();
  await expect.element(question(app, /turn on/)).toBeChecked();
  await button(app, "Back").click();
  await app.getByText("Yes, all of it").click();
  // The kept offer was for a faulty phone at $240. Because answers came along, it is not used for
  // a whole one, and the partner is asked for the $480.
  await expect.element(app.getByText("Estimated value $480")).toBeVisible();
  expect(told(app)).toMatchObject({ price: 480, condition: "Good Condition" });
});

it("asks again who has said no and then finds nothing wrong", async () => {
  const app = await openPage({ inHand: LUMO_10 });
  await openQuestions(app);
  await button(app, "Done").click();
  // This button closes the question without submitting, so the page behind it still stands and
  // nothing has been told.
  await button(app, "Let me check").click();
  await expect.element(question(app, /screen/)).toBeChecked();
  expect(told(app)).toEqual({ isAnyTradeInOptionSelected: false });

  await button(app, "Done").click();
  await button(app, "Yes, all of it").click();
  await expect.element(app.getByText("Estimated value $480")).toBeVisible();
  expect(told(app)).toMatchObject({ price: 480, condition: "Good Condition" });
});

it("asks for the offer anew after a return, and keeps the last one if none comes", async () => {
  const app = await openPage({ inHand: LUMO_10 });
  await app.getByText("Trade in a Lumo 10").click();
  await app.getByText("Yes, all of it").click();
  await expect.element(app.getByText("Estimated value $480")).toBeVisible();

  // Differs from the first offer in both price and code, so that the old one can't pass for it.
  const offer = { promoType: "tradein", discount: 360, hylaOfferCode: "OF-TODAY" };
  await app.haveFaults({ route: "POST *hyla-offer*", body: { wireless: { promotions: [offer] } } });
  comeBackAfter(20);
  await expect.element(app.getByText("Estimated value $360")).toBeVisible();
  expect(told(app)).toMatchObject({ price: 360, code: "OF-TODAY", condition: "Good Condition" });

  await app.haveFaults({ route: "POST *hyla-offer*", status: 503 });
  comeBackAfter(40);
  // Waits until the failing requests have been made and the page has settled. Otherwise the check
  // after it could pass before the failure had any chance to wipe the offer.
  await expect.poll(() => app.journal("hyla-offer")).toHaveLength(3);
  await untilQuiet();
  expect(told(app)).toMatchObject({ price: 360, code: "OF-TODAY" });
});

it("keeps the phone in trade for another new one, which is ordered once the partner has valued it for that", async () => {
  const app = await openPage({ inHand: LUMO_10 });
  await openQuestions(app);
  await question(app, /screen/).click();
  await expect.element(app.getByText("$240")).toBeVisible();
  await button(app, "Done").click();

  // From here on the partner is silent, so the change to another new phone leaves the trade-in
  // without a value.
  await app.control("trade-in", { answers: "never" });
  await button(app, "Lumo 9").click();
  await expect.element(app.getByText("Getting its value for this phone…")).toBeVisible();
  await button(app, "Continue").click();
  await expect.element(app.getByText("Your trade-in has no value yet")).toBeVisible();
  // The choice still stands, but no price is told: the $240 was the value for the other new phone.
  expect(told(app)).toEqual({ isAnyTradeInOptionSelected: true });

  await expect.element(app.getByText(/couldn’t get its value/)).toBeVisible();
  await app.control("trade-in", { answers: "well" });
  await button(app, "Continue").click();
  // Pressing the row tries again once a valuation has failed.
  await app.getByText("Trade in a Lumo 10").click();
  await expect.element(app.getByText("Estimated value $240")).toBeVisible();
  // It offers to go on without the trade-in, and would go by itself later.
  const noValue = app.getByText("Your trade-in has no value yet");
  // The short limit matters: it shows that the message was taken away when the value came, and did
  // not just run out.
  await expect.element(noValue, { timeout: 2500 }).not.toBeInTheDocument();
  // The phone costs no more.
  await expect.element(app.getByText(/^\$216 in bill credits over 36 months/)).toBeVisible();
  // The partner's value stays $240 although the credit stops at the phone's 36 × $6 = $216.
  expect(told(app)).toMatchObject({ price: 240, condition: "Bad Condition" });
  // The last request has to name the new phone and repeat the kept answers, with the screen as the
  // one fault.
  expect((await app.journal("hyla-offer")).at(-1)?.body).toMatchObject({
    productId: "lumo-9",
    questions: [{ skuCode: "Y" }, { skuCode: "N", questionCode: "LCD_FUNCTIONALITY" }, { skuCode: "Y" }],
  });
  await button(app, "Continue").click();
  await expect.element(button(app, "Ordered")).toBeVisible();
});

describe.each([{ generation: "full screen" }, { generation: "classic" }] as const)("$generation", (look) => {
  it("shows the price for the latest answers alone, and none for a phone that is still locked", async () => {
    const app = await openPage({ ...look, inHand: LUMO_10 });
    await openQuestions(app);
    // Holds back the first request, the one for the broken screen, so that its answer can arrive
    // after a newer one.
    const release = holdRequests("hyla-offer", 1);
    await question(app, /screen/).click();
    const isOffer = expect.stringContaining("hyla-offer");
    // The request leaves after a delay. Without this wait the second answer would cancel it, and
    // no late reply would be left to test.
    await vi.waitFor(() => expect(fetch).toHaveBeenCalledWith(isOffer, expect.anything()));
    await question(app, /turn on/).click();
    // Two faults bring $120. The held reply for one fault comes after that and must not replace
    // it.
    await expect.element(app.getByText("$120")).toBeVisible();
    release();
    await question(app, /sign out/).click();
    // New answers have no price at first, so Done is off again until the partner has said 0. A
    // price of 0 is a valid offer and can be submitted.
    await expect.element(button(app, "Done")).toBeDisabled();
    await expect.element(app.getByText(/pays nothing/)).toBeVisible();
    await button(app, "Done").click();
    expect(told(app)).toMatchObject({ price: 0, credit: 0 });
  });

  it("says that the partner does not answer, and leaves a way on", async () => {
    const clicks = vi.spyOn(analyticsHandler, "trackLinkClick");
    const app = await openPage({ ...look, inHand: LUMO_10, partner: { answers: "never" } });
    await openQuestions(app);
    await question(app, /screen/).click();
    await expect.element(app.getByText("No price yet")).toBeVisible();
    await expect.element(button(app, "Done")).toBeDisabled();
    const isReported = clicks.mock.calls.some(([link]) => link?.linkName === "No price yet");
    // The missing price is reported to analytics in the classic generation and not in the full
    // screen one.
    expect(isReported).toBe(look.generation === "classic");

    await app.control("trade-in", { answers: "well" });
    // The same answers are priced on a second try, and the message goes away with the error.
    await app.getByText("Try again").click();
    await expect.element(app.getByText("$240")).toBeVisible();
    await expect.element(app.getByText("No price yet")).not.toBeInTheDocument();

    await app.control("trade-in", { answers: "never" });
    // A changed answer starts a new look-up, which fails in turn and brings the message back.
    await question(app, /turn on/).click();
    await expect.element(app.getByText("No price yet")).toBeVisible();
    // The message lies over the end of a small phone's page.
    await page.viewport(375, 667);
    // Puts the size back even when the test fails, so that later tests don't run on the small
    // screen.
    onTestFinished(() => page.viewport(390, 844));
    await app.getByText("Go on without a trade-in").click();
    await expect.element(app.getByRole("radio", { name: "No thanks" })).toBeChecked();
    expect(told(app)).toEqual({ isAnyTradeInOptionSelected: true });
  });

  it("offers another try on the page that had none, and on no other", async () => {
    const app = await openPage({ ...look, partner: { answers: "never" } });
    await app.getByText("Trade in a phone").click();
    await app.getByLabelText("IMEI", { exact: true }).fill(KESTREL_K7);
    await button(app, "Next").click();
    const missing = app.getByText("No price yet");
    await expect.element(missing).toBeVisible();
    await app.getByText("Choose from a list").click();
    await expect.element(app.getByText("Kestrel", { exact: true })).toBeVisible();
    // The message belongs to the page whose request failed. It hides when another page comes to
    // the front and returns with its own, as the error there still stands.
    await expect.element(missing).not.toBeInTheDocument();
    await button(app, "Back").click();
    await expect.element(missing).toBeVisible();
    // Nobody has asked for this one yet.
    await app.getByLabelText("IMEI", { exact: true }).fill(LUMO_11);
    await expect.element(app.getByText(/^Lumo 11/)).toBeVisible();
    await expect.element(missing).not.toBeInTheDocument();
  });

  it("knows a phone by the IMEI that stands in the field, and by no other", async () => {
    const app = await openPage(look);
    await app.getByText("Trade in a phone").click();
    const imei = app.getByLabelText("IMEI", { exact: true });
    const next = button(app, "Next");
    // A good IMEI comes first, so that Next is enabled and a result that lingers for the stolen
    // phone would show.
    await imei.fill(KESTREL_K7);
    await expect.element(next).toBeEnabled();
    await imei.fill(STOLEN);
    await expect.element(next).toBeDisabled();
    await expect.element(app.getByText(/lost or stolen/)).toBeVisible();

    await imei.fill(KESTREL_K7);
    await next.click();
    await app.getByText("Yes, all of it").click();
    await expect.element(app.getByText("Trade in a Kestrel K7")).toBeVisible();
    // The phone, its price and its code are those of the IMEI typed last.
    expect(told(app)).toMatchObject({ price: 660, code: "HYLA-KESTREL-K7-256" });
  });

  it("says that credits come on the bill, also of an offer that names no kind", async () => {
    const app = await openPage(look);
    // Takes the kind out of the partner's answers, and the flow still has to treat the offer as
    // bill credits: the credit told is the full $660.
    await app.haveFaults({ route: "POST *hyla-offer", without: ["promoType"] });
    await app.getByText("Trade in a phone").click();
    await app.getByLabelText("IMEI", { exact: true }).fill(KESTREL_K7);
    await button(app, "Next").click();
    await expect.element(app.getByText("You get credits on your bill")).toBeVisible();
    await app.getByText("Yes, all of it").click();
    await expect.element(app.getByText("Estimated value $660")).toBeVisible();
    expect(told(app)).toMatchObject({ credit: 660 });
  });

  it("asks its own questions where the carrier sends none", async () => {
    const app = await openPage({ ...look, inHand: LUMO_10, isWordless: true });
    await app.getByText("Trade in a Lumo 10").click();
    await expect.element(app.getByText(/Can you sign out of it before you send it\?/)).toBeVisible();
    // Without labels the flow falls back on its own shorter wording, so openQuestions can't be
    // used here.
    await app.getByText("No", { exact: true }).click();
    await question(app, /screen/).click();
    await expect.element(app.getByText("$240")).toBeVisible();
    await button(app, "Done").click();
    await expect.element(app.getByText("Estimated value $240")).toBeVisible();
  });

  it.each([
    { model: "Kestrel K5", storage: "64GB", price: 90 },
    { model: "Kestrel K1", storage: "N/A", price: 30 },
  ])(
    "finds a $model in the lists; worth little, it brings a reward card and lowers no price",
    async (old) => {
      const app = await openPage(look);
      await app.getByText("Trade in a phone").click();
      await app.getByText("Choose from a list").click();
      // The match is exact because "Kestrel" is also the beginning of the models' names. Where the
      // list names no storage size, the choice reads "N/A".
      for (const choice of ["Kestrel", old.model, old.storage])
        await app.getByText(choice, { exact: true }).click();
      await app.getByText("Yes, all of it").click();
      await expect.element(app.getByText(`Reward card of $${old.price}`)).toBeVisible();
      // The value is told as the price, but the credit is 0, since a reward card takes nothing off
      // the new phone.
      expect(told(app)).toMatchObject({ price: old.price, credit: 0 });
    },
  );
});

it("promises no credits for a phone that brings nothing", async () => {
  const app = await openPage({ generation: "classic" });
  await app.getByText("Trade in a phone").click();
  await app.getByLabelText("IMEI", { exact: true }).fill(KESTREL_K7);
  await button(app, "Next").click();
  await app.getByText("No, not all").click();
  // The same words can stand in the document more than once, and last() takes the final one.
  const credits = app.getByText("You get credits on your bill").last();
  await expect.element(credits).toBeVisible();
  await question(app, /sign out/).click();
  await expect.element(app.getByText(/pays nothing/)).toBeVisible();
  // Asks for not visible instead of not present, so it also holds if the words stay in the
  // document but are hidden.
  await expect.element(credits).not.toBeVisible();
});

it("asks about a phone that the partner has to see first", async () => {
  const app = await openPage({ generation: "classic" });
  await app.getByText("Trade in a phone").click();
  await app.getByLabelText("IMEI", { exact: true }).fill(NOT_PRICED);
  await button(app, "Next").click();
  // nth counts from 0, so this is the second question's "No", the one about the screen, as the
  // summary confirms.
  await app.getByRole("radio", { name: "No", exact: true }).nth(1).click();
  await button(app, "Next").click();
  await expect.element(app.getByText("Is the screen whole? No")).toBeVisible();
  await button(app, "Done").click();
  await expect.element(app.getByText(/names its value once/)).toBeVisible();
  // No offer exists for such a phone, so price and code are the fallbacks 0 and "", while the
  // answer about the screen still decides the condition.
  expect(told(app)).toMatchObject({ price: 0, code: "", condition: "Bad Condition" });
});

it("leads back to what was said about such a phone", async () => {
  const app = await openPage();
  await app.getByText("Trade in a phone").click();
  await app.getByLabelText("IMEI", { exact: true }).fill(NOT_PRICED);
  await button(app, "Next").click();
  await question(app, /screen/).click();
  await button(app, "Done").click();
  await app.getByText("Trade in a Trail 3").click();
  // The answer survives the return although no offer was ever stored with it. The bench opens the
  // full screen generation by default, which keeps answers.
  await expect.element(question(app, /screen/)).not.toBeChecked();
  await expect.element(app.getByText("Our partner names the price later")).toBeVisible();
});

/**
 * The places in double brackets are filled in by getTradeInDisplay: [[value]] becomes 480 and
 * [[months]] becomes 36.
 */
const LABELS = {
  currency: "$",
  tradeInCreditLegalText: "[[$]][[value]] in bill credits over [[months]] months.",
};

// Without a number of months the carrier's sentence can't be completed, so the app's own general
// one takes its place.
it.each([
  { sold: "in installments", months: 36, terms: "$480 in bill credits over 36 months." },
  { sold: "at once alone", months: undefined, terms: "You get its value in credits on your bill." },
])("for a phone that is sold $sold the credit's terms leave no place open", ({ months, terms }) => {
  const display = getTradeInDisplay(LABELS, { discount: 480 }, { months, price: 180 });
  expect(display.tradeInLegalText).toBe(terms);
});
