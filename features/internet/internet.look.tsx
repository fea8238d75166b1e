/*
 * Names the scenes in which the internet pages and cards can be looked at, each opened for the
 * same customer. Some scenes stop at the first render; others tap their way to a later state and
 * wait for words that show it was reached. The helpers for a switched-on backup and for a return
 * hold the walks that lead there, and two of those walks also serve as the start of longer ones.
 */
import { kobrixService } from "@quarvel/frame/login/line-number";
import { type Bench, renderCard, renderScreen, type Scenes, type Situation } from "@quarvel/testing/screens";
import { userEvent } from "vitest/browser";

const jane = { customer: "jane" } satisfies Situation;
const tap = (app: Bench, name: string | RegExp) => app.getByRole("button", { name }).click();
const seen = (app: Bench, words: string) => app.getByText(words).first().findElement();

async function enabled() {
  const app = await renderScreen("InternetBackupOffer", jane);
  // This sits on an imported service, not in the rendered app, so it must be set before the tap
  // that sets the activation going.
  kobrixService.ctn = "5550100142";
  await tap(app, "Enable backup");
  await app.getByText("Backup data", { exact: true }).findElement({ timeout: 8000 });
  return app;
}

/**
 * The legacy flag set goes with the older backup page. Its checkbox is ticked before the swipe,
 * and the app is handed back only once "Done" is there.
 */
async function activated() {
  const app = await renderScreen("internetBackupDetails", { ...jane, flagSet: "legacy" });
  kobrixService.ctn = "5550100142";
  await tap(app, "Get started");
  await app.getByRole("checkbox").click();
  await swipe(app);
  await app.getByRole("button", { name: "Done" }).findElement({ timeout: 10_000 });
  return app;
}

async function swipe(app: Bench) {
  // The keyboard acts on whatever has the focus, so focusing comes first; Enter then stands in for
  // the gesture.
  (await app.getByRole("button", { name: /^Swipe to/ }).findElement()).focus();
  await userEvent.keyboard("{Enter}");
}

/**
 * Taps run one after another, as each may open the page that holds the next button. With no names
 * the first page is left as it is.
 */
async function returning(...taps: (string | RegExp)[]) {
  const app = await renderScreen("internetReturnGetStarted", jane);
  for (const name of taps) await tap(app, name);
  return app;
}

export default {
  dashboard: () => renderScreen("InternetDashboardStack", jane),
  backupCard: () => renderCard("INTERNET_BACKUP_ACTIVATION_CARD", jane),
  async unit() {
    await tap(await renderScreen("InternetDashboardStack", jane), /Upstairs extender/);
  },
  offer: () => renderScreen("InternetBackupOffer", jane),
  async terms() {
    const app = await renderScreen("InternetBackupOffer", jane);
    await app.getByText("backup terms", { exact: true }).click();
    await seen(app, "4)");
  },
  async settings() {
    const app = await enabled();
    await app.control("household", { outage: "area" });
    await seen(app, "Trying to connect");
  },
  olderOffer: () => renderScreen("internetBackupDetails", { ...jane, flagSet: "legacy" }),
  async activation() {
    await tap(await renderScreen("internetBackupDetails", { ...jane, flagSet: "legacy" }), "Get started");
  },
  activated,
  async olderSettings() {
    await tap(await activated(), /invite another phone/);
  },
  planCard: () => renderCard("INTERNET_PLAN_SECTION", jane),
  simpleReturn: () => returning(/Return an extender/),
  returnStart: () => returning(),
  returnReview: () => returning(/Return an extender/, "Continue"),
  async returned() {
    const app = await returning(/Cancel extender service/);
    await swipe(app);
    await seen(app, "Up next");
  },
  async exception() {
    await tap(await renderScreen("IotExceptionsList", jane), /doorcam/);
  },
} satisfies Scenes;
