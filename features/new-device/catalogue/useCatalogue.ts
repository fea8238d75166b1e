import { isEqual } from "@quarvel/core/utils/pure";
import { useCallback, useEffect, useState } from "react";
import type { DeviceSelectionParams } from "../names";
import { type CatalogueRequest, useGetSelectDeviceCatalogApiMutation } from "../state";

/** The phones for a new line, or for the upgrade that the page was opened for. */
export function useCatalogue(params?: DeviceSelectionParams) {
  const [load, { data, isError }] = useGetSelectDeviceCatalogApiMutation();
  const wanted = requestOf(params);
  const [request, setRequest] = useState(wanted);
  // Each opening brings new parameters, few of them other phones.
  if (!isEqual(request, wanted)) setRequest(wanted);
  const retry = useCallback(() => void load(request), [load, request]);
  useEffect(retry, [retry]);
  return { data, isLoading: !data && !isError, hasError: isError, retry };
}

const requestOf = ({
  upgradeDeviceCatalogParams,
  planGroupId,
}: DeviceSelectionParams = {}): CatalogueRequest =>
  upgradeDeviceCatalogParams
    ? { isUpgrade: true, params: upgradeDeviceCatalogParams }
    : { isUpgrade: false, params: { planGroupId } };
