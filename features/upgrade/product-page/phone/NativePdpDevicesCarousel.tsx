/*
 * Shows phones in a horizontal radio group that ends in a link to the full catalogue. A press on a
 * phone stores nothing here: it writes the phone into the route's params, and the mark on the
 * chosen one follows from `useProductKey`. The catalogue is pushed over the page with the account,
 * the line and its present phone, taken from the page's shared state. The picture and the
 * catalogue link are components of their own and are exported too.
 */
import { appConfig, prodUrl } from "@quarvel/core/config";
import { DeviceImagePlaceholder } from "@quarvel/features/buying/pieces";
import { useProductKey } from "@quarvel/features/device-page";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { TextWithStyle, type TextWithStyleProps } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { FlatList, type StyleProp, View, type ViewStyle } from "react-native";
import type { UpgradePageContext } from "../pageContext";
import {
  deviceCardIds,
  deviceCarouselCatalogID,
  deviceCarouselContainerID,
  deviceCarouselTitleID,
  deviceImageTestId,
} from "../testIds";
import { text } from "../texts";
import type { CarouselDevice, DevicesCarouselCardData } from "./cardData";

/** Phones for the same line, and the way to all others. */
export function NativePdpDevicesCarousel({ data = {} }: { data?: DevicesCarouselCardData }) {
  const styles = useStyles();
  // The getter is called in `openCatalog` alone, so the state is asked for at the press and not
  // while rendering.
  const { getSkeletonState } = useSkeletonUtils();
  const { title, devices = [], fullCatalogLabel, analytics } = data;
  // The hook gets a way from a SKU to a product key, and it matches default SKUs only. With a
  // phone listed as product "p1" with default SKU "s1", "s1" gives "p1", while the SKU of another
  // variant gives `undefined`.
  const chosen = useProductKey(
    (skuId) => devices.find(({ defaultSkuId }) => defaultSkuId === skuId)?.productKey,
  );
  // Without phones the link to the catalogue goes too, as it is the list's footer. Hooks have to
  // stay above this line.
  if (devices.length === 0) return null;

  function choose({ productKey, defaultSkuId }: CarouselDevice) {
    // A press on the phone that is already chosen is not reported and leaves the params alone.
    if (productKey === chosen) return;
    reportClick(analytics?.deviceLinkClick);
    // As the catalogue does: one that names the first phone again would else change nothing.
    rootNavigation.setParams({ productKey, skuId: defaultSkuId });
  }
  function openCatalog() {
    reportClick(analytics?.catalogLinkClick);
    openCatalogOver(getSkeletonState() as UpgradePageContext);
  }

  // `extraData` tells the list that its rows depend on the chosen phone too, as `devices` can stay
  // the same array when only the choice moves. The product key doubles as the row's key, so it has
  // to be unique among the phones. An empty catalogue label falls back to the page's own text,
  // just as a missing one does.
  return (
    <View style={styles.card}>
      <TextWithStyle
        accessibilityRole="header"
        testID={deviceCarouselTitleID}
        styleName="headingMdBold"
        text={title}
        customStyle={[styles.title, styles.heading]}
      />
      <FlatList
        horizontal
        role="radiogroup"
        testID={deviceCarouselContainerID}
        data={devices}
        extraData={chosen}
        keyExtractor={({ productKey }) => productKey}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.devices}
        renderItem={({ item, index }) => (
          <DeviceCard
            device={item}
            index={index}
            isChosen={item.productKey === chosen}
            onPress={() => choose(item)}
          />
        )}
        ListFooterComponent={
          <NativePdpFullCatalog
            label={fullCatalogLabel || text("upgradePage.seeAllPhones")}
            fixedNumTextLines={2}
            onCatalogPress={openCatalog}
          />
        }
        ListFooterComponentStyle={styles.catalog}
      />
    </View>
  );
}

/** The phones lie over this page, which gets the chosen one. */
function openCatalogOver({ ban, subscriber, userDeviceSkuId, deepLinkPpoParam }: UpgradePageContext) {
  // A catalogue for a new line may be open beneath: going back to it would close this page.
  rootNavigation.push("BuyANewDevice", {
    screen: "DeviceSelection",
    params: {
      displayType: "overlay",
      previousRoute: "NativeUpgradePdp",
      upgradeDeviceCatalogParams: { ban, ctn: subscriber, skuId: userDeviceSkuId },
      deepLinkPpoParam,
    },
  });
}

