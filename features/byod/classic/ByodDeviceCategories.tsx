/*
 * Lists the kinds of device a customer can bring, in the older look. The categories query feeds
 * Fetched, which gets a skeleton for the wait and a retry for failure, and the loaded list becomes
 * one row per category. A row is native or leads to the site, and the route's params travel
 * through the native rows to the next page.
 */
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Fetched, Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { isServedNatively } from "../categories/category";
import { useGetByodCategoriesQuery } from "../state";
import { bringYourDeviceTestIds as ids } from "../testIds";
import { text } from "../texts";
import { DeviceCategoriesSkeleton } from "./DeviceCategoriesSkeleton";
import { DefaultDeviceCategory, NativeCategory } from "./deviceCategory";

export function ByodDeviceCategories({ route }: Pick<ScreenProps<"ByodDeviceCategories">, "route">) {
  const styles = useStyles();
  const { data, isFetching, isError, refetch } = useGetByodCategoriesQuery();
  // Called outside Fetched because a hook may not sit in its render function; it gets undefined
  // until the data is there.
  usePageLoad(data?.analytics?.pageLoad);
  return (
    <Fetched
      fetching={{ data, isLoading: isFetching, hasError: isError, retry: () => void refetch() }}
      errorTitle={text("byod.categoriesNotLoaded")}
      placeholder={<DeviceCategoriesSkeleton />}
    >
      {({ title, subtitle, categories = [] }) => (
        <Page>
          <View testID={ids.DeviceCategories} style={styles.words}>
            <TextWithStyle
              accessibilityRole="header"
              testID={ids.DeviceCategoriesPageTitle}
              styleName="headingXlBold"
              text={title || text("byod.title")}
              customStyle={styles.title}
            />
            <TextWithStyle styleName="bodyRegular" text={subtitle} customStyle={styles.subtitle} />
          </View>
          <View testID={ids.DeviceCategoriesSegmentedList} style={styles.list}>
            {categories.map((category, index) => {
              // The choice falls between two components, not between two hook calls:
              // NativeCategory calls useNativeCategory inside itself, so a list of another length
              // or a flag that changes cannot upset the order of hooks on this page.
              const Category = isServedNatively(category) ? NativeCategory : DefaultDeviceCategory;
              return <Category key={category.name} index={index} category={category} flow={route.params} />;
            })}
          </View>
        </Page>
      )}
    </Fetched>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  words: { gap: Spacing.XS },
  title: { color: colors.HIGH_EMPHASIS },
  subtitle: { color: colors.MEDIUM_EMPHASIS },
  // Its rows have room at their sides already.
  list: { marginHorizontal: -Spacing.M },
}));
