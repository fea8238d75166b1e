/*
 * Checks both preference services against the same test back end, then what is particular to
 * Norvo, to the move to a new token and to the choice of service. The shared cases run once for
 * each service, and `other` reads what `service` has written. Each test begins with `startAs`,
 * which signs a customer in, and some look at the journal of requests afterwards.
 */
import { appConfig } from "@quarvel/core/config";
import { startAs } from "@quarvel/testing/services";
import { describe, expect, it } from "vitest";
import { NorvoNotificationPreferencesService } from "./NorvoNotificationPreferencesService";
import { notificationService } from "./notificationService";
import { PushNotificationPreferencesService } from "./PushNotificationPreferencesService";
import { syncDeviceToken } from "./syncDeviceToken";

const norvo = new NorvoNotificationPreferencesService();
const push = new PushNotificationPreferencesService();

const offers = { categoryId: "dealsAndMore" };
/**
 * The account belongs to nell: the same change is saved for her and refused for jane.
 */
const offersOff = { ...offers, accountId: "004431001", accountType: "MOBILE", preference: false };

describe.each([
  { name: "Norvo", service: norvo, other: push },
  { name: "the push service", service: push, other: norvo },
])("$name", ({ service, other }) => {
  it("saves a change for one device, where the other service finds it", async () => {
    await startAs("nell");
    expect(await service.updateNotificationCategorySettings({ ...offersOff, deviceToken: "phone" })).toBe(
      true,
    );

    expect(await other.isEligibleForSpecificCategory({ ...offers, deviceToken: "phone" })).toBe(false);
    // The tablet keeps its offers, which shows that the change was stored under the phone's token
    // and not for the whole account.
    expect(await other.isEligibleForSpecificCategory({ ...offers, deviceToken: "tablet" })).toBe(true);
  });

  it("takes a change in Norvo's words", async () => {
    await startAs("nell");
    // WIRELESS and OFFERS are the words from Norvo's side of the tables. The push service has to
    // understand them too, since callers do not know which service they talk to.
    const body = {
      accountType: "WIRELESS",
      accountBan: "004431001",
      category: "OFFERS",
      enabled: "false",
    } as const;
    expect(await service.updateGlobalNotificationSettings(body)).toBe(true);
    expect(await service.isEligibleForSpecificCategory(offers)).toBe(false);
  });

  it("cannot change another customer's account", async () => {
    await startAs("jane");
    expect(await service.updateNotificationCategorySettings(offersOff)).toBe(false);
  });

  it.each([
    { accounts: null, shown: [] },
    { accounts: [{ categories: null }], shown: [{ categories: [] }] },
  ])("takes a list that is null for an empty one: $accounts", async ({ accounts, shown }) => {
    const world = await startAs("nell");
    // With `accounts: null` Norvo's service asks a second time, for the default settings. The
    // route `*` gives that request the same answer, so the result is still an empty list.
    await world.haveFaults({ route: "*", body: { status: "SUCCESS", accounts } });
    expect(await service.retrieveNotificationSettings()).toMatchObject({ accounts: shown });
  });

  // Reading gives `undefined` in all three rows, but a change has three outcomes: refused with
  // 403, rejected when the body says ERROR, and saved when the body is empty.
  it.each([
    { fault: { status: 403 }, isSaved: false },
    { fault: { body: { status: "ERROR" } }, isSaved: "not known" },
    { fault: { body: "" }, isSaved: true },
  ])("gives nothing for $fault; a change that is answered so is saved: $isSaved", async (row) => {
    const world = await startAs("nell");
    await world.haveFaults({ route: "*", ...row.fault });
    expect(await service.retrieveNotificationSettings()).toBeUndefined();
    expect(await service.isEligibleForSpecificCategory(offers)).toBe(false);
    const update = service.updateNotificationCategorySettings(offersOff);
    // The `catch` turns a rejection into a word, so that one comparison covers all the rows.
    expect(await update.catch(() => "not known")).toBe(row.isSaved);
  });
});

it("speaks to Norvo in its words", async () => {
  const world = await startAs("nell");
  await norvo.updateNotificationCategorySettings(offersOff);
  // MOBILE must leave as WIRELESS, and the boolean `false` as the string "false". The last line of
  // the test checks the way back.
  expect(await world.journal("/v2/update")).toMatchObject([
    {
      headers: { "x-requested-by": "MyQuarvelNativeApp" },
      body: {
        CommonData: { Language: "EN" },
        accountType: "WIRELESS",
        accountBan: "004431001",
        enabled: "false",
      },
    },
  ]);
  expect(await norvo.retrieveNotificationSettings()).toMatchObject({ accounts: [{ accountType: "MOBILE" }] });
});

it("moves Norvo's settings to a new token, at the second try if the first fails", async () => {
  const world = await startAs("nell", { faults: [{ route: "*/updateDeviceId", status: 503, times: 1 }] });
  // No token is known yet, so this first sync stores "old" without a request.
  appConfig.deviceToken = "old";
  await syncDeviceToken();
  await norvo.updateNotificationCategorySettings(offersOff);

  appConfig.deviceToken = "new";
  // The first sign-in gets the 503 and leaves "old" stored. The second succeeds and stores "new".
  // The third finds the token known and sends nothing, hence two entries in the journal.
  for (let signIns = 0; signIns < 3; signIns++) await syncDeviceToken();
  expect(await world.journal("/updateDeviceId")).toMatchObject([{ status: 503 }, { status: 200 }]);
  expect(await norvo.isEligibleForSpecificCategory(offers)).toBe(false);
});

it("stays with the service that it began with when the flag changes", async () => {
  await startAs("nell", { flagSet: "legacy" });
  // This call fixes the choice for the whole module. The tests above use `norvo` and `push`
  // directly, so they have not made it already.
  await notificationService.retrieveNotificationSettings();

  const world = await startAs("nell", { flagSet: "newest" });
  await notificationService.retrieveNotificationSettings();
  // The second world has other flags, yet the request still goes to Norvo's path.
  expect(await world.journal("/v2/retrieve")).toHaveLength(1);
});
