/*
 * Asks whether the payment method is to be kept and, if so, shows a nickname field and the storage
 * terms. Values, errors and setters come from the form that is passed in, and the terms from the
 * store, so nothing is held here.
 */
import { useAppSelector } from "@quarvel/core/store";
import { PaymentEventTypes, termsFor } from "@quarvel/features/payments/model";
import { LegalAgreement } from "@quarvel/features/payments/parts";
import { addPaymentDataSelector } from "@quarvel/features/payments/state";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { SpokenText } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { Choice } from "./Choice";
import { Field } from "./Field";
import type { MethodForm } from "./useMethodForm";

/** Whether the method is kept, and under which name. */
export function StorePaymentMethodCheck({ form }: { form: MethodForm }) {
  const colors = useColors();
  // The data may be absent. The agreement is drawn only when terms were found; the nickname field
  // doesn't depend on them.
  const allTerms = useAppSelector(addPaymentDataSelector)?.termsAndConditions;
  const terms = termsFor(allTerms, PaymentEventTypes.STORAGE_OF_PAYMENT_METHOD_AUTHORIZATION);
  const { error, disabled } = form.field("storePayment");
  const nickname = form.field("nickname");
  const hint = text("addMethod.nicknameHint");

  // The hint joins the nickname's error only once something other than blanks is typed. With "  "
  // the trimmed text is empty and the error stands alone; with "a#", if the form objects to it,
  // the hint follows on a second line. This error must come after the spread of nickname, or the
  // plain one would win.
  return (
    <View style={[styles.section, { borderTopColor: colors.uiContainersStroke }]}>
      <Choice
        disabled={disabled}
        isOn={form.storePayment}
        label={text("addMethod.store")}
        onChange={form.setStorePayment}
      />
      {error !== undefined && (
        <SpokenText customStyle={{ color: colors.textUrgent }} styleName="bodyXsRegular" text={error} />
      )}
      {form.storePayment && (
        <View style={styles.naming}>
          <Field
            {...nickname}
            // The warning speaks of the length, also where a sign is at fault.
            error={nickname.error && form.nickname.trim() ? `${nickname.error}\n${hint}` : nickname.error}
            label={text("addMethod.nickname")}
            supplementaryText={hint}
            onChangeText={form.setNickname}
            onSubmitEditing={form.submit}
            value={form.nickname}
          />
          {terms && (
            <LegalAgreement legalText={text("addMethod.storeTerms")} longLegalContent={terms.content} />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Space.sm, marginTop: Space.xs, paddingTop: Space.sm, borderTopWidth: 1 },
  naming: { gap: Space.sm, paddingBottom: Space.sm },
});
