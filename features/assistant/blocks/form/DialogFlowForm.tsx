import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Button } from "@quarvel/ui/design-system/button";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { type ComponentType, useEffect } from "react";
import { Keyboard, StyleSheet, View } from "react-native";
import { useAnswer } from "../answer/AnswerContext";
import { layout, Panel } from "../answer/layout";
import { useRemembered } from "../answer/useRemembered";
import { useSubmission } from "../answer/useSubmission";
import type { FormHeaderRecord, FormInput, FormRecord, InputType } from "../records";
import { text } from "../texts";
import { ApplePayButton } from "./ApplePayButton";
import { getPattern, isFaulty } from "./fieldChecks";
import { shouldRenderField } from "./fieldEditing";
import {
  CardListSection,
  type FieldProps,
  GenericTextField,
  OptionListSection,
  RadioGroupField,
} from "./fields";
import { submitForm } from "./submitForm";

const SECTIONS = new Map<InputType, ComponentType<FieldProps>>([
  ["radio", RadioGroupField],
  ["optionList", OptionListSection],
  ["cardList", CardListSection],
]);

/** A broken pattern fails here, before anything has been typed. */
const inputsOf = (form: FormRecord): FormInput[] =>
  (form.input?.values ?? []).map((input) => ({ ...input, regexp: getPattern(input) }));

const isPaymentInput = (input: FormInput) => input.type === "amount" || input.case === "payments";

export function DialogFlowForm({ form }: { form: FormRecord }) {
  const [inputs, setInputs] = useRemembered(form, "inputs", () => inputsOf(form));
  const { submit, state } = useSubmission(form);
  const { due } = useAnswer();
  const { step, cancelLabel, submitLabel = text("assistantBlocks.continue") } = form;
  const isOver = state === "sent" || state === "closed";
  const isSending = state === "sending";

  // Card and bank numbers are kept no longer than their form is open.
  useEffect(() => {
    if (isOver && inputs.length > 0) setInputs([]);
  });

  async function send() {
    const outcome = submitForm(inputs, form.mappings);
    if ("refused" in outcome) return setInputs(outcome.refused);
    Keyboard.dismiss();
    if (await submit(submitLabel, { step, type: "Form", ...outcome }, inputs)) setInputs([]);
  }

  if (isOver) {
    return (
      <Panel>
        <MultiFormHeader headerValues={form.headerValues} />
        <Text
          styleName="bodySmRegular"
          text={text(state === "sent" ? "assistantBlocks.formSent" : "assistantBlocks.formClosed")}
        />
      </Panel>
    );
  }

  return (
    <HiddenFromReplay>
      <Panel>
        <MultiFormHeader headerValues={form.headerValues} />
        {inputs.map((input, index) => {
          const Field = shouldRenderField(input) ? GenericTextField : SECTIONS.get(input.type);
          const change = (changed: FormInput) =>
            setInputs(inputs.map((each) => (each === input ? changed : each)));
          return (
            Field && (
              <Field
                key={index}
                input={input}
                onChange={change}
                disabled={isSending}
                mappings={form.mappings}
              />
            )
          );
        })}
        {/* In a long form the field at fault may be out of sight. */}
        {inputs.some((input) => input.required && input.showErrors && isFaulty(input)) && (
          <View role="alert">
            <InlineMessage preset="urgent" message={text("assistantBlocks.formRefused")} />
          </View>
        )}
        <Button label={submitLabel} showSpinner={isSending} onPress={send} />
        {due && inputs.some(isPaymentInput) && (
          <ApplePayButton
            due={due}
            disabled={isSending}
            onAuthorized={(words, formData) => submit(words, { step, type: "ApplePay", formData }, inputs)}
          />
        )}
        {!!cancelLabel && (
          <Button
            variant="secondary"
            label={cancelLabel}
            disabled={isSending}
            onPress={() => submit(cancelLabel, { step, type: "Cancel" }, inputs)}
          />
        )}
      </Panel>
    </HiddenFromReplay>
  );
}

function MultiFormHeader({ headerValues = {} }: { headerValues?: FormHeaderRecord }) {
  const { label, imageUrl, darkimageUrl = imageUrl } = headerValues;
  const uri = useIsDarkMode() ? darkimageUrl : imageUrl;
  if (!label && !uri) return null;
  return (
    <View style={layout.row}>
      {!!label && <Text role="heading" styleName="headingLgBold" text={label} customStyle={layout.fill} />}
      {!!uri && <RemoteImage uri={uri} resizeMode="contain" style={styles.image} />}
    </View>
  );
}

const styles = StyleSheet.create({ image: { width: IconSize._XL, height: IconSize._XL } });
