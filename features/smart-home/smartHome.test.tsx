import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { type Bench, renderCard, renderScreen, type Situation, untilQuiet } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

const { baseUrl, ...routes } = QUERY_API_ROUTES.SMART_HOME;
const pathOf = (route: keyof typeof routes) => `${baseUrl}/${routes[route]}`;

const open = (situation?: Situation) =>
  renderScreen("TessalyStack", { customer: "jane", flagSet: "new", ...situation });
const button = (app: Bench, name: string | RegExp) => app.getByRole("button", { name });
const zone = (app: Bench, name: string) => app.getByRole("group", { name });

async function press(app: Bench, ...names: (string | RegExp)[]) {
  for (const name of names) await button(app, name).click();
}

it("sends only what the ticks change, and nothing while they change nothing", async () => {
  const app = await open();
  await press(app, "Choose devices");
  await expect.element(button(app, "Save")).toBeDisabled();
  await app.getByRole("checkbox", { name: /^Bedroom TV/ }).click();
  await app.getByRole("checkbox", { name: /^Thermostat/ }).click();
  await press(app, "Save");

  await expect.element(zone(app, "Bedroom TV")).toBeVisible();
  await expect.element(zone(app, "Hallway")).not.toBeInTheDocument();
  expect((await app.journal(pathOf("motionDevices"))).map(({ body }) => body)).toMatchObject([
    {
      addWifiMotionDevices: [{ sensitivityLevel: "", locationId: "0", zoneName: "" }],
      removeWifiMotionDevices: [{ sensitivityLevel: "high", locationId: "3", zoneName: "Hallway" }],
    },
  ]);
});

it("removes a device only after a yes, and its motion with it", async () => {
  const app = await open();
  await expect.element(app.getByText(/^Last motion: Kitchen/)).toBeVisible();
  await zone(app, "Kitchen")
    .getByRole("button", { name: /^Remove: / })
    .click();
  const scrim = () => app.getByRole("alertdialog").query()?.parentElement;
  await expect.poll(() => scrim()?.offsetHeight).toBe(window.innerHeight);
  expect(await app.journal(pathOf("motionDevices"))).toEqual([]);
  await press(app, "Yes");
  await expect.element(zone(app, "Kitchen")).not.toBeInTheDocument();
  await expect.element(app.getByText(/^Last motion: Hallway/)).toBeVisible();
});

it("narrows the history by zone and widens it to the week", async () => {
  const app = await open();
  const entries = () => app.getByText(/Motion for/).all().length;
  await press(app, "Motion history");
  await expect.poll(entries).toBe(7);
  await app.getByRole("radio", { name: "Hallway" }).click();
  await expect.poll(entries).toBe(2);
  await app.getByText("7 days").click();
  await expect.poll(entries).toBe(5);
});

it.each([
  { device: "Floor lamp", state: "Off" },
  { device: "Garage door", state: "Open" },
  { device: "Front door lock", state: "Unlocked" },
])("switches the $device to $state", async ({ device, state }) => {
  const app = await open();
  await press(app, "Smart devices", new RegExp(`^${device}`));
  await app.getByRole("switch", { name: new RegExp(`^${device}, `) }).click();
  await expect
    .element(app.getByRole("switch", { name: new RegExp(`^${device}, `) }))
    .toHaveTextContent(state);
});

it("takes a press that was on its way when a door's state turned for none", async () => {
  const app = await open();
  await press(app, "Smart devices", /^Front door lock/);
  const lock = (await app.getByRole("switch").findElement()) as HTMLElement;
  const impatient = new MutationObserver(() => lock.click());
  impatient.observe(lock, { subtree: true, childList: true, characterData: true });
  lock.click();
  await expect.element(app.getByRole("switch")).toHaveTextContent("Unlocked");
  await untilQuiet();
  expect(await app.journal(pathOf("setTrait"))).toHaveLength(1);
});

