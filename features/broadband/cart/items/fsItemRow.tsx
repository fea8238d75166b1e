/*
 * Turns items of the newer shape into the data of list rows: text in the middle, cost at the end,
 * a graphic, and a press that opens a screen. A component first calls useFsItemLook for the
 * theme's part and then passes the result to the plain functions, which call no hooks and can
 * therefore run inside a map.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { type ListItemData, ListItemGraphicShape, type ListRow } from "@quarvel/ui/design-system/list";
import { PriceLockupSizeEnum } from "@quarvel/ui/design-system/price";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  useColors,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { Image, type ImageSourcePropType, type ViewStyle } from "react-native";
import type { DeliveryGroup, FsCartItem } from "./records";

export const BROADBAND_INSTALLATION_FS_IMAGE_SIZE = 80;
/**
 * Shared by pictures, their fallbacks and the tiles behind icons, so that rows line up whichever
 * graphic they have.
 */
const SIDE = { width: BROADBAND_INSTALLATION_FS_IMAGE_SIZE, height: BROADBAND_INSTALLATION_FS_IMAGE_SIZE };
const FALLBACK = { ...SIDE, borderRadius: BorderRadius._12 };

export interface FsItemLook {
  /** With large text, words stand under the title. */
  isTextLarge: boolean;
  /** Of the tile behind an icon. */
  iconCustomStyle: ViewStyle;
  /** Of a picture that has no colours of its own. */
  pictureColor: string;
  /** Stands in for a picture that is missing or does not load. */
  fallbackImage: ImageSourcePropType;
}

/**
 * Gathers all that needs a hook, so it must be called at the top of a component and not once for
 * each item.
 */
export function useFsItemLook(fallbackImage: ImageSourcePropType): FsItemLook {
  return {
    iconCustomStyle: useStyles().iconTile,
    pictureColor: useColors("uiButtonsSecondaryIcon"),
    fallbackImage,
    isTextLarge: useIsTextLarge(),
  };
}

/** The rows of one delivery. */
export const composeListItemData = ({ items = [] }: DeliveryGroup<FsCartItem>, look: FsItemLook): ListRow[] =>
  items.map((item, index) => ({ id: `delivery-item-${index}`, data: fsItemRow(item, look) }));

/** Something in the cart: what it is, what it costs, and where a press on it leads. */
export const fsItemRow = (item: FsCartItem, look: FsItemLook): ListItemData => ({
  content: {
    items: [
      { inputType: "text", styleName: "uiHeadingCardSm", text: item.title, numberOfLines: 2 },
      ...(item.subtitle
        ? [{ inputType: "text", styleName: "bodyXsRegular", text: item.subtitle } as const]
        : []),
    ],
  },
  trailing: { items: item.cost ? [costOf(item.cost, look)] : [] },
  graphic: graphicOf(item.icon, look),
  onPress: resolveListItemDetailsPress(item.navigation),
});

/**
 * The label's key decides, not the price, so a price of 0 with a label is still shown as a price.
 * A price of 25 with the label "month" takes the first branch; an includedLabel of "Included"
 * takes the second, as plain text, and a missing one becomes an empty text.
 */
const costOf = (cost: NonNullable<FsCartItem["cost"]>, { isTextLarge }: FsItemLook) =>
  "billingRecurrenceLabel" in cost
    ? ({
        variation: "priceRight",
        price: cost.price,
        size: PriceLockupSizeEnum.SM,
        suffix: true,
        priceType: cost.billingRecurrenceLabel,
      } as const)
    : ({
        variation: "textRight",
        styleName: "bodyXsRegular",
        text: cost.includedLabel ?? "",
        numberOfLines: 2,
        customStyle: { textAlign: isTextLarge ? "left" : "right" },
      } as const);

/**
 * An item without an icon takes the picture branch with no uri, and the fallback image is there to
 * stand in.
 */
function graphicOf(icon: FsCartItem["icon"], look: FsItemLook): ListItemData["graphic"] {
  if (icon && "name" in icon) {
    return {
      variation: "icon",
      iconName: icon.name,
      iconWidth: IconSize._XL,
      iconHeight: IconSize._XL,
      size: IconSize._3XL,
      colorKey: "uiButtonsSecondaryIcon",
      customStyle: look.iconCustomStyle,
    };
  }
  return {
    variation: "image",
    graphicShape: ListItemGraphicShape.ROUND,
    customStyle: SIDE,
    imageProps: {
      uri: icon?.uri,
      fillColor: look.pictureColor,
      fallback: <Image source={look.fallbackImage} resizeMode="contain" style={FALLBACK} />,
    },
  };
}

/** The server names the screen, so that the cart knows none of the flows that show it. */
export function resolveListItemDetailsPress(navigation: FsCartItem["navigation"]) {
  // Without a screen name, or with an empty one, the row gets no press handler at all.
  if (!navigation?.redirectScreenName) return undefined;
  const { redirectScreenName, itemLinkClick, closeDetailsLinkClick } = navigation;
  // The click is reported before the screen changes. The click for closing isn't reported here but
  // handed to the opened screen as a parameter.
  return () => {
    reportClick(itemLinkClick);
    rootNavigation.navigate(screenFromServer(redirectScreenName), {
      closeButtonLinkClickAnalytics: closeDetailsLinkClick,
    });
  };
}

const useStyles = getStylesWithColorsHook((colors) => ({
  iconTile: {
    ...SIDE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius._12,
    backgroundColor: colors.surfaceUtility,
  },
}));
