import * as Location from "expo-location";
import { Platform } from "react-native";
import {
  type Coordinates,
  type Position,
  type PositionError,
  PositionErrorCode,
  type PositionOptions,
} from "./types";

const TOO_LATE = new Error("The position took too long");

/** Never asks for the permission: without it the answer is an error. */
export function getCurrentPosition(
  onPosition: (position: Position) => void,
  onError: (error: PositionError) => void,
  options: PositionOptions = {},
): void {
  find(options).then(onPosition, async (error: Error) => {
    const { granted } = await Location.getForegroundPermissionsAsync().catch(() => ({ granted: true }));
    const code = granted
      ? PositionErrorCode[error === TOO_LATE ? "TIMEOUT" : "POSITION_UNAVAILABLE"]
      : PositionErrorCode.PERMISSION_DENIED;
    onError({ code, message: error.message });
  });
}

async function find(options: PositionOptions): Promise<Position> {
  const { enableHighAccuracy, timeout, maximumAge, mayAskToSwitchOn } = options;
  const { granted } = await Location.getForegroundPermissionsAsync();
  if (!granted) throw new Error("The position may not be read");
  const known = maximumAge ? await Location.getLastKnownPositionAsync({ maxAge: maximumAge }) : null;
  if (known) return known;
  // Android also asks whoever has location on, but not Google's help with it: after a "no", satellites still answer.
  if (mayAskToSwitchOn) await Location.enableNetworkProviderAsync().catch(() => undefined);

  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, reject) => {
    if (timeout) timer = setTimeout(reject, timeout, TOO_LATE);
  });
  const accuracy = enableHighAccuracy ? Location.Accuracy.High : Location.Accuracy.Balanced;
  return Promise.race([
    Location.getCurrentPositionAsync({ accuracy, mayShowUserSettingsDialog: false }),
    late,
  ]).finally(() => clearTimeout(timer));
}

/** The town around a position: "Austin, TX". */
export async function nameOfPlace({ latitude, longitude }: Coordinates): Promise<string | undefined> {
  const [found] = await Location.reverseGeocodeAsync({ latitude, longitude }).catch(() => []);
  return [found?.city || found?.subregion, found?.region].filter(Boolean).join(", ") || undefined;
}

/** Android looks up addresses only for an app that may read the position. */
export async function mayFindPlaces(): Promise<boolean> {
  return Platform.OS !== "android" || (await Location.getForegroundPermissionsAsync()).granted;
}

/** The places that an address text may mean, best first. */
export async function findPlaces(address: string): Promise<Coordinates[]> {
  return Location.geocodeAsync(address).catch(() => []);
}
