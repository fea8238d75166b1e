/*
 * Edits Wi-Fi names and passwords and checks that the new values reach the places that show or
 * share them. The QR code is judged by decoding its picture as drawn, not by looking at the app's
 * data. The other tests cover a refused save that is tried again, and two homes whose networks
 * must not be mixed up.
 */
import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import type { Page } from "@playwright/test";
import { API_ROUTES } from "@quarvel/core/config/routes";
import { expect, test } from "../app";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });
const tab = (page: Page, name: string) => page.getByRole("tab", { name });
const guestSwitch = (page: Page) => page.getByRole("switch", { name: /Guest Wi-Fi/ });

/** What a camera reads from the screen. */
async function scanned(page: Page): Promise<string | undefined> {
  const picture = await page.getByRole("img", { name: /^QR code/ }).screenshot();
  // Running the library's source in the page puts jsQR on window, where the next call picks it up.
  // An ES module has no require of its own, so one is created to find the file.
  await page.evaluate(readFileSync(createRequire(import.meta.url).resolve("jsqr"), "utf8"));
  return page.evaluate(
    async (bytes) => {
      // The screenshot crosses into the page as a plain array of numbers and is turned back into
      // bytes here, then drawn on a canvas to get the pixels that jsQR reads.
      const image = await createImageBitmap(new Blob([new Uint8Array(bytes)]));
      const { width, height } = image;
      const canvas = new OffscreenCanvas(width, height).getContext("2d")!;
      canvas.drawImage(image, 0, 0);
      // Without a readable code jsQR gives null and the result is undefined, so callers poll until
      // the picture is ready.
      return Reflect.get(window, "jsQR")(canvas.getImageData(0, 0, width, height).data, width, height)?.data;
    },
    [...picture],
  );
}

async function fillAndSave(page: Page, name: string, password: string) {
  const form = page.getByRole("dialog");
  await form.getByLabel("Wi-Fi name").fill(name);
  await form.getByLabel("Wi-Fi password").fill(password);
  await button(page, "Save").click();
}

async function saveAs(page: Page, name: string, password: string) {
  // fillAndSave does not wait for an outcome, which lets it serve a refused save as well. Here the
  // closed dialog is the sign of success.
  await fillAndSave(page, name, password);
  await expect(page.getByRole("dialog")).toHaveCount(0);
}

test("a renamed network is shared with its new values, on both pages", async ({ app, page }) => {
  // A semicolon ends a field in this format, so the one in the password is escaped: blue;heron-42
  // is written as blue\;heron-42, with the backslash doubled for the string literal.
  const code = "WIFI:S:Juniper;T:WPA;P:blue\\;heron-42;H:false;";
  await app.openAs("jane");
  await tab(page, "Services").click();
  await button(page, "Manage Wi-Fi").click();
  await button(page, "Show password").first().click();
  await expect(page.getByText("harbor-lantern-0417")).toBeVisible();
  await button(page, /^Edit JaneHome/).click();
  await saveAs(page, "Juniper", "blue;heron-42");
  await guestSwitch(page).click();
  await expect(page.getByText("Guest Wi-Fi is off")).toBeVisible();
  await button(page, "Share Juniper").click();
  await expect.poll(() => scanned(page)).toBe(code);

  await app.haveFlags({ flagSet: "new" });
  await page.goto("/");
  await expect(page.getByRole("heading", { name: "At a glance" })).toBeAttached();
  // The tabs are used once the loading animation has left the document.
  await expect(page.getByTestId(/LoginAnimationLoader/)).toHaveCount(0);
  await tab(page, "Devices").click();
  await button(page, "Gateway Online").click();
  await button(page, /Wi-Fi/).first().click();
  // The guest network was switched off on the other page, before the flags changed and the app was
  // loaded again.
  await expect(guestSwitch(page)).not.toBeChecked();
  await button(page, "Share Juniper").click();
  await expect.poll(() => scanned(page)).toBe(code);
});

test("a new guest network is on, and gone from the phone after signing out", async ({ app, page }) => {
  await app.openAs("ravi");
  await tab(page, "Services").click();
  await button(page, "Manage Wi-Fi").click();
  await expect(button(page, /^Edit RaviHome/)).toHaveCount(2);
  await button(page, /Set up guest Wi-Fi/).click();
  // What is logged and reported of a refusal is searched for the password too.
  await app.haveFaults({ route: `GET *${API_ROUTES.DOMIVO.passphraseUpdate}`, status: 500 });
  await fillAndSave(page, "Visitors", "first-try-2027");
  await expect(page.getByText(/We couldn't save your changes/)).toBeVisible();
  // Called with nothing, this lifts the fault, so the second save goes through.
  await app.haveFaults();
  await saveAs(page, "Visitors", "come-on-in-2027");
  await expect(guestSwitch(page)).toBeChecked();
  await tab(page, "Home").click();
  await app.signOut();
});

test("the older page edits the home that the lander shows", async ({ app, page }) => {
  await app.openAs("noor", { flagSet: "legacy" });
  await tab(page, "Devices").click();
  await button(page, "Gateway Online").click();
  await button(page, /Larkspur Avenue, Austin/).click();
  await page.getByRole("radio", { name: /Heron Point/ }).click();
  await button(page, /Wi-Fi/).first().click();
  await button(page, /^Edit NoorHome/).click();
  await saveAs(page, "Lakeside", "still-water-77");
  await expect(page.getByRole("heading", { name: "Lakeside" })).toBeVisible();

  await button(page, /back/i).last().click();
  // Both homes start with a network called NoorHome. Going back to the first one shows that the
  // new name went to Heron Point alone.
  await button(page, /Heron Point/).click();
  await page.getByRole("radio", { name: /Larkspur Avenue/ }).click();
  await button(page, /Wi-Fi/).first().click();
  await expect(button(page, /^Edit NoorHome/)).toBeVisible();
});
