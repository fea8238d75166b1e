/*
 * Chooses between two looks for the same progress and passes the remaining props on unchanged.
 * Both looks take the same props, so an owner can switch the variation without touching anything
 * else.
 */
import { pickVariation } from "@quarvel/ui/design-system/variations";
import { Continuous } from "./Continuous";
import type { ProgressStepperProps } from "./ProgressStepperContainer";
import { Segmented } from "./Segmented";

export const ProgressStepperVariant = { SEGMENTED: "segmented", CONTINUOUS: "continuous" } as const;

/**
 * The keys are the names owners pass as the variation, and the exported list of variants is read
 * from them.
 */
const variationsMap = { segmented: Segmented, continuous: Continuous };

type Variation = keyof typeof variationsMap;

export const PROGRESS_STEPPER_VARIANTS = Object.keys(variationsMap) as Variation[];

/** How far a customer has come in a flow of several steps. */
export function ProgressStepper({ variation, ...props }: ProgressStepperProps & { variation?: Variation }) {
  const Stepper = pickVariation(variationsMap, variation, "segmented");
  return <Stepper {...props} />;
}
