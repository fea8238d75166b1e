import { FlowID } from "@quarvel/features/payments/model";
import { getPaymentMethods } from "@quarvel/features/payments/service";
import { renderInApp, type Scenes } from "@quarvel/testing/screens";
import { View } from "react-native";
import { CardOnFile } from "./CardOnFile";

async function notice() {
  const app = await renderInApp(
    <View style={{ padding: 24 }}>
      <CardOnFile accountNumber="004417285" balanceSummaryPaymentMethod={{ methodType: "CARD" }} />
    </View>,
    { customer: "jane" },
  );
  await getPaymentMethods("004417285", FlowID.MANAGE_PAYMENT_METHODS, false);
  return app;
}

export default {
  notice,
  terms: async () => (await notice()).getByText("card on file terms").click(),
} satisfies Scenes;
