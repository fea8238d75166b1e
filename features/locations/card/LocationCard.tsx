/*
 * Draws the location card from shared state rather than from the data it is given. Data that is a
 * location answer is first handed to that state through showLocations, and useLocationCardData
 * then brings it back together with later changes. The body takes one of three forms: for an
 * internet account, for an account without consent, or a map of the devices. The link to enable
 * sharing opens the consent sheet, which stays mounted beside the body.
 */
import { ActivityLanderStackScreenName } from "@quarvel/features/activity/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect, useLayoutEffect, useRef, useState } from "react";
import { View } from "react-native";
import { ConsentSheet } from "../choice/ConsentSheet";
import { isLocationAnswer, showLocations } from "../locationService";
import { LOCATION_EXPANDED_SCREEN } from "../names";
import { reportClick, reportEnableLinkSeen } from "../reports";
import { type LocationCardData, useLocationCardData } from "../state";
import { text } from "../texts";
import { DevicesCardMap, ServiceAddressCardMap } from "./cardMaps";
import { LocationRibbon } from "./LocationRibbon";

/** A card that is drawn again brings the same data, which may be from before a saved choice. */
const handedOver = new WeakSet<object>();

export default function LocationCard({ data, positionIndex }: CmsCard<unknown>) {
  const color = useColors("textHeading");
  const locations = useLocationCardData();
  const [isAskingConsent, setIsAskingConsent] = useState(false);
  // A layout effect runs before the screen is painted, so the state is filled without a visible
  // gap. The set goes by object identity: the same object is skipped even after a remount, while a
  // newly fetched one is taken up.
  useLayoutEffect(() => {
    if (!isLocationAnswer(data) || handedOver.has(data)) return;
    handedOver.add(data);
    showLocations(data);
  }, [data]);
  // Stands before the early return because hooks have to run in the same order on each drawing. It
  // therefore accepts locations that aren't there yet.
  useEnableLinkImpression(locations, positionIndex);
  if (!locations) return null;

  function askConsent() {
    reportClick("activityLander", locations?.labels.enableLocationSharing, "consentIntroductionPage");
    setIsAskingConsent(true);
  }

  return (
    <LocationRibbon positionIndex={positionIndex}>
      <Text
        role="heading"
        aria-level={2}
        styleName="uiHeadingSection"
        text={text("locations.title")}
        customStyle={{ color }}
      />
      <CardBody locations={locations} onEnable={askConsent} />
      <ConsentSheet
        locations={locations}
        isVisible={isAskingConsent}
        onClose={() => setIsAskingConsent(false)}
      />
    </LocationRibbon>
  );
}

/** Once in the card's life, though the link comes back when the last device stops sharing. */
function useEnableLinkImpression(locations: LocationCardData | undefined, positionIndex?: number) {
  // A ref, since the note that it was sent needn't cause another drawing.
  const wasSent = useRef(false);
  // Has to match the case in which CardBody shows the link. Consent that is undefined doesn't
  // count as refused, and missing locations give false.
  const isShown = locations?.metadata.isAccountConsent === false && !locations.metadata.isInternetAccount;
  const label = locations?.labels.enableLocationSharing ?? "";
  useEffect(() => {
    // The effect also runs again when the label or the position changes, which without the ref
    // would report a second time.
    if (!isShown || wasSent.current) return;
    wasSent.current = true;
    reportEnableLinkSeen(label, positionIndex);
  }, [isShown, label, positionIndex]);
}

interface CardBodyProps {
  locations: LocationCardData;
  onEnable(): void;
}

function CardBody({ locations, onEnable }: CardBodyProps) {
  const { metadata, labels } = locations;
  // Comes before the question of consent, so an internet account never gets the link to enable
  // sharing. Square brackets are dropped from its text: "See [your area]" becomes "See your area".
  if (metadata.isInternetAccount) {
    return (
      <>
        <View>
          <Label text={labels.internetLocationDescription?.replace(/[[\]]/g, "")} />
          <Button
            variant="frameless"
            showChevron
            label={text("locations.learnMore")}
            onPress={() => rootNavigation.navigate(ActivityLanderStackScreenName.ACTIVITY_EMPTY_LOCATION)}
          />
        </View>
        <ServiceAddressCardMap metadata={metadata} />
      </>
    );
  }
  if (metadata.isAccountConsent === false) {
    return (
      <>
        <View>
          <Label text={labels.setupRealTimeTracking} />
          <Button variant="frameless" showChevron label={labels.enableLocationSharing} onPress={onEnable} />
        </View>
        <ServiceAddressCardMap metadata={metadata} />
      </>
    );
  }
  // Reached with consent given, and also when the answer leaves it undefined.
  return <DevicesCardMap {...locations} onPress={() => rootNavigation.navigate(LOCATION_EXPANDED_SCREEN)} />;
}

/**
 * The text grows with the phone's font setting up to one and a half times. The prop hides the
 * imported text function inside here.
 */
const Label = ({ text }: { text?: string }) => (
  <Text
    styleName="bodyBaseRegular"
    text={text}
    maxFontSizeMultiplier={1.5}
    customStyle={{ textAlign: "center" }}
  />
);
