import { InlineMessage } from "@quarvel/ui/design-system/message";
import { text } from "./texts";

/** Stands in the place of a form's fields once it is known that its lost payment was made. */
export function FormPaid() {
  return <InlineMessage isSpoken preset="success" showBackplate message={text("earlierPayments.formPaid")} />;
}
