/*
 * Shows the product last looked at as a slim card and leads to its page. getInfo turns the raw
 * record into the fields to draw, or into nothing, and then there is neither an impression nor a
 * card. The impression is read from the record once per render and serves both the report of the
 * view and that of the click.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { readImpressionString, useImpressionOnce } from "@quarvel/features/account-overview/analytics";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { SlimCard } from "@quarvel/frame/pages/card-factory/slim-card";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { getInfo, isFiberProduct, type ProductInfo, type RecentlyViewedData } from "./product";

/**
 * The keys are the values of status, the values are names of icons in MyQuarvelIcons.
 */
const ICONS = { Broadband: "Internet", Cart: "ShoppingCart", Device: "Smartphone" } as const;

/** Leads back to what the customer last looked at in the shop. */
export function RecentlyViewed(data: RecentlyViewedData) {
  const { card_subtitle, isSectionCard, templateIndex } = data;
  const info = getInfo(data);
  const impression = readImpressionString(data.adb_reporting?.impressionView, templateIndex);
  // Stands before the early return because hooks must run in each render. Without info, both the
  // key and the impression are undefined.
  useImpressionOnce(info?.sku, info && impression);

  if (!info) return null;
  // The cut at the hyphen leaves a space behind: "Lumo 12 - 256 GB" arrives as "Lumo 12 " and is
  // trimmed here.
  const name = info.deviceName.trim();
  // Joined by || and not ??, so that an empty nativeUrl falls through to the web page, which
  // getInfo has made sure is there.
  const destination = info.nativeUrl || info.webPageUrl;

  function open() {
    urlNavigationHandler.navigateToURL(destination);
    // The link fields follow the spread, so they win over fields of the same name in the
    // impression.
    AnalyticsManager.sendRNImpressionClick({
      ...impression,
      linkName: name,
      linkPosition: LinkPosition.BODY,
      linkDestinationUrl: destination,
    });
  }

  // A subtitle that merely repeats the name is dropped, and in a section so is the eyebrow text
  // held in info.title.
  return (
    <SlimCard
      title={name}
      subtitle={card_subtitle === name ? undefined : card_subtitle}
      description={isSectionCard ? undefined : info.title}
      icon={<ProductPicture {...info} />}
      onPress={open}
      testID="recentlyViewedCard"
    />
  );
}

function ProductPicture(info: ProductInfo) {
  const styles = useStyles();
  // Fiber is asked first, so "Internet 500" in the cart gets the Fiber icon and not the cart. An
  // item without a status ends at Smartphone.
  const Icon =
    MyQuarvelIcons[isFiberProduct(info) ? "Fiber" : (info.status && ICONS[info.status]) || "Smartphone"];
  return (
    <View style={styles.tint}>
      <RemoteImage
        uri={info.imgUrl ?? ""}
        resizeMode="contain"
        style={styles.picture}
        fallback={<Icon colorKey="iconNeutral" size={32} />}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  tint: {
    width: 72,
    height: 72,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius._12,
    backgroundColor: colors.uiRibbonBackgroundBlue,
  },
  picture: { width: 72 - Space.sm, height: 72 - Space.sm },
}));
