/*
 * Exercises both ways to the Apple Pay sheet, the app's own authorizeApplePay and the web page's
 * handleApplePayWebFlow, against a mocked applePay.show. A test first calls haveSheet to fix what
 * the sheet does, then compares the returned outcome or the text injected into the page. The spies
 * sit on shared objects, so afterEach restores them before the next test sets up its own.
 */
import { settings } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { applePay } from "@quarvel/platform/apple-pay";
import { afterEach, expect, it, vi } from "vitest";
import { authorizeApplePay } from ".";
import { handleApplePayWebFlow } from "./webFlow";

/**
 * The ñ shows that the token is encoded as UTF-8, and the nine-digit postal code starts with five
 * digits that a shorter pattern can match on their own.
 */
const authorization = {
  paymentData: { data: "ñ" },
  paymentMethod: { network: "Visa" },
  transactionIdentifier: "t-1",
  billingContact: { name: { givenName: "Jane" }, postalAddress: { postalCode: "78704-1234" } },
};

const request = {
  merchantId: "merchant.web",
  supportedNetworks: ["VISA"],
  countryCode: "US",
  currencyCode: "USD",
  amountDetails: { label: "Bill", amount: "10.00" },
};

/**
 * With a failure text, show rejects with an Error of that message, which is how the sheet code
 * tells a closed sheet ("AbortError") from a broken one. Without it, show yields the authorization
 * above.
 */
function haveSheet(failure?: string) {
  const complete = vi.fn(async () => {});
  const show = vi.spyOn(applePay, "show").mockImplementation(async () => {
    if (failure) throw new Error(failure);
    return { details: authorization, complete };
  });
  return { show, complete };
}

/**
 * The message is spread last, so a case can replace a single field, even data with undefined. The
 * injected calls come back joined as one text, which is empty when nothing was injected.
 */
async function askFromPage(message: object) {
  const inject = vi.fn();
  const names = { functionName: "invokeApplePay", callbackName: "done", errorCallbackName: "failed" };
  await handleApplePayWebFlow({ module: "ApplePay", ...names, data: request, ...message }, inject);
  return inject.mock.calls.join();
}

afterEach(() => vi.restoreAllMocks());

it.each([
  {
    when: "allowed",
    failure: undefined,
    outcome: [undefined, { paymentData: "eyJkYXRhIjoiw7EifQ==", cardHolderName: "Jane" }],
  },
  { when: "closed", failure: "AbortError", outcome: [undefined, undefined] },
  { when: "broken", failure: "No wallet", outcome: [new Error("No wallet"), undefined] },
])("tells a payment that the sheet was $when", async ({ failure, outcome }) => {
  haveSheet(failure);
  expect(await authorizeApplePay({ serviceName: "Wireless", amount: { amountDue: "10.00" } })).toMatchObject(
    outcome,
  );
});

it("asks in the app's own name where a method's merchant is an empty text", async () => {
  const { show } = haveSheet();
  const [, data] = await authorizeApplePay({ amount: { amountDue: "10.00" } }, "");
  const { merchantIdentifier } = show.mock.lastCall?.[0][0]?.data ?? {};
  expect([merchantIdentifier, data?.merchantId]).toEqual(Array(2).fill(settings.applePayMerchantId));
});

const demanding = (regExValidation: string) => ({
  data: { ...request, inputBillingAddress: { postalCode: { regExValidation } } },
});

it.each([
  { what: "a payment", message: {}, reply: 'done({"statusCode":0,"paymentData":"ey' },
  { what: "a closed sheet", message: {}, failure: "AbortError", reply: 'done({"statusCode":1})' },
  { what: "a pattern that is none", message: demanding("(\\d"), reply: 'done({"statusCode":0' },
  {
    what: "a broken sheet",
    message: {},
    failure: "No wallet",
    reply: 'failed({"statusCode":3,"errorString":"No wallet"})',
  },
  { what: "a request without data", message: { data: undefined }, reply: 'failed({"statusCode":3' },
  { what: "a missing callback", message: { callbackName: "" }, reply: '"missing callback"' },
  { what: "another function", message: { functionName: "refund" }, reply: '"unknown function: refund"' },
  {
    what: "cards of no known network",
    message: { functionName: "isApplePaySupported", data: { supportedCardTypes: ["JCB"] } },
    reply: 'done({"isSupported":true,"isSupportedCardFound":false})',
  },
])("answers a web page about $what", async ({ message, failure, reply }) => {
  haveSheet(failure);
  expect(await askFromPage(message)).toContain(reply);
});

it("fails the sheet for an address that fits only in part, and keeps it out of the log", async () => {
  const { show, complete } = haveSheet();
  const info = vi.spyOn(logger, "info");
  // The pattern finds 78704 at the start of 78704-1234, but the match has to equal the whole
  // value, so the authorization is refused and the page gets status 2.
  expect(await askFromPage(demanding("\\d{5}"))).toBe('done({"statusCode":2})');
  expect(complete).toHaveBeenCalledExactlyOnceWith("fail");
  expect(show.mock.lastCall?.[0][0]?.data.supportedNetworks).toEqual(["visa"]);
  expect(info.mock.calls.join()).not.toContain("78704");
});
