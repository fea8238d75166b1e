/*
 * Shows the customer's devices on a full-screen map with a sheet over it. The default component
 * starts a load and shows a spinner or the failure message until location data exists, then hands
 * that data to InnerMap. InnerMap keeps the map type and the settings sheet's visibility itself,
 * and takes selection, camera and sheet moves from useLocationMap. Presses on the map and choices
 * in the sheet both go into that hook, and the selected device it returns decides whether the
 * sheet holds the list or one device's details.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { useSend } from "@quarvel/core/sending";
import { useAfterReturn } from "@quarvel/core/store";
import { MapControl } from "@quarvel/features/map";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Modal } from "@quarvel/ui/design-system/modal";
import { StepGuide } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { LocationIconSvg, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SettingsSheet } from "../choice/SettingsSheet";
import { loadLocations } from "../locationService";
import { reportClick, reportPage } from "../reports";
import { DevicesSheetScreen } from "../sheet/DevicesSheetScreen";
import { MarkerDeviceDetailsScreen } from "../sheet/MarkerDeviceDetailsScreen";
import { type LocationCardData, useLocationCardData } from "../state";
import { text } from "../texts";
import { LocationCardMap } from "./LocationCardMap";
import { INITIAL_SNAP_INDEX, useLocationMap } from "./useLocationMap";

export default function ExpandedLocationScreen() {
  const styles = useStyles();
  const locations = useLocationCardData();
  // The card's positions may be as old as the sign-in.
  const { send: load, state } = useSend(loadLocations);
  // React takes a returned value for a cleanup function, so void drops whatever load returns.
  useEffect(() => void load(), [load]);
  useAfterReturn(load);
  // reportPage sends nothing while the card data lacks this page, so the dependency changes when
  // the data arrives. As a boolean it stays the same when a later load replaces the object.
  useReportPageOnFocus(() => reportPage("expandedLocationPage"), [Boolean(locations)]);

  // False unless the last load failed, so it can stand in both the waiting view and the device
  // list. Pressing the link runs the same load as opening the screen.
  const failure = state === "failed" && (
    <InlineMessage
      preset="warning"
      showBackplate
      header={text("locations.notUpdated")}
      link={{ text: text("locations.tryAgain"), onPress: () => load() }}
    />
  );
  // Data wins over a failed load: positions that are already there stay on the map and the failure
  // becomes a notice. InnerMap mounts with data in hand, which useLocationMap needs for its first
  // region.
  if (locations) return <InnerMap locations={locations} notice={failure} />;
  // The screen is registered without a header, so Controls stays here to offer a way back during
  // loading and after a failure.
  return (
    <View style={styles.waiting}>
      {failure || (
        <View style={styles.spinner}>
          <LoadingIndicator variation="spinner" size={IconSize._LG} />
        </View>
      )}
      <Controls />
    </View>
  );
}

/**
 * The notice goes to the device list alone; while one device's details are open it is not shown.
 */
function InnerMap({ locations, notice }: { locations: LocationCardData; notice: ReactNode }) {
  const styles = useStyles();
  const { devices, promo } = locations;
  const { close } = useOwnPage();
  const view = useLocationMap(locations);
  const [mapType, setMapType] = useState<"standard" | "hybrid">("standard");
  const [areSettingsOpen, setAreSettingsOpen] = useState(false);

  // The third argument makes the settings page the click's destination; without it the click would
  // count as staying on this page.
  function onPressSettings() {
    reportClick("expandedLocationPage", "Settings", "locationSettingsPage");
    setAreSettingsOpen(true);
  }

  // Later siblings are drawn over the map, which fills the screen. A drag by hand ends the "this
  // phone" state, so new positions may move the map again. Back and close in the details both
  // clear the selection, but back leaves the sheet at its middle height and close at its lowest.
  // When the settings sheet has gone, the page is reported again if there are devices; with none
  // left there is nothing to map and the page closes.
  return (
    <View style={styles.screen}>
      <LocationCardMap
        ref={view.map}
        region={view.initialRegion}
        selected={view.selected}
        {...{ devices, mapType }}
        onDevicePress={view.pressMarker}
        onClusterPress={view.pressCluster}
        onEvent={(event) => event === "ON_PAN_DRAG" && view.leaveThisPhone()}
        style={StyleSheet.absoluteFill}
      />
      <Controls>
        <MapControl icon={MyQuarvelIcons.Gear} label={text("locations.settings")} onPress={onPressSettings} />
        <MapControl
          icon={MyQuarvelIcons.Map}
          label={text(`locations.mapType.${mapType}`)}
          onPress={() => setMapType(mapType === "standard" ? "hybrid" : "standard")}
        />
        <MapControl
          icon={LocationIconSvg}
          label={text("locations.thisPhone")}
          isActive={view.isOnThisPhone}
          onPress={view.focusOnCurrentDevice}
        />
      </Controls>
      <Modal
        variation="bottomSheetInteractive"
        ref={view.sheet}
        index={INITIAL_SNAP_INDEX}
        snapPoints={view.snapPoints}
      >
        <StepGuide step={view.selected?.properties.ctn}>
          {view.selected ? (
            <MarkerDeviceDetailsScreen
              device={view.selected}
              promo={promo}
              onBack={() => view.showAll(INITIAL_SNAP_INDEX)}
              onClose={() => view.showAll(0)}
            />
          ) : (
            <DevicesSheetScreen {...{ devices, promo, notice }} onDevicePress={view.select} />
          )}
        </StepGuide>
      </Modal>
      <SettingsSheet
        locations={locations}
        isVisible={areSettingsOpen}
        onClose={() => setAreSettingsOpen(false)}
        onHidden={() => (devices.length > 0 ? reportPage("expandedLocationPage") : close())}
      />
    </View>
  );
}

/**
 * The row spans the screen's width over the map, with back on the left and the children stacked on
 * the right. Its box-none lets touches between the buttons through; otherwise a strip of the map
 * would not react to drags. The top inset is known at render time, so it is added here and not in
 * the styles.
 */
function Controls({ children }: { children?: ReactNode }) {
  const styles = useStyles();
  const { top } = useSafeAreaInsets();
  return (
    <View pointerEvents="box-none" style={[styles.controls, { top: top + Space.md }]}>
      <MapControl
        icon={MyQuarvelIcons.ChevronLeft}
        label={text("locations.back")}
        onPress={() => rootNavigation.goBack()}
      />
      <View style={styles.stack}>{children}</View>
    </View>
  );
}

/**
 * The waiting view and the map screen share a background colour, so it doesn't change when the
 * data arrives.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  screen: { flex: 1, backgroundColor: colors.uiRibbonBackgroundGray },
  waiting: {
    flex: 1,
    justifyContent: "center",
    padding: Space.lg,
    backgroundColor: colors.uiRibbonBackgroundGray,
  },
  spinner: { alignSelf: "center" },
  controls: {
    position: "absolute",
    left: Space.md,
    right: Space.md,
    flexDirection: "row",
    alignItems: "flex-start",
    justifyContent: "space-between",
  },
  stack: { gap: Space.sm },
}));
