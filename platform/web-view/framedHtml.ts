/** What the frame of an HTML text and the app say to each other. */
export type FrameMessage = { quarvelMessage: string } | { quarvelLink: string };

/**
 * Gives an HTML text the two things that a phone's web view gives every page: a way to send messages, and
 * links that ask before they open. The frame is shut off from the app, so both go by messages.
 */
export function framedHtml(html: string, { baseUrl, after = "" }: HtmlExtras): string {
  const start = `<script>
window.ReactNativeWebView = { postMessage: (text) => parent.postMessage({ quarvelMessage: String(text) }, "*") };
addEventListener("message", ({ source, data }) => {
  if (source === parent && data && typeof data.quarvelScript === "string") {
    document.head.append(Object.assign(document.createElement("script"), { textContent: data.quarvelScript }));
  }
});
addEventListener("click", (event) => {
  const link = event.target.closest && event.target.closest("a[href]");
  if (!link || event.defaultPrevented || link.getAttribute("href").startsWith("#")) return;
  event.preventDefault();
  parent.postMessage({ quarvelLink: link.href }, "*");
});
</script>`;
  const end = after && `<script>addEventListener("load", () => {\n${after}\n});</script>`;
  const base = baseUrl ? `<base href="${baseUrl.replaceAll('"', "&quot;")}">` : "";
  // Ahead of the page's own scripts, and behind the doctype that decides how the page is laid out.
  const doctype = /^\s*<!doctype[^>]*>/i.exec(html)?.[0] ?? "<!doctype html>";
  return `${doctype}${base}${start}${html.replace(/^\s*<!doctype[^>]*>/i, "")}${end}`;
}

interface HtmlExtras {
  baseUrl?: string;
  after?: string;
}
