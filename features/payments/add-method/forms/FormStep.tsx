/*
 * Puts a form's fields on a Step with one button that saves, in the header or in the footer.
 * Either one calls form.submit and shows a spinner while the form is sending.
 */
import { useHeaderSave } from "@quarvel/frame/navigation/headers/save";
import type { ReactNode } from "react";
import { Step } from "../Step";
import { useLabel } from "../useLabel";
import { AddPaymentMethodFooter } from "./AddPaymentMethodFooter";
import type { MethodForm } from "./useMethodForm";

interface FormStepProps {
  form: MethodForm;
  title?: string;
  /** Where the one button that saves stands. */
  savesIn: "header" | "footer";
  footerText?: string;
  children: ReactNode;
}

export function FormStep({ form, title, savesIn, footerText, children }: FormStepProps) {
  const saveLabel = useLabel()("addPaymentButtonTitle");
  // For "header" this is false, so Step draws no footer and pads its content instead.
  const footer = savesIn === "footer" && (
    <AddPaymentMethodFooter
      buttonText={footerText ?? saveLabel}
      displayLoader={form.isSending}
      isEnabled={form.isValid}
      onSubmit={form.submit}
    />
  );
  return (
    <Step footer={footer} title={title}>
      {savesIn === "header" && <HeaderSave form={form} label={saveLabel} />}
      {children}
    </Step>
  );
}

/**
 * A component of its own, since a hook can't be called conditionally: rendering it is the
 * condition.
 */
function HeaderSave({ form, label }: { form: MethodForm; label: string }) {
  useHeaderSave({ saveButtonLabel: label, saveButtonPressed: form.submit, showSpinner: form.isSending });
  return null;
}
