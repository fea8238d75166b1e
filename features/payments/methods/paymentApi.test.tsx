/*
 * Mounts a component that prints the types of the queried methods and draws nothing before they
 * arrive, then waits until a card or bank account shows.
 */
import { renderInApp } from "@quarvel/testing/screens";
import { Text } from "react-native";
import { expect, it } from "vitest";
import { useRetrievePaymentMethodsQuery } from ".";

function Methods() {
  const { data } = useRetrievePaymentMethodsQuery();
  return data && <Text>{data.paymentMethods.map(({ methodType }) => methodType).join()}</Text>;
}

it("loads the methods that the fixed-wireless billing system keeps", async () => {
  const app = await renderInApp(<Methods />, { customer: "wes" });
  await expect.element(app.getByText(/CARD|BANKACCOUNT/)).toBeVisible();
});
