/*
 * Provides the elements that the card renderer chooses from, each drawing a parsed node with the
 * app's design system. They hold no state: value, error and lock come in as props, and edits go
 * out through callbacks. A text block without text and an image without an address draw nothing.
 */
import { Summary } from "@quarvel/features/assistant/bubbles";
import { type CardNode, numberOf, textOf } from "@quarvel/frame/adaptive-cards";
import { Button } from "@quarvel/ui/design-system/button";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { Text } from "@quarvel/ui/design-system/text";
import { TextField } from "@quarvel/ui/design-system/text-field";
import { BorderRadius } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { layout, Panel } from "../answer/layout";
import { text } from "../texts";
import { checkInput, isRequired } from "./checkInput";

export function TextBlock({ element }: { element: CardNode }) {
  return element.text ? <Summary text={element.text} /> : null;
}

export function ImageBlock({ element }: { element: CardNode }) {
  if (!element.url) return null;
  const label = textOf(element.altText);
  return <RemoteImage uri={element.url} resizeMode="cover" accessibilityLabel={label} style={styles.image} />;
}

export function Container({ children }: { children: ReactNode }) {
  return <Panel isTinted>{children}</Panel>;
}

interface InputTextProps {
  element: CardNode;
  value?: string;
  onChange: (value: string) => void;
  error?: string;
  disabled: boolean;
}

/**
 * The label is drawn above the field and also given to it as its accessible name. `error` is what
 * the form shows after a refused send, while `customValidation` hands the field the same rules for
 * its own checks.
 */
export function InputText({ element, value = "", onChange, error, disabled }: InputTextProps) {
  // `isMultiline` wins even when it is false; `wrap` counts only where the other is null or
  // undefined.
  const isMultiline = Boolean(element.isMultiline ?? element.wrap);
  return (
    <View style={layout.lines}>
      {!!element.label && <Text styleName="bodySmMedium" text={element.label} />}
      <TextField
        type="generic"
        accessibilityLabel={element.label}
        placeholder={textOf(element.placeholder) || textOf(element.hint)}
        value={value}
        onChangeText={onChange}
        required={isRequired(element)}
        multiline={isMultiline}
        numberOfLines={isMultiline ? 3 : 1}
        maxLength={numberOf(element.maxLength)}
        autoCapitalize="none"
        keyboardType={element.style?.toLowerCase() === "tel" ? "phone-pad" : "default"}
        isError={!!error}
        supplementaryText={error}
        customValidation={(typed) => checkInput(element, typed)}
        disabled={disabled}
      />
    </View>
  );
}

/**
 * Used both as the button's label and as the words of the reply, so the customer's bubble repeats
 * what was pressed, also for an action without a title.
 */
export const actionTitle = (action: CardNode) => action.title || text("assistantBlocks.continue");

export function ActionButton(props: { action: CardNode; onPress: () => void; disabled: boolean }) {
  const { action, ...button } = props;
  return <Button variant="secondary" label={actionTitle(action)} {...button} />;
}

const styles = StyleSheet.create({ image: { width: "100%", height: 220, borderRadius: BorderRadius._16 } });
