import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const after =
  (...names: string[]) =>
  async () => {
    const params = { flowIdentifier: "TROUBLESHOOT_WIFI", ban: "318845902" };
    const app = await renderScreen("supportTroubleshoot", { customer: "ravi", params });
    for (const name of names) await app.getByText(name).click();
    return app;
  };

const notStarted = () =>
  renderScreen("supportTroubleshoot", {
    customer: "ravi",
    faults: [{ route: "GET */trouble-shoot", status: 500 }],
  });

async function lostBooking() {
  const app = await after("It's slow", "Not yet")();
  await app.getByRole("textbox").fill("555 010 0142");
  await app.getByText("See available times").click();
  await app.getByRole("button", { name: /,/ }).first().click();
  await app.getByText("Book this visit?").findElement();
  await app.haveFaults({ route: "GET */trouble-shoot", status: 504, arrives: true });
  await app.getByText("Book it").click();
  await app.getByText("See your visit").findElement();
  return app;
}

export default {
  notStarted,
  lostBooking,
  first: after(),
  advice: after("It's slow", "Did that help?"),
  wrongNumber: after("It's slow", "Not yet", "See available times"),
} satisfies Scenes;
