/** How texts of the feed write a new paragraph and the service mark: as escapes, letter by letter. */
export const NEW_LINE = "\\n";
export const SUPERSCRIPT_TEXT = "\\u2120";
export const SUPERSCRIPT = "℠";

export const paragraphsOf = (text: string | undefined): string[] => (text ? text.split(NEW_LINE) : []);

/** The same in one text. */
export const handleTextNewLine = <Text extends string | undefined>(text: Text) =>
  text?.replaceAll(NEW_LINE, "\n") as Text;
