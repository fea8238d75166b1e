import { featureFlagsManager } from "@quarvel/core/flags";
import { getAppDispatch, useAppSelector } from "@quarvel/core/store";
import { selectBoosterChoice, setIsBoosterSelected } from "@quarvel/features/wbb/feed";
import type { ParamsOf } from "@quarvel/frame/navigation/screens";
import { useEffect } from "react";

const BoosterOption = { NONE_SELECTED: -1, BOOSTER: 0, NO_BOOSTER: 1 } as const;
type BoosterOption = (typeof BoosterOption)[keyof typeof BoosterOption];

/** What is chosen before the customer chooses. A flag without a value counts as on. */
export function initialBoostersSelection(): BoosterOption {
  const isOff = (flag: Parameters<typeof featureFlagsManager.getFeatureFlag>[0]) =>
    featureFlagsManager.getFeatureFlag(flag) === false;
  if (isOff("SVC_WBB_BOOSTER_SELECT_DEFAULT")) return BoosterOption.NONE_SELECTED;
  return isOff("SVC_WBB_BOOSTER_SELECT_DEFAULT_ADD_BOOSTER")
    ? BoosterOption.NO_BOOSTER
    : BoosterOption.BOOSTER;
}

const choose = (isWithBooster: boolean) => getAppDispatch()(setIsBoosterSelected(isWithBooster));

/** The choice outlives the page: nobody pays for what they refused before a step back. */
export function useBoosterSelection(params: ParamsOf<"WbbConfiguration">) {
  const choice = useAppSelector(selectBoosterChoice);
  const isChosen = choice !== undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: only where the page opens without a choice
  useEffect(() => {
    const first = initialBoostersSelection();
    if (!isChosen && first !== BoosterOption.NONE_SELECTED) choose(first === BoosterOption.BOOSTER);
  }, []);

  // Each return from the questionnaire brings new parameters, also with the same recommendation.
  useEffect(() => {
    const accepted = params?.userAcceptedRecommendation;
    if (accepted !== undefined) choose(accepted);
  }, [params]);

  return { isChosen, isBoosterSelected: choice, onSelect: choose };
}
