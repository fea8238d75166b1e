/*
 * Turns a transcript entry into the form it names and draws it over the chat. One control from
 * `useAgentForm` drives both the form and the button that opens it again, so the two agree on
 * whether it is open, put aside or still due. Forms with fields go to `FormSheet`, the two that
 * only ask for an answer to `FormNotice`.
 */
import type { TranscriptEntry } from "@quarvel/features/chat/conversation";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { CreditCheckForm1, CreditCheckForm2 } from "./creditCheckForms";
import { DispatchForm1, DispatchForm2, DispatchForm3 } from "./dispatchForms";
import { FormNotice } from "./FormNotice";
import { FormSheet } from "./FormSheet";
import { type AgentFormName, formNameOf } from "./formNames";
import { PaymentInfoForm1, PaymentInfoForm2, PaymentInfoForm3 } from "./paymentForms";
import { text } from "./texts";
import { type AgentFormControl, useAgentForm } from "./useAgentForm";

/**
 * The record type makes the compiler ask for an entry whenever a form name is added. Each entry is
 * a function, so that `FormSheet` infers the value type of its own form.
 */
const FORMS: Record<AgentFormName, (control: AgentFormControl) => ReactNode> = {
  PaymentInfoForm1: (control) => <FormSheet form={PaymentInfoForm1} control={control} />,
  PaymentInfoForm2: (control) => <FormSheet form={PaymentInfoForm2} control={control} />,
  PaymentInfoForm3: (control) => <FormSheet form={PaymentInfoForm3} control={control} />,
  CreditCheckForm1: (control) => <FormSheet form={CreditCheckForm1} control={control} />,
  CreditCheckForm2: (control) => <FormSheet form={CreditCheckForm2} control={control} />,
  DispatchForm1: (control) => <FormSheet form={DispatchForm1} control={control} />,
  DispatchForm2: (control) => <FormNotice form={DispatchForm2} control={control} />,
  DispatchForm3: (control) => <FormNotice form={DispatchForm3} control={control} />,
};

/** The form that an agent sent in this entry. It lies over the chat until it is answered or cancelled. */
export function AgentForm({ entry }: { entry: TranscriptEntry }) {
  // The hook runs before the early return, since React needs the same hooks at each render.
  const control = useAgentForm(entry);
  const name = formNameOf(entry);
  if (!name) return null;
  return (
    <>
      {FORMS[name](control)}
      {control.isDue && control.isPutAside && (
        <View style={styles.reopen}>
          <Button
            type="text"
            variant="secondary"
            label={text("agentForms.reopen")}
            onPress={control.reopen}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  reopen: { alignItems: "flex-start", paddingVertical: Space.xs },
});
