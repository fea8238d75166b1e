/*
 * Chooses the picture and label of the recenter button from two obstacles, a denied permission and
 * a lost connection; the denial wins when both hold.
 */
import { MapControl } from "@quarvel/features/map";
import {
  CustomRecenterLocationDenied,
  CustomRecenterLocationOffline,
  CustomRecenterLocationPermitted,
} from "@quarvel/ui/icons/custom";
import { useConnection } from "../status/useConnection";
import { text } from "../texts";

interface RecenterControlProps {
  isDenied: boolean;
  onPress(): void;
}

/** Leads back to the customer's own place; its look tells whether that can be found. */
export function RecenterControl({ isDenied, onPress }: RecenterControlProps) {
  // Compared with false, so a connection that is not known yet does not pass for offline.
  const isOffline = useConnection()?.isConnected === false;
  const allowed = isOffline ? CustomRecenterLocationOffline : CustomRecenterLocationPermitted;
  // False when nothing is in the way; the filter below drops it, and the label ends without a
  // comma.
  const obstacle = isDenied
    ? text("networkMap.notices.denied")
    : isOffline && text("networkMap.status.noConnection");
  return (
    <MapControl
      icon={isDenied ? CustomRecenterLocationDenied : allowed}
      isWholePicture
      label={[text("networkMap.recenter"), obstacle].filter(Boolean).join(", ")}
      onPress={onPress}
    />
  );
}
