/*
 * Loads the catalogue and shows its phones, narrowed to one brand if the customer wishes. The
 * outer component deals with fetching, the inner one with the data once it is there. The brand is
 * held as an index into a list headed by "all brands"; sections are built from the devices that
 * remain and go to the list with the handler for a press.
 */
import { useAppSelector } from "@quarvel/core/store";
import { selectNewDevicePurchase } from "@quarvel/features/buying/choice";
import { useLeaveWithLine } from "@quarvel/features/buying/to-cart";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { Fetched, usePageColor, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { ChoiceChip } from "@quarvel/ui/design-system/chip";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Notice, Words } from "@quarvel/ui/page-pieces";
import { useMemo, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { DeviceSelectionParams } from "../names";
import { text } from "../texts";
import {
  type BrandEntry,
  brandEntriesOf,
  computeActiveIndex,
  createSections,
  type DeviceCatalogue,
} from "./catalogue";
import { DeviceCatalogList } from "./DeviceCatalogList";
import { DeviceSelectionSkeleton } from "./DeviceSelectionSkeleton";
import { handleDevicePress } from "./handleDevicePress";
import { deviceListTestId, deviceSelectionTestId, getPageTitleTestId } from "./testIds";
import { useCatalogue } from "./useCatalogue";

/** All phones that can be had for a new line or an upgrade. */
export function DeviceSelection({ route: { params } }: Pick<ScreenProps<"DeviceSelection">, "route">) {
  const catalogue = useCatalogue(params);
  // The later steps may have closed behind the customer: then the site leads back here.
  useLeaveWithLine(useAppSelector(selectNewDevicePurchase).cartItemId?.losgid);
  // `Catalogue` is a component of its own so that its hooks first run with data at hand; its
  // starting brand is worked out from the loaded devices.
  return (
    <Fetched
      fetching={catalogue}
      errorTitle={text("newDevice.catalogueNotLoaded")}
      placeholder={<DeviceSelectionSkeleton />}
    >
      {(data) => <Catalogue catalogue={data} params={params} />}
    </Fetched>
  );
}

interface CatalogueProps {
  catalogue: DeviceCatalogue;
  params?: DeviceSelectionParams;
}

function Catalogue({ catalogue, params }: CatalogueProps) {
  const { devices, planGroupId, UUID } = catalogue;
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  // "All brands" must stay at index 0, for the filter below takes any index above 0 as a real
  // brand.
  const brands = useMemo(
    () => [{ name: text("newDevice.allBrands") }, ...brandEntriesOf(devices)],
    [devices],
  );
  // The brand from the params sets the start only; after that the customer's choice stands, even
  // if the params change.
  const [brandIndex, setBrandIndex] = useState(() => computeActiveIndex(brands, params?.brand));
  // At index 0 the brand is undefined and every device passes. At index 2 only devices remain
  // whose brand equals the name of the third entry exactly.
  const sections = useMemo(() => {
    const brand = brandIndex > 0 ? brands[brandIndex]?.name : undefined;
    return createSections(
      catalogue,
      devices?.filter((device) => !brand || device.brand === brand),
    );
  }, [catalogue, devices, brands, brandIndex]);
  // Kept between renders because the memoized cards receive this handler. A UUID from the params
  // goes before the catalogue's own and is made a string first.
  const onDevicePress = useMemo(
    () => handleDevicePress(params?.UUID ? String(params.UUID) : UUID, { params, planGroupId }),
    [UUID, params, planGroupId],
  );
  usePageColor("uiRibbonBackgroundWhite");
  usePageLoad(catalogue.pageLoad);
  const bottom = useBottomPaddingStyle();

  // The brands are offered from three entries on: "all brands" and a single brand would show the
  // same phones. With fewer, `filter` is false and not undefined, so the list still draws the line
  // with the change of layout.
  return (
    <View testID={deviceSelectionTestId} style={[styles.page, { backgroundColor }, bottom]}>
      {sections.length === 0 ? (
        <Notice isCentred pictogram="Smartphone" title={text("newDevice.noDevices")} />
      ) : (
        <DeviceCatalogList
          sections={sections}
          onDevicePress={onDevicePress}
          header={
            <Words
              isTitle
              testID={getPageTitleTestId()}
              styleName="headingLgBold"
              text={catalogue.title || text("newDevice.chooseDevice")}
            />
          }
          filter={
            brands.length > 2 && <Brands brands={brands} active={brandIndex} onChoose={setBrandIndex} />
          }
        />
      )}
    </View>
  );
}

/**
 * `active` and the argument of `onChoose` are both positions in `brands`, with "all brands"
 * counted as 0.
 */
interface BrandsProps {
  brands: BrandEntry[];
  active: number;
  onChoose: (index: number) => void;
}

/**
 * The names serve as keys and so have to be unique. The radio group tells assistive technology
 * that the chips belong together as one choice.
 */
const Brands = ({ brands, active, onChoose }: BrandsProps) => (
  <ScrollView horizontal testID={deviceListTestId} showsHorizontalScrollIndicator={false}>
    <View role="radiogroup" aria-label={text("newDevice.brand")} style={styles.brands}>
      {brands.map(({ name }, index) => (
        <ChoiceChip key={name} label={name} isChosen={index === active} onPress={() => onChoose(index)} />
      ))}
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  brands: { flexDirection: "row", gap: Space.xs, paddingVertical: Space._2Xs },
});
