import { useAppStateListener } from "@quarvel/core/utils/hooks";
import { getLocationPermissionStatus, type PermissionStatus } from "@quarvel/frame/prompts/permissions";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useState } from "react";

/** Read anew whenever the customer comes back, who may have been to the phone's settings. */
export function useLocationPermissionStatus(): PermissionStatus {
  const [status, setStatus] = useState<PermissionStatus>("unavailable");
  const read = useCallback(
    () => void getLocationPermissionStatus().then(setStatus, () => setStatus("unavailable")),
    [],
  );
  useFocusEffect(read);
  useAppStateListener((state) => state === "active" && read());
  return status;
}
