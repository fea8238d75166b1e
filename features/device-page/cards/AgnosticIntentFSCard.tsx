/*
 * Shows the possible purchase intents as radio cards, and either leaves for another page or
 * records the answer on this one. When a press leads to a URL, the phone's details travel along as
 * page parameters and the shared state is not touched here. Otherwise the intent goes to the
 * shared page state, then to the route parameters, then into a page-load report. The marked card
 * is read back from the shared state, not kept locally.
 */
import { NativeUrl } from "@quarvel/core/types";
import { AgnosticIntent } from "@quarvel/features/buying/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import {
  useSkeletonSelector,
  useSkeletonUtils,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import { Button } from "@quarvel/ui/design-system/button";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ChoiceCard, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { openCatalogueOver } from "../choice/useModels";
import { type DevicePageState, type IntentCardData, type IntentOption, selectIntent } from "../devicePage";
import { sendAgnosticPageLoad } from "../page/reports";
import { getIntentRowLinkTestID, IntentOptionIds } from "../testIds";

/** Asks what the phone is for, where the way to the page has not told. */
export function AgnosticIntentFSCard({ data }: { data: IntentCardData }) {
  const { title, options = [], differentDevice } = data;
  const chosen = useSkeletonSelector(selectIntent);
  const share = useUpdateSkeletonState();
  // The getter lets the press handlers read the page state at the moment of the press, so the card
  // need not subscribe to fields it doesn't draw.
  const { getSkeletonState } = useSkeletonUtils();

  function choose({ intent, url: nextUrl }: IntentOption) {
    const page = getSkeletonState() as DevicePageState;
    // An upgrade without a subscriber still needs a line to be picked. The option's own URL wins
    // over that detour: with no URL, UPGRADE and no subscriber give the device selection URL,
    // while UPGRADE with a subscriber gives false and stays on the page.
    const isLineOpen = intent === AgnosticIntent.UPGRADE && !page.subscriber;
    const url = nextUrl || (isLineOpen && NativeUrl.AGNOSTIC_INTENT_DEVICE_SELECTION);
    // The default SKU is sent only while selectedSku is null or undefined.
    const { categoryName, productKey, selectedSku, defaultSkuId, isWirelessUser } = page;
    const { deepLinkAction, deepLinkPpoParam } = page;
    if (url)
      return urlNavigationHandler.navigateToURI({
        url,
        pageParams: {
          categoryName,
          newDeviceProductKey: productKey,
          newDeviceSkuId: selectedSku ?? defaultSkuId,
          deepLinkAction,
          deepLinkPpoParam,
        },
      });
    // Whatever is not UPGRADE is stored as AAL, so this handler writes just these two values.
    const agnosticIntent = intent === AgnosticIntent.UPGRADE ? AgnosticIntent.UPGRADE : AgnosticIntent.AAL;
    share({ agnosticIntent });
    // The page's title tells it, too.
    rootNavigation.setParams({ agnosticIntent });
    // The report gets the freshly chosen intent directly instead of reading it back from the
    // state. An unset isWirelessUser is reported as false.
    sendAgnosticPageLoad(agnosticIntent, !!isWirelessUser);
  }

  return (
    <View testID={IntentOptionIds.wrapper} style={styles.card}>
      <Words isTitle testID={IntentOptionIds.title} styleName="uiHeadingSection" text={title} />
      <View role="radiogroup" style={styles.options}>
        {options.map((option, index) => (
          <ChoiceCard
            key={index}
            testID={IntentOptionIds.cardContainer}
            isChosen={option.intent === chosen}
            onPress={() => choose(option)}
          >
            <View style={styles.option}>
              <View style={styles.words}>
                <Words numberOfLines={2} styleName="headingXsMedium" text={option.title} />
                <Words styleName="bodySmRegular" color="textBodySubtle" text={option.subtitle} />
              </View>
              <RemoteImage uri={option.imageUrl ?? ""} resizeMode="contain" style={styles.picture} />
            </View>
          </ChoiceCard>
        ))}
      </View>
      {!!differentDevice && (
        <Button
          variant="frameless"
          size="small"
          showChevron
          label={differentDevice}
          testID={getIntentRowLinkTestID()}
          style={styles.link}
          onPress={() => openCatalogueOver(getSkeletonState() as DevicePageState)}
        />
      )}
    </View>
  );
}

/**
 * The link's negative margin equals the card's side padding, so the button's box starts at the
 * card's outer edge.
 */
const styles = StyleSheet.create({
  card: { gap: Space.sm, paddingHorizontal: Space.lg, paddingTop: Space.lg },
  options: { gap: Space.sm },
  option: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flex: 1, gap: Space._3Xs },
  picture: { width: 48, height: 48 },
  link: { alignSelf: "flex-start", marginLeft: -Space.lg },
});
