import { usePrevious, useReadAloud } from "@quarvel/core/utils/hooks";
import { spokenWhenShown } from "@quarvel/platform/accessibility";
import { Text, type TextProps } from "@quarvel/ui/design-system/text";

type SpokenTextProps = Omit<TextProps, "text" | "children"> & {
  text: string | undefined;
  /** Stood there before the press, too: only its changes are said. */
  isStatus?: boolean;
};

/** One sentence on what has become of a press, said as soon as it stands there. */
export function SpokenText({ text, isStatus = false, ...rest }: SpokenTextProps) {
  const before = usePrevious(text);
  const isNews = !isStatus || (before !== undefined && before !== text);
  useReadAloud(isNews ? text : undefined);
  return <Text {...(isStatus ? { "aria-live": "polite" } : spokenWhenShown)} text={text} {...rest} />;
}
