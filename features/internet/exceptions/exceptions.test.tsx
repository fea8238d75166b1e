/*
 * Checks what the exceptions screen makes of the different answers to a block request. Faults
 * replace the answers of the list or the block route, and the tests then read the page and, where
 * repetition matters, the journal of requests.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { renderScreen, type Situation } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

const LIST = `GET *${API_ROUTES.INTERNET_SECURITY.internetSecurityExceptions}`;
const BLOCK = "GET */internet-security/block";

async function openDoorcam(faults: Situation["faults"]) {
  const app = await renderScreen("IotExceptionsList", { customer: "jane", faults });
  await app.getByRole("button", { name: /doorcam/ }).click();
  return app;
}

// A falsy answer counts as a refusal, so the sheet must report it and not close as if blocked.
it.each([
  { answer: "a refusal", fault: { body: "false" }, says: "We couldn't block this address. Try again." },
  { answer: "an empty text", fault: { body: "" }, says: "We couldn't block this address. Try again." },
])("keeps an address allowed after $answer", async ({ fault, says }) => {
  const app = await openDoorcam([{ route: BLOCK, ...fault }]);
  await app.getByRole("button", { name: "Block address" }).click();
  await expect.element(app.getByText(says)).toBeVisible();
});

// Any truthy answer counts as done, even an empty record. For the lost one, the list read
// afterwards no longer holds the address.
it.each([
  { answer: "an empty record", fault: { body: {} } },
  { answer: "a bare word", fault: { body: "OK" } },
  { answer: "one that was lost", fault: { status: 504, arrives: true } },
])("counts an address as blocked after $answer", async ({ fault }) => {
  const app = await openDoorcam([{ route: BLOCK, ...fault }]);
  await app.getByRole("button", { name: "Block address" }).click();
  // Seeing the other address first proves that the list is on display, so the missing doorcam
  // isn't just an empty page.
  await expect.element(app.getByRole("button", { name: /tunebox/ })).toBeVisible();
  await expect.element(app.getByRole("button", { name: /doorcam/ })).not.toBeInTheDocument();
});

it("does not know what became of a block when the list doesn't come, either", async () => {
  const app = await openDoorcam([{ route: BLOCK, status: 504, arrives: true }]);
  // The list starts to fail only now, because the page needed it to open.
  await app.haveFaults({ route: BLOCK, status: 504, arrives: true }, { route: LIST, status: 503 });
  await app.getByRole("button", { name: "Block address" }).click();
  await expect.element(app.getByText(/^We don't know yet whether/)).toBeVisible();

  await app.haveFaults();
  await app.getByRole("button", { name: "Block address" }).click();
  await expect.element(app.getByRole("button", { name: /doorcam/ })).not.toBeInTheDocument();
  // The second press finds the address gone from the list, so no second block request is sent.
  expect(await app.journal("/internet-security/block")).toHaveLength(1);
});

it("does not take an error for a home without exceptions", async () => {
  // A record with content is not a list and makes the load fail, whereas an empty record would
  // mean no exceptions.
  const faults = [{ route: LIST, body: { status: "ERROR" } }];
  const app = await renderScreen("IotExceptionsList", { customer: "jane", faults });
  await expect.element(app.getByText("We couldn't load your exceptions")).toBeVisible();
});
