/*
 * Lists the setup's scenes, each a function that opens a screen as some customer and clicks its
 * way to the state to be shown. The newer and older helpers choose the screen and its parameters,
 * and after adds the clicks. Button names must match the wording on screen, so a changed text can
 * stop a scene halfway.
 */
import { type Bench, renderScreen, type Scenes } from "@quarvel/testing/screens";

const NOOR = { customer: "noor", ban: "318851163" };
const JANE = { customer: "jane", ban: "318820417" };

const newer = ({ customer, ban } = NOOR, flowType = "GATEWAY") =>
  renderScreen("CSIPage", { customer, params: { ban, flowType } });

const older = ({ customer, ban } = NOOR, type = "GATEWAY") =>
  renderScreen("CSIModal", { customer, flagSet: "legacy", params: { ban, type } });

/** Presses the buttons one after another. */
const after =
  (open: () => Promise<Bench>, ...names: (string | RegExp)[]) =>
  async () => {
    const app = await open();
    // One click is awaited before the next name is sought, since that button may appear only then.
    for (const name of names) await app.getByText(name).click();
    return app;
  };

const extender = () => newer(JANE, "EXTENDER");
const terminal = () => newer(NOOR, "ONT");

async function olderPastTerminal() {
  const app = await older(NOOR, "ONT");
  // Without exact, "Skip" would also match "Skip this step".
  for (const name of ["Skip this step", "Skip"]) await app.getByRole("button", { name, exact: true }).click();
  return app;
}

export default {
  welcome: () => newer(),
  cable: after(newer, "Get started", /green plug/),
  help: after(newer, "Get started", /green plug/, /^Continue$/, "Where do I find it?"),
  extender,
  scan: after(extender, "Get started", "Check this spot", "Too far from your gateway"),
  speeds: after(terminal, "Skip this step", /^Skip$/, "You're online"),
  success: after(terminal, "Skip this step", /^Skip$/, "See my Wi-Fi", "Wi-Fi name"),
  olderWelcome: () => older(),
  olderCable: after(older, "Get started", /Which cable/),
  olderSuccess: after(olderPastTerminal, "See my Wi-Fi", "Wi-Fi name"),
  olderExtender: () => older(JANE, "EXTENDER"),
} satisfies Scenes;