interface DeviceCardProps {
  device: CarouselDevice;
  /**
   * Counted from 0, and used for the test ids only.
   */
  index: number;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Draws one phone as a radio button that holds no state: the blue border and the triangle follow
 * from `isChosen`. The border grows from 1 to 2 without moving anything around it, since React
 * Native counts borders into the box's fixed height of 88.
 */
function DeviceCard({ device: { name, brand, imageUrl }, index, isChosen, onPress }: DeviceCardProps) {
  const styles = useStyles();
  const ids = deviceCardIds(index);
  return (
    <ChoicePressable
      kind="radio"
      isOn={isChosen}
      accessibilityLabel={name}
      testID={ids.touchable}
      onPress={onPress}
      style={styles.device}
    >
      <View testID={ids.wrapper} style={[styles.picture, isChosen && styles.chosen]}>
        <NativePdpDeviceCardImage imageUrl={imageUrl} />
      </View>
      {/* Points at what the page shows of it. */}
      {isChosen && <View testID={ids.triangle} style={styles.triangle} />}
      <TextWithStyle testID={ids.brand} styleName="bodyXsRegular" text={brand} customStyle={styles.text} />
      <TextWithStyle testID={ids.name} styleName="bodySmMedium" text={name} customStyle={styles.title} />
    </ChoicePressable>
  );
}

/**
 * Width and height of a loaded picture; it has to fit a box that is 88 high and as wide as the
 * card, 104.
 */
const PICTURE_SIZE = 64;

export function NativePdpDeviceCardImage({ imageUrl }: { imageUrl?: string }) {
  // An empty path counts as missing, or the bare base address would become the source. The
  // placeholder is drawn at a quarter of its size, but a transform leaves the room it takes in the
  // layout as it was; in the carousel, the picture's box cuts off what sticks out.
  if (!imageUrl)
    return (
      <View style={{ transform: [{ scale: 0.25 }] }}>
        <DeviceImagePlaceholder />
      </View>
    );
  // The path is appended as it stands, so the slash between the two parts has to come from one of
  // them. With the mock environment on, pictures come from `prodUrl` instead of the configured
  // address.
  return (
    <ImageOrSvg
      testId={deviceImageTestId}
      sourceUrl={(appConfig.usingMockEnv ? prodUrl : appConfig.brenlowBaseUrl) + imageUrl}
      width={PICTURE_SIZE}
      height={PICTURE_SIZE}
      resizeMode="contain"
    />
  );
}

interface FullCatalogProps {
  label: string;
  onCatalogPress: () => void;
  /**
   * Follows the default style in the array, so it wins where both set the same property; the
   * container's style below does likewise.
   */
  textStyle?: TextWithStyleProps["customStyle"];
  customContainerStyle?: StyleProp<ViewStyle>;
  textStyleName?: TextWithStyleProps["styleName"];
  /**
   * The limit of lines for the label. The carousel passes 2, as its link is only 140 wide.
   */
  fixedNumTextLines?: number;
}

/**
 * Draws the link from its props alone and leaves it to `onCatalogPress` where the press leads.
 */
export function NativePdpFullCatalog({
  label,
  onCatalogPress,
  textStyle,
  customContainerStyle,
  textStyleName = "bodyXsMedium",
  fixedNumTextLines = 1,
}: FullCatalogProps) {
  const styles = useStyles();
  return (
    <Touchable
      role="button"
      testID={deviceCarouselCatalogID}
      onPress={onCatalogPress}
      style={[styles.link, customContainerStyle]}
    >
      <TextWithStyle
        styleName={textStyleName}
        numberOfLines={fixedNumTextLines}
        text={label}
        customStyle={[styles.linkText, textStyle]}
      />
    </Touchable>
  );
}

/**
 * The triangle is a box of no size with three borders of 7. The side borders are transparent, so
 * only the top one shows: a triangle 14 wide and 7 high that points down. `title` centers its text
 * for the phones' names, and `heading` has to follow it in the list's heading to turn that to the
 * left.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Spacing.S, paddingVertical: Spacing.M },
  title: { textAlign: "center", color: colors.HIGH_EMPHASIS },
  heading: { textAlign: "left", paddingHorizontal: Spacing.M },
  text: { color: colors.MEDIUM_EMPHASIS },
  devices: { gap: Spacing.S, paddingHorizontal: Spacing.M },
  device: { width: 104, alignItems: "center", gap: 2 },
  picture: {
    alignSelf: "stretch",
    alignItems: "center",
    justifyContent: "center",
    height: 88,
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: BorderRadius.M,
    borderColor: colors.OUTLINE,
    backgroundColor: colors.UTILITY_BLUE,
  },
  chosen: { borderWidth: 2, borderColor: colors.BLUE },
  triangle: {
    width: 0,
    height: 0,
    borderLeftWidth: 7,
    borderRightWidth: 7,
    borderTopWidth: 7,
    borderLeftColor: "transparent",
    borderRightColor: "transparent",
    borderTopColor: colors.BLUE,
  },
  catalog: { justifyContent: "center" },
  link: { width: 140, minHeight: 44, justifyContent: "center" },
  linkText: { textAlign: "center", color: colors.BLUE },
}));
