/** Editors write small print as markup or as plain lines; the lines keep their breaks. */
export const formatHtml = (html: string): string =>
  `<div>${/<(?:p|br|ul|ol|div)\b/i.test(html) ? html : html.trim().replace(/\r?\n/g, "<br>")}</div>`;
