/*
 * Fits the plans to the ring picker: each plan becomes a station with a label and a spoken text,
 * and the chosen plan's speed and price fill the centre. No choice is kept here. The station comes
 * in as a prop, a pick goes out through selectStation, and the new station returns with the next
 * render.
 */
import {
  FiberPdpRingPickerCenterContent,
  fiberPdpRingPickerSliderProgressGradient,
  fiberPdpRingPickerThumbBorderWidth,
  paletteToStops,
  type RingLook,
  RingPicker,
} from "@quarvel/features/fiber/ring";
import { Gradient, useColors } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import type { FiberPlan, PlanSelectionLabels } from "../records";

interface PlanRingProps {
  plans: FiberPlan[];
  plan: FiberPlan;
  /** Of the plan, from 1. */
  station: number;
  /**
   * A call with isFinal false still changes the plan but sends no click report.
   */
  selectStation: (station: number, isFinal: boolean) => void;
  labels: PlanSelectionLabels;
  isClassic?: boolean;
}

/**
 * The empty place skips the second colour of the palette, so these are the first and the third.
 */
const [BLUE, , MINT] = Gradient.blueToLimeGradient.colors;
/**
 * Blue stands at both 0 and 0.45, so the first 45 percent stay plain blue and the change to mint
 * fills the other 55.
 */
const blueToMint = paletteToStops({ colors: [BLUE, BLUE, MINT], locations: [0, 0.45, 1] });

function useRingLook(isClassic: boolean): RingLook {
  const { grays300, uiContainersFullWidth, uiButtonsPrimaryBg } = useColors();
  // A drag can cause many renders; the memo hands the ring the same look through all of them until
  // a colour or isClassic changes.
  return useMemo(
    () =>
      isClassic
        ? {
            sliderTrackColor: grays300,
            sliderProgressGradient: fiberPdpRingPickerSliderProgressGradient,
            // From the lower left to the upper right.
            gradientConfig: { start: { x: 0, y: 1 }, end: { x: 1, y: 0 } },
            thumbColor: uiContainersFullWidth,
            thumbBorderColor: uiButtonsPrimaryBg,
            thumbBorderWidth: fiberPdpRingPickerThumbBorderWidth,
          }
        : {
            sliderTrackColor: grays300,
            sliderProgressGradient: blueToMint,
            thumbBorderColor: uiContainersFullWidth,
            thumbBorderWidth: 2 * fiberPdpRingPickerThumbBorderWidth,
          },
    [isClassic, grays300, uiContainersFullWidth, uiButtonsPrimaryBg],
  );
}

/** All plans of the address on a ring, the chosen one's speed and price inside it. */
export function PlanRing(props: PlanRingProps) {
  const { plans, plan, station, selectStation, labels, isClassic = false } = props;
  // The memo depends on plans alone, so choosing another plan keeps the same array. A plan with
  // speed 500 and no accessibilityLabel is read as "500"; with neither, its label is read.
  const stations = useMemo(
    () =>
      plans.map(({ stationLabel: label = "", speed, accessibilityLabel }) => ({
        label,
        // The speed may come as a number, and Android takes texts alone here.
        accessibilityLabel: String(accessibilityLabel || speed || label),
      })),
    [plans],
  );
  // Stations count from 1 and plan indexes from 0, so station 2 is index 1. A price of 0 becomes
  // "0", and undefined alone is passed on as missing.
  return (
    <RingPicker
      stations={stations}
      selected={station}
      onSelect={selectStation}
      accessibilityLabel={labels.isPlanSelectedLabel ?? ""}
      look={useRingLook(isClassic)}
      stationColor={useColors("uiButtonsPrimaryBg")}
    >
      <FiberPdpRingPickerCenterContent
        planIndex={station - 1}
        speedTitleLabel={labels.planRingSpeedLabel}
        speedLabel={plan.speed}
        originalPriceLabel={plan.originalPrice}
        priceLabel={plan.price === undefined ? undefined : String(plan.price)}
        billingRecurrenceLabel={plan.billingRecurrence}
        footerPriceLabel={labels.planRingFooterPriceLabel}
      />
    </RingPicker>
  );
}
