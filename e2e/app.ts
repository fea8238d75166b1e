import { test as base, expect, type Page } from "@playwright/test";
import { FLAG_SERVICE_PATH } from "@quarvel/core/config/routes";
import type { PhoneSituation } from "@quarvel/platform/phone-situation";
import { customerPassword, customers } from "@quarvel/sandbox/data/customers";
import type { FlagSet, FlagSetName } from "@quarvel/sandbox/data/flags/flagSets";
import type { Fault, JournalEntry } from "@quarvel/sandbox/frame/browsers";
import { found, inStorage, inStorageAfterSession, inStore, marksOf, watchStore } from "./keptData";
import { listenForSecrets, secretsIn, typedSecretsIn } from "./secrets";

export interface FlagChoice {
  /** "newest" when left out. */
  flagSet?: FlagSetName;
  /** What differs from the flag set. */
  flags?: Partial<FlagSet>;
}

/** The app in one browser, with the words that its journeys are told in. */
export class App {
  /** Everybody who has tried to sign in here. */
  private readonly userIds = new Set<string>();

  constructor(readonly page: Page) {}

  /** For everybody but new customers, who pass the first run before they see the main page. */
  async skipFirstRun() {
    await this.page.addInitScript(() => {
      // It runs in every frame, and some have no storage.
      if (window === top) localStorage.setItem("myquarvel/SETUP_LAST_UNCOMPLETED_SCREEN", "s:MainPage");
    });
  }

  async open() {
    await this.skipFirstRun();
    await this.page.goto("/");
    await expect(this.page.getByRole("tab", { name: "Home" })).toBeVisible();
  }

  /** Opens the app in one of its generations and signs the customer in, up to their first page. */
  async openAs(userId: string, choice: FlagChoice = {}) {
    await this.haveFlags(choice);
    await this.skipFirstRun();
    await this.page.goto("/");
    await this.signIn(userId);
    await this.page.waitForFunction(() => localStorage.getItem("myquarvel/LOGIN_LAST_SUCCESS_TIME"));
    await expect(this.page.getByTestId(/LoginAnimationLoader/)).toHaveCount(0);
  }

  /** Chooses what the flag service answers to this browser. */
  async haveFlags({ flagSet, flags }: FlagChoice) {
    await this.page.request.post("/sandbox/flags", { data: { set: flagSet, flags } });
    // The app waits a few seconds for them. A busy machine can use these up, and would show another generation.
    await this.page.addInitScript((path) => {
      const { fetch } = window;
      window.fetch = (url, init) => fetch(url, String(url).includes(path) ? { ...init, signal: null } : init);
    }, FLAG_SERVICE_PATH);
  }

  async signIn(userId: string, password = customerPassword()) {
    await this.page.getByRole("button", { name: "Sign in" }).click();
    await this.fillSignIn(userId, password);
  }

  async fillSignIn(userId: string, password = customerPassword()) {
    this.userIds.add(userId);
    const form = this.page.frameLocator('iframe[src*="/signin"]');
    const fields = [form.getByLabel("User ID"), form.getByLabel("Password")] as const;
    // On a busy machine the page can take the focus back to its first field between the two.
    await expect(async () => {
      await fields[0].fill(userId);
      await fields[1].fill(password);
      await expect(fields[0]).toHaveValue(userId, { timeout: 1000 });
      await expect(fields[1]).toHaveValue(password, { timeout: 1000 });
    }).toPass();
    await form.getByRole("button", { name: "Sign in" }).click();
  }

  async openAccount() {
    await this.page.getByRole("button", { name: "Profile", exact: true }).first().click();
  }

  /** A customer's way: over the account page, unless that is open already. */
  async openSettings() {
    const gear = this.page.getByRole("button", { name: "Settings", exact: true });
    const profile = this.page.getByRole("button", { name: "Profile", exact: true });
    await expect(gear.or(profile).first()).toBeVisible();
    if (await profile.first().isVisible()) await this.openAccount();
    await expect(this.page.getByRole("heading", { name: "Account", exact: true })).toBeVisible();
    await gear.last().click();
  }

  /** From any page with the header's profile button, or with a way to sign out of its own. */
  async signOut() {
    const signOut = this.page.getByRole("button", { name: "Sign out" });
    const wayThere = this.page.getByRole("button", { name: /^(Profile|Settings)$/ });
    await expect(signOut.or(wayThere).first()).toBeVisible();
    if (!(await signOut.isVisible())) await this.openSettings();
    await this.pressSignOut();
    await this.expectCustomerForgotten();
  }

  /** The button stands below rows that are still loading: a pointer would miss it when they push it down. */
  async pressSignOut() {
    const signOut = this.page.getByRole("button", { name: "Sign out" });
    await signOut.click({ trial: true });
    await signOut.press("Enter");
  }

  /** Nobody is signed in, and neither store nor storage holds a name, number or secret of those who were. */
  async expectCustomerForgotten() {
    await expect(this.page.getByRole("button", { name: "Sign in" })).toBeVisible();
    const left = customers.filter(({ userId }) => this.userIds.has(userId));
    const marks = [...left.flatMap(marksOf), ...secretsIn(await this.journal())];
    const places = [...(await inStore(this.page)), ...(await inStorageAfterSession(this.page))];
    expect(found(marks, places), "what is left of the customer").toEqual([]);
  }

  /** For when a form has been left: the card, bank and social security numbers that it sent are gone with it. */
  async expectTypedNumbersForgotten() {
    const numbers = typedSecretsIn(await this.journal(), ["payment", "identity"]);
    await expect.poll(async () => found(numbers, await inStore(this.page))).toEqual([]);
  }

  /** The app lies in the background for a while. */
  async comeBackAfter(minutes: number) {
    await this.page.evaluate((awayMs) => {
      const show = (state: DocumentVisibilityState) => {
        Object.defineProperty(document, "visibilityState", { configurable: true, get: () => state });
        document.dispatchEvent(new Event("visibilitychange"));
      };
      const now = Date.now;
      show("hidden");
      Date.now = () => now() + awayMs;
      show("visible");
    }, minutes * 60_000);
  }

  /** What the back end received from this browser. */
  async journal(path = ""): Promise<JournalEntry[]> {
    const answer = await this.page.request.get(`/sandbox/journal?path=${encodeURIComponent(path)}`);
    return answer.json();
  }

  /** The own number is read at the start; of a new connection a running app is told at once. */
  async havePhone(situation: Partial<PhoneSituation>) {
    await this.page.request.post("/sandbox/phone", { data: situation });
    await this.page.evaluate(() => dispatchEvent(new Event("online")));
  }

  /** Moves the sandbox's clock. The app follows when it is loaded anew. */
  async moveClock(advanceMs: number) {
    await this.page.request.post("/sandbox/clock", { data: { advanceMs } });
  }

  async haveFaults(...faults: Fault[]) {
    await this.page.request.post("/sandbox/faults", { data: faults });
  }
}

export const test = base.extend<{ app: App }>({
  app: async ({ page }, use) => {
    const crashes: string[] = [];
    page.on("pageerror", (error) => crashes.push(error.stack ?? error.message));
    const secretsToldIn = listenForSecrets(page);
    await watchStore(page);
    const app = new App(page);
    await use(app);
    expect(crashes, "errors that nothing caught").toEqual([]);
    const journal = await app.journal();
    expect(secretsToldIn(journal), "secrets that others can read").toEqual([]);
    const typed = typedSecretsIn(journal);
    if (typed.length > 0) expect(found(typed, await inStorage(page)), "secrets in storage").toEqual([]);
  },
});

export { expect };
