/*
 * Asks the back end for recommendations that suit the phone, its connection and the towers in
 * view, and hands out the cards that may still be shown. A new set of towers starts a request made
 * of device data, the map's situation and the stored activity history. The answer and the
 * dismissed ids are kept apart in state, and the visible cards are worked out from both at each
 * render. Whatever note records goes into the history that the next request sends.
 */
import { appConfig } from "@quarvel/core/config";
import { featureFlagsManager, useFeatureFlagEnabled } from "@quarvel/core/flags";
import { until } from "@quarvel/core/utils/pure";
import { getSpeedTestSdkData } from "@quarvel/features/speed-test/device";
import { getTrialStatus, TrialStatus } from "@quarvel/features/trial/state";
import { connection, isAirplaneMode } from "@quarvel/platform/connection";
import { uniqueId } from "@quarvel/platform/device";
import { useEffect, useEffectEvent, useState } from "react";
import type { MapData, RecommendationActivity, RecommendationRequest, Recommendations } from "../records";
import { useGetRecommendationsMutation } from "../state";
import { getCellularGeneration, getWifiConnectionStrength } from "./connectionStatus";
import {
  addRecommendationHistoryToLocalStorage,
  fetchRecommendationHistoryFromLocalStorage,
} from "./recommendationHistory";

type Situation = Pick<RecommendationRequest, "isSearch" | "isLocationDenied" | "firstCellTower">;

const isTrialOffered = () => featureFlagsManager.getFeatureFlag("SVC_ACCR_TRYQUARVEL_ENABLED");

async function getDeviceDataForRecommendation(situation: Situation): Promise<RecommendationRequest> {
  const [network, id, trial] = await Promise.all([connection(), uniqueId(), getTrialStatus()]);
  // The order of the spreads matters, as a later one overwrites equal keys: the situation wins
  // over the device's data, and the configuration wins over both.
  return {
    isConnected: network.isConnected,
    connectionType: network.type,
    carrier: network.carrier,
    uniqueId: id,
    cellularGeneration: getCellularGeneration(network),
    wifiConnectionStrength: getWifiConnectionStrength(network),
    isAirplaneMode: await isAirplaneMode(),
    isTryQuarvelActivatedBefore: isTrialOffered() && trial === TrialStatus.ACTIVATED,
    ...getSpeedTestSdkData(),
    ...situation,
    // A tester's overrides.
    ...appConfig.networkMapRecommendationsConfig,
    ...appConfig.networkMapForceRecommendationCardsConfig,
  };
}

/** Asked anew for each area's towers. The map does without them when the request fails. */
export function useRecommendations(cellTowers: MapData | undefined, situation: Situation) {
  const isOffered = useFeatureFlagEnabled("SVC_ACCR_FETCH_RECOMMENDATION_NETWORK_MAP");
  const [getRecommendations] = useGetRecommendationsMutation();
  const [answer, setAnswer] = useState<Recommendations>();
  const [dismissed, setDismissed] = useState<string[]>([]);

  // As an effect event it reads the situation of the latest render, yet a change of the situation
  // alone sends no new request. With no towers in networkInfo, firstCellTower is undefined.
  const ask = useEffectEvent(async ({ networkInfo: [firstCellTower] }: MapData) => {
    const [[, deviceData], [, cardsActivityHistory]] = await Promise.all([
      until(getDeviceDataForRecommendation({ ...situation, firstCellTower })),
      until(fetchRecommendationHistoryFromLocalStorage()),
    ]);
    // Spreading an undefined deviceData adds nothing, so the request still goes out with the
    // history alone.
    return (await getRecommendations({ ...deviceData, cardsActivityHistory })).data;
  });
  useEffect(() => {
    if (!isOffered || !cellTowers) return;
    let isLatest = true;
    void ask(cellTowers).then((recommendations) => isLatest && setAnswer(recommendations));
    return () => {
      // A slow answer for the area before must not replace the one for the area now in view. Until
      // the new answer comes, the earlier cards stay.
      isLatest = false;
    };
  }, [isOffered, cellTowers]);

  function note(id: string, action: RecommendationActivity["action"]) {
    // Dismissing hides the card at once, without waiting for storage. A followed card is only
    // recorded and stays in the list.
    if (action === "dismissed") setDismissed((before) => [...before, id]);
    void addRecommendationHistoryToLocalStorage({ id, action, timestamp: Date.now() });
  }

  // A card without a link is left out, since its button would lead nowhere. The title goes with
  // the last card: of two cards, dismissing one keeps it, dismissing both makes it undefined.
  const cards = answer?.cards.filter(({ id, cta }) => cta?.url && !dismissed.includes(id)) ?? [];
  return { cards, title: (cards.length > 0 && answer?.title) || undefined, note };
}

export type ShownRecommendations = ReturnType<typeof useRecommendations>;
