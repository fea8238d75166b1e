import {
  firstChoice,
  type MethodChoice,
  type MethodPickerOptions,
  PaymentMethodSelection,
  useMethodPicker,
} from "@quarvel/features/payments/methods";
import { FlowID, type PaymentProfile } from "@quarvel/features/payments/model";
import { getOneClickPaymentData } from "@quarvel/features/payments/service";
import { billAndPaymentDispatch, setOneClickPaymentData } from "@quarvel/features/payments/state";
import { renderInApp, type Situation } from "@quarvel/testing/screens";
import { useEffect, useState } from "react";
import { View } from "react-native";

export type PickerSituation = Situation & { options?: Partial<MethodPickerOptions> };

/** The least that a payment page is: a method row for the customer's first account. It is pressed already. */
export async function renderPicker({ options, ...situation }: PickerSituation = {}) {
  const choices: MethodChoice[] = [];

  function Page({ accountNumber, methods }: { accountNumber: string; methods?: PaymentProfile[] }) {
    const [choice, setChoice] = useState(() => firstChoice(methods));
    const picker = useMethodPicker({
      flowID: FlowID.MAKE_PAYMENT,
      account: { accountNumber },
      methods,
      selected: choice?.displayed,
      amount: "100.00",
      onChoose(chosen) {
        choices.push(chosen);
        setChoice(chosen);
      },
      ...options,
    });
    return (
      <View style={{ padding: 24, paddingTop: 120 }}>
        <PaymentMethodSelection
          isLoading={picker.isLoading}
          method={choice?.displayed}
          onPress={picker.open}
        />
        {picker.sheet}
      </View>
    );
  }

  function Loader() {
    const [page, setPage] = useState<Parameters<typeof Page>[0]>();
    useEffect(() => {
      getOneClickPaymentData("").then(([, data]) => {
        billAndPaymentDispatch(setOneClickPaymentData(data));
        setPage({ accountNumber: data?.service?.accountNumber ?? "", methods: data?.paymentMethods });
      });
    }, []);
    return page && <Page {...page} />;
  }

  const app = await renderInApp(<Loader />, { customer: "jane", ...situation });
  const row = app.getByRole("button", { name: /^Pay with/ });
  await row.click();
  const press = (name: string | RegExp) => app.getByRole("button", { name, exact: true }).last().click();
  async function type(fields: Record<string, string>) {
    for (const [label, value] of Object.entries(fields))
      await app.getByLabelText(label, { exact: true }).fill(value);
  }
  return { app, row, choices, press, type };
}
