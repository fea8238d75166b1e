/*
 * Turns one wireless device into a card. Helpers each build one part from the device: the
 * promotion, the picture, the texts and the quick actions, returning undefined where an optional
 * part has nothing to show. Presses go out to openDevice for the card, runQuickAction for an
 * action and urlNavigationHandler for the promotion.
 */
import { prodUrl } from "@quarvel/core/config";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import {
  Card,
  type CardContentItem,
  type CardProps,
  type GraphicProps,
} from "@quarvel/ui/design-system/card";
import { BorderRadius, IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { openDevice, runQuickAction } from "./devicePresses";
import { wirelessDevicesCardTestIds as ids } from "./testIds";
import { mapServiceLanderIconTypeToMyQuarvelIconName, type WirelessDevice, wordsOf } from "./wirelessDevice";

/** One line: its device, whose it is, how it stands, and what can be done at once. */
export const WirelessDeviceRenderItem = memo(function WirelessDeviceRenderItem({
  item,
}: {
  /**
   * Because of memo, a row renders again only when this is a different object. A device changed in
   * place would keep its old look.
   */
  item: WirelessDevice;
}) {
  const backplate = useColors("uiButtonsPrimaryBg");
  return (
    <View style={styles.place}>
      <Card
        size="small"
        variation="segmentedHorizontal"
        leading={promotionOf(item)}
        graphic={getDeviceGraphic(item, backplate)}
        content={{ items: getBodyContent(item) }}
        trailing={{ variation: "chevronRight" }}
        actions={quickActionsOf(item)}
        onPress={() => openDevice(item)}
      />
    </View>
  );
});

function getBodyContent(device: WirelessDevice): CardContentItem[] {
  const { badge, top, middle, bottom } = wordsOf(device);
  const items: CardContentItem[] = [
    {
      inputType: "badge",
      variation: "status",
      type: device.statusBadgeType,
      text: badge,
      textStyleName: "bodyXsMedium",
      upperCase: false,
    },
    { inputType: "text", text: top, styleName: "headingXsMedium", testID: ids.topText },
    {
      inputType: "text",
      text: middle,
      styleName: "bodyXsRegular",
      testID: ids.middleText,
      customStyle: styles.close,
    },
    {
      inputType: "text",
      text: bottom,
      styleName: "bodyXsRegular",
      testID: ids.bottomText,
      customStyle: styles.close,
    },
  ];
  // Drops the badge and any line whose text is missing or empty, keeping the order of the rest. A
  // device with only a top text gives one item, so no empty badge or gap remains.
  return items.filter((item) => "text" in item && item.text);
}

function getDeviceGraphic(
  { icon = "Simcard", imageUrl }: WirelessDevice,
  backgroundColor: string,
): GraphicProps {
  // The default "Simcard" covers an icon that is undefined, both here and in the fallback below.
  if (!imageUrl) {
    return {
      variation: "icon",
      iconName: icon,
      size: "large",
      colorKey: "iconInverseNeutral",
      backgroundColor,
      customStyle: styles.plate,
      testID: ids.icon,
    };
  }
  // A full address is used as it is, while a path is appended to prodUrl with nothing added
  // between: "/a.png" becomes prodUrl followed by "/a.png". The fallback draws the same plate and
  // icon as a device without a picture.
  return {
    variation: "image",
    imageProps: { uri: imageUrl.startsWith("http") ? imageUrl : `${prodUrl}${imageUrl}` },
    imageResizeMode: "contain",
    testID: ids.image,
    fallback: (
      <View style={[styles.plate, { backgroundColor }]}>
        <MyQuarvelIconByName name={icon} size={IconSize._XL} colorKey="iconInverseNeutral" />
      </View>
    ),
  };
}

function promotionOf({ upgradeOffer, accountNumber, phoneNumber }: WirelessDevice): CardProps["leading"] {
  if (!upgradeOffer) return undefined;
  const { upgradeOfferTitle, url } = upgradeOffer;
  // Names the line the offer is for, so that the page is opened for this account and number.
  const inFocus = { ban: accountNumber, ctn: phoneNumber };
  // An offer without a url still shows its words but gets no press handler.
  const onPress = url ? () => urlNavigationHandler.navigateToURI({ url, inFocus }) : undefined;
  return { variation: "promo", icon: "Offer", text: upgradeOfferTitle, onPress, testID: ids.promo };
}

function quickActionsOf(device: WirelessDevice): CardProps["actions"] {
  // Covers a missing list as well as an empty one, so the card gets no actions area instead of an
  // empty one.
  if (!device.secondaryCta?.length) return undefined;
  const items = device.secondaryCta.map((action) => ({
    text: action.cta?.title ?? "",
    icon: mapServiceLanderIconTypeToMyQuarvelIconName(action.icon),
    testID: ids.multiSelectItem,
    // Passes the device along, since the action itself doesn't hold the account and the number
    // that its flow needs.
    onPress: () => runQuickAction(action, device),
  }));
  return { variation: "multiSelect", items };
}

const styles = StyleSheet.create({
  place: { paddingHorizontal: Space.lg, paddingVertical: Space.sm / 2 },
  // The three lines read as one block, closer than a card sets its texts.
  close: { marginTop: Space._3Xs - Space.xs },
  plate: {
    width: "100%",
    height: "100%",
    borderRadius: BorderRadius._8,
    alignItems: "center",
    justifyContent: "center",
  },
});
