import type { RefObject } from "react";
import type { View } from "react-native";

/** Tells whether a view is on the screen, at first when it appears there and then at each change. */
export function watchView(view: RefObject<View | null>, onChange: (isInView: boolean) => void): () => void {
  let wasInView = false;
  const observer = new IntersectionObserver((entries) => {
    const isInView = Boolean(entries.at(-1)?.isIntersecting);
    if (isInView === wasInView) return;
    wasInView = isInView;
    onChange(isInView);
  });
  if (view.current) observer.observe(view.current as unknown as Element);
  return () => observer.disconnect();
}
