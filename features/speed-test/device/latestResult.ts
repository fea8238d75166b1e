/*
 * Offers the latest result from two sources. The store's side picks the quick or the full result
 * by the type of the last run, and serves both the hook and the plain getter; the other side asks
 * the engine module directly and parses its text anew on each call.
 */
import { getAppSelector, type RootState, useAppSelector } from "@quarvel/core/store";
import { SpeedTestRunTypes } from "@quarvel/features/speed-test/names";
import {
  selectFullSpeedTestData,
  selectLastRunSpeedTestType,
  selectQuickSpeedTestData,
} from "@quarvel/features/speed-test/state";
import { createSelector } from "@reduxjs/toolkit";
import { DeviceSpeedTestModule } from "./DeviceSpeedTestModule";
import { extractOoklaData, parseEngineResult, summarize } from "./engineResults";

const selectWasQuick = (state: RootState) => selectLastRunSpeedTestType(state) === SpeedTestRunTypes.QUICK;

/**
 * Memoized because extractOoklaData builds a new object each time, which useAppSelector would
 * otherwise take for a change.
 */
const selectExtracted = createSelector(
  selectWasQuick,
  selectQuickSpeedTestData,
  selectFullSpeedTestData,
  (wasQuick, quick, full) => extractOoklaData(wasQuick ? quick : full),
);

export const useShouldShowQST = () => useAppSelector(selectWasQuick);
export const useExtractedOoklaData = () => useAppSelector(selectExtracted);
export const getDeviceExtractedOoklaData = () => getAppSelector(selectExtracted);

/** The engine's latest result in short, whether or not anybody has stored it. */
export function getSpeedTestSdkData() {
  const text = DeviceSpeedTestModule.currentSpeedTestConfig();
  // Empty text is not parsed, as that would log an error.
  const result = text ? parseEngineResult(text) : undefined;
  return result && { ...summarize(result), isQuickSpeedTest: DeviceSpeedTestModule.isQuickSpeedTest };
}
