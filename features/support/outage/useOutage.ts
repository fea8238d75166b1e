import { useAfterReturn } from "@quarvel/core/store";
import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback, useRef, useState } from "react";
import type { OutageDetails } from "./outage";
import { getOutageDetails } from "./outageService";
import { useTieredOutageDetailsErrors } from "./useTieredOutageDetailsErrors";

interface Outage {
  isApiLoading: boolean;
  ban?: string;
  details?: OutageDetails;
}

/**
 * Asks whenever the screen comes to the front, and with it the app: an outage ends, a visit is moved. What is shown stays
 * meanwhile.
 */
export function useOutage(ban: string, ctn?: string) {
  const [outage, setOutage] = useState<Outage>({ isApiLoading: true });
  const latestLoad = useRef(0);

  const { runWithTieredErrors: load } = useTieredOutageDetailsErrors(async () => {
    const thisLoad = ++latestLoad.current;
    setOutage((shown) => ({ ...shown, isApiLoading: true }));
    const [error, details] = await getOutageDetails(ban, ctn);
    if (thisLoad !== latestLoad.current) return;
    setOutage((shown) => (error ? { ...shown, isApiLoading: false } : { ban, details, isApiLoading: false }));
    if (error) throw error;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another home is another outage
  useFocusEffect(useCallback(() => void load(), [load, ban]));
  const navigation = useNavigation();
  useAfterReturn(() => navigation.isFocused() && void load());

  const details = outage.ban === ban ? outage.details : undefined;
  return { data: details, isLoading: outage.isApiLoading, hasError: !details, retry: load };
}
