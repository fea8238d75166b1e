import type { HomeParams } from "@quarvel/features/internet/names";
import { useHomeBan } from "@quarvel/features/internet/page";
import { type RouteProp, useRoute } from "@react-navigation/native";

/** The home that the page was opened for. A link can open it without one: then the card may tell which it shows. */
export function useShownBan(told?: string): string {
  const { params } = useRoute<RouteProp<Record<string, HomeParams>>>();
  return useHomeBan({ accountNumber: params?.accountNumber || told });
}
