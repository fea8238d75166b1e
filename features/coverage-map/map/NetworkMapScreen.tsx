/*
 * Puts the map screen together: two layers of markers, a search bar with notices above, controls
 * and the connection below, and the trays. The exploration holds the place looked at; its area
 * decides what is loaded, and the loaded towers feed the recommendations. Events of the map go
 * back to the exploration, which changes the area or the content of the marker's tray. Only the
 * search's being open is kept here.
 */
import { AnalyticsManager, useReportPageOnFocus } from "@quarvel/core/analytics";
import { labelsOver, translate } from "@quarvel/core/i18n";
import { MapControl, MyQuarvelMap, UserCurrentLocation, validateCoordinate } from "@quarvel/features/map";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Circle } from "@quarvel/platform/map";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Button } from "@quarvel/ui/design-system/button";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CELL_TOWER, type CellLocation, WIFI } from "../records";
import { reportClick } from "../reports";
import { SearchLocationBottomSheet } from "../search/SearchLocationBottomSheet";
import { useMapExtendedData } from "../state";
import { ConnectionStatusContent } from "../status/ConnectionStatusContent";
import { StatusTray, useStatusTray } from "../status/StatusTray";
import { useRecommendations } from "../status/useRecommendations";
import {
  networkMapLoaderAnimationTestId,
  networkMapModalRecommendationButton,
  refreshButtonTestId,
} from "../testIds";
import { text } from "../texts";
import { NetworkMapModal } from "../trays/NetworkMapModal";
import { MapNotice } from "./MapNotice";
import { NetworkMapMarkerFactory } from "./NetworkMapMarkerFactory";
import { RecenterControl } from "./RecenterControl";
import { WHOLE_COUNTRY } from "./regions";
import { useExploration } from "./useExploration";
import { useNetworkMapData } from "./useNetworkMapData";

export default function NetworkMapScreen() {
  const styles = useStyles();
  const { top, bottom } = useSafeAreaInsets();
  const { texts, analytics } = useMapExtendedData();
  const exploration = useExploration(analytics);
  const { own, area } = exploration;
  // Without an area no layer is asked for, so the map stays bare until a position, an address or a
  // dragged region gives it one.
  const data = useNetworkMapData(area, analytics.networkMapPage?.networkMapDataSystemEvent);
  // Any area but the customer's own counts as a search, and so does having none yet.
  const recommendations = useRecommendations(data.cellTowers.data, {
    isSearch: area?.kind !== "own",
    isLocationDenied: own.state === "denied",
  });
  const [isSearchOpen, setIsSearchOpen] = useState(false);
  // By itself it comes only over a customer who looks at the map, and has not begun to look around.
  const isInFront = useIsFocused();
  // Only an area of kind "own" will do, so nothing opens before a position has arrived. A drag
  // ends this state when the refresh button appears, and a search or a pressed marker ends it at
  // once.
  const isUntouched =
    area?.kind === "own" && !isSearchOpen && !exploration.modalContent && !exploration.showRefreshButton;
  // All of this must hold together. Cards that arrive while another screen is in front open
  // nothing; coming back to an untouched map makes the condition true.
  const statusTray = useStatusTray(isInFront && isUntouched && recommendations.cards.length > 0);

  const page = analytics.networkMapPage?.pageLoad;
  // There may be no page to report yet, hence the guard. The status tray and the marker's tray
  // call this too when they close, since the map is then in view again.
  const reportPage = () => page && AnalyticsManager.sendRNPageLoad(page);
  // At once, as the trays are: one that opens by itself must not come before its page.
  useReportPageOnFocus(reportPage, [page], true);

  function openSearchLocation() {
    setIsSearchOpen(true);
    reportClick(analytics.networkMapPage?.searchClick);
  }

  // Finding the position counts as loading too. The loader therefore stays from the first look for
  // the phone to the last layer's answer, including a second request with a wider radius.
  const isLoading = own.state === "locating" || data.cellTowers.isFetching || data.wifi.isFetching;
  const searchHint = labelsOver(text, "networkMap.search", texts.networkSearchLocation)("searchHint");

  // The region given to the map is the whole country throughout; the code's later moves go through
  // the exploration's map handle. Layers without data become empty lists, so old markers go while
  // a new area loads. Both overlays are "box-none": they take no touches themselves, and the map
  // can still be dragged between their buttons. The circle belongs to the phone's own surroundings
  // and is left out for a searched or dragged area.
  return (
    <View style={styles.screen}>
      <MyQuarvelMap
        ref={exploration.map}
        region={WHOLE_COUNTRY}
        layers={[
          { id: CELL_TOWER, items: data.cellTowers.data?.networkInfo ?? [] },
          { id: WIFI, items: data.wifi.data?.networkInfo ?? [] },
        ]}
        markerFactory={NetworkMapMarkerFactory}
        markerType={area?.kind === "searched" ? "custom" : "default"}
        onEvent={exploration.onMapEvent}
        onRegionChange={exploration.onRegionChange}
        style={StyleSheet.absoluteFill}
      >
        {area?.kind === "own" && <CellLocationCircle {...data.cellLocation} />}
        {own.position && <UserCurrentLocation markUserInitialLocation currentLocation={own.position} />}
        {area?.kind === "searched" && (
          <UserCurrentLocation markUserInitialLocation currentLocation={area} markerType="custom" />
        )}
      </MyQuarvelMap>

      <View pointerEvents="box-none" style={[styles.over, { top: top + Space.md }]}>
        <View style={styles.bar}>
          <MapControl
            icon={MyQuarvelIcons.Close}
            label={translate("genericTexts.closeText")}
            onPress={() => rootNavigation.canGoBack() && rootNavigation.goBack()}
          />
          <PressableSurface
            onPress={openSearchLocation}
            style={(pressed) => [styles.search, pressed && styles.pressed]}
          >
            <MyQuarvelIcons.Search size={IconSize._MD} colorKey="iconNeutralSubtle" />
            <Text
              styleName="bodyBaseRegular"
              text={searchHint}
              numberOfLines={1}
              maxFontSizeMultiplier={1.5}
              customStyle={styles.hint}
            />
          </PressableSurface>
        </View>
        <MapNotice {...{ exploration, data }} />
        {exploration.showRefreshButton && <NetworkRefreshMap onRefreshMap={exploration.onRefreshMap} />}
        {isLoading && <NetworkMapLoader />}
      </View>

      <View pointerEvents="box-none" style={[styles.over, { bottom: bottom + Space._2Xl }]}>
        <View style={styles.controls}>
          {recommendations.title && (
            <MapControl
              icon={MyQuarvelIcons.LightsOn}
              isStriking
              label={recommendations.title}
              testID={networkMapModalRecommendationButton}
              onPress={statusTray.open}
            />
          )}
          <RecenterControl isDenied={own.state === "denied"} onPress={exploration.onRecenter} />
        </View>
        <PressableSurface
          onPress={statusTray.open}
          style={(pressed) => [styles.status, pressed && styles.pressed]}
        >
          <ConnectionStatusContent />
        </PressableSurface>
      </View>

      <StatusTray
        {...statusTray}
        {...{ recommendations }}
        analytics={analytics.connectionStatusModal}
        onClosed={reportPage}
      />
      <NetworkMapModal modalContent={exploration.modalContent} onClosed={reportPage} />
      <SearchLocationBottomSheet
        isVisible={isSearchOpen}
        onClose={() => setIsSearchOpen(false)}
        onLocationUpdate={exploration.onAddressFound}
      />
    </View>
  );
}

