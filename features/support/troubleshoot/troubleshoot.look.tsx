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

export default {
  notStarted,
  first: after(),
  advice: after("It's slow", "Did that help?"),
  wrongNumber: after("It's slow", "Not yet", "See available times"),
} satisfies Scenes;
