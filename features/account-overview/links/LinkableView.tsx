/*
 * Wraps a card's content in a touchable that follows the link, then reports the tap, then runs the
 * caller's follow-up. The command creator turns the link into a command, and whatever that command
 * throws ends in the error popup. With no link, click data or follow-up, the content is drawn in a
 * plain view.
 */
import { logger } from "@quarvel/core/logger";
import { getErrorMessage, IS_ANDROID } from "@quarvel/core/utils/pure";
import { AoTemplateCardAnalytics, type TemplateClick } from "@quarvel/features/account-overview/analytics";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { PopupModalContext } from "@quarvel/ui/library/popup";
import { Touchable } from "@quarvel/ui/library/touchable";
import { type ReactNode, useContext } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { DestLinkCommandCreator } from "./DestLinkCommandCreator";
import type { DestLink } from "./destLink";
import { templateView } from "./templateView";

export interface LinkableViewProps {
  card: Pick<CmsCard, "name" | "positionIndex">;
  destLink?: DestLink;
  clickedItemGblClick?: TemplateClick;
  /**
   * This and the analytics object can be passed in, which lets tests watch the reporting.
   */
  destLinkCommandCreator?: DestLinkCommandCreator;
  aoTemplateCardAnalytics?: AoTemplateCardAnalytics;
  postOnPressAction?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Follows a card's link on a tap and reports it; a link that cannot be followed gives the error popup. */
export function LinkableView({
  card,
  destLink,
  clickedItemGblClick,
  destLinkCommandCreator = new DestLinkCommandCreator(),
  aoTemplateCardAnalytics = new AoTemplateCardAnalytics(),
  postOnPressAction,
  style,
  children,
}: LinkableViewProps) {
  const { toggleErrorModal } = useContext(PopupModalContext);
  const rippleColor = useColors("graysBlack20");

  // Reporting and postOnPressAction stand after the catch, so they run for a failed link too. They
  // wait for the command's promise, but a command that returns nothing, as for a whole web
  // address, is not waited for.
  async function follow() {
    try {
      if (destLink) await destLinkCommandCreator.create(card.name, destLink).execute(destLink);
    } catch (error) {
      const line = `failed to execute click on card ${card.name} with error: ${getErrorMessage(error)}`;
      // The line is logged from the popup's button handler, not at the moment of failure.
      toggleErrorModal({ onBtnPress: () => logger.error(line) });
    }
    if (clickedItemGblClick) aoTemplateCardAnalytics.reportLinkClick(clickedItemGblClick, card.positionIndex);
    postOnPressAction?.();
  }

  // As one link it would keep screen readers from the buttons that such a card may hold.
  if (!destLink && !clickedItemGblClick && !postOnPressAction) return <View style={style}>{children}</View>;
  return (
    <Touchable
      accessible
      accessibilityRole="link"
      android_ripple={{ color: rippleColor, foreground: true }}
      withoutFeedback={IS_ANDROID}
      onPress={follow}
      style={style}
      testID={templateView.getTouchableComponentTestId(card.name)}
    >
      {children}
    </Touchable>
  );
}
