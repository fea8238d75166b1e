/*
 * Renders a string with links inside it, giving each marked run the props listed under its name.
 */
import { Text, type TextProps } from "@quarvel/ui/design-system/text";

interface AttributedTextProps extends TextProps {
  /** "[[name]:[words]]" marks a link. */
  children: string;
  annotationProps: Partial<Record<string, TextProps>>;
}

export function AttributedText({ children, annotationProps, ...outer }: AttributedTextProps) {
  // "See [[terms]:[the terms]]." falls into "See ", "terms]:[the terms" and "."; the middle run
  // alone splits again, into name and words.
  const runs = children.split(/\[\[|\]\]/).map((run, position) => {
    const [name = "", words] = run.split("]:[");
    if (words === undefined) return run;
    return <Text key={position} styleName={outer.styleName} {...annotationProps[name]} text={words} />;
  });
  return <Text {...outer} text={runs} />;
}
