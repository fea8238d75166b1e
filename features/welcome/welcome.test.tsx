/*
 * Renders MainPage under different flags, faults and stored trials, and checks what a visitor sees
 * and where the taps lead. The trial and the app's config outlive a rendered page, so they are put
 * back: the trial after each test, the store-build switch at the end of the one test that sets it.
 * The last table needs no page, as it checks the older card's height as plain arithmetic.
 */
import { appConfig } from "@quarvel/core/config";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { renderScreen } from "@quarvel/testing/screens";
import { MAX_FONT_SIZE_MULTIPLIER } from "@quarvel/ui/theme";
import { afterEach, expect, it, onTestFinished } from "vitest";
import { getSolidBackgroundHeight } from "./older/welcomeCardSizes";
import { storeTrial } from "./sampleTrial";

// Passing no days does the same as the table row whose daysLeft is undefined. A trial left behind
// would change the card in the next test.
afterEach(() => storeTrial());

/**
 * The feed request answers 404, so a card that still shows cannot have come from that feed.
 */
const NO_CARDS = [{ route: "GET /*/feed/v2/page", status: 404 }];

// The two ended trials differ in age: at -35 days the card says that the trial is over, at -200 it
// offers a new one, so the change must lie somewhere between.
it.each([
  { when: "with a running trial", daysLeft: 12, faults: [], shown: "12 days left" },
  { when: "some weeks after a trial", daysLeft: -35, faults: [], shown: "Your trial has ended." },
  { when: "with a trial long ago", daysLeft: -200, faults: [], shown: "Start your trial" },
  { when: "without the server's cards", daysLeft: undefined, faults: NO_CARDS, shown: "Visit the shop" },
  {
    when: "with a trial but without the server's cards",
    daysLeft: 1,
    faults: NO_CARDS,
    shown: "Less than a day left",
  },
])("a visitor $when reads “$shown” on the one trial card", async ({ daysLeft, faults, shown }) => {
  const app = await renderScreen("MainPage", { faults, prepare: () => storeTrial(daysLeft) });
  await expect.element(app.getByText(shown)).toBeVisible();
  // The id is the same in all five cases, so a second trial card beside the right one would fail
  // here.
  expect(app.getByTestId("JoinTryQuarvelCardTitleId").elements()).toHaveLength(1);
});

it.each([
  { flagSet: "newest", landing: "ShopLanderV2Landing" },
  { flagSet: "new", landing: "ShopMakeoverLanding" },
] as const)("the shop's card opens the shop in $flagSet", async ({ flagSet, landing }) => {
  const app = await renderScreen("MainPage", { flagSet });
  await app.getByText("Phones, plans and home internet").click();
  // Polls because the route may change some time after the click has resolved.
  await expect.poll(() => app.route().name).toBe(landing);
});

it("the older card leads to the licence and back", async () => {
  const app = await renderScreen("MainPage", { flagSet: "new" });
  await app.getByRole("link", { name: "license agreement" }).click();
  await expect
    .poll(app.route)
    .toMatchObject({ name: "MyQuarvelRnEulaWebView", params: { nativeFlowId: "licenseAgreement" } });
  rootNavigation.goBack();
  await expect.element(app.getByRole("button", { name: "Sign in" })).toBeVisible();
});

const WITH_PANEL = { flags: { SVC_ACCR_ZIDARUDU_HIDE_DEBUG_PANEL: false } };

it("the testers' panel closes", async () => {
  const app = await renderScreen("MainPage", WITH_PANEL);
  await expect.element(app.getByText(/^Version/)).toBeVisible();
  await app.getByRole("button", { name: "X", exact: true }).click();
  await expect.element(app.getByText(/^Version/)).not.toBeInTheDocument();
});

it("a store build has no testers' panel, whatever the flag says", async () => {
  appConfig.isStoreBuild = true;
  // Set up before rendering, so the switch is put back even when a later line throws; appConfig is
  // shared with the other tests here.
  onTestFinished(() => {
    appConfig.isStoreBuild = false;
  });
  const app = await renderScreen("MainPage", WITH_PANEL);
  // Waiting for the card first gives the check below its meaning: on a page not yet drawn the
  // button would be missing anyway.
  await expect.element(app.getByText("Start your trial")).toBeVisible();
  expect(app.getByRole("button", { name: "X", exact: true }).query()).toBeNull();
});

const CAP = MAX_FONT_SIZE_MULTIPLIER;

// The third row passes CAP + 1 but expects a height built from CAP, so text larger than the cap
// must add nothing more.
it.each([
  { hasDisclaimer: true, fontScale: 1, isAndroid: true, height: 413 },
  { hasDisclaimer: false, fontScale: 1, isAndroid: false, height: 335 },
  { hasDisclaimer: false, fontScale: CAP + 1, isAndroid: true, height: 439 + CAP * 100 },
  { hasDisclaimer: true, fontScale: CAP, isAndroid: false, height: 409 + CAP * 100 },
])(
  "the older card is $height high at text size $fontScale",
  ({ hasDisclaimer, fontScale, isAndroid, height }) => {
    expect(getSolidBackgroundHeight(hasDisclaimer, fontScale, isAndroid)).toBe(height);
  },
);
