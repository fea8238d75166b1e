/*
 * Stacks up to two buttons, the primary one above the secondary, and lifts them over the keyboard.
 * The `KeyboardAvoider` here matters when the buttons stand on their own: inside a popup, which
 * has one already, it stays switched off.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { KeyboardAvoider } from "./KeyboardAvoider";

export interface ActionButton {
  text?: string;
  onPress?: () => void;
  disabled?: boolean;
  showSpinner?: boolean;
}

interface ModalActionButtonsProps {
  primaryButton?: ActionButton;
  secondaryButton?: ActionButton;
  customStyle?: StyleProp<ViewStyle>;
}

export function ModalActionButtons({ primaryButton, secondaryButton, customStyle }: ModalActionButtonsProps) {
  return (
    <KeyboardAvoider>
      <View style={[styles.buttons, customStyle]}>
        {primaryButton && <LabelledButton {...primaryButton} />}
        {secondaryButton && <LabelledButton {...secondaryButton} variant="secondary" />}
      </View>
    </KeyboardAvoider>
  );
}

function LabelledButton({ text = "", ...rest }: ActionButton & { variant?: "secondary" }) {
  // `rest` comes last, so what a caller sets wins over the values before it. A button without
  // `text` gets an empty label.
  return <Button type="text" label={text} textStyle={styles.label} {...rest} />;
}

const styles = StyleSheet.create({
  buttons: { gap: Space.md },
  label: { textAlign: "center" },
});
