import { validateValue } from "@quarvel/ui/design-system/text-field";
import type { BaseTextInputProps } from "@quarvel/ui/library/inputs/form";
import type { ContactForm } from "../contactDetails";
import type { ContactLabel } from "../texts";

export const FieldName = { EMAIL: "email", PHONE_NUMBER: "phoneNumber" } as const satisfies Record<
  string,
  keyof ContactForm
>;

/** Its ten digits with two dots. */
export const MASKED_PHONE_NUMBER_LENGTH = 12;

type Problem = Extract<ContactLabel, `${string}RequiredText` | `${string}InstructionsText`>;

export function problemOf(field: keyof ContactForm, typed: string): Problem | undefined {
  const value = typed.trim();
  if (field === FieldName.EMAIL) {
    if (!value) return "emailInputRequiredText";
    return validateValue("email", value).valid ? undefined : "emailInputInstructionsText";
  }
  if (!value) return "phoneInputRequiredText";
  return value.length < MASKED_PHONE_NUMBER_LENGTH ? "phoneInputInstructionsText" : undefined;
}

/** What makes a field check itself. */
export function getFieldValidationProps(
  field: keyof ContactForm,
  label: (key: ContactLabel) => string,
): Pick<
  BaseTextInputProps<ContactForm>,
  "rules" | "errorOnFocus" | "maskType" | "maskOptions" | "maxLength"
> {
  const rules = {
    validate(typed: string) {
      const problem = problemOf(field, typed);
      return problem ? label(problem) : true;
    },
  };
  // An error that comes only when the field is left would move the box below away from the finger.
  const checks = { rules, errorOnFocus: true };
  if (field === FieldName.EMAIL) return checks;
  return {
    ...checks,
    maskType: "custom",
    maskOptions: { mask: "999.999.9999" },
    maxLength: MASKED_PHONE_NUMBER_LENGTH,
  };
}
