/*
 * Draws one phone as a row or a tile and lets the customer switch its color in place. The tapped
 * color is kept twice: in state, which redraws the card, and in a map owned by the list, which
 * outlives the card. Picture and SKU follow that color, and a press hands both to the list's
 * handler.
 */
import { formatMoney } from "@quarvel/core/utils/pure";
import { ColorsPalettePicker } from "@quarvel/features/buying/pieces";
import { Badge } from "@quarvel/ui/design-system/badge";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { deviceImagePlaceholder } from "@quarvel/ui/library/images/packaged";
import { Words } from "@quarvel/ui/page-pieces";
import { memo, useState } from "react";
import { Image, View } from "react-native";
import { text } from "../texts";
import type { CatalogueDevice } from "./catalogue";
import * as ids from "./testIds";

/**
 * The component is memoized, so `device`, `chosenColors` and `onPress` should keep their identity
 * between renders; a new function each time would redraw every card.
 */
interface DeviceCatalogItemProps {
  device: CatalogueDevice;
  /** The picture stands over the words, for two beside each other. */
  isTile: boolean;
  /** The colors that were looked at, by product: a row forgets them once it is out of sight. */
  chosenColors: Map<string, number>;
  /**
   * Gets a copy of the device, with the picture and `childSKU` of the color looked at.
   */
  onPress: (device: CatalogueDevice) => void;
}

/** A phone of the catalogue in the color that the customer looks at. It opens in that color. */
export const DeviceCatalogItem = memo(function DeviceCatalogItem({
  device,
  isTile,
  chosenColors,
  onPress,
}: DeviceCatalogItemProps) {
  const styles = useStyles();
  const { productId, brand, deviceName = "", LowestPrice, promotion, colors = [] } = device;
  // The map is read once, on mounting, which brings back the color of a card that was scrolled
  // away. Undefined means that no color has been tapped yet.
  const [colorIndex, setColorIndex] = useState(() => chosenColors.get(productId));
  // Index 0 is a valid choice, hence the comparison with undefined instead of a test for truth.
  const color = colorIndex === undefined ? undefined : colors[colorIndex];
  // The color's picture goes first, then the device's own. A color without a picture therefore
  // still shows the phone.
  const image = color?.image ?? device.image ?? "";

  // Both writes are needed: changing a map does not make React render, and the state is lost when
  // the card unmounts.
  function chooseColor(index: number) {
    chosenColors.set(productId, index);
    setColorIndex(index);
  }

  // The palette lies outside the pressable surface, so that tapping a color does not open the
  // phone as well. Until one is tapped it marks the first color, while picture and `childSKU`
  // remain those of the device.
  return (
    <View testID={ids.catalogItemContainerTestId + productId} style={[styles.card, isTile && styles.tile]}>
      <PressableSurface
        testID={ids.catalogItemTestId + productId}
        onPress={() => onPress({ ...device, image, childSKU: color?.skuId ?? device.childSKU })}
        style={(pressed) => [isTile ? styles.column : styles.row, pressed && styles.pressed]}
      >
        <View style={[styles.plate, isTile && styles.wide]}>
          <RemoteImage
            testID={ids.deviceCatalogItemImageTestId}
            uri={image}
            resizeMode="contain"
            style={styles.picture}
            fallback={<Image source={deviceImagePlaceholder} resizeMode="contain" style={styles.picture} />}
          />
        </View>
        <View style={styles.words}>
          {!!promotion && (
            <View style={styles.badge}>
              <Badge
                variation="status"
                type="badgeSecondaryActive"
                upperCase={false}
                textStyleName="bodyXsMedium"
                testID={ids.deviceCatalogItemBadgeTestId}
                text={promotion}
              />
            </View>
          )}
          <Words
            testID={ids.deviceCatalogItemBrandTestId}
            styleName="bodyXsRegular"
            color="textBodySubtle"
            text={brand}
          />
          <Words testID={ids.deviceCatalogItemNameTestId} styleName="headingSmMedium" text={deviceName} />
          <Words
            testID={ids.deviceCatalogItemPriceTestId}
            styleName="bodySmRegular"
            color="textBody"
            text={LowestPrice && text("newDevice.fromPrice", { price: formatMoney(LowestPrice) })}
          />
        </View>
      </PressableSurface>
      <View style={!isTile && styles.besidePicture}>
        <ColorsPalettePicker
          testID={ids.deviceCatalogItemColorsTestId}
          colors={colors}
          selectedColor={(color ?? colors[0])?.htmlColor}
          onColorSelected={chooseColor}
        />
      </View>
    </View>
  );
});

const PICTURE = 88;
/**
 * The plate leaves `Space.xs` free on either side of the picture.
 */
const PLATE = PICTURE + 2 * Space.xs;

/**
 * `besidePicture` repeats the plate's width and the row's gap, which lines the palette up with the
 * words; change one and the other has to follow. In a tile the plate takes the full width, because
 * `wide` comes later in the style array and overrides it.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    padding: Space.sm,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  tile: { flex: 1, justifyContent: "space-between" },
  row: { flexDirection: "row", alignItems: "center", gap: Space.md },
  column: { gap: Space.sm },
  pressed: { opacity: Opacity._80 },
  plate: {
    width: PLATE,
    height: PLATE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius._12,
    backgroundColor: colors.uiListBackplateActive,
  },
  wide: { width: "100%" },
  picture: { width: PICTURE, height: PICTURE },
  words: { flexShrink: 1, gap: Space._3Xs },
  badge: { alignSelf: "flex-start", maxWidth: "100%" },
  besidePicture: { marginLeft: PLATE + Space.md, alignItems: "flex-start" },
}));
