/*
 * Mounts a minimal payment page for tests and presses its method row, so that a test starts with
 * the list open. Loader fetches the account's methods and fills the store, then Page keeps the
 * choice and passes it through useMethodPicker. The returned handles find and press things, and
 * choices records what was chosen.
 */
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
import { expect } from "vitest";

export type PickerSituation = Situation & { options?: Partial<MethodPickerOptions> };

/** The least that a payment page is: a method row for the customer's first account. It is pressed already. */
export async function renderPicker({ options, ...situation }: PickerSituation = {}) {
  // An account in the options wins; otherwise it follows the situation's customer.
  const accountNumber =
    options?.account?.accountNumber ?? (situation.customer === "ravi" ? "318845902" : "004417285");
  // Lives outside the components, so the test holds the same array that later choices are added
  // to.
  const choices: MethodChoice[] = [];

  function Page({ methods }: { methods?: PaymentProfile[] }) {
    // The first choice is computed at the first drawing only, which is why Page has to wait for
    // its methods.
    const [choice, setChoice] = useState(() => firstChoice(methods));
    const picker = useMethodPicker({
      flowID: FlowID.MAKE_PAYMENT,
      account: { accountNumber },
      methods,
      selected: choice?.displayed,
      amount: "100.00",
      // The options are spread after this, so a test that passes its own onChoose gets no entries
      // in choices.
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
      getOneClickPaymentData(accountNumber).then(([, data]) => {
        // Comes before the page is drawn, because adding a method reads this data from the store.
        billAndPaymentDispatch(setOneClickPaymentData(data));
        setPage({ methods: data?.paymentMethods });
      });
    }, []);
    return page && <Page {...page} />;
  }

  const app = await renderInApp(<Loader />, { customer: "jane", ...situation });
  const row = app.getByRole("button", { name: /^Pay with/ });
  await row.click();
  // With several buttons of one name the last is taken, as a page below may have the same one.
  const press = (name: string | RegExp) => app.getByRole("button", { name, exact: true }).last().click();
  async function type(fields: Record<string, string>) {
    for (const [label, value] of Object.entries(fields))
      await app.getByLabelText(label, { exact: true }).fill(value);
  }
  const expectChosen = (name: string) => expect.element(row.getByText(name)).toBeVisible();
  return { app, row, expectChosen, choices, press, type };
}
