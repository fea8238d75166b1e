import { usePrevious, useReadAloud } from "@quarvel/core/utils/hooks";
import { spokenWhenShown } from "@quarvel/platform/accessibility";
import { Text, type TextProps } from "@quarvel/ui/design-system/text";

type SpokenTextProps = Omit<TextProps, "text" | "children"> & {
  text: string | undefined;
  /** Stood there before the press, too: only its changes are said. */
  isStatus?: boolean;
  /** The field that it is about, which phones say first: in a refused form several may be "Required". */
  fieldName?: string;
};

/** One sentence on what has become of a press, said as soon as it stands there. */
export function SpokenText({ text, isStatus = false, fieldName, ...rest }: SpokenTextProps) {
  const before = usePrevious(text);
  const isNews = text && (!isStatus || (before !== undefined && before !== text));
  useReadAloud(isNews ? [fieldName, text].filter(Boolean).join(", ") : undefined);
  return <Text {...(isStatus ? { "aria-live": "polite" } : spokenWhenShown)} text={text} {...rest} />;
}
