import { featureFlagsManager } from "@quarvel/core/flags";
import {
  InputFieldId,
  type RegistrationPage,
  type RegistrationValues,
  TryQuarvelStackScreenName,
} from "@quarvel/features/trial/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { useRef, useState } from "react";
import { useForm } from "react-hook-form";
import type { TextInput } from "react-native";
import { createFormReport } from "./formReport";
import { text } from "./texts";

export type RegistrationForm = ReturnType<typeof useRegistrationForm>;

/** What both generations' forms remember and do. */
export function useRegistrationForm({ formConfig, continueCta, data }: RegistrationPage) {
  const fieldIds = formConfig.sections.flatMap(({ fields }) => fields.map(({ fieldId }) => fieldId));
  const [report] = useState(createFormReport);
  const inputs = useRef<Record<string, TextInput | null>>({});
  const { control, setValue, handleSubmit } = useForm<Record<string, string>>({
    mode: "onChange",
    defaultValues: Object.fromEntries(fieldIds.map((id) => [id, ""])),
    // It would look for the fields in the order in which they were drawn.
    shouldFocusError: false,
  });

  function onFieldChange(value: string, fieldId: string) {
    setValue(fieldId, fieldId === InputFieldId.STATE ? value.toUpperCase() : value, { shouldValidate: true });
    const isCleared = fieldId === InputFieldId.ADDRESS1 && !value;
    if (isCleared && featureFlagsManager.getFeatureFlag("SVC_TRYQUARVEL_REGISTRATION_ENHANCED_ADDRESS"))
      report.setAnalyticsAutocompleteAddress(true, 0, 1);
  }

  function onPress(userDetails: RegistrationValues) {
    report.send(continueCta);
    rootNavigation.navigate(TryQuarvelStackScreenName.TRYQUARVEL_CONFIRM_REGISTRATION, { userDetails });
  }

  function executeValidationFailure(errors: object) {
    showToast({
      title: data?.toastForgotErrorTitle ?? text("trialForm.toastForgotErrorTitle"),
      text: data?.toastForgotErrorSubTitle ?? text("trialForm.toastForgotErrorSubTitle"),
      iconType: ToastIconType.ERROR_ALERT_ICON,
    });
    const firstWrong = fieldIds.find((id) => id in errors);
    if (firstWrong) inputs.current[firstWrong]?.focus();
  }

  const submit = handleSubmit(onPress, executeValidationFailure);
  return {
    control,
    report,
    onFieldChange,
    submit,
    /** The keyboard's return key leads from field to field, and from the last one on. */
    goOnFrom(fieldId: string) {
      const next = fieldIds[fieldIds.indexOf(fieldId) + 1];
      if (next) inputs.current[next]?.focus();
      else void submit();
    },
    keepInput: (fieldId: string) => (input: TextInput | null) => {
      inputs.current[fieldId] = input;
    },
    fill(values: RegistrationValues) {
      for (const [id, value] of Object.entries(values)) if (value !== undefined) onFieldChange(value, id);
    },
  };
}
