/*
 * Draws a dialog form, checks and submits what was entered, and puts a short notice in its place
 * once it is sent, closed or paid. The inputs are remembered under the form record; a field hands
 * back a changed copy, and the payment is worked out from them anew on every render. That payment
 * goes to useBotPayment, which says whether paying or cancelling is allowed. The submit button,
 * Apple Pay and cancel all go through the same `submit`, so one `state` governs them.
 */
import { useAppSelector } from "@quarvel/core/store";
import { type PaymentDue, selectIsAnswering } from "@quarvel/features/assistant/conversation";
import { applePayOffer, type DialogPayment } from "@quarvel/features/dialog";
import { EarlierPayments, FormPaid, useBotPayment } from "@quarvel/features/payments/earlier-payments";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { uuid } from "@quarvel/platform/uuid";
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
import { amountOnForm } from "./amountOnForm";
import { getPattern, isFaulty } from "./fieldChecks";
import { shouldRenderField, valueOfTyped } from "./fieldEditing";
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

/** An amount that the service names may part thousands. */
const inputsOf = (form: FormRecord): FormInput[] =>
  (form.input?.values ?? []).map((input) => {
    const { type, val } = input;
    // Only an amount given as text is cleaned, by the same rule as typing; a number passes as it
    // is. A pattern that does not compile becomes undefined below, and the later checks then skip
    // it.
    const isNamed = type === "amount" && typeof val === "string";
    return { ...input, val: isNamed ? valueOfTyped(input, val) : val, regexp: getPattern(input) };
  });

/** What a form pays; nothing for one that asks for something else. */
function paymentOf(
  form: FormRecord,
  inputs: FormInput[],
  due: PaymentDue = {},
  formId?: string,
): DialogPayment | undefined {
  if (!inputs.some((input) => input.type === "amount" || input.case === "payments")) return undefined;
  // The form's own amount comes first, then the sum due. `amountAsked` goes the other way round
  // and reads the untouched record, so edits do not move it. With 80 due and "50" typed, `amount`
  // is "50" and `amountAsked` is "80".
  const amount = amountOnForm(inputs)?.val || due.Amount;
  const amountAsked = due.Amount || amountOnForm(form.input?.values ?? [])?.val;
  return {
    formId,
    accountNumber: due.BanDetermined,
    amount: amount ? String(amount) : undefined,
    amountAsked: amountAsked ? String(amountAsked) : undefined,
  };
}

export function DialogFlowForm({ form }: { form: FormRecord }) {
  const [inputs, setInputs] = useRemembered(form, "inputs", () => inputsOf(form));
  const { submit, state } = useSubmission(form);
  const { due, askedAt } = useAnswer();
  // An answer may have several forms.
  const [formId] = useRemembered(form, "id", uuid);
  // This disables the submit button only while the form itself is not sending; during its own
  // sending the button shows the spinner instead.
  const isAnswering = useAppSelector(selectIsAnswering);
  const [isUnpaid, setIsUnpaid] = useRemembered(form, "isUnpaid", () => false);
  const { step, cancelLabel } = form;
  const submitLabel = form.submitLabel || text("assistantBlocks.continue");
  const isSending = state === "sending";
  const payment = paymentOf(form, inputs, due, formId);
  const walletOffer = payment && applePayOffer([due?.Amount, due?.feeamountdollar], amountOnForm(inputs));
  const { earlierPayments, canPay, canCancel, ...own } = useBotPayment(formId, {
    payment,
    askedAt,
    isSending,
  });
  // Once this form has been sent it reads as sent, even if useBotPayment reports it as paid.
  const isPaid = own.isPaid && state !== "sent";
  const isOver = state === "sent" || state === "closed" || isPaid;

  // Card and bank numbers are kept no longer than their form is open.
  useEffect(() => {
    // The effect has no dependency list and so runs after every render. The length check ends it:
    // setting a new empty array each time would render without end.
    if (isOver && inputs.length > 0) setInputs([]);
  });

  async function send() {
    const outcome = submitForm(inputs, form.mappings);
    // Refused inputs come back marked, and storing them brings up the errors. Nothing is sent, and
    // the keyboard stays as it is.
    if ("refused" in outcome) return setInputs(outcome.refused);
    Keyboard.dismiss();
    setIsUnpaid(false);
    const reply = await submit(submitLabel, { step, type: "Form", ...outcome }, { draft: inputs, payment });
    // After another reply the inputs stay for a further try, unless the form is over and the
    // effect above empties them.
    if (reply === "taken") setInputs([]);
  }

  if (isOver) {
    return (
      <Panel>
        <MultiFormHeader headerValues={form.headerValues} />
        {isPaid ? (
          <FormPaid formId={formId} />
        ) : (
          <Text
            styleName="bodySmRegular"
            text={text(state === "sent" ? "assistantBlocks.formSent" : "assistantBlocks.formClosed")}
          />
        )}
      </Panel>
    );
  }

  return (
    <HiddenFromReplay>
      <Panel>
        <MultiFormHeader headerValues={form.headerValues} />
        {inputs.map((input, index) => {
          // A type with neither a text field nor a section gives undefined and draws nothing, and
          // so does a typed field whose `val` is a list.
          const Field = shouldRenderField(input) ? GenericTextField : SECTIONS.get(input.type);
          // The input is found by identity, so two with the same key stay apart and the untouched
          // ones keep their objects.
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
          <InlineMessage isSpoken preset="urgent" message={text("assistantBlocks.formRefused")} />
        )}
        {isUnpaid && <InlineMessage isSpoken preset="urgent" message={text("assistantBlocks.notPaid")} />}
        <EarlierPayments notice={earlierPayments} />
        <Button
          label={submitLabel}
          showSpinner={isSending}
          disabled={!canPay || (isAnswering && !isSending)}
          onPress={send}
        />
        {due && walletOffer && (
          <ApplePayButton
            due={due}
            offer={walletOffer}
            disabled={isAnswering || !canPay}
            onAuthorized={async (words, formData) => {
              setIsUnpaid(false);
              // The offer's amount replaces the payment's, since that is the sum the wallet was
              // asked to authorize.
              const sent = { draft: inputs, payment: { ...payment, amount: walletOffer.amount } };
              const reply = await submit(words, { step, type: "ApplePay", formData }, sent);
              // The wallet has already authorized the payment by now, so a reply that did not go
              // out has to raise the notice.
              setIsUnpaid(reply === "unsent");
            }}
          />
        )}
        {!!cancelLabel && canCancel && (
          <Button
            variant="secondary"
            label={cancelLabel}
            disabled={isAnswering}
            onPress={() => submit(cancelLabel, { step, type: "Cancel" }, { draft: inputs })}
          />
        )}
      </Panel>
    </HiddenFromReplay>
  );
}

function MultiFormHeader({ headerValues = {} }: { headerValues?: FormHeaderRecord }) {
  const { label, imageUrl, darkimageUrl = imageUrl } = headerValues;
  // The hook stands before the early return, because hooks must run on every render. Without a
  // dark image the light one serves both modes.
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
