/*
 * Draws a form step from the fields that the flow describes. The step's context is passed both to
 * the page around it and to the hook that holds the form, and each field reads its text and its
 * problem from that hook and reports typing and leaving back to it. The component keeps no values
 * itself, so submitting needs no more than the hook's own function. The fields are wrapped so that
 * session replays don't show what is typed.
 */
import type { FormField } from "@quarvel/features/support/case-names";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { TextInputView } from "@quarvel/ui/library/inputs/text";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { OptionBox } from "../step/OptionBox";
import { StepPage } from "../step/StepPage";
import { text } from "../texts";
import { useStep } from "../useStep";
import { getMaskOption, getMaxLength, isSecret } from "./fields";
import { LanguageField } from "./LanguageField";
import { useStepForm } from "./useStepForm";

export const PlainForm = () => <DynamicForm />;

/** Shows the answer that led to it over its fields. */
export const DecoratedForm = () => <DynamicForm isDecorated />;

function DynamicForm({ isDecorated = false }) {
  const context = useStep();
  const form = useStepForm(context);
  const { step, previous } = context;
  const { fields = [] } = step;
  // Optional fields are moved to the end under a heading of their own, in their given order: a, b
  // (optional), c is drawn as a, c, heading, b.
  const optional = fields.filter(({ isOptional }) => isOptional);
  // A function that returns elements, and not a component: one defined anew at each render would
  // remount its inputs, and the focus would be lost while typing.
  const draw = (field: FormField) => <Field key={field.id} field={field} form={form} />;

  return (
    <StepPage
      context={context}
      footer={
        <Button
          label={step.pageLabels?.buttonLabel || text("caseCreation.continue")}
          showSpinner={form.isLoading}
          onPress={form.submit}
        />
      }
    >
      {isDecorated && previous && (
        <OptionBox isComplex title={previous.title} subtitle={previous.subtitle} icon={previous.icon} />
      )}
      <HiddenFromReplay>
        <View style={styles.fields}>
          {fields.filter(({ isOptional }) => !isOptional).map(draw)}
          {optional.length > 0 && (
            <View style={styles.optional}>
              <Words isTitle styleName="headingXsMedium" text={text("caseCreation.optional")} />
              {optional.map(draw)}
            </View>
          )}
        </View>
      </HiddenFromReplay>
    </StepPage>
  );
}

function Field({ field, form }: { field: FormField; form: ReturnType<typeof useStepForm> }) {
  const { label, languageOptions, maskType = "custom" } = field;
  const change = (typed: string) => form.change(field, typed);
  // A field with languages is chosen from a list, so it takes no mask, length or error message.
  if (languageOptions) {
    return (
      <LanguageField
        title={label}
        languageOptions={languageOptions}
        language={form.textOf(field)}
        onChange={change}
      />
    );
  }
  // The card number typed so far goes into the mask and the length, so one field's shape may
  // change while another is filled in. Having a mask also brings up the numeric keyboard.
  const maskOptions = getMaskOption(field, form.cardNumber);
  // The problem is a key and not a sentence: it completes the name of the text to show, and
  // without one no error is passed.
  const problem = form.shownProblem(field);
  return (
    <TextInputView
      fieldTitle={label}
      inputValue={form.textOf(field)}
      onChangeText={change}
      onBlur={() => form.leave(field)}
      {...{ maskType, maskOptions }}
      maxLength={getMaxLength(field, form.cardNumber)}
      inputMode={maskOptions ? "numeric" : "text"}
      autoComplete={isSecret(field) ? "off" : undefined}
      placeHolder={maskType === "datetime" ? text("caseCreation.dateFormat") : undefined}
      bottomLabel={field.hint}
      error={problem && text(`caseCreation.problem.${problem}`)}
      errorOnFocus
    />
  );
}

const styles = StyleSheet.create({
  fields: { gap: Space.md },
  optional: { gap: Space.md, marginTop: Space.xs },
});
