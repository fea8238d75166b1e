import { useReadAloud } from "@quarvel/core/utils/hooks";
import { spokenWhenShown } from "@quarvel/platform/accessibility";
import { Text, type TextProps } from "@quarvel/ui/design-system/text";
import { useNews } from "./Spoken";

type SpokenTextProps = Omit<TextProps, "text" | "children"> & {
  text: string | undefined;
  /** Stood there before the press, too: only its changes are said. */
  isStatus?: boolean;
  /** The field that it is about, which phones say first: in a refused form several may be "Required". */
  fieldName?: string;
};

/** One sentence on what has become of a press, said as soon as it stands there. */
export function SpokenText({ text, isStatus = false, fieldName, ...rest }: SpokenTextProps) {
  const news = useNews(text, isStatus);
  useReadAloud(news && [fieldName, news].filter(Boolean).join(", "));
  return <Text {...(isStatus ? { "aria-live": "polite" } : spokenWhenShown)} text={text} {...rest} />;
}
