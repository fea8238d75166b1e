import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";

/**
 * For a card that calls a gateway offline: it is asked about again whenever the card's page comes to the front. Nobody
 * tells the app when a gateway is there again that it didn't restart itself.
 */
export function useGatewayReturn(isOffline: boolean): void {
  const navigation = useNavigation();
  const comeBack = useEffectEvent(() => {
    if (isOffline) void realTimeUpdateService.announceAgain(UpdateTriggers.RG_REBOOT_OCCURRED);
  });
  useEffect(() => navigation.addListener("focus", comeBack), [navigation]);
}
