/*
 * Draws the fields and buttons of a bot's form and turns typing, toggling and presses into calls
 * on the form object that useBotForm returned. That object holds the state: a change hands it a
 * new copy of the field, and the next render draws from its list again. After the answer, typed
 * inputs and buttons disappear while list fields stay.
 */
import { IS_IOS } from "@quarvel/core/utils/pure";
import { CustomButton, HtmlMessage } from "@quarvel/features/chat/bubbles";
import { isFeatureEnabled } from "@quarvel/features/chat/conversation";
import { MultiLineTextInput, SingleLineTextInput } from "@quarvel/features/chat/fields";
import { ChatExperiment } from "@quarvel/features/chat/wire";
import { fieldLabel, getValueMapping, type Mappings, optionLabel } from "@quarvel/features/dialog";
import { useHasApplePay } from "@quarvel/features/payments/apple-pay";
import { EarlierPayments, FormPaid } from "@quarvel/features/payments/earlier-payments";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Spoken } from "@quarvel/ui/page-pieces";
import { type KeyboardTypeOptions, StyleSheet, View } from "react-native";
import type { CardPlace } from "../CardPlace";
import type { FormField, FormRecord } from "../contents";
import { ChatText, layout, Pair } from "../pieces";
import { ChoiceCard } from "../selection/ChoiceCard";
import { shown } from "../shown";
import { text } from "../texts";
import {
  cleanValue,
  getMaxLength,
  hasAmexCard,
  insuranceText,
  isListField,
  takesApplePay,
  withOpenItem,
} from "./formRules";
import type { useBotForm } from "./useBotForm";

interface FormElementProps {
  record: FormRecord;
  /**
   * Made by SingleForm and passed down, so the frame and the fields inside it work on one state.
   */
  form: ReturnType<typeof useBotForm>;
  place: CardPlace;
}

function keyboardOf({ type, key }: FormField): KeyboardTypeOptions {
  // Tested first, because amounts need a decimal point and the rule below would give them plain
  // digits. There a "textBox" gets letters unless its key ends in "Number" or contains "zipCode":
  // "routingNumber" gets the number pad, "nickname" the default keyboard.
  if (type === "amount") return "decimal-pad";
  return type !== "textBox" || /Number$|zipCode/.test(key) ? "number-pad" : "default";
}

