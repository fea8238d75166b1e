/*
 * Shows the phones of the line as a row of cards, sorted under brand tabs, with a heading that
 * names the line. The tab is local state and just narrows the row; the chosen phone lives in the
 * page's shared choices. A press on a card calls lookAt with the phone's id, and the changed
 * choice comes back as isChosen. Prices on the cards are first prices, from each phone's default
 * variant, and don't follow the choices made further down.
 */
import { formatMoney } from "@quarvel/core/utils/pure";
import { getDevices, type ListedDevice } from "@quarvel/features/upgrade/state";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { deviceImagePlaceholder } from "@quarvel/ui/library/images/packaged";
import { Tabs } from "@quarvel/ui/library/tabs";
import { Words } from "@quarvel/ui/page-pieces";
import { memo, useMemo, useState } from "react";
import { FlatList, Image, View } from "react-native";
import { deviceHeaderIds, deviceCardTestIds as ids } from "../names";
import { text } from "../texts";
import { selectChoices } from "./choices";
import { brandsWithTab } from "./phones";
import { priceFor } from "./prices";
import { useLookAtPhone, useUpgrade } from "./usePhone";

/**
 * Serves as the tab's inner name. The customer sees a translated label in its place.
 */
const OTHERS = "others";

/** All phones that the line can have, by their brands. */
export function PhonePicker() {
  const styles = useStyles();
  const { line, payload } = useUpgrade();
  const chosen = useSkeletonSelector((state) => selectChoices(state).productKey);
  const lookAt = useLookAtPhone();
  const devices = useMemo(() => getDevices(payload), [payload]);
  const brands = useMemo(() => brandsWithTab(devices), [devices]);
  // Brands that brandsWithTab leaves out share one tab. The same function builds the tabs and
  // filters the row, so each phone is found under exactly one of them.
  const tabOf = ({ deviceBrand }: ListedDevice) => (brands.includes(deviceBrand) ? deviceBrand : OTHERS);
  // A Set keeps the order of first appearance. With tabs for A and C, phones of the brands A, B,
  // A, C give A, others, C: the shared tab stands where its first phone does, not at the end.
  const tabs = [...new Set(devices.map(tabOf))];
  // The initial value counts at the first render alone; later the tab changes by a press.
  const [tab, setTab] = useState(tabs[0]);

  const { nickName, deviceDisplayName, deviceUpgradeInfo } = line;
  // Either name may be missing, and the comma goes with it. With neither, the line below gets an
  // empty text instead of a sentence with a gap.
  const lineName = [nickName, deviceDisplayName].filter(Boolean).join(", ");
  return (
    <View style={styles.picker}>
      <View style={styles.heading}>
        <Words
          isTitle
          testID={deviceHeaderIds.pageTitle}
          styleName="headingLgBold"
          text={payload.labels.upgradeHeader}
        />
        <Words
          styleName="bodySmRegular"
          color="textBodySubtle"
          text={lineName && text("upgradeConfiguration.forLine", { line: lineName })}
        />
        <Words styleName="bodySmMedium" color="textSuccess" text={deviceUpgradeInfo?.bannerText} />
      </View>
      {tabs.length > 1 && (
        <Tabs
          items={tabs.map((name) => ({
            itemName: name,
            itemLabel: name === OTHERS ? text("upgradeConfiguration.otherBrands") : name,
          }))}
          activeIndex={tabs.indexOf(tab!)}
          onTabPressCallback={({ itemName }) => setTab(itemName)}
        />
      )}
      <FlatList
        // Another brand begins with its first phone.
        key={tab}
        horizontal
        // As many as a phone is wide. A shop can have a hundred.
        initialNumToRender={4}
        role="radiogroup"
        aria-label={text("upgradeConfiguration.phones")}
        data={devices.filter((device) => tabOf(device) === tab)}
        extraData={chosen}
        keyExtractor={({ deviceId }) => deviceId}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.phones}
        renderItem={({ item }) => (
          <PhoneCard
            device={item}
            price={firstPriceOf(item)}
            isChosen={item.deviceId === chosen}
            onPress={lookAt}
          />
        )}
      />
    </View>
  );

  // The monthly base price of the default variant, as the line's eligibility allows. A phone whose
  // variant isn't in the payload gives undefined, and its card then has no "from" text.
  function firstPriceOf({ deviceId, deviceDefaultVariantSku }: ListedDevice) {
    const variant = payload.content.wireless.devices[deviceId]?.variants?.[deviceDefaultVariantSku];
    return variant && priceFor(variant, line.eligible).monthly?.base?.price;
  }
}

interface PhoneCardProps {
  /**
   * Its deviceId is what a press reports, and the same id is the key into the payload's devices.
   */
  device: ListedDevice;
  /** A month, in dollars. */
  price?: number;
  /**
   * Compared by the parent, so that a new choice redraws two cards, the old one and the new, and
   * not the whole row.
   */
  isChosen: boolean;
  /**
   * Takes the id as an argument, so the row can give the same function to all cards instead of a
   * new closure for each.
   */
  onPress: (productKey: string) => void;
}

/**
 * Drawn again when isChosen, price or deviceId differs, and for no other prop. A new onPress alone
 * doesn't redraw a card, which goes on calling the function it was last drawn with; nor does a new
 * name or picture under the same id. Whatever else the card is to show from its props must be
 * added to the comparison. The hooks inside still redraw it by themselves.
 */
const PhoneCard = memo(
  ({ device, price, isChosen, onPress }: PhoneCardProps) => {
    const styles = useStyles();
    // Large text would break names into many lines in a card of 136, so the card grows to 216. The
    // style comes after the card's own and overrides its width.
    const isTextLarge = useIsTextLarge();
    const { deviceId, deviceName, deviceImageUri } = device;
    return (
      <ChoicePressable
        kind="radio"
        isOn={isChosen}
        testID={ids.touchableOpacity}
        onPress={() => onPress(deviceId)}
        style={({ pressed }) => [
          styles.card,
          isTextLarge && styles.wide,
          isChosen && styles.chosen,
          pressed && styles.pressed,
        ]}
      >
        <RemoteImage
          uri={deviceImageUri}
          resizeMode="contain"
          style={PICTURE}
          fallback={<Image source={deviceImagePlaceholder} resizeMode="contain" style={PICTURE} />}
        />
        <Words isCentered testID={ids.text} styleName="headingXsMedium" text={deviceName} />
        <Words
          isCentered
          styleName="bodyXsRegular"
          color="textBodySubtle"
          text={
            price === undefined
              ? undefined
              : text("upgradeConfiguration.from", {
                  price: `${formatMoney(price)}${text("upgradeConfiguration.perMonth")}`,
                })
          }
        />
      </ChoicePressable>
    );
  },
  (one, other) =>
    one.isChosen === other.isChosen &&
    one.price === other.price &&
    one.device.deviceId === other.device.deviceId,
);

/**
 * Shared by the picture and its fallback, so a card keeps its height when the picture doesn't
 * load.
 */
const PICTURE = { width: 80, height: 80 };

/**
 * The border is there in each state and just changes color when chosen; a border added by the
 * choice would shift the card's content.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  picker: { gap: Space.md },
  heading: { gap: Space._3Xs, paddingHorizontal: Space.lg },
  phones: { gap: Space.xs, paddingHorizontal: Space.lg },
  card: {
    width: 136,
    alignItems: "center",
    gap: Space._3Xs,
    padding: Space.sm,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiListBackplate,
  },
  wide: { width: 216 },
  chosen: { borderColor: colors.uiBorderActive, backgroundColor: colors.uiListBackplateActive },
  pressed: { opacity: Opacity._80 },
}));
