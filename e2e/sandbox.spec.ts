/*
 * Takes one browser from the sandbox's settings page into the app and back. The generation and
 * number saved first apply to the sign-in and the requests after it; the reset must then undo
 * both.
 */
import { expect, test } from "./app";

test("the sandbox's page chooses generation and phone, a tap signs in, and all starts afresh", async ({
  app,
  page,
}) => {
  await app.open();
  await page.goto("/sandbox");
  await page.getByLabel("Generation of the app").selectOption("new");
  await page.getByLabel("Its own number").selectOption("5550100193");
  await page.getByRole("button", { name: "Save and open the app" }).click();

  await page.getByRole("button", { name: "Sign in" }).click();
  await page.frameLocator('iframe[src*="/signin"]').getByRole("button", { name: /^cole/ }).click();
  await expect(page.getByRole("button", { name: "Sign in" })).toBeHidden();
  await expect(page.getByRole("tab", { name: "More" })).toBeVisible();
  const lastRequest = async () => (await app.journal("/msapi/")).at(-1)?.headers;
  // Until a matching request is in the journal the headers are undefined, which fails the match,
  // so the poll tries again. The chosen number, ending in 193, goes out as client-ctn beside a
  // native-ctn ending in 191.
  await expect.poll(lastRequest).toMatchObject({ "native-ctn": "5550100191", "client-ctn": "5550100193" });

  await page.goto("/sandbox");
  await expect(page.getByLabel("Its own number")).toHaveValue("5550100193");
  await page.getByRole("button", { name: "Start afresh" }).click();
  await expect(page.getByRole("button", { name: "Sign in" })).toBeVisible();
  await page.goto("/sandbox");
  await expect(page.getByLabel("Generation of the app")).toHaveValue("newest");
  await expect(page.getByLabel("Its own number")).toHaveValue("");
});
