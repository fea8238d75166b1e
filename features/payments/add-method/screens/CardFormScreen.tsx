/*
 * Collects a credit or debit card and passes it to useMethodForm with the problem found in each
 * field. The number stays in state as the field shows it and is reduced to digits on each render,
 * so the rules, the sending and the on-file offer work on digits alone. useCardOnFile supplies the
 * terms of that offer and the step to run after a save. A feature flag decides whether saving sits
 * in the header or the footer, and a large font stacks the two short fields.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { useIsFontFactorOverThreshold } from "@quarvel/core/utils/hooks";
import {
  asShortExpiry,
  asZipCode,
  getGeneratedTestID,
  securityCodeLength,
  Tempo,
} from "@quarvel/core/utils/pure";
import type { TypedCard } from "@quarvel/features/payments/model";
import { CardCvvModal, HelpLine, LegalAgreement } from "@quarvel/features/payments/parts";
import { cardFormPageSelector } from "@quarvel/features/payments/state";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Choice } from "../forms/Choice";
import { Field } from "../forms/Field";
import { FormStep } from "../forms/FormStep";
import {
  cardNumberProblem,
  digitsOf,
  expiryProblem,
  formatCardNumber,
  securityCodeProblem,
  zipCodeProblem,
} from "../forms/fieldRules";
import { StorePaymentMethodCheck } from "../forms/StorePaymentMethodCheck";
import { useCardOnFile } from "../forms/useCardOnFile";
import { useMethodForm } from "../forms/useMethodForm";
import { text } from "../texts";

const EMPTY: TypedCard = { cardNumber: "", expires: "", securityCode: "", zipCode: "" };

export function CardFormScreen() {
  const page = useAppSelector(cardFormPageSelector);
  const isNewer = useFeatureFlagEnabled("SVC_ENABLE_ACCOUNT_LANDER");
  const { isFontFactorOverThreshold: isStacked } = useIsFontFactorOverThreshold();
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  const [typed, setTyped] = useState(EMPTY);
  // A field showing 4242 4242 4242 4242 gives the card number 4242424242424242 here. The other
  // fields go on as their formatters left them.
  const card = { ...typed, cardNumber: digitsOf(typed.cardNumber) };
  // Comes before the form, which takes its `save` as afterSave. The tests expect no on-file
  // request when storing the card itself has failed.
  const onFile = useCardOnFile(card);
  // The security code is judged together with the card number, so changing the number can change
  // the verdict on a code typed earlier. Expiry is judged against the current day at each render.
  const form = useMethodForm({
    method: { creditOrDebitCard: card },
    problems: {
      cardNumber: cardNumberProblem(card.cardNumber),
      expires: expiryProblem(card.expires, Tempo.today()),
      securityCode: securityCodeProblem(card.securityCode, card.cardNumber),
      zipCode: zipCodeProblem(card.zipCode),
    },
    afterSave: onFile.save,
  });

  // Builds the props of one field. `format` runs on each entry before it reaches the state, so
  // what the field shows is already formatted. The security code is cut to the length the current
  // card number calls for: where securityCodeLength gives 3, a fourth digit is dropped.
  const field = (name: keyof TypedCard, format: (entry: string) => string = digitsOf) => ({
    ...form.field(name),
    label: page?.[name]?.fieldTitle || text(`addMethod.${name}`),
    keyboardType: "number-pad" as const,
    value: typed[name],
    onChangeText: (entry: string) => setTyped((before) => ({ ...before, [name]: format(entry) })),
    testID: getGeneratedTestID(name, "AddCreditCardForm"),
  });

  // The on-file choice needs terms to show, and the legal text needs the choice to be on as well.
  // A new field for card data belongs inside HiddenFromReplay with the other four.
  return (
    <FormStep form={form} savesIn={isNewer ? "header" : "footer"}>
      <HiddenFromReplay>
        <View style={styles.fields}>
          <Field {...field("cardNumber", formatCardNumber)} autoComplete="cc-number" />
          <View style={isStacked ? styles.fields : styles.pair}>
            <View style={!isStacked && styles.half}>
              <Field {...field("expires", asShortExpiry)} autoComplete="cc-exp" />
            </View>
            <View style={!isStacked && styles.half}>
              <Field
                {...field("securityCode", (typed) =>
                  digitsOf(typed).slice(0, securityCodeLength(card.cardNumber)),
                )}
                autoComplete="cc-csc"
                secureTextEntry
              />
            </View>
          </View>
          <Field {...field("zipCode", asZipCode)} autoComplete="postal-code" />
        </View>
      </HiddenFromReplay>
      <HelpLine linkText={text("addMethod.securityCodeHelp")} onPress={() => setIsHelpOpen(true)} />
      <StorePaymentMethodCheck form={form} />
      {onFile.terms && (
        <Choice
          disabled={form.isSending}
          isOn={onFile.isWanted}
          label={text("addMethod.keepOnFile")}
          onChange={onFile.setIsWanted}
        />
      )}
      {onFile.terms && onFile.isWanted && (
        <LegalAgreement
          legalText={text("addMethod.keepOnFileTerms")}
          longLegalContent={onFile.terms.content}
        />
      )}
      <CardCvvModal isVisible={isHelpOpen} onClose={() => setIsHelpOpen(false)} />
    </FormStep>
  );
}

/**
 * `half` gives expiry and security code equal widths in their row. When stacked it is left out,
 * since flex would then act on the height; React Native ignores the `false` that remains in
 * `style`.
 */
const styles = StyleSheet.create({
  fields: { gap: Space.xs },
  pair: { flexDirection: "row", gap: Space.sm },
  half: { flex: 1 },
});
