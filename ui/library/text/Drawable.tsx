import { isValidElement, type ReactNode } from "react";
import { TextWithStyle } from "./TextWithStyle";

export type DrawableProps = { content?: unknown };

const isDrawable = (content: unknown): content is ReactNode =>
  Array.isArray(content) ? content.every(isDrawable) : isValidElement(content);

/** Content from the server, whatever it turns out to be: elements as they are, words as a text, nothing else. */
export function Drawable({ content }: DrawableProps) {
  if (typeof content === "string" || typeof content === "number") return <TextWithStyle text={content} />;
  return isDrawable(content) ? content : null;
}
