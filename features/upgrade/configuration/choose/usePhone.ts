import { useAfterReturn, useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { useAsOffered } from "@quarvel/features/buying/choice";
import type { DeviceUpgradePayload, SelectedDeviceParams } from "@quarvel/features/upgrade/state";
import { getDeviceDetailsWithUpgradeDevice, selectUpgradeDevice } from "@quarvel/features/upgrade/state";
import {
  useSkeletonSelector,
  useSkeletonUtils,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import { createContext, useContext, useMemo } from "react";
import { firstSkuOf, selectChoices } from "./choices";
import { pricesFor } from "./prices";

export interface Upgrade {
  line: SelectedDeviceParams;
  payload: DeviceUpgradePayload;
}

export const UpgradeContext = createContext<Upgrade | undefined>(undefined);

export function useUpgrade(): Upgrade {
  const upgrade = useContext(UpgradeContext);
  if (!upgrade) throw new Error("A part of the upgrade stands outside of its page");
  return upgrade;
}

/** The phone that is looked at, in its chosen color and capacity. */
export function usePhone() {
  const { line, payload } = useUpgrade();
  const productKey = useSkeletonSelector((state) => selectChoices(state).productKey);
  const selectedSku = useSkeletonSelector((state) => selectChoices(state).selectedSku);
  const isWhole = useAppSelector((state) => !!selectUpgradeDevice(state).deviceMap[productKey]);
  const device = payload.content.wireless.devices[productKey]!;
  const prices = useMemo(() => pricesFor(device, line.eligible), [device, line.eligible]);
  return { productKey, device, selectedSku, variant: device.variants?.[selectedSku], prices, isWhole };
}

/** A phone's colors may come only with its details: then it begins with the first of them. */
export function useSkuAsOffered(): void {
  const { payload } = useUpgrade();
  const { productKey, selectedSku, variant, isWhole } = usePhone();
  const choose = useUpdateSkeletonState();
  const isOpen = isWhole && !variant;
  useAsOffered(selectedSku, isOpen ? firstSkuOf(payload, productKey) : selectedSku, (sku = "") =>
    choose({ selectedSku: sku }),
  );
}

/** Prices and stock change while the page stays open. The phone stays on show, and as it was if no answer comes. */
export function useRenewedPhone(): void {
  const { line } = useUpgrade();
  const { productKey, device, isWhole } = usePhone();
  const dispatch = useAppDispatch();
  useAfterReturn(() => {
    if (!isWhole) return;
    const renewal = { line, pkeyId: productKey, existingDevice: device, isRenewal: true };
    void dispatch(getDeviceDetailsWithUpgradeDevice(renewal));
  });
}

/** Shows another phone; what else was chosen stays. So do color and capacity of the one that is shown. */
export function useLookAtPhone() {
  const { line, payload } = useUpgrade();
  const choose = useUpdateSkeletonState();
  const { getSkeletonSelector } = useSkeletonUtils();
  const dispatch = useAppDispatch();
  const deviceMap = useAppSelector((state) => selectUpgradeDevice(state).deviceMap);
  return (productKey: string) => {
    if (getSkeletonSelector(selectChoices).productKey !== productKey)
      choose({ productKey, selectedSku: firstSkuOf(payload, productKey) });
    if (deviceMap[productKey]) return;
    const existingDevice = payload.content.wireless.devices[productKey];
    void dispatch(getDeviceDetailsWithUpgradeDevice({ line, pkeyId: productKey, existingDevice }));
  };
}
