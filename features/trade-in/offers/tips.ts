/** The first "[[index]]" of the template becomes the tip's number. */
export const getAccessibilityLabel = (template: string | undefined, index: number): string =>
  template?.replace("[[index]]", String(index)) ?? String(index);

/** The server escapes blank lines twice: they come as a backslash and a letter. */
export const formatTipText = (text: string | undefined): string | undefined =>
  text ? text.replaceAll("\\n\\n", "\n").replaceAll("\\", "") : undefined;
