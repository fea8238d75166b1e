/*
 * Takes a guest through sign-in, chat and bill details, then checks what the app posted to
 * analytics on the way. The events come from the sandbox's journal, and each is held against the
 * list of fields for its action.
 */
import { expect, test } from "./app";

const LINK = ["linkName", "linkPosition", "linkDestinationUrl"];
const CARD = ["slotOrder", "componentOrder", "contentSystem", "contentFriendlyName", "componentName"];

/** Without these fields reporting drops an event. */
const NEEDED: Record<string, string[]> = {
  linkClick: LINK,
  impression: CARD,
  impressionClick: [...LINK, ...CARD],
  formResponse: [...LINK, "statusCode", "successFlag", "eventCode"],
  systemEvent: ["statusCode", "successFlag", "eventCode"],
  pageLoad: [
    "page.category.applicationName",
    "page.category.pageFunction",
    "page.category.pageOwnership",
    "page.pageInfo.friendlyPageName",
    "page.pageInfo.flowCode",
    "page.pageInfo.lineOfBusiness",
    "page.location.domain",
    "page.location.url",
    "page.pageInfo.language",
    "page.pageInfo.viewedUIExperience",
    "page.pageInfo.responsiveWebDesignFlag",
    "page.location._addressBarFullURL",
  ],
};

interface SentEvent {
  evtAction: string;
  evtDetails: Record<string, unknown>;
  allids: { adobeMCMID: string };
}

test("what a customer sees and does reaches analytics with all that reporting needs", async ({
  app,
  page,
}) => {
  const sent = async () => (await app.journal("/controllerdata")).map(({ body }) => body as SentEvent);

  await app.open();
  await app.signIn("jane");
  await page.getByRole("tab", { name: "Chat" }).click();
  // The chat's event has to arrive before goBack leaves that page.
  await expect.poll(async () => JSON.stringify(await sent())).toContain("myQuarvel Native Vozidi Doorway Pg");
  await page.goBack();
  await page.getByRole("button", { name: "See bill details" }).click();
  // The sets must be equal, so an action that is missing fails the test, and so does one that
  // NEEDED doesn't list.
  await expect
    .poll(async () => new Set((await sent()).map(({ evtAction }) => evtAction)))
    .toEqual(new Set(Object.keys(NEEDED)));

  for (const { evtAction, evtDetails, allids } of await sent()) {
    // It counts an arm of an experiment, and stands for no component.
    const isArm = evtDetails.contentFriendlyName === "NotificationAfterInstall";
    // Dotted names are single flat keys, not paths. Undefined, null and "" count as empty, while 0
    // and false pass. An unlisted action gives undefined, which fails the comparison below.
    const empty = NEEDED[evtAction]?.filter(
      (field) => (evtDetails[field] ?? "") === "" && !(isArm && field === "componentName"),
    );
    expect(empty, `${evtAction} ${JSON.stringify(evtDetails)}`).toEqual([]);
    expect(allids.adobeMCMID).not.toBe("");
  }
});
