/*
 * Runs the gateway restart and the device priority flows in the rendered app, against requests
 * whose faults each test sets. Most checks pair what the customer reads with the journal of
 * requests, since the main rule is that a command is not sent twice. The restart tests open a
 * screen by name, while the priority tests go through a small component that reads the laptop from
 * the store. Tests that wait for a restart take over the timers and hurry them along.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { useAppSelector } from "@quarvel/core/store";
import { pdNetworkDevicesSelector, showDevicesOf } from "@quarvel/features/home-network/household";
import { restartNetwork } from "@quarvel/features/home-network/restart";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import {
  type Bench,
  holdRequests,
  hurry,
  hurryUntil,
  renderInApp,
  renderScreen,
  takeOverTimers,
} from "@quarvel/testing/screens";
import { useState } from "react";
import { expect, it, onTestFinished, vi } from "vitest";
import { SupportInternetNavigator } from ".";

/**
 * Serves both to look requests up in the journal and, in a pattern, to make them fail.
 */
const { routerReboot } = API_ROUTES.DOMIVO;
const press = (app: Bench, name: string | RegExp) => app.getByRole("button", { name }).click();

it("reboots once, however often the flow is closed and started, and leaves from the result", async () => {
  const app = await renderScreen("RestartRouterScreen", { customer: "jane", flagSet: "new" });
  // Taken over only after the screen has rendered with real timers.
  takeOverTimers();
  await press(app, "Restart now");
  // Waits for the request to go out, so that the flow is closed during a reboot and not before
  // one.
  await expect.poll(() => app.journal(routerReboot)).toHaveLength(1);
  await press(app, "Close");
  await expect.poll(() => app.route().name).toBe("Start");
  await expect.element(app.getByText("Restarting your gateway")).not.toBeInTheDocument();

  // Opened anew, the screen goes straight to the progress, without a second press on "Restart
  // now".
  rootNavigation.navigate("RestartRouterScreen");
  await expect.element(app.getByText("Restarting your gateway")).toBeVisible();
  // It has not gone down yet.
  await app.control("units", { online: true });
  // A gateway that reports itself online this early has not restarted yet, so 25 seconds of that
  // must not count as success.
  await hurry(25_000);
  expect(app.getByText("You're back online").query()).toBeNull();
  await hurryUntil(() => app.getByText("You're back online").query());
  // The list must match in length too, so this proves a single reboot over both visits, sent for
  // the right home.
  expect(await app.journal(routerReboot)).toMatchObject([{ query: { ban: "318820417" } }]);
  await press(app, "Done");
  await expect.poll(() => app.route().name).toBe("Start");
});

it("names the home that restarts to whoever has several", async () => {
  // The `ban` picks which of the customer's homes the page is about, and its address must appear.
  const app = await renderScreen("RestartRouterScreen", { customer: "noor", params: { ban: "318851157" } });
  await expect.element(app.getByText("23 Heron Point Road, Wimberley")).toBeVisible();
});

it("sends no reboot into a restart of the whole network, and ends with it", async () => {
  const app = await renderScreen("RestartRouterScreen", { customer: "jane" });
  await expect.element(app.getByRole("button", { name: "Restart now" })).toBeVisible();
  takeOverTimers();
  // Started outside the screen and before the press, so that "Restart now" meets a restart already
  // under way.
  restartNetwork("318820417");
  await press(app, "Restart now");
  await expect.poll(() => app.journal(API_ROUTES.DOMIVO.restartNetwork)).toHaveLength(1);
  await app.moveClock(60_000);
  await hurryUntil(() => app.getByText("You're back online").query());
  // The screen reached its good end on the network restart alone.
  expect(await app.journal(routerReboot)).toEqual([]);
});

it("offers no nameless button while its texts are missing", async () => {
  // The labels request fails, so the button's name has to come from somewhere else.
  const faults = [{ route: `GET *${API_ROUTES.SUPPORT.labels}`, status: 500 }];
  const app = await renderScreen("RestartRouterScreen", { customer: "jane", flagSet: "new", faults });
  await expect.element(app.getByRole("button", { name: "Restart now" })).toBeVisible();
});

it("says when the reboot was refused, and tries again", async () => {
  const faults = [{ route: `GET *${routerReboot}`, status: 500 }];
  const app = await renderScreen("RestartRouterScreen", { customer: "jane", flagSet: "new", faults });
  await press(app, "Restart now");
  await expect.element(app.getByText("We couldn't restart your gateway")).toBeVisible();
  // Called without arguments it lifts the faults, so that the next try can succeed.
  await app.haveFaults();
  await press(app, "Try again");
  await expect.element(app.getByText("Restarting your gateway")).toBeVisible();
});

it("says why this customer may not restart the gateway, and ends there", async () => {
  // The screen joins the two texts into one sentence after another and adds the full stop that the
  // title lacks.
  const body = { errorTitle: "Only the owner can do this", errorMessage: "Ask them." };
  const faults = [{ route: `GET *${routerReboot}`, status: 403, body }];
  const app = await renderScreen("RestartRouterScreen", { customer: "jane", flagSet: "new", faults });
  await press(app, "Restart now");
  await expect.element(app.getByText("Only the owner can do this. Ask them.")).toBeVisible();
  // A refusal with a reason offers "Done", where the plain failure above offers "Try again".
  await press(app, "Done");
});

