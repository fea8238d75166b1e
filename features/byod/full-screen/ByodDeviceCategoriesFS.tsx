/*
 * Lists the kinds of device a customer can bring, in the newer look. It shares the query, the page
 * load report and the press handling with the older page and differs in its pieces and in the page
 * it opens, ByodValidationFS. Native categories go through NativeRow, which adds a busy state; the
 * others call openCategoryOnSite directly. Both end in the same CategoryRow.
 */
import { DEVICE_CATEGORIES_ICON_MAP } from "@quarvel/features/buying/pieces";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Fetched, Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Row, Rows, Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { type ByodCategory, isServedNatively } from "../categories/category";
import { openCategoryOnSite, useNativeCategory } from "../categories/useCategoryPress";
import { useGetScaleText } from "../categories/useGetScaleText";
import { useGetByodCategoriesQuery } from "../state";
import { bringYourDeviceTestIds as ids } from "../testIds";
import { text } from "../texts";

type CategoriesScreen = Pick<ScreenProps<"ByodDeviceCategoriesFS">, "route">;

export function ByodDeviceCategoriesFS({ route }: CategoriesScreen) {
  const { data, isFetching, isError, refetch } = useGetByodCategoriesQuery();
  // The report depends on the loaded data, so it gets undefined before that. It stays outside the
  // render function of Fetched, where a hook may not be called.
  usePageLoad(data?.analytics?.pageLoad);
  return (
    <Fetched
      fetching={{ data, isLoading: isFetching, hasError: isError, retry: () => void refetch() }}
      errorTitle={text("byod.categoriesNotLoaded")}
    >
      {({ title, subtitle, categories = [] }) => (
        <Page color="uiRibbonBackgroundGray">
          <View testID={ids.DeviceCategories} style={styles.words}>
            <Words
              isTitle
              styleName="headingXlBold"
              text={title || text("byod.title")}
              testID={ids.DeviceCategoriesPageTitle}
            />
            <Words styleName="bodyBaseRegular" color="textBody" text={subtitle} />
          </View>
          <View testID={ids.DeviceCategoriesSegmentedList}>
            <Rows>
              {categories.map((category) =>
                isServedNatively(category) ? (
                  <NativeRow key={category.name} category={category} route={route} />
                ) : (
                  <CategoryRow
                    key={category.name}
                    category={category}
                    onPress={() => openCategoryOnSite(category)}
                  />
                ),
              )}
            </Rows>
          </View>
        </Page>
      )}
    </Fetched>
  );
}

/**
 * A component of its own so that useNativeCategory runs once per row and each row has its own busy
 * state; in the map above, the number of hook calls would change with the list.
 */
function NativeRow({ category, route }: CategoriesScreen & { category: ByodCategory }) {
  const { press, isBusy } = useNativeCategory(category, "ByodValidationFS", route.params);
  return <CategoryRow category={category} onPress={press} isBusy={isBusy} />;
}

interface CategoryRowProps {
  category: ByodCategory;
  onPress: () => void;
  /**
   * Left out for rows that lead to the site, which therefore show no spinner.
   */
  isBusy?: boolean;
}

/**
 * The icon is looked up by the category's name, not loaded from its iconUrl, and a name that the
 * map lacks gets "Devices". The title goes through a hook, so this has to be rendered as a
 * component and not called as a plain function.
 */
const CategoryRow = ({ category, onPress, isBusy }: CategoryRowProps) => (
  <Row
    testID={ids.CategoriesMenuOptions}
    icon={
      <MyQuarvelIconByName
        name={DEVICE_CATEGORIES_ICON_MAP[category.name] ?? "Devices"}
        size={IconSize._LG}
        colorKey="iconActive"
      />
    }
    title={useGetScaleText(category.title)}
    trailing={isBusy && <LoadingIndicator variation="spinner" size={IconSize._MD} />}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({ words: { gap: Space._2Xs } });