/**
 * Rendered even before the cell's location is known: spreading undefined gives no props, so the
 * coordinate is missing then. Without a valid center nothing is drawn, and without an accuracy the
 * radius is 0.
 */
function CellLocationCircle({ coordinate, accuracyMeters = 0 }: CellLocation) {
  const blue = useColors("fixedSurfaceActive");
  const center = validateCoordinate(coordinate);
  // The two digits added are the alpha of an eight-digit hex color: hex 26 is 38 of 255, about 15
  // percent. This works only while the color token is itself a six-digit hex value.
  return center && <Circle center={center} radiusMeters={accuracyMeters} fillColor={`${blue}26`} />;
}

function NetworkRefreshMap({ onRefreshMap }: { onRefreshMap(): void }) {
  const styles = useStyles();
  return (
    <View style={styles.middle}>
      <Button
        size="small"
        icon={<MyQuarvelIcons.Sync size={IconSize._SM} colorKey="uiButtonsPrimaryText" />}
        label={text("networkMap.searchThisArea")}
        testID={refreshButtonTestId}
        onPress={onRefreshMap}
      />
    </View>
  );
}

function NetworkMapLoader() {
  const styles = useStyles();
  // Made one accessible element with a role and a label, since the animation alone would tell a
  // screen reader nothing.
  return (
    <View
      accessible
      role="progressbar"
      accessibilityLabel={text("networkMap.loading")}
      style={[styles.middle, styles.loader]}
    >
      <LoadingIndicator size={IconSize._LG} testID={networkMapLoaderAnimationTestId} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => {
  // Shared by what lies loose on the map: the search field, the status and the loader. They stand
  // out by the same shadow, border and background.
  const floating = {
    ...BoxShadow.shadowMd,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  };
  // `over` sets only the sides. Its top or bottom is added while rendering, because the safe
  // area's insets are known only there.
  return {
    screen: { flex: 1, backgroundColor: colors.uiRibbonBackgroundGray },
    over: { position: "absolute", left: Space.md, right: Space.md, gap: Space.sm },
    bar: { flexDirection: "row", alignItems: "center", gap: Space.sm },
    search: {
      ...floating,
      flex: 1,
      minHeight: 44,
      flexDirection: "row",
      alignItems: "center",
      gap: Space.xs,
      paddingHorizontal: Space.md,
      borderRadius: BorderRadius.full,
    },
    hint: { flex: 1, color: colors.textBodySubtle },
    controls: { alignSelf: "flex-end", gap: Space.sm },
    status: { ...floating, padding: Space.md, borderRadius: BorderRadius._16 },
    middle: { alignSelf: "center" },
    loader: { ...floating, padding: Space.xs, borderRadius: BorderRadius.full },
    pressed: { opacity: Opacity._80 },
  };
});
