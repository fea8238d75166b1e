import { isValidElement } from "react";
import { TextWithStyle } from "./TextWithStyle";

type DrawableProps = { content?: unknown };

/** Content from the server, whatever it turns out to be: elements as they are, words as a text, nothing else. */
export function Drawable({ content }: DrawableProps) {
  if (Array.isArray(content)) {
    return content.map((part, index) => (
      <Drawable key={(isValidElement(part) && part.key) || index} content={part} />
    ));
  }
  if (typeof content === "string" || typeof content === "number") return <TextWithStyle text={content} />;
  return isValidElement(content) ? content : null;
}
