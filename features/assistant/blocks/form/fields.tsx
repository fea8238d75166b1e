/*
 * Draws the inputs of a form: text fields, radio groups, option lists and cards. The pieces keep
 * no state of their own; an editable one builds a changed copy of its input and gives it to
 * `onChange`, and the form draws it again from that. A text field keeps its value in `val`, while
 * a choice is marked on the options in `list`, as `checked` in a radio group and as `expand` in an
 * option list. Group gives both choice fields their label, role and error line.
 */
import { Summary } from "@quarvel/features/assistant/bubbles";
import { fieldHint, fieldLabel, type Mappings, optionLabel } from "@quarvel/features/dialog";
import { CheckBox } from "@quarvel/ui/design-system/check-box";
import { RadioButton } from "@quarvel/ui/design-system/radio-button";
import { Text } from "@quarvel/ui/design-system/text";
import { TextField } from "@quarvel/ui/design-system/text-field";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { SpokenText } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { layout } from "../answer/layout";
import { CardRows } from "../list-card/CardRows";
import type { FormInput, FormOption } from "../records";
import { text } from "../texts";
import { checkError } from "./fieldChecks";
import { getFormattedValue, getKeyboardTypeForInput, isMasked, valueOfTyped } from "./fieldEditing";

export interface FieldProps {
  input: FormInput;
  /**
   * Expects a whole new input, not a patch: the form puts it in the place of the old one.
   */
  onChange: (input: FormInput) => void;
  disabled: boolean;
  mappings?: Mappings;
}

/** No required field refuses the form without a word. */
const withMessage = (input: FormInput) => ({
  ...input,
  errorMessage: input.errorMessage || (input.required ? text("assistantBlocks.invalid") : undefined),
});

export function GenericTextField({ input, onChange, disabled }: FieldProps) {
  // Worked out anew on every render, so the error goes once the value is mended, though
  // `showErrors` stays set. Before a refused submission `isError` is off, and the message reaches
  // the field only through `customValidation`.
  const message = checkError(withMessage(input));
  return (
    <TextField
      label={fieldLabel(input)}
      supplementaryText={input.hint}
      value={getFormattedValue(input)}
      onChangeText={(typed) => onChange({ ...input, val: valueOfTyped(input, typed) })}
      keyboardType={getKeyboardTypeForInput(input)}
      autoComplete={fieldHint(input) ?? "off"}
      autoCorrect={false}
      secureTextEntry={isMasked(input)}
      isError={!!input.showErrors && !!message}
      customValidation={() => ({ valid: !message, message })}
      disabled={disabled}
    />
  );
}

/**
 * A choice clears `showErrors`, because Group shows its error by that flag alone and does not
 * check the value again.
 */
const withOptions = (input: FormInput, values: FormOption[]) => ({
  ...input,
  showErrors: false,
  list: { values },
});

export function RadioGroupField({ input, onChange, disabled }: FieldProps) {
  const options = input.list?.values ?? [];
  // Where `val` is a list, or there are no options, the label and the error are left out too.
  if (Array.isArray(input.val) || options.length === 0) return null;

  function choose({ value, checked: isChosen }: FormOption) {
    // Every change makes the form a new message.
    if (isChosen) return;
    // Every option's mark is set anew, so an earlier choice does not stay checked beside the new
    // one.
    const checked = options.map((option) => ({ ...option, checked: option.value === value }));
    onChange(withOptions(input, checked));
  }

  return (
    <Group input={input} role="radiogroup">
      {options.map((option, index) => (
        <RadioButton
          key={index}
          label={option.label}
          state={option.checked ? "selected" : "default"}
          onPress={() => choose(option)}
          disabled={disabled}
        />
      ))}
    </Group>
  );
}

export function OptionListSection({ input, onChange, disabled, mappings }: FieldProps) {
  const options = input.list?.values ?? [];

  function choose(chosen: FormOption) {
    // A second press on the chosen option of a single choice changes nothing. With `multiple` it
    // has to go through, to clear the tick.
    if (chosen.expand && !input.multiple) return;
    // With `multiple` a press flips the pressed option and keeps the others. With A marked,
    // pressing B gives false !== true for A and true !== false for B, so both are marked; pressing
    // A again gives true !== true and clears it.
    const isChosen = (option: FormOption) =>
      input.multiple ? (option === chosen) !== !!option.expand : option === chosen;
    const marked = options.map((option) => ({ ...option, expand: isChosen(option) }));
    onChange(withOptions(input, marked));
  }

  return (
    <Group input={input} role={input.multiple ? "group" : "radiogroup"}>
      {options.map((option, index) => {
        // `expand` means chosen as well as open: it sets the tick, shows the description and, in a
        // list of payments, tells amountOnForm which amount counts.
        const { expand = false, description, bullets } = option;
        const label = optionLabel(option, mappings);
        const press = { onPress: () => choose(option), disabled };
        return (
          <View key={index} style={layout.lines}>
            {input.multiple ? (
              <View style={layout.row}>
                <CheckBox selected={expand} accessibilityLabel={label} {...press} />
                <Text styleName="bodyBaseRegular" text={label} customStyle={layout.fill} />
              </View>
            ) : (
              <RadioButton label={label} state={expand ? "selected" : "default"} {...press} />
            )}
            {expand && (
              <View style={[layout.lines, styles.underOption]}>
                <Summary styleName="bodySmRegular" text={description} />
                {bullets && <UnorderedList texts={bullets} />}
              </View>
            )}
          </View>
        );
      })}
    </Group>
  );
}

/**
 * Reads only `input`, so nothing here changes the form through `onChange`.
 */
export function CardListSection({ input }: FieldProps) {
  const cards = input.list?.values ?? [];
  if (cards.length === 0) return null;
  return (
    <View testID="CardList" style={layout.column}>
      {cards.map((card, index) => (
        <CardRows key={index} card={card as object} />
      ))}
    </View>
  );
}

/**
 * The bullet is hidden from screen readers, which then read just the line.
 */
function UnorderedList({ texts }: { texts: string[] }) {
  return (
    <View testID="unordered-list" style={layout.lines}>
      {texts.map((line, index) => (
        <View key={index} style={styles.bullet}>
          <Text styleName="bodyBaseMedium" text="•" aria-hidden />
          <Text styleName="bodyBaseMedium" text={line} customStyle={layout.fill} />
        </View>
      ))}
    </View>
  );
}

function Group(props: { input: FormInput; role: "group" | "radiogroup"; children: ReactNode }) {
  const { label, showErrors, errorMessage } = withMessage(props.input);
  const color = useColors("textUrgent");
  return (
    <View role={props.role} aria-label={fieldLabel(props.input)} style={styles.group}>
      {!!label && <Text styleName="bodySmMedium" text={label} />}
      {props.children}
      {showErrors && !!errorMessage && (
        <SpokenText
          fieldName={fieldLabel(props.input)}
          styleName="bodyXsRegular"
          text={errorMessage}
          customStyle={{ color }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: Space._2Xs },
  underOption: { marginLeft: Space.lg + Space.sm },
  bullet: { flexDirection: "row", gap: Space.xs },
});
