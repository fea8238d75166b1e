import { InlineMessage } from "@quarvel/ui/design-system/message";
import { View } from "react-native";
import { text } from "./texts";

/** Stands in the place of a form's fields once it is known that its lost payment was made. */
export function FormPaid() {
  return (
    <View role="status">
      <InlineMessage preset="success" showBackplate message={text("earlierPayments.formPaid")} />
    </View>
  );
}
