/*
 * Runs the Wi-Fi settings page in a browser and checks both what the customer sees and which
 * requests were sent. A test renders a screen for a customer, uses faults to make chosen routes
 * fail, answer late or drop fields, works the page by its accessible names, then reads the request
 * journal. Cases in the describe block run on the older page too. Checks on the page wait and
 * retry, while a plain journal read looks once, so a test first waits for a visible result before
 * it counts requests.
 */
import { API_ROUTES } from "@quarvel/core/config/routes";
import { getAppSelector } from "@quarvel/core/store";
import {
  enableSecuredGuestWifi,
  getPassphraseUpdate,
  loadGatewayStatus,
} from "@quarvel/features/home-network/gateway";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";
import {
  type Bench,
  holdRequests,
  loseConnection,
  pressBeside,
  renderScreen,
} from "@quarvel/testing/screens";
import { describe, expect, it, onTestFinished, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { getLinkClickObj } from "./analytics";

/**
 * Route fragments: faults put a method and * before them, while the journal and holdRequests take
 * them bare.
 */
const { guestWifi, passphraseUpdate, routerStatus, ssidUpdate } = API_ROUTES.DOMIVO;

const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name }).first();
const field = (app: Bench, name: string) => app.getByRole("dialog").getByLabelText(name, { exact: true });
const sees = (app: Bench, words: string | RegExp) =>
  expect.element(app.getByText(words).first()).toBeVisible();
/**
 * Pairs the target ids with the value sent, in journal order: a new name for networks 1 and 5
 * reads ["1,5", "Juniper"].
 */
const sent = async (app: Bench, route: string) =>
  (await app.journal(route)).map(({ query }) => [query.id, query.data]);
/**
 * Waits until the form is gone. Tests call it before reading the journal, because that read
 * doesn't wait for a save in progress.
 */
const isClosed = (app: Bench) => expect.element(app.getByRole("dialog")).not.toBeInTheDocument();

it("says why the gateway's service refuses a name, or to turn off the guest Wi-Fi", async () => {
  const body = { error: { errorId: "E17", errorTitle: "Your gateway is being updated" } };
  const faults = [`GET *${ssidUpdate}`, `POST *${guestWifi}`].map((route) => ({ route, body }));
  const app = await renderScreen("ManageWifiSettings", { customer: "jane", faults });
  const guestSwitch = app.getByRole("switch", { name: /Guest Wi-Fi/ });
  await guestSwitch.click();
  await sees(app, "Your gateway is being updated");
  await expect.element(guestSwitch).toBeChecked();
  await button(app, /^Edit JaneHome/).click();
  await field(app, "Wi-Fi name").fill("Juniper");
  await button(app, "Save").click();
  // The switch has already brought up the same title on the page, so this one must be found inside
  // the dialog.
  await expect
    .element(app.getByRole("dialog").getByText("Your gateway is being updated").first())
    .toBeVisible();
});

it("shows the guest Wi-Fi as another phone has left it, which was faster", async () => {
  const app = await renderScreen("ManageWifiSettings", { customer: "jane" });
  // The request is answered with 409 but still arrives, so guest Wi-Fi ends up off and the page
  // must show that instead of springing back.
  await app.haveFaults({ route: `POST *${guestWifi}`, status: 409, arrives: true });
  const guestSwitch = app.getByRole("switch", { name: /Guest Wi-Fi/ });
  await guestSwitch.click();
  await sees(app, /Take another look/);
  await expect.element(guestSwitch).toBeEnabled();
  await expect.element(guestSwitch).not.toBeChecked();
});