it("says what a rule will open before it is saved, as nobody can take it back here", async () => {
  const app = await open();
  await press(app, "Smart rules", "When None", /^Floor lamp$/, /, is None$/, /^on$/);
  await press(app, "Set None", /^Front door lock$/, /, to None$/, /^unlocked$/);
  await app.getByRole("textbox").fill("Welcome");
  await press(app, "Save rule");
  const question = app.getByRole("alertdialog");
  await expect.element(question.getByText("When Floor lamp is on")).toBeVisible();
  await expect.element(question.getByText("Set Front door lock to unlocked")).toBeVisible();
  expect(await app.journal(pathOf("createAutomation"))).toEqual([]);
  await question.getByRole("button", { name: "Save rule" }).click();
  await expect.element(app.getByText("Welcome")).toBeVisible();
});

async function saveRule(app: Bench, name: string) {
  await press(app, "When None", /^Garage door$/, /, is None$/, /^open$/);
  await press(app, "Set None", /^Floor lamp$/, /, to None$/, /^on$/);
  await app.getByRole("textbox").fill(name);
  await press(app, "Save rule");
}

it("makes a rule once whose answer and look were both lost", async () => {
  const app = await open();
  await press(app, "Smart rules");
  // Without the rules before it, nobody could tell the new one.
  await expect.element(app.getByText("Welcome home")).toBeVisible();
  await app.haveFaults(
    { route: `POST ${pathOf("createAutomation")}`, status: 504, arrives: true },
    { route: `GET ${pathOf("automations")}`, status: 503 },
  );
  await saveRule(app, "Evening");
  await expect.element(app.getByText(/We don't know if that worked/)).toBeVisible();

  await app.haveFaults();
  await press(app, "Save rule");
  await expect.element(app.getByText("Evening")).toBeVisible();
  expect(await app.journal(pathOf("createAutomation"))).toHaveLength(1);
});

it("takes a rule of the same name that was there before for no new one", async () => {
  const app = await open();
  await press(app, "Smart rules");
  await saveRule(app, "Evening");
  await expect.element(app.getByText("Evening")).toBeVisible();

  await app.haveFaults({ route: `POST ${pathOf("createAutomation")}`, status: 503 });
  await saveRule(app, "Evening");
  await expect.element(app.getByText(/nothing was changed/)).toBeVisible();
  await expect.element(app.getByRole("textbox")).toHaveValue("Evening");
});

it("takes no rule for the new one while it doesn't know which were there before", async () => {
  const list = `GET ${pathOf("automations")}`;
  const app = await open({ faults: [{ route: list, status: 404 }] });
  await press(app, "Smart rules");
  await expect.element(app.getByText("We couldn’t load your rules.")).toBeVisible();
  const automations = [{ id: "7", name: "Evening", description: "When Garage door is closed, …" }];
  await app.haveFaults(
    { route: `POST ${pathOf("createAutomation")}`, status: 503 },
    { route: list, body: { automations } },
  );
  await saveRule(app, "Evening");
  await expect.element(app.getByText(/We don't know if that worked/)).toBeVisible();
  await expect.element(app.getByRole("textbox")).toHaveValue("Evening");
});

it("after a failure the lock is still shown locked, and a zone's typed name stays", async () => {
  const faults = [pathOf("setTrait"), pathOf("zone")].map((path) => ({ route: `POST ${path}`, status: 500 }));
  const app = await open({ faults });
  await press(app, "Edit Kitchen");
  await app.getByRole("textbox").fill("Pantry");
  await press(app, "Save");
  await expect.element(app.getByText(/^That didn’t work/)).toBeVisible();
  await expect.element(app.getByRole("textbox")).toHaveValue("Pantry");
  await app.haveFaults(...faults.slice(0, 1));
  await press(app, "Save");
  await expect.element(zone(app, "Pantry")).toBeVisible();
  await expect.element(app.getByText(/^That didn’t work/), { timeout: 4000 }).not.toBeInTheDocument();

  await press(app, "Smart devices", /^Front door lock/);
  await app.getByRole("switch").click();
  await expect.poll(() => app.journal(pathOf("setTrait"))).toHaveLength(1);
  await expect.element(app.getByRole("switch")).toBeChecked();
});

it("says that a user may not change the home, and asks for no other try", async () => {
  const app = await open({ faults: [{ route: `POST ${pathOf("zone")}`, status: 403 }] });
  await press(app, "Edit Kitchen");
  await app.getByRole("textbox").fill("Pantry");
  await press(app, "Save");
  await expect.element(app.getByText("Nothing was changed")).toBeVisible();
  await expect.element(app.getByText(/^This isn't possible with your user ID/)).toBeVisible();
});

it("does once what was pressed, though each answer is lost", async () => {
  const routes = [pathOf("setTrait"), pathOf("createAutomation"), pathOf("motionDevices")];
  const app = await open({
    faults: routes.map((route) => ({ route: `POST ${route}`, status: 504, arrives: true })),
  });
  await press(app, "Smart devices", /^Garage door/);
  await app.getByRole("switch").click();
  // The door is still on its way.
  await expect.element(app.getByText(/We don't know if that worked/)).toBeVisible();
  await expect.element(app.getByRole("switch")).toHaveTextContent("Open");
  rootNavigation.goBack();
  rootNavigation.goBack();

  await press(app, "Smart rules", "When None", /^Garage door$/, /, is None$/, /^open$/);
  await press(app, "Set None", /^Floor lamp$/, /, to None$/, /^on$/);
  await app.getByRole("textbox").fill("Home again");
  await press(app, "Save rule");
  await expect.element(app.getByText("Home again")).toBeVisible();
  await expect.element(app.getByRole("textbox")).toHaveValue("");
  rootNavigation.goBack();

  await press(app, "Choose devices");
  await app.getByRole("checkbox", { name: /^Bedroom TV/ }).click();
  await press(app, "Save");
  await expect.element(zone(app, "Bedroom TV")).toBeVisible();
  for (const route of routes) expect(await app.journal(route)).toHaveLength(1);
});

it("forgets a line's state when its device changes, and lists the rule once it is saved", async () => {
  const app = await open();
  await press(app, "Smart rules");
  await expect.element(button(app, "is None")).toBeDisabled();
  await press(
    app,
    "When None",
    /^Garage door$/,
    /, is None$/,
    /^open$/,
    "When Garage door",
    /^Front door lock$/,
  );
  await app.getByRole("textbox").fill("Good night");
  await press(app, "Set None", /^Floor lamp$/, /, to None$/, /^off$/);
  await expect.element(button(app, "Save rule")).toBeDisabled();

  await press(app, /, is None$/, /^locked$/, "Save rule");
  await expect.element(app.getByText("When Front door lock is locked, set Floor lamp to off.")).toBeVisible();
});

it("a new rule and a removed device stay so, though the home still answers as before", async () => {
  const app = await open();
  await app.control("lag", { seconds: 60 });
  await zone(app, "Kitchen")
    .getByRole("button", { name: /^Remove: / })
    .click();
  await press(app, "Yes");
  await expect.element(zone(app, "Kitchen")).not.toBeInTheDocument();
  await untilQuiet();
  await expect.element(zone(app, "Kitchen")).not.toBeInTheDocument();

  await press(app, "Smart rules", "When None", /^Front door lock$/, /, is None$/, /^locked$/);
  await press(app, "Set None", /^Floor lamp$/, /, to None$/, /^off$/);
  await app.getByRole("textbox").fill("Good night");
  await press(app, "Save rule");
  await expect.element(app.getByText("Good night")).toBeVisible();
});

it("does not take an answer without a state for an unfinished set-up", async () => {
  const faults = [{ route: `GET ${pathOf("home")}`, body: {} }];
  const app = await renderCard("TESSALY_WIDGET", { customer: "jane", flagSet: "new", faults });
  await expect.element(app.getByText("We couldn’t load your smart home.")).toBeVisible();
});

it("offers another try when the home does not load, and shows the next customer his own", async () => {
  const app = await open({ faults: [{ route: `GET ${pathOf("home")}`, status: 404, times: 1 }] });
  await press(app, "Try again");
  await expect.element(zone(app, "Kitchen")).toBeVisible();
  await app.signOut();
  await app.signIn("ravi");
  rootNavigation.navigate("TessalyStack");
  await expect.element(button(app, "Get started")).toBeVisible();
});
