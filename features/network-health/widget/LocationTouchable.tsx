/*
 * Shows the name of the phone's place, or a button that asks for the permission to find it.
 * LocationTouchable chooses between the two, or nothing, from the account, isLocationsEnabled and
 * mayAsk; Place then reads the position, looks up its name and leads to the map when pressed.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import { Location } from "@quarvel/features/speed-test/tiles";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { requestLocationPermissionIfNeeded } from "@quarvel/frame/prompts/permissions";
import { type Coordinates, getCurrentPosition, nameOfPlace } from "@quarvel/platform/location";
import { Button } from "@quarvel/ui/design-system/button";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect, useState } from "react";
import { Pressable } from "react-native";
import { lookAtConnection } from "../monitoring";
import { NetworkHealthContentTestId as ids } from "../testIds";
import { text } from "../texts";

const TOUCH_MARGIN = { top: 15, bottom: 15, left: 25, right: 25 };

/** Where the phone is, as the way to the coverage map. A customer without a line has no use for it. */
export function LocationTouchable({
  isLocationsEnabled,
  mayAsk,
}: {
  isLocationsEnabled: boolean;
  mayAsk: boolean;
}) {
  const { isInternetOnlyAccount } = useAppSelector(selectAccountInfo);
  if (isInternetOnlyAccount) return null;
  if (isLocationsEnabled) return <Place />;
  // Waits for the permission request to finish before looking at the connection again, because an
  // earlier look could still see the old permission.
  const ask = () => requestLocationPermissionIfNeeded().then(lookAtConnection);
  return mayAsk ? (
    <Button variant="frameless" size="small" label={text("networkHealth.useLocation")} onPress={ask} />
  ) : null;
}

/** A browser's coordinates are no plain record. */
const pointOf = ({ latitude, longitude }: Coordinates) => ({ latitude, longitude });

function Place() {
  // The flag governs both the colour and whether a press does anything: without the map the name
  // is plain text in the heading colour.
  const hasMap = useFeatureFlagEnabled("SVC_NET_ALLOW_OPEN_NETWORK_MAP");
  const color = useColors(hasMap ? "textLink" : "textHeading");
  const [place, setPlace] = useState<Coordinates & { name?: string }>();
  // Runs once when Place appears; a phone that moves on keeps the old name until Place is mounted
  // anew.
  useEffect(() => {
    // The state is set only after the name has arrived, so coordinates and name come together.
    // With no position, or no name for it, nothing is drawn.
    getCurrentPosition(
      async ({ coords }) => setPlace({ ...pointOf(coords), name: await nameOfPlace(coords) }),
      () => setPlace(undefined),
    );
  }, []);
  if (!place?.name) return null;

  const { latitude: lat, longitude: long, name } = place;
  return (
    <Pressable
      role="button"
      disabled={!(hasMap && lat && long)}
      hitSlop={TOUCH_MARGIN}
      style={{ alignSelf: "center", paddingVertical: Space._2Xs }}
      onPress={() => rootNavigation.navigate("NetworkMap")}
    >
      <Location
        customText={name}
        textStyle="bodySmMedium"
        iconColor={color}
        customLatLongTextStyle={{ color }}
        maxFontSizeMultiplier={1}
        testId={ids.location}
      />
    </Pressable>
  );
}