describe.each(["ManageWifiSettings", "internetManageWifi"] as const)("%s", (screen) => {
  it("sends only what changed, to both bands of a combined network, and keeps them one", async () => {
    const app = await renderScreen(screen, { customer: "jane" });
    await button(app, /^Edit JaneHome/).click();
    await expect.element(button(app, "Save")).toBeDisabled();
    // The & must reach the service as part of the password; unescaped in the query it would end
    // the value early.
    await field(app, "Wi-Fi password").fill("blue-heron&co");
    await button(app, "Save").click();
    await isClosed(app);
    await sees(app, "Your new Wi-Fi password is saved");

    // One request carries both ids, and the unchanged name causes none.
    expect(await sent(app, passphraseUpdate)).toEqual([["1,5", "blue-heron&co"]]);
    expect(await sent(app, ssidUpdate)).toEqual([]);
    expect(app.getByRole("button", { name: /^Edit JaneHome/ }).elements()).toHaveLength(1);
    await expect.element(app.getByText("blue-heron&co")).not.toBeInTheDocument();
    await button(app, /^Show password/).click();
    await sees(app, "blue-heron&co");
  });

  it("goes on to the password at Return in the name, and saves at Return in the password", async () => {
    const app = await renderScreen(screen, { customer: "jane" });
    await button(app, /^Edit JaneHome/).click();
    await field(app, "Wi-Fi name").fill("JaneGuests");
    await sees(app, "Your guest Wi-Fi has this name. Choose another.");
    await field(app, "Wi-Fi name").fill("Juniper");
    await userEvent.keyboard("{Enter}");
    await expect.element(field(app, "Wi-Fi password")).toHaveFocus();
    // The first Return only moved the focus, so no name may have gone out yet.
    expect(await sent(app, ssidUpdate)).toEqual([]);
    await userEvent.keyboard("{Enter}");
    await isClosed(app);
    expect(await sent(app, ssidUpdate)).toEqual([["1,5", "Juniper"]]);
  });

  it("keeps what was typed after a refusal, and shows the half that the gateway took", async () => {
    const faults = [{ route: `GET *${ssidUpdate}`, status: 500 }];
    const app = await renderScreen(screen, { customer: "jane", faults });
    await button(app, /^Edit JaneHome/).click();
    // Its radio restarts, so it cannot be read anew either.
    await app.haveFaults(...faults, { route: `GET *${routerStatus}`, status: 503 });
    // haveFaults takes the whole set anew, which is why the earlier fault was passed again. The
    // status fault comes only after loading, or there would be no card to edit.
    await field(app, "Wi-Fi name").fill("Juniper");
    await field(app, "Wi-Fi password").fill("blue-heron");
    await button(app, "Save").click();
    // The password went through and the name failed, but without a readable status the page can't
    // tell, so it must claim neither.
    await sees(app, /We can't tell yet whether your changes were saved/);
    await expect.element(field(app, "Wi-Fi name")).toHaveValue("Juniper");

    // Cancelling gives up the typed name only: the password has been accepted, so the card and a
    // reopened form must both show the new one.
    await button(app, "Cancel").click();
    await isClosed(app);
    await button(app, /^Show password/).click();
    await sees(app, "blue-heron");
    await button(app, /^Edit JaneHome/).click();
    await expect.element(field(app, "Wi-Fi password")).toHaveValue("blue-heron");
  });

  it("creates the guest network beside two bands, once it follows the rules", async () => {
    const app = await renderScreen(screen, { customer: "ravi" });
    await sees(app, /5GHz network/);
    await button(app, /Set up guest Wi-Fi/).click();
    // The blank makes this name invalid although the password is fine. The next try has no blank
    // but equals the home network's name.
    await field(app, "Wi-Fi name").fill("Our guests");
    await field(app, "Wi-Fi password").fill("come-on-in");
    await expect.element(field(app, "Wi-Fi name")).toHaveAttribute("aria-invalid", "true");
    await expect.element(button(app, "Save")).toBeDisabled();
    await field(app, "Wi-Fi name").fill("RaviHome902");
    await sees(app, "Your home Wi-Fi has this name. Choose another.");
    await expect.element(button(app, "Save")).toBeDisabled();
    await field(app, "Wi-Fi name").fill("Visitors");
    await button(app, "Save").click();
    await isClosed(app);
    await expect.element(app.getByRole("switch", { name: /Guest Wi-Fi/ })).toBeChecked();
    await expect.element(button(app, "Share Visitors")).toBeInTheDocument();
    expect(await sent(app, ssidUpdate)).toEqual([["2", "Visitors"]]);
  });

  it("lets a refused guest switch spring back", async () => {
    // Fails once, so the second press below goes through.
    const faults = [{ route: `POST *${guestWifi}`, body: { success: false }, times: 1 }];
    const app = await renderScreen(screen, { customer: "jane", faults });
    const guestSwitch = app.getByRole("switch", { name: /Guest Wi-Fi/ });
    await guestSwitch.click();
    await sees(app, "We couldn't change guest Wi-Fi");
    await expect.element(guestSwitch).toBeChecked();

    const thumb = guestSwitch.element();
    const moves: unknown[] = [];
    // Records how the switch moves, not only where it ends: a jump back and forth would give more
    // entries than the single "false" expected below.
    const watcher = new MutationObserver(() => moves.push(thumb.ariaChecked));
    watcher.observe(thumb, { attributeFilter: ["aria-checked"] });
    await guestSwitch.click();
    await sees(app, /Guest Wi-Fi is off/);
    await expect.element(guestSwitch).toBeEnabled();
    expect(moves).toEqual(["false"]);
    // The older page keeps a card for every network.
    expect(app.getByText("JaneGuests").elements()).toHaveLength(screen === "internetManageWifi" ? 1 : 0);
  });

  it("shares an open network, and says at once why it cannot be saved", async () => {
    // An open network has no password, here null. It can still be shared, but a typed password
    // that contains a blank is marked invalid before any save.
    const networks = { MAIN: { networkId: "1", ssid: "Cafe", passphrase: null }, GUEST: null };
    const faults = [{ route: `GET *${routerStatus}`, body: { status: "online", networks } }];
    const app = await renderScreen(screen, { customer: "jane", faults });
    await button(app, "Share Cafe").click();
    await expect.element(app.getByRole("img", { name: "QR code for Cafe" })).toBeVisible();
    await userEvent.keyboard("{Escape}");
    await isClosed(app);
    await button(app, "Edit Cafe").click();
    await field(app, "Wi-Fi password").fill("two words");
    await expect.element(field(app, "Wi-Fi password")).toHaveAttribute("aria-invalid", "true");
  });

  it("saves a change beside what was never chosen by its rules: no password, or a name with a blank", async () => {
    // Neither network would pass the form's rules as it stands: one has no password, the other a
    // blank in both name and password. Only a changed field may be held to the rules, or nothing
    // here could be saved.
    const networks = {
      MAIN: { networkId: "1", ssid: "Cafe", passphrase: null },
      GUEST: { networkId: "2", ssid: "Our guests", passphrase: "two words", enabled: true },
    };
    const status = { route: `GET *${routerStatus}`, body: { status: "online", networks } };
    const faults = [status, { route: `GET *${ssidUpdate}`, status: 500 }];
    const app = await renderScreen(screen, { customer: "jane", faults });
    await button(app, "Edit Cafe").click();
    await field(app, "Wi-Fi name").fill("Juniper");
    await button(app, "Save").click();
    await sees(app, /We couldn't save your changes/);
    // Keeps the made-up networks but drops the 500, so the same form can be submitted again
    // without retyping.
    await app.haveFaults(status);
    await button(app, "Save").click();
    await isClosed(app);

    await button(app, "Edit Our guests").click();
    await field(app, "Wi-Fi password").fill("blue-heron");
    await button(app, "Save").click();
    await isClosed(app);
    // The refused try may be in the journal as well, so only the last entry counts.
    expect((await sent(app, ssidUpdate)).at(-1)).toEqual(["1", "Juniper"]);
    // A single entry shows that the missing password of the main network was not sent, nor the
    // guest password twice.
    expect(await sent(app, passphraseUpdate)).toEqual([["2", "blue-heron"]]);
  });
});

it("keeps a new name after a press beside its form, and has the cards load again that show it", async () => {
  const triggers = vi.spyOn(realTimeUpdateService, "invokeRefresh");
  const app = await renderScreen("ManageWifiSettings", { customer: "jane" });
  await button(app, /^Edit JaneHome/).click();
  await field(app, "Wi-Fi name").fill("Juniper");
  // A press outside must neither close the form nor lose the typed name, which is saved next.
  await pressBeside();
  await button(app, "Save").click();
  await sees(app, "Juniper");
  await sees(app, /^Your phones may come back as new devices/);
  expect(await sent(app, ssidUpdate)).toEqual([["1,5", "Juniper"]]);
  expect(triggers.mock.calls).toEqual([["DEVICE_AND_PROFILE_UPDATE_EVENT"]]);
});

it("keeps a new password and a turned switch while the gateway's service still tells the old ones", async () => {
  // An answer need not say that it is a yes.
  const faults = [{ route: `POST *${guestWifi}`, without: ["success"] }];
  const app = await renderScreen("ManageWifiSettings", { customer: "jane", faults });
  // The service lags 60 seconds behind, so the reload further down still brings the old values.
  await app.control("lag", { seconds: 60 });
  const guestSwitch = app.getByRole("switch", { name: /Guest Wi-Fi/ });
  await guestSwitch.click();
  await sees(app, /Guest Wi-Fi is off/);
  await button(app, /^Edit JaneHome/).click();
  await field(app, "Wi-Fi password").fill("blue-heron&co");
  await button(app, "Save").click();
  await isClosed(app);

  // Loads the outdated status on purpose: it must not overwrite what was just accepted.
  await loadGatewayStatus("318820417");
  await expect.element(guestSwitch).not.toBeChecked();
  await button(app, /^Show password/).click();
  await sees(app, "blue-heron&co");
});

it("asks the gateway when the answer to a guest switch is lost, until it has changed", async () => {
  const app = await renderScreen("ManageWifiSettings", { customer: "jane" });
  const guestSwitch = app.getByRole("switch", { name: /Guest Wi-Fi/ });
  await expect.element(guestSwitch).toBeChecked();
  await app.haveFaults({ route: `POST *${guestWifi}`, times: 1, status: 504 });
  await guestSwitch.click();
  await expect.poll(() => app.journal(guestWifi)).toHaveLength(1);
  // Makes the change directly, as though the lost request had got through late. The wait above
  // ensures that the page's own request has used up the single fault, which would otherwise hit
  // this call.
  await enableSecuredGuestWifi(false, "318820417");
  await sees(app, /Guest Wi-Fi is off/);
  await expect.element(guestSwitch).toBeEnabled();
  await expect.element(guestSwitch).not.toBeChecked();
});

it("does not call a guest switch refused while nobody can ask the gateway, nor switches twice", async () => {
  const app = await renderScreen("ManageWifiSettings", { customer: "jane" });
  const guestSwitch = app.getByRole("switch", { name: /Guest Wi-Fi/ });
  await expect.element(guestSwitch).toBeChecked();
  // The switch request arrives although its answer is a 504, and the status can't be read, so the
  // page can confirm neither outcome.
  await app.haveFaults(
    { route: `POST *${guestWifi}`, status: 504, arrives: true },
    { route: `GET *${routerStatus}`, status: 503 },
  );
  await guestSwitch.click();
  await sees(app, "We don't know yet if guest Wi-Fi was changed");

  // The last look may still be under way: answered now, it would turn the switch, and the press with it.
  const letThrough = holdRequests(routerStatus);
  // The faults are gone, but status requests are still held back until after the press.
  await app.haveFaults();
  await guestSwitch.click();
  letThrough();
  await sees(app, /Guest Wi-Fi is off/);
  // Another one would restart the radio once more.
  expect(await app.journal(guestWifi)).toHaveLength(1);
});

it("says at once that nothing was saved without a connection", async () => {
  const app = await renderScreen("ManageWifiSettings", { customer: "jane" });
  await button(app, /^Edit JaneHome/).click();
  await field(app, "Wi-Fi password").fill("blue-heron");
  // loseConnection returns the way back; registering it restores the connection even if a check
  // below fails.
  onTestFinished(loseConnection());
  await button(app, "Save").click();
  // Three seconds is the limit for "at once": waiting out long retries would fail here.
  await expect.element(app.getByText(/^We couldn't save your changes/), { timeout: 3000 }).toBeVisible();
});

it("asks the gateway when the answer to a new password is lost, and sends it once", async () => {
  const app = await renderScreen("ManageWifiSettings", { customer: "jane" });
  await button(app, /^Edit JaneHome/).click();
  await field(app, "Wi-Fi password").fill("blue-heron");
  // Puts the password in place beforehand, so that after the 504 the page finds it on the gateway
  // and can close the form as saved.
  await getPassphraseUpdate("blue-heron", "1,5", "318820417");
  await app.haveFaults({ route: `GET *${passphraseUpdate}`, status: 504 });
  await button(app, "Save").click();
  await isClosed(app);
  // One request is the direct call above, the other the form's; a retry would make three.
  expect(await sent(app, passphraseUpdate)).toHaveLength(2);
});

it("takes back the half of a save that the gateway took", async () => {
  const faults = [{ route: `GET *${ssidUpdate}`, status: 500 }];
  const app = await renderScreen("ManageWifiSettings", { customer: "jane", faults });
  await button(app, /^Edit JaneHome/).click();
  await field(app, "Wi-Fi name").fill("Juniper");
  await field(app, "Wi-Fi password").fill("blue-heron");
  await button(app, "Save").click();
  await sees(app, /We couldn't save your changes.*Only the new password was saved/);

  await app.haveFaults();
  await field(app, "Wi-Fi name").fill("JaneHome417 ");
  // This is the password from before the save. Against the values the form was opened with it is
  // no change, but the gateway has since taken the new one, so it must be sent.
  await field(app, "Wi-Fi password").fill("harbor-lantern-0417");
  await button(app, "Save").click();
  await isClosed(app);
  expect((await sent(app, passphraseUpdate)).at(-1)).toEqual(["1,5", "harbor-lantern-0417"]);
});

it("leaves the next customer no password, not even of a save that is answered late", async () => {
  // The delay of 1.5 seconds leaves the save open while one customer signs out and the next signs
  // in.
  const faults = [{ route: `GET *${passphraseUpdate}`, delayMs: 1500 }];
  const app = await renderScreen("ManageWifiSettings", { customer: "jane", faults });
  await button(app, /^Edit JaneHome/).click();
  await field(app, "Wi-Fi password").fill("blue-heron");
  await button(app, "Save").click();
  await app.signOut();
  await app.signIn("ravi");
  // A status in the journal means the late request has been answered; checked earlier, the store
  // could lack the password merely because nothing had come back. The search then covers the whole
  // store, for the new and the old password.
  await expect.poll(async () => (await app.journal(passphraseUpdate))[0]?.status).toBeDefined();
  expect(JSON.stringify(getAppSelector((state) => state))).not.toMatch(/blue-heron|harbor-lantern-0417/);
  await isClosed(app);
});

// Three ways to have no networks to show: a failed request, a gateway that says it is offline, and
// an answer without its network fields. Clearing the faults and trying again must bring the page
// back from all three.
it.each([
  { fault: { status: 503 }, words: "We couldn't load your Wi-Fi" },
  { fault: { body: { status: "offline" } }, words: "Your gateway is offline" },
  { fault: { without: ["networks", "ssids"] }, words: "Your gateway doesn't show its Wi-Fi here" },
])("says '$words', and recovers", async ({ fault, words }) => {
  const faults = [{ route: `GET *${routerStatus}`, ...fault }];
  const app = await renderScreen("ManageWifiSettings", { customer: "jane", faults });
  await sees(app, words);
  await app.haveFaults();
  await button(app, "Try again").click();
  await sees(app, "JaneGuests");
});

// The band still has its words here, so they can't depend on the label request alone.
it("shows each band's network though the server's labels were lost", async () => {
  const faults = [{ route: `GET *${API_ROUTES.SUPPORT.labels}`, status: 500 }];
  const app = await renderScreen("ManageWifiSettings", { customer: "ravi", faults });
  await sees(app, "Wi-Fi name · 5GHz network");
});

// Traced through the fallback: editing at 5GHz finds its own entry, 2.4GHz finds no "2" and takes
// main, sharing finds no shareModal at all, and the guest click wins over the band.
it.each([
  { kind: "edit", guest: false, frequency: "5GHz", click: "band" },
  { kind: "edit", guest: false, frequency: "2.4GHz", click: "main" },
  { kind: "share", guest: false, frequency: "5GHz", click: undefined },
  { kind: "share", guest: true, frequency: "5GHz", click: "guest" },
] as const)("reports $kind of $frequency as $click", ({ kind, click, ...network }) => {
  const analytics = {
    editModal: { main: { linkName: "main" }, 5: { linkName: "band" } },
    guestModal: { shareClick: { linkName: "guest" } },
  };
  expect(getLinkClickObj(kind, network, analytics)?.linkName).toBe(click);
});
