/*
 * Puts a back button and a locate button over the map. The caller reads the position and says
 * through `isLocating` when the spinner takes the icon's place.
 */
import type { StoreFinderAnalytics } from "@quarvel/features/store-finder/names";
import { sendLinkClickAnalytics } from "@quarvel/features/store-finder/records";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { LocationIconSvg, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useFinder } from "../finder";
import { text } from "../texts";
import { FindStoreHeader, FindStoreHeaderButton } from "./FindStoreHeader";

interface FindStoreMapHeaderProps {
  analytics?: StoreFinderAnalytics;
  onUserLocate: () => void;
  /** While the position is read. */
  isLocating?: boolean;
}

/**
 * Kept outside the component: one made anew on each render would count as another component, and
 * the spinner would start over.
 */
const Locating = ({ size }: { size?: number }) => <LoadingIndicator variation="spinner" size={size} />;

export function FindStoreMapHeader({ analytics, onUserLocate, isLocating }: FindStoreMapHeaderProps) {
  const { heights } = useFinder();

  function goBack() {
    // Sent before leaving, and also when there is no screen to go back to.
    sendLinkClickAnalytics(analytics?.findStoreList?.goBackAnalytics);
    // If the finder is the first screen, the press changes nothing on it.
    if (rootNavigation.canGoBack()) rootNavigation.goBack();
  }

  return (
    <FindStoreHeader
      height={heights.headerHeight}
      leftIcon={
        <FindStoreHeaderButton
          icon={MyQuarvelIcons.ChevronLeft}
          label={text("storeMap.back")}
          onPress={goBack}
        />
      }
      rightIcon={
        <FindStoreHeaderButton
          icon={isLocating ? Locating : LocationIconSvg}
          label={text("storeMap.locateMe")}
          onPress={onUserLocate}
        />
      }
    />
  );
}
