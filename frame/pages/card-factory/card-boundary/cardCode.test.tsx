import { lazyCard } from "@quarvel/frame/pages/card-factory/factory";
import { Text } from "react-native";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { CardBoundary, CardCode } from ".";

it("draws a card whose code was lost with the connection once that is back", async () => {
  let isConnected = false;
  const Card = lazyCard(async () => {
    if (!isConnected) throw new Error("No connection");
    return { default: () => <Text>Trade in and save</Text> };
  });
  const screen = await render(
    <CardBoundary cardName="OFFER_CARD" page="home" data={undefined}>
      <CardCode prepare={() => Card.prepare().catch(() => {})} placeholder={<Text>Loading</Text>}>
        <Card />
      </CardCode>
    </CardBoundary>,
  );
  await expect.element(screen.getByText("Loading")).toBeVisible();
  isConnected = true;
  await expect.element(screen.getByText("Trade in and save")).toBeVisible();
});
