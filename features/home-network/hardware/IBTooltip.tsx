/*
 * Renders a card with a title, a text and a link into the Domivo app while the backup data is
 * marked active, and nothing otherwise.
 */
import { deepLinkDomivoNavigation } from "@quarvel/features/account-overview/links";
import { CommonCardContainer } from "@quarvel/features/home-network/cards";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ContextualMessage, ContextualMessageVariant } from "@quarvel/ui/library/contextual-message";
import { View } from "react-native";
import { IBTooltipTestIds } from "./testIds";

/**
 * Each field is optional, and `active` alone decides whether the card appears; an active record
 * without texts still renders it.
 */
export interface InternetBackupData {
  active?: boolean;
  title?: string;
  description?: string;
  ctaLabel?: string;
  /** Into the Domivo app. */
  nativeDeepLink?: string;
}

/** Tells that a phone carries the home's internet. */
export function IBTooltip({ internetBackupData }: { internetBackupData?: InternetBackupData }) {
  // Missing data and a missing flag hide the card alike, even when the texts are filled in.
  if (!internetBackupData?.active) return null;
  // The link has no default, so deepLinkDomivoNavigation may be called with undefined.
  const { title = "", description = "", ctaLabel = "", nativeDeepLink } = internetBackupData;
  return (
    <View testID={IBTooltipTestIds.container}>
      <CommonCardContainer>
        <ContextualMessage
          variant={ContextualMessageVariant.CMSG_HEADER_LINK}
          icon={<MyQuarvelIcons.WirelessNetwork size={IconSize._MD} colorKey="iconLink" />}
          title={title}
          text={description}
          linkText={ctaLabel}
          handleLinkClick={() => deepLinkDomivoNavigation(nativeDeepLink)}
        />
      </CommonCardContainer>
    </View>
  );
}
