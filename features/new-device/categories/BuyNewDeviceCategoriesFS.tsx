/*
 * Shows the categories as rows and, beneath them, a short list of phones. Two requests feed the
 * page: the categories decide between placeholder, error and content, while the catalogue is
 * fetched by the inner component and only adds its phones once they arrive. Rows and phones share
 * one useCategoryPress, so a press on either blocks the other while the cart is being asked. A
 * phone goes through the cart check first and then to handleDevicePress.
 */
import { AgnosticIntent } from "@quarvel/features/buying/names";
import { DEVICE_CATEGORIES_ICON_MAP } from "@quarvel/features/buying/pieces";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { Fetched, usePageColor, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Row, Rows, Words } from "@quarvel/ui/page-pieces";
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import type { CatalogueDevice } from "../catalogue/catalogue";
import { DeviceCatalogList } from "../catalogue/DeviceCatalogList";
import { handleDevicePress } from "../catalogue/handleDevicePress";
import { useCatalogue } from "../catalogue/useCatalogue";
import type { NewDeviceVisit } from "../names";
import { useGetAgnosticCategoriesQuery } from "../state";
import { text } from "../texts";
import { type DeviceCategories, type DeviceCategory, deviceCategoriesFsTestIds as ids } from "./category";
import { DeviceCategoriesFsSkeleton } from "./DeviceCategoriesSkeleton";
import { useCategoryPress } from "./useCategoryPress";

/** What kinds of device there are, and the phones that most people ask for. */
export function BuyNewDeviceCategoriesFS({
  route: { params },
}: Pick<ScreenProps<"BuyNewDeviceCategoriesFS">, "route">) {
  const { data, isError, refetch } = useGetAgnosticCategoriesQuery({ agnosticIntent: AgnosticIntent.AAL });
  return (
    <Fetched
      fetching={{ data, isLoading: !isError, hasError: isError, retry: refetch }}
      errorTitle={text("newDevice.categoriesNotLoaded")}
      placeholder={<DeviceCategoriesFsSkeleton />}
    >
      {(categories) => <Categories categories={categories} visit={params} />}
    </Fetched>
  );
}

/**
 * How many phones are taken from the front of the catalogue. Nothing here sorts them, so the order
 * of the answer decides which ones appear.
 */
const MOST_POPULAR = 4;

interface CategoriesProps {
  categories: DeviceCategories;
  visit?: NewDeviceVisit;
}

function Categories({
  categories: { title, description, categories = [], pageLoad },
  visit,
}: CategoriesProps) {
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  const { openCategory, openWithCart, opening } = useCategoryPress(visit);
  // Without parameters this asks for the phones of a new line, with no plan group. Its loading and
  // error states are not read: the categories stay usable when the phones are late or fail.
  const { data: catalogue } = useCatalogue();
  // Ten devices give one section with the first four; none, or no answer yet, gives no section at
  // all, so the heading never stands alone. The memo keeps the same array until the catalogue
  // changes.
  const popular = useMemo(() => {
    const data = catalogue?.devices?.slice(0, MOST_POPULAR) ?? [];
    return data.length > 0 ? [{ title: text("newDevice.popular"), data }] : [];
  }, [catalogue]);
  usePageColor("uiRibbonBackgroundWhite");
  usePageLoad(pageLoad);
  const bottom = useBottomPaddingStyle();

  function openDevice(device: CatalogueDevice) {
    // A phone pressed here has no category of its own, so it borrows the context of the "phone"
    // category. If that is missing, agnosticData is undefined, and being written after the visit
    // it also replaces a value of that name there.
    const agnosticData = categories.find(({ name }) => name === "phone")?.agnostic?.contextParams;
    const { UUID, planGroupId } = catalogue ?? {};
    // handleDevicePress runs inside the callback, so a cart warning or a failed check means
    // neither a new page nor a click report. No category name is given, hence no row shows a
    // spinner meanwhile.
    openWithCart(() => handleDevicePress(UUID, { params: { ...visit, agnosticData }, planGroupId })(device));
  }

  return (
    <View testID={ids.DeviceCategoriesFs} style={[styles.page, { backgroundColor }, bottom]}>
      <DeviceCatalogList
        sections={popular}
        onDevicePress={openDevice}
        header={
          <>
            <View>
              <Words isTitle styleName="headingLgBold" text={title} />
              <Words styleName="bodyBaseRegular" color="textBody" text={description} />
            </View>
            <View testID={ids.DeviceCategoriesSegmentedList}>
              <Rows>
                {categories.map((category) => (
                  <Row
                    key={category.name}
                    icon={<CategoryIcon category={category} />}
                    title={category.title}
                    description={category.description}
                    trailing={
                      opening === category.name && (
                        <LoadingIndicator variation="spinner" size={IconSize._MD} />
                      )
                    }
                    onPress={() => openCategory(category)}
                  />
                ))}
              </Rows>
            </View>
          </>
        }
      />
    </View>
  );
}

function CategoryIcon({ category }: { category: DeviceCategory }) {
  // A category that the map does not know gets the "Devices" icon, so a new name from the server
  // still draws a row.
  const Icon = MyQuarvelIcons[DEVICE_CATEGORIES_ICON_MAP[category.name] ?? "Devices"];
  return <Icon size={IconSize._LG} colorKey="iconActive" />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
