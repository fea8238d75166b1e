/*
 * Turns the entry card's record into a service card. The two protection flags choose the look of
 * the description, which is spread into the card's properties, and a press goes through one
 * handler that reports the click before it opens the dashboard.
 */
import { openSecurityDashboard } from "@quarvel/features/security/summary";
import { cardFactory } from "@quarvel/frame/pages/card-factory/factory";
import { sendClickImpression } from "@quarvel/frame/pages/card-factory/links";
import { CardNames, type CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { useFontScale } from "@quarvel/platform/appearance";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { useMemo } from "react";
import type { EntrypointDetails } from "./cardData";
import { descriptionLookOf, useDescriptionStyles } from "./descriptionLook";

type EntrypointCard = CmsCard & { cardDetails?: EntrypointDetails };

/** Sums up how the customer's phones are protected, and opens the dashboard. */
export default function MsdbEntrypointCard(card: EntrypointCard) {
  const { title, subtitle, description = "", cardDetails = {}, analytics, positionIndex = 0 } = card;
  // A record without details counts as neither protected nor locked, so the card falls back to the
  // warning look.
  const { isFullyProtected = false, isLocked = false } = cardDetails;
  const styles = useDescriptionStyles();
  const fontScale = useFontScale();
  const look = useMemo(
    () => descriptionLookOf(isFullyProtected, isLocked, styles, fontScale),
    [isFullyProtected, isLocked, styles, fontScale],
  );

  function open() {
    // The click is reported only when the record brings analytics, while the dashboard opens
    // either way.
    if (analytics?.linkClick) sendClickImpression(analytics.linkClick, positionIndex);
    openSecurityDashboard(positionIndex);
  }

  return cardFactory.generateServiceCard({
    name: CardNames.MSDB_ENTRYPOINT_CARD,
    title,
    subtitle,
    description,
    ...look,
    icon: <MyQuarvelPictograms.GeneralSecurity size={48} />,
    destLink: "",
    onPress: open,
  });
}
