import { WebView, type WebViewProps } from "@quarvel/platform/web-view";
import { withOwnContent } from "./withOwnContent";

interface ForeignHtmlProps extends Omit<WebViewProps, "source" | "isUntrusted" | "injectedJavaScript"> {
  /** A whole page. */
  html: string;
  baseUrl?: string;
}

/** What others wrote, such as terms or an e-mail, in a web view: no scripts run, and it loads from the carrier alone. */
export const ForeignHtml = ({ html, baseUrl, ...view }: ForeignHtmlProps) => (
  <WebView {...view} isUntrusted source={{ html: withOwnContent(html), baseUrl }} />
);
