/*
 * Drives the onboarding through its rendered screens, up to the route where it ends, and checks
 * the page load lookup directly. Spies stand in for the platform's permission calls, so a test
 * decides whether the answer is denied or granted, and faults stand for a back end that fails.
 * Besides what the customer sees, the tests count the requests and questions that went out.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { permission } from "@quarvel/platform/permissions";
import { holdRequests, renderScreen } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { getOnboardingAnalytics } from "./getOnboardingAnalytics";

const { baseUrl, getScreenLabels } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;

const open = () => renderScreen("PersonalAssistantOnBoardingNavigator", { customer: "noor" });

it("plays its film to the end, and again", async () => {
  const app = await open();
  await app.getByRole("button", { name: "Continue" }).click();
  const play = app.getByRole("button", { name: "See how it works" });
  await play.click();
  await expect.element(app.getByRole("button", { name: "Pause" })).toBeVisible();
  const film = document.querySelector("video")!;
  film.dispatchEvent(new Event("ended"));
  // This click finds its button only if the end of the film has put the play label back in place
  // of "Pause".
  await play.click();
  await app.getByRole("button", { name: "Next" }).click();
  await expect.poll(() => film.paused).toBe(true);
});

it("turns the assistant on once, although the answer is lost, and asks for notifications", async () => {
  const answers = vi.spyOn(permission, "check").mockResolvedValue("denied");
  const question = vi.spyOn(permission, "request").mockResolvedValue("denied");
  const app = await open();
  await app.getByRole("button", { name: "Continue" }).click();
  for (const title of ["It answers, you read along", "Every call in one report", "Good to know"]) {
    await expect.element(app.getByRole("heading", { name: title })).toBeVisible();
    await app.getByRole("button", { name: "Next" }).click();
  }
  await app.haveFaults({ route: "/*/activate", status: 504, arrives: true });
  // The request is held so that the second click falls while the first is still under way; forced,
  // it doesn't wait for the button to be enabled. One entry in the journal then proves that the
  // second click sent nothing.
  const release = holdRequests("/activate");
  const button = app.getByRole("button", { name: "Turn on" });
  await button.click();
  await button.click({ force: true });
  release();
  await expect.element(app.getByRole("button", { name: "Turn on notifications" })).toBeVisible();
  expect(await app.journal("/activate")).toHaveLength(1);

  // Android's question leaves the app and comes back to it.
  const asked = question.mock.calls.length;
  document.dispatchEvent(new Event("visibilitychange"));
  // Waiting for a new check first gives the next line its weight: the return has been handled, and
  // still no further question was asked. With one question so far, at least three checks are
  // needed.
  await expect.poll(() => answers.mock.calls.length).toBeGreaterThan(asked + 1);
  expect(question).toHaveBeenCalledTimes(asked);

  // The customer has been to the settings.
  answers.mockResolvedValue("granted");
  document.dispatchEvent(new Event("visibilitychange"));
  await app.getByRole("button", { name: "Continue" }).click();
  expect(app.route().name).toBe("Start");
});

it("asks for notifications also where the carrier's words for it are lost", async () => {
  vi.spyOn(permission, "request").mockResolvedValue("denied");
  vi.spyOn(permission, "check").mockResolvedValue("denied");
  const app = await renderScreen("PersonalAssistantOnBoardingNavigator", {
    customer: "noor",
    faults: [{ route: `GET ${baseUrl}/${getScreenLabels}`, status: 503 }],
  });
  // Goes straight to the notification page; its words have to come from the app's own texts, as
  // the request for the labels fails.
  rootNavigation.navigate("personalAssistantSetupNotifications");
  await expect.element(app.getByText("Allow notifications to see who is calling.")).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Turn on notifications" })).toBeVisible();
});

it("knows the page load of each page, and of no other", () => {
  const page = { data: { title: "", subtitle: "" }, continueCta: { title: "" } };
  const analyticsPageLoad = { friendlyPageName: "Info" };
  const data = { infoPage: { ...page, data: { ...page.data, facts: [] }, analyticsPageLoad } };
  // Index 2 is the info page. Index 1 is a page that the data lacks, and -1 and 4 lie outside the
  // list of four.
  expect([-1, 1, 2, 4].map((index) => getOnboardingAnalytics(data, index))).toEqual([
    undefined,
    undefined,
    analyticsPageLoad,
    undefined,
  ]);
});
