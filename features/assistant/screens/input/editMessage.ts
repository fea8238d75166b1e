import { editAgain } from "@quarvel/features/assistant/conversation";
import { createRef } from "react";
import type { TextInput } from "react-native";

/** The field below the conversation. */
export const conversationInput = createRef<TextInput>();

/** A refused message returns to the field, and the customer with it. */
export function editMessage(item: Parameters<typeof editAgain>[0]): void {
  editAgain(item);
  conversationInput.current?.focus();
}
