import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const page = (number: string) =>
  renderScreen("internetDeviceDetails", {
    customer: "jane",
    flagSet: "new",
    params: { macId: `02:c9:e9:92:20:${number}` },
  });

export default {
  phone: () => page("01"),
  paused: () => page("05"),
  blocked: () => page("0d"),
  line: () =>
    renderScreen("wirelessDeviceDetailsPage", {
      customer: "jane",
      flagSet: "new",
      params: { lineNumber: "5550100142" },
    }),
  association: async () => (await page("00")).getByText("Change or unlink").click(),
} satisfies Scenes;
