/*
 * Lets each card for a fiber extra appear in one of two looks, which a feature flag picks at
 * render time. `inBothLooks` binds a pair of cards once, as the module loads, and gives a
 * component that takes the card's own props. That component hands props and pair to
 * `FiberAddonsCardWrapper`, which reads the flag and renders one of the two.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import {
  BroadbandAddonsInstallationCard,
  BroadbandAddonsInstallationCardFs,
} from "@quarvel/features/broadband/add-ons";
import type { ComponentType } from "react";
import {
  FiberAddonsExtendersCard,
  FiberAddonsExtendersCardFs,
  FiberAddonsLumaroProCard,
  FiberAddonsLumaroProCardFs,
} from "./offer/wholeHomeWifi";
import { FiberAddonsHomeTechProtectionCard } from "./protection/FiberAddonsHomeTechProtectionCard";
import { FiberAddonsHomeTechProtectionCardFs } from "./protection/FiberAddonsHomeTechProtectionCardFs";
import { FiberAddonsVexlonCard } from "./vexlon/FiberAddonsVexlonCard";
import { FiberAddonsVexlonCardFs } from "./vexlon/FiberAddonsVexlonCardFs";

/**
 * `Record` is a type parameter here and hides TypeScript's built-in type of that name. Both looks
 * must take the same props, since the choice falls only at render.
 */
interface FiberAddonsCardWrapperProps<Record extends object> {
  cardProps: Record;
  legacyCard: ComponentType<Record>;
  zidaruduCard: ComponentType<Record>;
}

/** One card in two looks. */
export function FiberAddonsCardWrapper<Record extends object>(props: FiberAddonsCardWrapperProps<Record>) {
  const { cardProps, legacyCard, zidaruduCard } = props;
  // The two looks are different component types, so a change of the flag while a card is shown
  // mounts the other afresh and drops any local state.
  const Card = useFeatureFlagEnabled("SVC_USE_FIBER_BUYFLOW_FS") ? zidaruduCard : legacyCard;
  return <Card {...cardProps} />;
}

/**
 * Call it at module level, not while rendering: each call makes a new component type, which React
 * would remount. The legacy card comes first; where both take the same props, the compiler doesn't
 * notice a swap.
 */
const inBothLooks = <Record extends object>(
  legacyCard: ComponentType<Record>,
  zidaruduCard: ComponentType<Record>,
) =>
  function FiberAddonsCard(cardProps: Record) {
    return <FiberAddonsCardWrapper {...{ cardProps, legacyCard, zidaruduCard }} />;
  };

export const FiberAddonsLumaroProCardWrapper = inBothLooks(
  FiberAddonsLumaroProCard,
  FiberAddonsLumaroProCardFs,
);
export const FiberAddonsExtendersCardWrapper = inBothLooks(
  FiberAddonsExtendersCard,
  FiberAddonsExtendersCardFs,
);
export const FiberAddonsHomeTechProtectionCardWrapper = inBothLooks(
  FiberAddonsHomeTechProtectionCard,
  FiberAddonsHomeTechProtectionCardFs,
);
export const FiberAddonsVexlonCardWrapper = inBothLooks(FiberAddonsVexlonCard, FiberAddonsVexlonCardFs);
export const FiberAddonsInstallationCardWrapper = inBothLooks(
  BroadbandAddonsInstallationCard,
  BroadbandAddonsInstallationCardFs,
);
