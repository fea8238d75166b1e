import { API_ROUTES } from "@quarvel/core/config/routes";
import { FlowID, type OneClickPaymentData } from "@quarvel/features/payments/model";
import { getPaymentMethods } from "@quarvel/features/payments/service";
import { billAndPaymentDispatch, setOneClickPaymentData } from "@quarvel/features/payments/state";
import { renderInApp, type Situation } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { CardOnFile, type CardOnFileProps } from "./CardOnFile";

const PATH = API_ROUTES.PAYMENTS.addUpdateSecurityCardOnFile;
const userCardInfo = { cardNumber: "4111111111111111" };
const stored = { methodType: "CARD", methodName: "Everyday card" } as const;

async function show(props?: Partial<CardOnFileProps>, situation?: Situation) {
  const notice = (
    <CardOnFile
      accountNumber="004417285"
      balanceSummaryPaymentMethod={stored}
      userCardInfo={userCardInfo}
      {...props}
    />
  );
  const app = await renderInApp(notice, { customer: "jane", ...situation });
  await getPaymentMethods("004417285", FlowID.MANAGE_PAYMENT_METHODS, false);
  return app;
}

it.each([
  {
    card: "a stored card by its name",
    methodName: "Everyday card",
    paymentMethod: { profileName: "Everyday card" },
  },
  { card: "a typed card by its details", methodName: "", paymentMethod: userCardInfo },
])("records $card", async ({ methodName, paymentMethod }) => {
  const app = await show({ balanceSummaryPaymentMethod: { ...stored, methodName } });
  await app.getByRole("button", { name: "Keep this card on file" }).dblClick();
  await expect.element(app.getByText("Your card is on file.")).toBeVisible();
  expect((await app.journal(PATH)).map(({ body }) => body)).toEqual([
    { accountNumber: "004417285", tncId: "CF-4", customerAgreement: "Y", paymentMethod },
  ]);
});

it("sees that the card is on file though the answer was lost", async () => {
  const app = await show({}, { faults: [{ route: `POST ${PATH}`, status: 504, arrives: true }] });
  await app.getByRole("button", { name: "Keep this card on file" }).click();
  await expect.element(app.getByText("Your card is on file.")).toBeVisible();
});

it("says that another press will do where nothing has changed, and it does", async () => {
  const app = await show({}, { faults: [{ route: `POST ${PATH}`, status: 503, times: 1 }] });
  const keep = app.getByRole("button", { name: "Keep this card on file" });
  await keep.click();
  await expect.element(app.getByText("Nothing has changed. Please try again.")).toBeVisible();
  await keep.click();
  await expect.element(app.getByText("Your card is on file.")).toBeVisible();
});

it("does not take a refusal for a success", async () => {
  const app = await show({}, { faults: [{ route: `POST ${PATH}`, body: { error: { errorId: "E1" } } }] });
  await app.getByRole("button", { name: "Keep this card on file" }).click();
  await expect.element(app.getByText("We can't keep this card on file")).toBeVisible();
  await expect.element(app.getByRole("button", { name: "Keep this card on file" })).toBeVisible();
});

it("sends nothing that the customer couldn't read", async () => {
  const app = await show({}, { faults: [{ route: "GET *", without: ["termsAndConditions"] }] });
  await app.getByRole("button", { name: "Keep this card on file" }).click();
  await expect.element(app.getByText("Please try again in a few minutes.")).toBeVisible();
  expect(await app.journal(PATH)).toEqual([]);
});

it.each<{ when: string; props?: Partial<CardOnFileProps>; data?: OneClickPaymentData }>([
  {
    when: "after a bank account paid",
    props: { balanceSummaryPaymentMethod: { methodType: "BANKACCOUNT" } },
  },
  { when: "for fixed wireless", props: { isDravielBan: true } },
  { when: "where a card is on file", data: { securityCardOnFileData: {} } },
])("asks nothing $when", async ({ props, data = {} }) => {
  const app = await show(props);
  billAndPaymentDispatch(setOneClickPaymentData(data));
  await expect.element(app.getByTestId("CardOnFileId")).not.toBeInTheDocument();
});

it("shares the terms as a PDF file", async () => {
  const share = vi.fn(async (_: ShareData) => {});
  Object.assign(navigator, { canShare: () => true, share });
  const app = await show();
  await app.getByText("card on file terms").click();
  await app.getByRole("button", { name: "Share" }).click();
  await expect
    .poll(() => share.mock.lastCall?.[0].files?.map(({ name, type }) => [name, type]))
    .toEqual([["Payment Terms and Conditions.pdf", "application/pdf"]]);
});
