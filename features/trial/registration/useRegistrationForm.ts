/*
 * Holds the state of the registration form, whose fields come from the page's configuration. The
 * flat list of field IDs sets the order for focus, for the return key and for the first error.
 * Typed and filled-in values both pass through `onFieldChange`, which normalizes and validates
 * them. A valid submit remembers the details and opens the confirmation; an invalid one shows a
 * toast and focuses the first faulty field.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { asZipCode } from "@quarvel/core/utils/pure";
import { typedDetails } from "@quarvel/features/trial/activation";
import {
  InputFieldId,
  type RegistrationPage,
  type RegistrationValues,
  TryQuarvelStackScreenName,
} from "@quarvel/features/trial/names";
import { showToastOfPage } from "@quarvel/frame/navigation/page-toast";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { InputRefs } from "@quarvel/ui/library/inputs/text";
import { ToastIconType } from "@quarvel/ui/library/toast";
import { useRef, useState } from "react";
import { useForm } from "react-hook-form";
import type { TextInput } from "react-native";
import { createFormReport } from "./formReport";
import { text } from "./texts";

export type RegistrationForm = ReturnType<typeof useRegistrationForm>;

/** What a field keeps of what was typed. */
const KEPT: Record<string, (typed: string) => string> = {
  [InputFieldId.STATE]: (typed) => typed.toUpperCase(),
  [InputFieldId.ZIP]: asZipCode,
};

/** What both generations' forms remember and do. */
export function useRegistrationForm({ formConfig, continueCta, data }: RegistrationPage) {
  const fieldIds = formConfig.sections.flatMap(({ fields }) => fields.map(({ fieldId }) => fieldId));
  // The function itself is passed, so React calls it on the first render only and the form keeps
  // one report for its whole life.
  const [report] = useState(createFormReport);
  /** In the order of the fields; the older kit's fields take their places by themselves. */
  const inputRefs: InputRefs = useRef(fieldIds.map(() => null));
  const { control, setValue, handleSubmit } = useForm<Record<string, string>>({
    mode: "onChange",
    defaultValues: Object.fromEntries(fieldIds.map((id) => [id, typedDetails.value[id] ?? ""])),
    // It would look for the fields in the order in which they were drawn.
    shouldFocusError: false,
  });

  function focus(fieldId: string | undefined) {
    // An ID that the page doesn't have gives index -1, where no input is found, so the focus stays
    // where it is.
    const input = inputRefs.current[fieldIds.indexOf(fieldId ?? "")];
    // Some inputs are wrapped and hand out the real one through `getElement`; the others take the
    // focus themselves.
    (input && "getElement" in input ? input.getElement() : input)?.focus();
  }

  function onFieldChange(value: string, fieldId: string) {
    // "tx" typed as the state is kept as "TX"; fields without a rule keep the text as it is.
    // `setValue` validates only when asked to.
    setValue(fieldId, KEPT[fieldId]?.(value) ?? value, { shouldValidate: true });
    const isCleared = fieldId === InputFieldId.ADDRESS1 && !value;
    if (isCleared && featureFlagsManager.getFeatureFlag("SVC_TRYQUARVEL_REGISTRATION_ENHANCED_ADDRESS"))
      report.setAnalyticsAutocompleteAddress(true, 0, 1);
  }

  function onPress(userDetails: RegistrationValues) {
    report.send(continueCta);
    // The default values above read this, so a form that is mounted later starts with what was
    // submitted.
    typedDetails.value = userDetails;
    rootNavigation.navigate(TryQuarvelStackScreenName.TRYQUARVEL_CONFIRM_REGISTRATION, { userDetails });
  }

  function executeValidationFailure(errors: object) {
    showToastOfPage({
      title: data?.toastForgotErrorTitle || text("trialForm.toastForgotErrorTitle"),
      text: data?.toastForgotErrorSubTitle || text("trialForm.toastForgotErrorSubTitle"),
      iconType: ToastIconType.ERROR_ALERT_ICON,
    });
    // Searching by `fieldIds` finds the first fault in the page's order, whatever the order of the
    // keys in `errors`.
    focus(fieldIds.find((id) => id in errors));
  }

  const submit = handleSubmit(onPress, executeValidationFailure);
  return {
    control,
    report,
    onFieldChange,
    submit,
    /** The keyboard's return key leads from field to field, and from the last one on. */
    goOnFrom(fieldId: string) {
      // With two fields, index 1 leads to 2, where there is none, so the last field submits.
      const next = fieldIds[fieldIds.indexOf(fieldId) + 1];
      if (next) focus(next);
      else void submit();
    },
    inputRefs,
    keepInput: (fieldId: string) => (input: TextInput | null) => {
      inputRefs.current[fieldIds.indexOf(fieldId)] = input;
    },
    fill(values: RegistrationValues) {
      // Undefined leaves a field as it is, while an empty string goes through and clears it.
      // `valuesOfPick` relies on this difference for the unit.
      for (const [id, value] of Object.entries(values)) if (value !== undefined) onFieldChange(value, id);
    },
  };
}
