/*
 * Renders markdown by way of HTML; async: false makes marked return a string, not a promise.
 */
import { HtmlMessage } from "@quarvel/features/chat/bubbles";
import { marked } from "marked";
import { useMemo } from "react";

export default function Markdown({ text }: { text: string }) {
  const html = useMemo(() => marked(text, { async: false, breaks: true }), [text]);
  return <HtmlMessage contentOnly responseText={html} />;
}
