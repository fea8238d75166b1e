import { useConst } from "@quarvel/core/utils/hooks";
import { useCallback, useEffect } from "react";
import type { DeviceSelectionParams } from "../names";
import { type CatalogueRequest, useGetSelectDeviceCatalogApiMutation } from "../state";

/** The phones for a new line, or for the upgrade that the page was opened for. */
export function useCatalogue({ upgradeDeviceCatalogParams, planGroupId }: DeviceSelectionParams = {}) {
  const [load, { data, isError }] = useGetSelectDeviceCatalogApiMutation();
  const request = useConst<CatalogueRequest>(() =>
    upgradeDeviceCatalogParams
      ? { isUpgrade: true, params: upgradeDeviceCatalogParams }
      : { isUpgrade: false, params: { planGroupId } },
  );
  const retry = useCallback(() => void load(request), [load, request]);
  useEffect(retry, [retry]);
  return { data, isLoading: !data && !isError, hasError: isError, retry };
}
