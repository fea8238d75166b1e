import { useAppSelector } from "@quarvel/core/store";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { selectIsGatewayRebooting, useGatewayReturn } from "@quarvel/features/home-network/restart";
import { text } from "@quarvel/features/services/texts";
import { lazyComponent } from "@quarvel/frame/register";
import type { ComponentType } from "react";
import { View } from "react-native";
import { InternetServiceDefaultCard } from "./InternetServiceDefaultCard";
import { InternetServiceInternetBackupCard } from "./InternetServiceInternetBackupCard";
import { InternetServiceOutageCard } from "./InternetServiceOutageCard";
import { InternetServiceSpeedCard } from "./InternetServiceSpeedCard";
import type { InternetService, InternetServiceCardName } from "./internetService";

// It brings the payment pages' code along.
const InternetServiceSuspendedCard = lazyComponent(() => import("./InternetServiceSuspendedCard"));

const VARIANTS = new Map<InternetServiceCardName | undefined, ComponentType<InternetService>>([
  ["SUSPENDED_CARD", InternetServiceSuspendedCard],
  ["SPEED_TEST_SERVICE_CARD", InternetServiceSpeedCard],
  ["INTERNET_BACKUP_CARD", InternetServiceInternetBackupCard],
  ["OUTAGE_DETAILS_CARD", InternetServiceOutageCard],
]);

const internetServiceCardTestId = getGeneratedTestID("InternetServicesCard", "InternetServicesCard");

/** What a gateway that is there says of itself, or one that is not: wrong for as long as it restarts. */
const OF_GATEWAY: (InternetServiceCardName | undefined)[] = ["SPEED_TEST_SERVICE_CARD", "OFFLINE_CARD"];

function InternetServiceCard(service: InternetService) {
  const { id = "", serviceType, fiberHub, action, cardName } = service;
  const isRestarting = useAppSelector(selectIsGatewayRebooting(id)) && OF_GATEWAY.includes(cardName);
  const Variant = VARIANTS.get(cardName) ?? InternetServiceDefaultCard;
  if (!isRestarting) return <Variant {...service} />;
  return (
    <InternetServiceDefaultCard
      {...{ id, serviceType, fiberHub, action }}
      badgeInfo={text("internetService.restartingBadge")}
      badgeVariant="badgeSecondaryNeutral"
      content={text("internetService.restarting")}
    />
  );
}

/** A card for each home, by how its service stands. */
export function InternetServicesCard({ services = [] }: { services?: InternetService[] }) {
  useGatewayReturn(services.some(({ cardName }) => cardName === "OFFLINE_CARD"));
  return (
    <View testID={internetServiceCardTestId}>
      {services.map((service, index) => (
        <InternetServiceCard key={`${service.id}-${index}`} {...service} />
      ))}
    </View>
  );
}
