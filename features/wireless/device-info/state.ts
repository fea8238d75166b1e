/*
 * Keeps the data of the device details page in a slice of the shared store and reads them back
 * through a hook. Loading the module registers the reducer, so importing the action is enough to
 * run that registration. openDeviceDetailsInfo dispatches the data, and useDeviceDetailsInfo hands
 * them to components, with labels that fall back to the app's own texts.
 */
import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import { reducerManager, useAppSelector } from "@quarvel/core/store";
import type { Prop65Warning } from "@quarvel/ui/library/device";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { SpecificationSection } from "./specifications";
import { text } from "./texts";
import type { en } from "./texts.en";

type LabelKey = keyof typeof en.deviceDetailsInfo;

export interface KeyFeature {
  title: string;
  info: string;
  iconUrl?: string;
}

/** The catalogue writes it either way. */
export type BoxItem = string | { subtitle: string };

export interface DeviceDetailsInfoData {
  content: {
    name?: string;
    /** HTML. */
    overviewDescription?: string;
    keyFeatures?: KeyFeature[];
    specifications?: SpecificationSection[];
    inTheBox?: BoxItem[];
    prop65Warning?: Prop65Warning;
    compatibleSimTypes?: string[];
  };
  /** The app has a text of its own behind each. */
  labels?: Partial<Record<LabelKey, string>>;
  currentVariant?: { sku?: string; upc?: string };
  analytics?: { aalNativePdpPageLoadAnalytics?: PageLoad; closeDeviceDetailsModalLinkClick?: LinkClick };
}

const initialState: DeviceDetailsInfoData = { content: {} };

const slice = createSlice({
  name: "deviceDetailsInfoData",
  initialState,
  reducers: {
    // Replaces the whole state, so nothing of the device shown before remains.
    setDeviceDetailsInfoData: (_, { payload }: PayloadAction<DeviceDetailsInfoData>) => payload,
  },
});

reducerManager.registerReducer("deviceDetailsInfoReducer", slice.reducer);

export const { setDeviceDetailsInfoData } = slice.actions;

/**
 * Falls back to the one initialState object, so that the result keeps its identity between calls.
 */
const selectDeviceDetailsInfo = (store: { deviceDetailsInfoReducer?: DeviceDetailsInfoData }) =>
  store.deviceDetailsInfoReducer ?? initialState;

export function useDeviceDetailsInfo() {
  const { content = {}, labels, currentVariant, analytics } = useAppSelector(selectDeviceDetailsInfo);
  // An empty label counts as missing too, because of || in place of ??.
  const label = (key: LabelKey) => labels?.[key] || text(`deviceDetailsInfo.${key}`);
  return { content, label, currentVariant, analytics };
}
