import { useSend } from "@quarvel/core/sending";

/** What a row with a toggle is given, in every generation. */
export interface PreferenceRowProps {
  title: string;
  subtitle: string;
  isEnabled: boolean;
  setEnabled: (isEnabled: boolean) => unknown;
}

/** A toggle takes no further change while one is under way. */
export function useToggle({ isEnabled, setEnabled }: PreferenceRowProps) {
  const { send, isSending } = useSend(async (value: boolean = !isEnabled) => [
    undefined,
    await setEnabled(value),
  ]);
  return { value: isEnabled, disabled: isSending, onValueChange: send };
}
