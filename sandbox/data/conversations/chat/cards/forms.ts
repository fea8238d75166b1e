import type { FormField, FormRecord } from "@quarvel/features/chat/cards";
import type { Turn } from "../../script";

/** A form with a submit and a cancel button, as this browser's generation reads it. */
export function form(
  { isOlder, say }: Pick<Turn, "isOlder" | "say">,
  fields: FormField[],
  submit: string,
  rest: Omit<FormRecord, "input" | "button">,
): FormRecord {
  return {
    ...rest,
    input: isOlder ? fields : { values: fields },
    button: {
      values: [
        { type: "submit", labels: submit },
        { type: "cancel", labels: say("Cancel", "Cancelar"), value: "Cancel" },
      ],
    },
  };
}

/** What a step says when its form came back empty. Anything else that was typed is left to the keywords. */
export const cancelled = ({ text, say }: Pick<Turn, "text" | "say">) =>
  /^cancel/i.test(text)
    ? { response: say("No problem. What else can I help with?", "No hay problema. ¿En qué más te ayudo?") }
    : undefined;
