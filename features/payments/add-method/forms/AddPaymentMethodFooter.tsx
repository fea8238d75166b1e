import { paymentMethodsTestIds } from "@quarvel/features/payments/methods";
import { Button } from "@quarvel/ui/design-system/button";

interface AddPaymentMethodFooterProps {
  buttonText: string;
  onSubmit: () => void;
  displayLoader: boolean;
  /** Without it the button is quiet and still takes a press, which shows what is missing. */
  isEnabled: boolean;
}

export const AddPaymentMethodFooter = (props: AddPaymentMethodFooterProps) => (
  <Button
    label={props.buttonText}
    onPress={props.onSubmit}
    showSpinner={props.displayLoader}
    testID={paymentMethodsTestIds.submitAddPaymentMethod}
    variant={props.isEnabled ? "primary" : "secondary"}
  />
);
