import { Alert } from "react-native";
import type { AlertContent } from "./types";

/** Shows the system's own dialog over everything. Answers whether the customer chose the action. */
export function showAlert({ title, message, action, dismiss }: AlertContent): Promise<boolean> {
  return new Promise((resolve) => {
    const close = { text: dismiss, style: "cancel" as const, onPress: () => resolve(false) };
    const buttons = action ? [close, { text: action, onPress: () => resolve(true) }] : [close];
    Alert.alert(title, message, buttons, { cancelable: true, onDismiss: () => resolve(false) });
  });
}
