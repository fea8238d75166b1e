import { lazy, Suspense } from "react";
import type { RenderedHtmlProps } from "./RenderedHtml";

const RenderedHtml = lazy(() => import("./RenderedHtml"));

/** HTML in native texts; nothing until there is some. */
export function HtmlView(props: RenderedHtmlProps) {
  if (!props.html.trim()) return null;
  return (
    <Suspense fallback={null}>
      <RenderedHtml {...props} />
    </Suspense>
  );
}
