import { mustSayFormPaid } from "@quarvel/features/payments/state";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { text } from "./texts";

/** Stands in the place of a form's fields once it is known that its lost payment was made. */
export function FormPaid({ formId }: { formId: string }) {
  const isFocused = useIsFocused();
  const [isSpoken, setIsSpoken] = useState(false);
  useEffect(() => {
    if (isFocused && mustSayFormPaid(formId)) setIsSpoken(true);
  }, [isFocused, formId]);
  return (
    <InlineMessage
      isSpoken={isSpoken}
      preset="success"
      showBackplate
      message={text("earlierPayments.formPaid")}
    />
  );
}
