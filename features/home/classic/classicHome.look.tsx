import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const home = (customer: string) => renderScreen("MainPage", { customer, flagSet: "legacy" });

export default { jane: () => home("jane"), suspended: () => home("omar") } satisfies Scenes;
