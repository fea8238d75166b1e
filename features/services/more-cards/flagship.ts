import { AnalyticsManager, type ImpressionClick } from "@quarvel/core/analytics";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";

/** A card that presents one service and leads to it. */
export interface FlagshipData {
  title?: string;
  subtitle?: string;
  btnText?: string;
  imageUrl?: string;
  destLink?: string;
  analytics?: { linkClick?: ImpressionClick };
}

export function openFlagship({ destLink, analytics }: FlagshipData) {
  if (analytics?.linkClick) AnalyticsManager.sendRNImpressionClick(analytics.linkClick);
  urlNavigationHandler.navigateToURI({ url: destLink, alwaysUseFirstTimeUrl: true });
}

export const useFlagshipStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", gap: Space.md },
  words: { gap: Space._2Xs },
  beside: { flex: 1 },
  brand: { color: colors.textLink },
  title: { color: colors.textHeading },
  subtitle: { color: colors.textBodySubtle },
}));
