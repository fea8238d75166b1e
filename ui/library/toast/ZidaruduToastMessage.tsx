import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { Message, TOAST_TYPES, type ToastType } from "@quarvel/ui/design-system/message";
import { RetryPositions, ToastIconType, type ToastRecord } from "@quarvel/ui/library/toast-model";
import { useToastMessageLogic } from "./useToastMessageLogic";

const isToastType = (kind: string): kind is ToastType => (TOAST_TYPES as string[]).includes(kind);

/** The design system's toast for a kind; kinds that it does not know are warnings. */
export const getToastv2IconType = (iconType?: ToastIconType | ToastType): ToastType =>
  iconType && isToastType(iconType) ? iconType : ToastIconType.WARNING;

/** Whoever shows the toast also takes it away. */
const UNTIL_REMOVED = Number.POSITIVE_INFINITY;

const LINK_BELOW: Partial<Record<RetryPositions, boolean>> = {
  [RetryPositions.BOTTOM]: true,
  [RetryPositions.RIGHT]: false,
};

/** A toast in the design system's look: a short notice where one line is enough, else a snackbar. */
export function ZidaruduToastMessage(toast: ToastRecord) {
  const { isToastV2 } = useToastMessageLogic(toast, useFeatureFlagEnabled("SVC_ZIDARUDU_TOAST"));
  const { title, text, icon, actionPosition } = toast;
  const type = icon ? "custom" : getToastv2IconType(toast.iconType);
  // A success is told by its title alone. After a failure the second line says what to do.
  const hasAdvice = type !== "success" && !!title && !!text;
  if (isToastV2 && !icon && !hasAdvice) {
    return (
      <Message variation="toast" type={type} textMessage={title || text} displayTimeMs={UNTIL_REMOVED} />
    );
  }
  return (
    <Message
      variation="snackbar"
      type={type}
      title={title}
      textMessage={text}
      customIcon={icon}
      showIcon={toast.showIcon}
      linkText={toast.actionButtonLabel || toast.linkText}
      onLinkPress={toast.action ?? toast.onLinkPress}
      linkTextBottomPosition={(actionPosition && LINK_BELOW[actionPosition]) ?? toast.linkTextBottomPosition}
      showChevron={toast.showChevron}
      showLinkUnderline={toast.showLinkUnderline}
      showCloseButton={toast.showCloseButton}
      onClose={toast.onClose}
      handleCloseInfoBlock={toast.handleCloseInfoBlock}
      displayTimeMs={UNTIL_REMOVED}
    />
  );
}