/** A form's fields and buttons. */
export function FormElement({ record, form, place }: FormElementProps) {
  const { fields, isOpen, walletOffer } = form;
  // Called on its own and not inside the condition below, where a false operand before it would
  // skip the hook on some renders and break React's rule of a fixed hook order.
  const hasApplePay = useHasApplePay();
  // All four conditions must hold before anything about Apple Pay is drawn. walletOffer then
  // decides what: its hint as text if it has one, otherwise the button, and nothing when there is
  // no offer.
  const offersApplePay =
    IS_IOS &&
    hasApplePay &&
    isFeatureEnabled(...ChatExperiment.APPLE_PAY) &&
    takesApplePay(record, place.due);

  // The index is how the form knows a field: change, errorOf and leave all take it. Filtering or
  // sorting the fields before this map would send edits to the wrong one.
  const draw = (field: FormField, at: number) => {
    if (isListField(field)) {
      // What is open already is no change, which would make the form a new message.
      const onToggle = (item: number) =>
        field.list?.values?.[item]?.expand || form.change(at, withOpenItem(field, item));
      return (
        <ListField key={at} field={field} mappings={record.mappings} disabled={!isOpen} onToggle={onToggle} />
      );
    }
    // List fields have already returned above, so this hides only the typed inputs of an answered
    // form.
    if (form.isAnswered) return null;
    const clean = (typed: string) => cleanValue(field, typed);
    const change = (val: string) => form.change(at, { ...field, val });
    const input = {
      title: fieldLabel(field),
      placeholder: field.placeholder,
      value: field.val ?? "",
      errorText: form.errorOf(field, at),
      maxLength: getMaxLength(field, fields),
      editable: isOpen,
      onBlur: () => form.leave(at),
    };
    // The multiline input is given no clean function, so cleaning is put in front of the change
    // here. The single-line input below gets the two separately.
    if (field.multiline)
      return <MultiLineTextInput key={at} {...input} changeHandler={(typed) => change(clean(typed))} />;
    return (
      <SingleLineTextInput
        key={at}
        {...input}
        clean={clean}
        changeHandler={change}
        type={field.type}
        fieldKey={field.key}
        tooltip={field.tooltip}
        isAmex={hasAmexCard(fields)}
        keyboardType={keyboardOf(field)}
        secureTextEntry={field.type === "securityCode"}
      />
    );
  };

  return (
    <View style={form.isAnswered && !form.isPaid && styles.withoutButtons}>
      {fields.map(draw)}
      {form.failure && (
        <Spoken words={form.failure}>
          <ChatText text={form.failure} tone="errorColor" customStyle={styles.block} />
        </Spoken>
      )}
      {!form.isAnswered && (
        <View style={layout.stack}>
          <EarlierPayments notice={form.earlierPayments} />
          {form.isLeftBehind && <ChatText text={text("chatCards.closed")} tone="textcolor" />}
          {record.button?.values.map((button) => {
            // Any other type counts as a cancel, and is left out altogether while the form does
            // not allow one.
            const isSubmit = button.type === "submit";
            if (!isSubmit && !form.canCancel) return null;
            // A cancel needs only an open form. The submit button also waits for canSubmit and
            // canPay, so a form that cannot be paid now can still be cancelled where cancelling is
            // allowed.
            return (
              <CustomButton
                key={button.labels}
                testID="formElement-button"
                buttonText={button.labels}
                isMain={isSubmit}
                disabled={!isOpen || (isSubmit && !(form.canSubmit && form.canPay))}
                onPress={() => (isSubmit ? form.submitForm(button) : form.cancelForm(button))}
              />
            );
          })}
          {offersApplePay && walletOffer?.hint && <ChatText text={walletOffer.hint} tone="textcolor" />}
          {offersApplePay && walletOffer && !walletOffer.hint && (
            <CustomButton
              buttonText={text("chatCards.applePay")}
              disabled={!isOpen || !form.canPay}
              onPress={() => void form.payWithWallet()}
            />
          )}
        </View>
      )}
      {form.isPaid && <FormPaid formId={form.formId} />}
    </View>
  );
}

interface ListFieldProps {
  field: FormField;
  mappings?: Mappings;
  disabled: boolean;
  /**
   * Here place is the item's index in list.values, not a CardPlace.
   */
  onToggle: (place: number) => void;
}

/** One item is open at a time, and the open one is the choice. */
function ListField({ field, mappings, disabled, onToggle }: ListFieldProps) {
  return (
    <View role="radiogroup" accessibilityLabel={fieldLabel(field)} style={[layout.stack, styles.block]}>
      <ChatText text={field.label} styleName="subtitleSmBold" />
      {field.list?.values?.map((item, place) => {
        const mapped = (name: string) => shown(getValueMapping(item, mappings, name));
        // Falsy for a closed item, so only the open one can have this text under its card. The
        // double negation below turns an empty string into false, since React Native does not
        // accept bare text directly inside a View.
        const confirmation = item.expand && insuranceText(field, item, mappings);
        return (
          <View key={place} style={layout.stack}>
            <ChoiceCard
              kind="radio"
              hasMark
              isOn={!!item.expand}
              disabled={disabled}
              onPress={() => onToggle(place)}
            >
              <View style={layout.fills}>
                <Pair
                  start={
                    <ChatText
                      text={optionLabel(item, mappings)}
                      styleName="bodySmMedium"
                      customStyle={layout.shrinks}
                    />
                  }
                  end={<ChatText text={mapped("displayText")} styleName="bodySmMedium" />}
                />
                {item.expand && <ChatText text={mapped("description")} tone="textcolor" />}
              </View>
            </ChoiceCard>
            {!!confirmation && <HtmlMessage contentOnly fontSize={14} responseText={confirmation} />}
          </View>
        );
      })}
    </View>
  );
}

/**
 * The negative margin cancels the one that a block leaves under itself. It applies to an answered,
 * unpaid form, where no buttons follow and the gap would stay empty.
 */
const styles = StyleSheet.create({
  block: { marginBottom: Space.md },
  withoutButtons: { marginBottom: -Space.md },
});
