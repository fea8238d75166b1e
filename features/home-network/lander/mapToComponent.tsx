/*
 * Turns one card from the server into the element that draws it. `isWithheld` is asked first, then
 * the card's name picks the component and narrows the type of its data. Some cards must also pass
 * `isSupportFeatureSupported`. Lists go through `entriesOf`, so the carousels receive arrays
 * without gaps.
 */
import {
  AssociatedPlanCard,
  GenericCardCarousel,
  isSupportFeatureSupported,
} from "@quarvel/features/home-network/cards";
import { SupportFooterCard, WifiEquipmentCard } from "@quarvel/features/home-network/support-cards";
import { NetworkUsageCard, NetworkUsagePreviewCard, UsageMeter } from "@quarvel/features/home-network/usage";
import { SpeedTestCard } from "@quarvel/features/speed-test/entry-card";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ReactElement } from "react";
import { GenericHelpLinksLayout } from "./cards/GenericHelpLinksLayout";
import { ISLGatewayCard } from "./cards/ISLGatewayCard";
import { MigrationEligibilityCarousel } from "./cards/MigrationEligibilityCarousel";
import { MultibanServiceCheckup } from "./cards/MultibanServiceCheckup";
import { entriesOf, isWithheld, type LanderCard, type Switches } from "./lander";

/**
 * Handed to the speed test card, which takes its outer margins from here.
 */
const CARD_PLACE = { marginHorizontal: Space.lg, marginTop: Space.none, marginBottom: Space.md };

interface Situation extends Switches {
  ban: string;
  ctn: string;
  /** The card is in the part of the page that is on screen. */
  isViewable: boolean;
}

/** Nothing for a card that is withheld, or that the app does not know. */
export function mapToComponent(card: LanderCard, situation: Situation): ReactElement | null {
  const { ban, ctn, isViewable, isPreinstall, useUsagePreviewCard } = situation;
  // Comes before the switch, so the branches below need not look at suspension or an offline
  // gateway themselves.
  if (isWithheld(card.name, situation)) return null;

  switch (card.name) {
    case "INTERNET_GATEWAY_CARD":
      // `isPreinstall` follows the spread, so a field of that name in the data cannot override it.
      // Spreading null or missing data adds no props.
      return <ISLGatewayCard {...card.data} isPreinstall={isPreinstall} />;
    case "ASSOCIATED_PLAN_CARD":
      return <AssociatedPlanCard {...card.data} />;
    case "WIFI_EQUIPMENT_CARD":
      return <WifiEquipmentCard {...card.data} />;
    case "CONTROL_CENTER_CARD":
      // Items that are null reach the carousel as an empty array.
      return <GenericCardCarousel cards={entriesOf(card.data?.items)} title={card.data?.eyebrow} ban={ban} />;
    case "SPEED_TEST_CARD":
      return (
        <SpeedTestCard
          heading={card.heading ?? ""}
          isViewable={isViewable}
          ban={ban}
          customStyle={CARD_PLACE}
        />
      );
    case "SUPPORT_TOOLS_CARD":
      return isSupportFeatureSupported(card.name) ? (
        <GenericHelpLinksLayout content={card.data} ban={ban} />
      ) : null;
    case "SUPPORT_FOOTER_CARD":
      return isSupportFeatureSupported(card.name) ? <SupportFooterCard {...card.data} /> : null;
    case "INTERNET_FOR_YOU":
      return <MigrationEligibilityCarousel cards={entriesOf(card.data?.cards)} ban={ban} />;
    case "SERVICE_CHECKUP_CARD":
      return <MultibanServiceCheckup ban={ban} ctn={ctn} />;
    case "NETWORK_DATA_USAGE_CARD":
      if (!isSupportFeatureSupported(card.name)) return null;
      // The preview replaces the classic usage card; in that case `showUsageMeter` is false too,
      // so the meter does not appear beside it.
      if (useUsagePreviewCard) return <NetworkUsagePreviewCard isDeviceSpecific={false} online ban={ban} />;
      return <NetworkUsageCard ban={ban} />;
    case "USAGE_METER_CARD":
      return <UsageMeter isStandaloneCard ban={ban} />;
    // By the types no name is left here, but the server can send one that this app does not list,
    // such as "HOLOGRAM_CARD" in the tests.
    default:
      return null;
  }
}
