import { refusalKind, refusalOf } from "@quarvel/core/network";
import { failureWords, refusalLine } from "@quarvel/frame/failure-words";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { translate } from "./texts";

// Few pages are ever refused: what is said then is loaded on use.

/** Stands beneath the title of a page that may not be seen. */
export function PageReason({ error }: { error: unknown }) {
  const color = useColors("textBodySubtle");
  const reason = refusalLine(error);
  return (
    reason && <Text styleName="bodyBaseRegular" text={reason} customStyle={{ textAlign: "center", color }} />
  );
}

export function sayWhyPageClosed(error: unknown): void {
  // Of a page that never opened nobody has seen anything that could have changed since.
  const reason = refusalKind(error) === "hasChanged" ? refusalOf(error) : failureWords("refused", error);
  showToast({ iconType: ToastIconType.ERROR, title: translate("skeletonPage.notLoaded"), ...reason });
}
