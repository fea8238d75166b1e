/*
 * Shows an outage as a page, with a small still map, the time it was reported, its reason and a
 * button to the details screen. Fetched receives the state of the load and passes the details to
 * the function inside it. When the outage is over, a notice replaces the outage's own block and
 * the backup and hotspot messages are dropped, while a technician's appointment is shown in both
 * cases. The button hands the parsed area on, so that the details screen can draw its map before
 * its own load has finished.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { useHomeBan } from "@quarvel/features/internet/page";
import { OutageScreens, parseOutageArea } from "@quarvel/features/support/outage-area";
import { OutageMapV2 } from "@quarvel/features/support/outage-map";
import { loginModule } from "@quarvel/frame/login/module";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Fetched, Page, PagePlaceholder, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { BorderRadius, Space } from "@quarvel/ui/design-system/tokens";
import { Notice, Words } from "@quarvel/ui/page-pieces";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { headlineOf, type OutageDetails } from "../outage";
import { text } from "../texts";
import { useOutage } from "../useOutage";
import { OutageMapOfferCardContextualMessage, OutageMapTechAppoinmentContextualMessage } from "./messages";

/**
 * The page reads its test ids by these names, so a name changed here has to change where it is
 * used as well.
 */
const outageMapTestIds = createIdsMap(
  [
    "serviceOutage",
    "onLine",
    "lastUpdatedTime",
    "map",
    "outageButton",
    "timeReportedHeader",
    "timeReportedValue",
    "reasonHeader",
    "reasonDescription",
  ],
  "OutageMap",
);

export default function OutageMapView({ route }: ScreenProps<"OutageMap">) {
  const ban = useHomeBan(route.params);
  const outage = useOutage(ban, loginModule.getCredentials()?.ctn ?? "");
  usePageLoad(outage.data?.pageLoad);

  // Both checks compare `isOutage` with false, so an answer that lacks the field still shows the
  // outage and the ways to stay online.
  return (
    <Fetched fetching={outage} errorTitle={text("outage.notLoaded")} placeholder={<PagePlaceholder />}>
      {(details) => (
        <Page>
          {details.isOutage === false ? (
            <View testID={outageMapTestIds.onLine}>
              <Notice pictogram="CheckCircle" {...headlineOf(details)} />
            </View>
          ) : (
            <Outage ban={ban} details={details} />
          )}
          <OutageMapTechAppoinmentContextualMessage ban={ban} techApptCard={details.techApptCard} />
          {details.isOutage !== false && <OutageMapOfferCardContextualMessage ban={ban} details={details} />}
        </Page>
      )}
    </Fetched>
  );
}

/**
 * This is a component of its own because it calls useMemo, and a hook may not be called in the
 * function given to Fetched or behind a condition.
 */
function Outage({ ban, details }: { ban: string; details: OutageDetails }) {
  const { lastUpdated, userLocation, timeReported, reason } = details;
  // Parsing builds a new object each time. The memo keeps it the same until the details bring
  // another area, and OutageMapV2 in turn ties its list of places to that object.
  const outageArea = useMemo(() => parseOutageArea(details.outageArea), [details.outageArea]);
  const ids = outageMapTestIds;
  const subtle = { styleName: "bodyBaseRegular", color: "textBodySubtle" } as const;

  // The time and the reason are each one accessible element, so a screen reader reads the header
  // with its value. The area passed to the details screen is undefined when nothing in it can be
  // drawn; that screen then depends on the area from its own load.
  return (
    <>
      <View style={styles.lines}>
        <Words
          isTitle
          styleName="headingLgBold"
          text={headlineOf(details).title}
          testID={ids.serviceOutage}
        />
        <Words
          styleName="bodySmRegular"
          color="textBodySubtle"
          text={lastUpdated}
          testID={ids.lastUpdatedTime}
        />
      </View>
      {outageArea && (
        <View style={styles.frame}>
          <OutageMapV2
            outageMapId={ids.map}
            {...{ outageArea, userLocation }}
            isInteractive={false}
            customMapStyle={styles.map}
          />
        </View>
      )}
      {timeReported && (
        <View accessible style={styles.lines}>
          <Words styleName="headingXsMedium" text={timeReported.header} testID={ids.timeReportedHeader} />
          <Words {...subtle} text={timeReported.value} testID={ids.timeReportedValue} />
        </View>
      )}
      {reason && (
        <View accessible style={styles.lines}>
          <Words styleName="headingXsMedium" text={reason.header} testID={ids.reasonHeader} />
          <Words {...subtle} text={reason.description} testID={ids.reasonDescription} />
        </View>
      )}
      <Button
        variant="secondary"
        label={text("outage.title")}
        testID={ids.outageButton}
        onPress={() =>
          rootNavigation.navigate(OutageScreens.OUTAGE_DETAILS, { accountNumber: ban, outageArea })
        }
      />
    </>
  );
}

/**
 * `overflow` clips the map to the frame's rounded corners. With `pointerEvents` set to none, a
 * touch on the map goes to the page behind it, so a drag that starts there can still scroll.
 */
const styles = StyleSheet.create({
  lines: { gap: Space._3Xs },
  frame: { borderRadius: BorderRadius._16, overflow: "hidden", pointerEvents: "none" },
  map: { height: 200 },
});
