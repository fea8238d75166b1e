/*
 * Sets up gateways and an extender as a customer would, on the current screens and on the older
 * one. The small helpers press and look by visible words, while the journal shows what reached the
 * back end. Each test signs in for itself, and the setups end by checking that the offer to set up
 * is gone.
 */
import type { Page } from "@playwright/test";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { type App, expect, test } from "../app";

const { activationAction } = API_ROUTES.ACTIVATION;

const press = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true }).click();
const tab = (page: Page, name: string) => page.getByRole("tab", { name }).click();
/**
 * Text in hidden elements is dropped, so a count of 0 means that nobody can see the words, even if
 * they are still in the document.
 */
const shown = (page: Page, words: string | RegExp) => page.getByText(words).filter({ visible: true });
/**
 * An expectation on several matches would fail, so the last visible one stands for them.
 */
const sees = (page: Page, words: string | RegExp) => expect(shown(page, words).last()).toBeVisible();

test.use({ permissions: ["camera", "microphone"] });

test("a gateway is set up from the services page, and its network renamed and shared", async ({
  app,
  page,
}) => {
  await app.openAs("noor");
  await tab(page, "Services");
  await press(page, "Set up my gateway");
  // The video's time moves past 0 only when it plays, so this tells a running camera from an empty
  // video element.
  await expect
    .poll(() => page.locator("video").evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(0);
  await press(page, "Get started");
  await page.getByRole("radio", { name: /green plug/ }).click();
  await press(page, "Continue");
  await page.getByRole("textbox").fill("Q3188511630");
  await press(page, "Where do I find it?");
  await sees(page, "Look at the label on the back");
  await press(page, "Close");
  await press(page, "Continue");
  await press(page, "Open camera");
  await press(page, "Take photo");
  await sees(page, "Activating your service");
  // Other fields of the body are free, but the files array must hold exactly one entry, the JPEG
  // just taken. The wait for the activating page comes first, since the journal is read only once
  // here.
  expect((await app.journal(activationAction)).at(-1)?.body).toMatchObject({
    files: [{ type: "image/jpeg" }],
  });
  await sees(page, "948");
  await press(page, "See my Wi-Fi");

  await sees(page, "NoorHome163");
  await press(page, "Edit");
  await page.getByRole("textbox", { name: "Wi-Fi name" }).fill("QuarryStreet");
  await press(page, "Save");
  await sees(page, "QuarryStreet");
  await press(page, "Share");
  await expect(page.getByRole("dialog")).toContainText("QuarryStreet");
  // Escape closes the sharing dialog, which would otherwise lie over Done.
  await page.keyboard.press("Escape");
  await press(page, "Done");

  await expect(page.getByRole("button", { name: /devices? connected$/ })).toHaveCount(3);
  await expect(shown(page, "Set up my gateway")).toHaveCount(0);
});

test("an extender is moved until its spot is great, and joins the home", async ({ app, page }) => {
  await app.openAs("jane");
  await tab(page, "Services");
  await press(page, "Set up my extender");
  await press(page, "Get started");
  await press(page, "Cancel");
  await press(page, "Continue setup");
  // The first question must be gone before going back raises it again; otherwise the next press
  // could hit the old one's button.
  await expect(shown(page, "Leave the setup?")).toHaveCount(0);
  await page.goBack();
  await press(page, "Continue setup");

  // Successive checks answer too far, too close, then great. Each answer is awaited before the
  // next press, so none is skipped.
  await press(page, "Check this spot");
  await sees(page, "Too far from your gateway");
  await press(page, "Check again");
  await sees(page, "Too close to your gateway");
  await press(page, "Check again");
  await sees(page, "This is a great spot");
  await press(page, "Continue");
  await press(page, "Done");

  await expect(shown(page, "Set up my extender")).toHaveCount(0);
  await page.getByText("1418 Alder Lane", { exact: true }).click();
  await sees(page, "New extender");
});

/**
 * Reaches the older screen through the Devices tab, and changes the address from Larkspur Avenue
 * to Quarry Street before the setup is offered.
 */
async function openOlderScreen(app: App, flagSet: "new" | "legacy") {
  const { page } = app;
  await app.openAs("noor", { flagSet });
  await tab(page, "Devices");
  await press(page, "Gateway Online");
  await press(page, /Larkspur Avenue, Austin/);
  await page.getByRole("radio", { name: /Quarry Street/ }).click();
  await press(page, "Set up my gateway");
}

test("a call to support is posted when the customer leaves the older screen", async ({ app, page }) => {
  await openOlderScreen(app, "new");
  await press(page, "I need help");
  // By script: the browser's question about the dialler takes every real press.
  for (const name of ["Call support", "Close", "Leave setup"]) {
    // Each click waits until its button exists, so the three follow one another although they are
    // sent by script.
    await page.getByRole("button", { name, exact: true }).dispatchEvent("click");
  }
  // Polled because the post may arrive after the last click. toEqual lets no further field
  // through, unlike the looser match used for the photo.
  await expect
    .poll(async () => (await app.journal(activationAction)).at(-1)?.body)
    .toEqual({ step: "support", event: "CALL_SUPPORT" });
  await sees(page, "Set up my gateway");
});

// Makes one test per flag set, told apart by its title; as const keeps the two values narrow
// enough for openOlderScreen.
for (const flagSet of ["new", "legacy"] as const) {
  test(`${flagSet}: the older screen sets up a gateway behind an optical terminal`, async ({ app, page }) => {
    await openOlderScreen(app, flagSet);
    await press(page, "Get started");
    await press(page, /^Ethernet cable/);
    await press(page, "Skip this step");
    await press(page, "Tall and slim");
    await press(page, "Start recording");
    // Recording must have begun before it is stopped.
    await sees(page, /^Recording/);
    await press(page, "Stop recording");
    await page.getByRole("textbox").fill("Q3188511630");
    await press(page, "Continue");
    await press(page, "Skip this step");
    await press(page, "See my Wi-Fi");
    await sees(page, "Your Wi-Fi is ready");
    await press(page, "Done");
    // The older screen ends on the page it was opened from, now with Wi-Fi to manage in place of
    // the setup.
    await sees(page, "Manage Wi-Fi");
    await expect(shown(page, "Set up my gateway")).toHaveCount(0);
  });
}
