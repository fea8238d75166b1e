import { renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

it("keeps the phone in trade in the older look, too, and orders what the page shows", async () => {
  const app = await renderScreen("AgnosticPdp", {
    customer: "jane",
    flagSet: "new",
    params: {
      agnosticIntent: "UPGRADE",
      isWirelessUser: true,
      subscriber: "5550100143",
      ban: "004417285",
      userDeviceSkuId: "6110C",
      currentDeviceMake: "Lumo",
    },
  });
  const price = app.getByTestId("price_AgnosticPdpPriceSummaryCard");
  await app.getByText("Trade in a Lumo 10").click();
  await app.getByRole("button", { name: "Yes, all of it" }).click();
  await expect.element(price).toHaveTextContent("$21.77");
  await app.getByRole("radio", { name: "Lumo 11" }).click();
  await expect.element(price).toHaveTextContent("$9.67");
  await app.getByRole("button", { name: "Continue" }).click();
  await expect.poll(() => app.route().name).toBe("AddOnPage");
  const { lines } = await app.control<{ lines: { items: object[] }[] }>("order");
  expect(lines[0]?.items).toMatchObject([{ monthlyCents: 2300 }, { monthlyCents: -1333 }]);
});
