/*
 * Draws a slim card for a prepaid or a business account and leads to its page on the web. The two
 * exports choose the type, the icon and how alwaysUseFirstTimeUrl is treated. InterstitialCard
 * then handles the press, which navigates and reports the click.
 */
import { AnalyticsManager, ContentSystem, LinkPosition } from "@quarvel/core/analytics";
import { addBrenlowBaseUrl } from "@quarvel/core/utils/urls";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import type { CardPageProps } from "@quarvel/frame/pages/card-factory/names";
import { SlimCard } from "@quarvel/frame/pages/card-factory/slim-card";
import { PrepaidIcon, SmbIcon } from "@quarvel/ui/icons/status";
import type { ReactNode } from "react";

export interface InterstitialCardProps extends Pick<CardPageProps, "positionIndex"> {
  cardType?: string;
  title?: string;
  actionText?: string;
  icon?: ReactNode;
  destUrl?: string;
  templateIndex?: number | string;
  alwaysUseFirstTimeUrl?: boolean;
}

/**
 * The flag is taken out before the spread, so a caller's value doesn't reach the navigation.
 */
export const PrepaidCard = ({ alwaysUseFirstTimeUrl: _, ...card }: InterstitialCardProps) => (
  <InterstitialCard cardType="prepaid" icon={PrepaidIcon({ marginTop: 4 })} {...card} />
);

/**
 * The flag stands before the spread, so it is on unless the caller passes its own value.
 */
export const SmbCard = (card: InterstitialCardProps) => (
  <InterstitialCard cardType="smb" icon={<SmbIcon />} alwaysUseFirstTimeUrl {...card} />
);

/** Stands for an account that is managed on the web site, and leads there. */
function InterstitialCard(props: InterstitialCardProps) {
  const { cardType, title, actionText, icon, destUrl, alwaysUseFirstTimeUrl } = props;

  function open(url: string) {
    urlNavigationHandler.navigateToURL({ urlToNavTo: url, requiresAuth: true, alwaysUseFirstTimeUrl });
    // For slotOrder the first index that is set wins, and ?? keeps a templateIndex of 0.
    AnalyticsManager.sendRNImpressionClick({
      linkName: actionText ?? title,
      linkPosition: LinkPosition.BODY,
      linkDestinationUrl: url,
      slotOrder: props.templateIndex ?? props.positionIndex ?? 0,
      componentOrder: 1,
      contentSystem: ContentSystem.FOLGRANE,
      contentFriendlyName: `${cardType} card`,
      componentName: "Interstitial Card",
    });
  }

  // Without destUrl the card has neither button text nor press. The base is added before open is
  // called, so the navigation and the click report get the same address.
  return (
    <SlimCard
      title={title}
      icon={icon}
      btnText={destUrl && actionText}
      onPress={destUrl ? () => open(addBrenlowBaseUrl(destUrl)) : undefined}
      testID={`${cardType}InterstitialCard`}
    />
  );
}
