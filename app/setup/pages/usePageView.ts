import type { PageModel } from "@quarvel/core/analytics";
import { useEffect, useRef } from "react";
import { sendPageViewAnalytics } from "./setupAnalytics";

/** Reports the page once, however often it draws. */
export function usePageView(model: () => PageModel) {
  const first = useRef(model);
  useEffect(() => sendPageViewAnalytics(first.current()), []);
}
