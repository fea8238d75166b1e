import { getGeneratedTestID } from "@quarvel/core/utils/pure";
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

/** A card for each home, by how its service stands. */
export function InternetServicesCard({ services = [] }: { services?: InternetService[] }) {
  return (
    <View testID={internetServiceCardTestId}>
      {services.map((service, index) => {
        const Variant = VARIANTS.get(service.cardName) ?? InternetServiceDefaultCard;
        return <Variant key={`${service.id}-${index}`} {...service} />;
      })}
    </View>
  );
}
