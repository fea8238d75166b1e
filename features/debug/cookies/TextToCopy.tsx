import { setClipboard } from "@quarvel/platform/clipboard";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { Touchable } from "@quarvel/ui/library/touchable";
import { textStyles, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, Text, type TextStyle, type ViewStyle } from "react-native";

const TOAST_SECONDS = 4;

interface TextToCopyProps {
  children: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Copied in place of what is shown. */
  customText?: string;
}

export function TextToCopy({ children, textStyle, wrapperStyle, customText }: TextToCopyProps) {
  const { HIGH_EMPHASIS } = useColors();
  async function copy() {
    const shown = typeof children === "string" ? children : JSON.stringify(children);
    await setClipboard(customText ?? shown).catch(() => {});
    showToast({
      title: "Copied to clipboard",
      text: customText === undefined ? shown : undefined,
      iconType: ToastIconType.INFO,
      toastCustomTimeout: TOAST_SECONDS,
    });
  }
  return (
    <Touchable onPress={copy} style={wrapperStyle}>
      <Text style={[textStyles.bodyXxsRegular, { color: HIGH_EMPHASIS }, textStyle]}>{children}</Text>
    </Touchable>
  );
}
