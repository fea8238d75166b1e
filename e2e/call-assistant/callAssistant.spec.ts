/*
 * Browser tests of the call assistant: setting it up, rejecting a call by a link from outside the
 * app, and reaching it as a guest from a web page. Calls are staged through the sandbox by `call`,
 * whose links stand for the buttons of the phone's live view. An empty set of links means that the
 * call got no such view, which is how the second test tells a rejected topic from one that was let
 * go.
 */
import { type App, expect, test } from "../app";

/** Somebody calls the customer; answers with the links of the phone's live view of the call. */
async function call({ page }: App, script: string): Promise<Record<string, string>> {
  // `page.request` shares its cookies with the open page, so the sandbox gets the same session as
  // the app.
  const answer = await page.request.post("/sandbox/calls", { data: { script } });
  return (await answer.json()).links;
}

test("a customer sets the assistant up from the account page, whose card then says that it is on", async ({
  app,
  page,
}) => {
  await app.openAs("noor");
  await app.openAccount();
  const card = page.getByTestId("CallAssistant_entryPointCard");
  await card.click();
  await page.getByRole("button", { name: "Continue" }).click();
  for (const title of ["It answers, you read along", "Every call in one report", "Good to know"]) {
    // Being in the viewport is stricter than being visible: a step that is drawn but lies off
    // screen does not count.
    await expect(page.getByRole("heading", { name: title })).toBeInViewport();
    await page.getByRole("button", { name: "Next" }).click();
  }
  await page.getByRole("button", { name: "Turn on" }).click();
  await page.getByRole("button", { name: "Not now" }).click();
  await expect(page.getByRole("heading", { name: "0 calls screened today" })).toBeVisible();
  await page.getByRole("button", { name: "Back" }).last().click();
  await expect(card).toContainText("On: it answers your calls");
});

test("a call is rejected from outside the app with its topic, which the lander lists and lets go", async ({
  app,
  page,
}) => {
  await app.openAs("jane");
  const { REJECT = "" } = await call(app, "offer");
  // By then the assistant knows what it is about.
  await app.moveClock(10_000);
  await page.goto(REJECT);
  await page.getByRole("button", { name: "Reject topic" }).click();
  await expect(page.getByText("You rejected the call")).toBeVisible();
  // The same script calls again and gets no links, because its topic is now rejected.
  expect(await call(app, "offer")).toEqual({});

  // A reload does not act again.
  await page.goto("/acctmgmt/deeplink?action=personalAssistant");
  await page.getByRole("button", { name: "Rejected topics" }).click();
  await page.getByRole("button", { name: "Remove Limited-time internet offer" }).click();
  await page.getByRole("button", { name: "Allow", exact: true }).click();
  await expect(page.getByRole("button", { name: "Remove Limited-time internet offer" })).toHaveCount(0);
  // With the topic removed, the same call has its links again. The journal still holds one
  // rejection, so opening the assistant anew did not repeat it.
  expect(await call(app, "offer")).toHaveProperty("REVIEW");
  expect(await app.journal("/reject")).toHaveLength(1);
});

test("a guest who follows a page’s link to the assistant signs in first", async ({ app, page, baseURL }) => {
  // Encoded in two layers, the test page's address inside the banner's and the banner's inside the
  // app's, so that each arrives whole as a single parameter.
  const banner = `${baseURL}/myquarvel/native/smartBanner.html?url=${encodeURIComponent(`${baseURL}/web-test`)}`;
  await app.open();
  await page.goto(`/?link=${encodeURIComponent(banner)}`);
  const webPage = page.frameLocator('iframe[title="Web page"]');
  await webPage.getByRole("link", { name: "Native flow: call assistant" }).click();
  await page.getByRole("button", { name: "Assistant", exact: true }).click();
  await app.fillSignIn("ravi");
  await expect(page.getByText("No phone line to answer")).toBeVisible();
});
