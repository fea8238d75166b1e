import { renderScreen, type Scenes } from "@quarvel/testing/screens";

export default {
  today: () => renderScreen("supportBuriedWireDetails", { customer: "ravi" }),
} satisfies Scenes;
