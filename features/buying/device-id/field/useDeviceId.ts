import { duringSession } from "@quarvel/core/session";
import { useIsMounted } from "@quarvel/core/utils/hooks";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { useRef, useState } from "react";
import { type DeviceIdKind, digitsOf } from "../deviceIds";

/** The answer belongs to the text that stands in the field: whoever types on is without one. */
type Check<Details> =
  { state: "typing" | "checking" | "failed"; details?: undefined } | { state: "checked"; details: Details };

interface DeviceIdOptions<Details> {
  kind: DeviceIdKind;
  /** Asked once the identifier is whole, by its bare digits. Nothing where nobody can be asked yet. */
  check: (digits: string) => Promise<ServiceResult<Details>> | undefined;
  /** Told as soon as the text is another one. */
  onChanged?: () => void;
  onChecked?: (details: Details) => void;
  onFailed?: (error: Error, retry: () => void) => void;
}

/** An identifier that the back end looks at while the customer types. */
export function useDeviceId<Details>(options: DeviceIdOptions<Details>) {
  const { kind } = options;
  const [value, setValue] = useState("");
  const [{ state, details }, setCheck] = useState<Check<Details>>({ state: "typing" });
  const latest = useRef({ value, options });
  latest.current.options = options;
  const isMounted = useIsMounted();

  const isWhole = (text: string) => digitsOf(text).length === kind.digits;

  async function send() {
    const asked = latest.current.value;
    const check = isWhole(asked) ? latest.current.options.check(digitsOf(asked)) : undefined;
    if (!check) return;
    setCheck({ state: "checking" });
    const [error, answer] = await duringSession(check);
    // Answers overtake each other.
    if (!isMounted.current || latest.current.value !== asked) return;
    if (error) {
      setCheck({ state: "failed" });
      latest.current.options.onFailed?.(error, () => void send());
    } else {
      setCheck({ state: "checked", details: answer });
      latest.current.options.onChecked?.(answer);
    }
  }

  function change(text: string) {
    const shown = kind.show(text);
    if (shown === latest.current.value) return;
    latest.current.value = shown;
    setValue(shown);
    setCheck({ state: "typing" });
    latest.current.options.onChanged?.();
    void send();
  }

  return {
    kind,
    value,
    state,
    details,
    isWhole: isWhole(value),
    change,
    clear: () => change(""),
    retry: send,
  };
}
