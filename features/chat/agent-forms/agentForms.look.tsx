/*
 * Sets up the agent forms as scenes for the screen tools, in states that would otherwise take a
 * conversation to reach. The scenes render a form directly with a made-up control, so no agent is
 * involved.
 */
import { renderInApp, type Scenes } from "@quarvel/testing/screens";
import { CreditCheckForm1, CreditCheckForm2 } from "./creditCheckForms";
import { DispatchForm1, DispatchForm2, DispatchForm3 } from "./dispatchForms";
import { FormNotice } from "./FormNotice";
import { FormSheet } from "./FormSheet";
import { PaymentInfoForm2, PaymentInfoForm3 } from "./paymentForms";
import type { AgentFormControl } from "./useAgentForm";

/**
 * An open, idle form whose actions do nothing. Some scenes spread it and override what they show.
 */
const open: AgentFormControl = {
  formId: "form",
  draftId: "look",
  askedAt: 0,
  isDue: true,
  isOpen: true,
  isPutAside: false,
  state: "idle",
  error: undefined,
  payment: undefined,
  send: async () => {},
  putAside() {},
  reopen() {},
  end() {},
};

export default {
  card: () => renderInApp(<FormSheet form={PaymentInfoForm3} control={open} />),
  bank: () => renderInApp(<FormSheet form={PaymentInfoForm2} control={{ ...open, state: "failed" }} />),
  paid: () => renderInApp(<FormSheet form={PaymentInfoForm2} control={{ ...open, payment: "made" }} />),
  credit: () => renderInApp(<FormSheet form={CreditCheckForm2} control={open} />),
  // Submitting the empty form brings out the problems at the fields and the general message above
  // the buttons.
  async refused() {
    const app = await renderInApp(<FormSheet form={CreditCheckForm1} control={open} />);
    await app.getByRole("button", { name: "Submit" }).click();
  },
  dispatch: () => renderInApp(<FormSheet form={DispatchForm1} control={open} />),
  agreement: () => renderInApp(<FormNotice form={DispatchForm2} control={open} />),
  preparation: () => renderInApp(<FormNotice form={DispatchForm3} control={{ ...open, state: "failed" }} />),
} satisfies Scenes;