/**
 * Stands in for a page that opens the flow. The button's text follows `isPriority` in the store,
 * so a test can read from it whether the change really took hold.
 */
function LaptopPriority() {
  const [visible, setVisible] = useState(false);
  const laptop = useAppSelector(pdNetworkDevicesSelector).find(({ name }) => name === "Work laptop");
  // Nothing shows until the devices are there, which is why the tests call `showDevicesOf` and
  // wait for the button.
  if (!laptop) return null;
  return (
    <>
      <button type="button" onClick={() => setVisible(true)}>
        {laptop.isPriority ? "Take it" : "Give it"}
      </button>
      <SupportInternetNavigator
        {...laptop}
        device={laptop}
        visible={visible}
        onCloseModal={() => setVisible(false)}
      />
    </>
  );
}

it("says of a priority that got no answer that nobody knows yet, and gives it once", async () => {
  const app = await renderInApp(<LaptopPriority />, { customer: "jane", flagSet: "new" });
  showDevicesOf("318820417");
  await expect.element(app.getByText("Give it")).toBeVisible();
  const route = "GET */domivo/priorit*";
  // The command arrives but its answer is lost, and reading the devices fails as well. The app
  // thus has no way to learn the outcome.
  await app.haveFaults({ route, status: 504, arrives: true }, { route: "*/connected-devices", status: 503 });
  await press(app, "Give it");
  await expect.element(app.getByText(/We don't know if that worked/)).toBeVisible();
  await app.haveFaults();
  // Time stands while the app looks: a busy machine may need longer for the answer than the app waits.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  // Runs after a failed test too, so the fake timers do not leak into the next one.
  onTestFinished(() => void vi.useRealTimers());
  await press(app, "Try again");
  await hurryUntil(() => app.getByRole("button", { name: "Done" }).query());
  await press(app, "Done");
  await expect.element(app.getByRole("button", { name: "Take it" })).toBeVisible();
  // The second try found the priority in place and did not send the command again.
  expect(await app.journal("/prioritize-device")).toHaveLength(1);
});

// An answer of 200 whose list lacks the laptop is still a failure, and one worth another try. A
// 403 with a reason is final.
it.each([
  {
    how: "by leaving it out",
    answer: { status: 200, body: { prioritizedDevices: [] } },
    says: "We couldn't prioritize Work laptop",
    next: "Try again",
  },
  {
    how: "with a reason",
    answer: { status: 403, body: { errorTitle: "Only the owner can do this" } },
    says: "Only the owner can do this",
    next: "Done",
  },
])("says of a priority that is refused $how: $says, $next", async ({ answer, says, next }) => {
  const app = await renderInApp(<LaptopPriority />, { customer: "jane", flagSet: "new" });
  showDevicesOf("318820417");
  await expect.element(app.getByText("Give it")).toBeVisible();
  await app.haveFaults({ route: "GET */domivo/priorit*", ...answer });
  await press(app, "Give it");
  await expect.element(app.getByRole("heading", { name: says })).toBeVisible();
  await expect.element(app.getByText(/Take another look/)).not.toBeInTheDocument();
  const buttons = app.getByRole("button", { name: /^(Done|Try again)$/ });
  // Compares the full list, so the flow must offer one of the two buttons and not both.
  expect(buttons.elements().map(({ textContent }) => textContent)).toEqual([next]);
});

it("tells on the page what became of a priority whose window was closed", async () => {
  const app = await renderInApp(<LaptopPriority />, { customer: "jane", flagSet: "new" });
  showDevicesOf("318820417");
  await expect.element(app.getByText("Give it")).toBeVisible();
  await app.haveFaults({ route: "GET */domivo/priorit*", status: 409 });
  // Must come before the press. It holds the answer back until `answer` is called, which leaves
  // time to close the window first.
  const answer = holdRequests("/domivo/priorit");
  await press(app, "Give it");
  await app.getByRole("dialog").getByRole("button", { name: /close/i }).click();
  await expect.element(app.getByRole("dialog")).not.toBeInTheDocument();
  answer();
  // With the dialog gone, the outcome is told in an alert on the page.
  await expect.element(app.getByRole("alert")).toBeVisible();
});

it("gives priority, and takes it away at the next showing, after a failure that changes nothing", async () => {
  const app = await renderInApp(<LaptopPriority />, { customer: "jane", flagSet: "new" });
  showDevicesOf("318820417");
  await press(app, "Give it");
  await press(app, "Done");

  await app.haveFaults({ route: "GET */domivo/priorit*", status: 500 });
  // The command fails, so after "Cancel" the button must still read "Take it". Opening the flow
  // again sends the command anew and meets the same fault.
  await press(app, "Take it");
  await press(app, "Cancel");
  await press(app, "Take it");
  await expect.element(app.getByRole("button", { name: "Try again" })).toBeVisible();
  await app.haveFaults();
  await press(app, "Try again");
  await press(app, "Done");
  // The text has changed back, so the retry took the priority away.
  await expect.element(app.getByRole("button", { name: "Give it" })).toBeVisible();
});
