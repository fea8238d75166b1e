import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const after =
  (...names: string[]) =>
  async () => {
    const params = { flowIdentifier: "TROUBLESHOOT_WIFI", ban: "318845902" };
    const app = await renderScreen("supportTroubleshoot", { customer: "ravi", params });
    for (const name of names) await app.getByText(name).click();
    return app;
  };

export default {
  first: after(),
  advice: after("It's slow", "Did that help?"),
  wrongNumber: after("It's slow", "Not yet", "See available times"),
} satisfies Scenes;
