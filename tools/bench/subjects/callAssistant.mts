/*
 * Measures the call assistant's address book, a conversation and a day of calls. Each measure
 * first brings a page into its state, by posts to the sandbox, by pressing through the app, or
 * both. The timing or scrolling begins only after the page has come to rest, so that the way there
 * is not counted.
 */
import type { Page } from "playwright";
import { type Measures, smooth, within } from "../figures.mts";
import { framesWhileScrolling, middleOfBox, timeAfterKey, timeAfterTap } from "../stopwatch.mts";
import { app, button, openApp, openHome, rest, signIn, words } from "../visits.mts";

const LANDER = "/acctmgmt/deeplink?action=personalAssistant";
const CONTACTS = 2000;

/**
 * The page's request context shares its cookies, so the sandbox gets the same ones as from the
 * page. A refused post throws here, not later as a missing button.
 */
const ask = async (page: Page, what: string, data: object) =>
  (await page.request.post(`${app}/sandbox/${what}`, { data, failOnStatusCode: true })).json();

/** The step before the address book, which holds two thousand contacts. */
async function openContacts(): Promise<Page> {
  const page = await openHome();
  // Initials go round the alphabet: index 0 gives "Ada 0", 27 gives "Bda 27". Padding to four
  // digits keeps the numbers equally long and different from each other.
  const contacts = Array.from({ length: CONTACTS }, (_, index) => {
    const firstName = `${String.fromCharCode(65 + (index % 26))}da ${index}`;
    const number = `555010${String(index).padStart(4, "0")}`;
    return { id: `${index}`, name: firstName, firstName, phoneNumbers: [{ number }], emails: [] };
  });
  await ask(page, "phone", { contacts });
  await page.goto(app + LANDER);
  // The order matters: each click waits for its button, which may only come up after the one
  // before.
  for (const name of ["Preferences", "Start", "Next", "Save", "Keep it"]) await button(page, name).click();
  // Import is left unpressed, since the press on it is what the `book` measure times.
  await button(page, "Import").waitFor();
  await rest(page);
  return page;
}

async function openAddressBook(): Promise<Page> {
  const page = await openContacts();
  await button(page, "Import").click();
  await words(page, "Ada 0").waitFor();
  await rest(page);
  return page;
}

export const callAssistant: Measures = {
  book: within(300, "Opening an address book of 2000 contacts", async () => {
    const page = await openContacts();
    // The button's middle is worked out before timeAfterTap begins, so finding it is not timed.
    return timeAfterTap(page, await middleOfBox(button(page, "Import")), "Ada 0");
  }),

  search: within(50, "A key in the search of 2000 contacts", async () => {
    const page = await openAddressBook();
    // timeAfterKey sends the key to whatever has the focus and would wait in vain without a field
    // to take it.
    await page.getByRole("textbox").focus();
    return timeAfterKey(page, "a");
  }),

  bookScroll: smooth("Scrolling an address book of 2000 contacts", async () =>
    framesWhileScrolling(await openAddressBook(), { y: 100 }, { x: 195, y: 500 }),
  ),

  transcript: smooth("Scrolling a conversation of 200 lines", async () => {
    const page = await openHome();
    // The address of the conversation comes back with the calls, so they must be made before the
    // page can be opened.
    const { links } = await ask(page, "calls", { script: "talkative" });
    await ask(page, "clock", { advanceMs: 901_000 });
    await page.goto(app + links.REVIEW);
    await words(page, "Call answered").waitFor();
    await rest(page);
    return framesWhileScrolling(page, { y: 100 }, { x: 195, y: 500 });
  }),

  day: smooth("Scrolling a day of 300 calls", async () => {
    const page = await openApp();
    await signIn(page, "cole");
    // The sign-in has to be through before the next line leaves the page.
    await words(page, /^Welcome, Cole/).waitFor();
    await page.goto(app + LANDER);
    await button(page, "All reports").click();
    await button(page, /^Yesterday/).click();
    await words(page, /^Important \d+/).waitFor();
    await rest(page);
    return framesWhileScrolling(page, { y: 60 }, { x: 195, y: 600 });
  }),
};
