import { lazy, Suspense } from "react";

const HtmlContent = lazy(() =>
  import("@quarvel/ui/library/html").then((room) => ({ default: room.HtmlContent })),
);

/** A page of HTML that the phone's host shows by itself, outside the app's navigation. */
export const HtmlRoot = () => (
  <Suspense fallback={null}>
    <HtmlContent />
  </Suspense>
);
