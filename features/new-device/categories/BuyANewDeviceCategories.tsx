/*
 * Shows the device categories as a scrolling column of cards. The outer component asks for the
 * data and owns the press handling; Fetched chooses between placeholder, error and content, and
 * the inner Categories draws what has arrived. A press goes up through openCategory, and the name
 * of the category being opened comes back down as opening, which puts a spinner on its card.
 */
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { Fetched, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { ScrollView, View } from "react-native";
import { useGetBuyANewDeviceCategoriesQuery } from "../state";
import { text } from "../texts";
import type { DeviceCategories, DeviceCategory } from "./category";
import { DeviceCategoriesSkeleton } from "./DeviceCategoriesSkeleton";
import { useCategoryPress } from "./useCategoryPress";

/** What kinds of device there are, in the older kit. */
export function BuyANewDeviceCategories({
  route: { params },
}: Pick<ScreenProps<"BuyANewDeviceCategories">, "route">) {
  // isLoading here means no more than "no error": it is still true once data has arrived, so it
  // does not tell by itself whether there is something to show.
  const { data, isError, refetch } = useGetBuyANewDeviceCategoriesQuery();
  // Called out here rather than in Categories, so a press under way keeps its state whatever
  // Fetched is showing.
  const { openCategory, opening } = useCategoryPress(params);
  return (
    <Fetched
      fetching={{ data, isLoading: !isError, hasError: isError, retry: refetch }}
      errorTitle={text("newDevice.categoriesNotLoaded")}
      placeholder={<DeviceCategoriesSkeleton />}
    >
      {(categories) => <Categories {...categories} openCategory={openCategory} opening={opening} />}
    </Fetched>
  );
}

interface CategoriesProps extends DeviceCategories {
  openCategory: (category: DeviceCategory) => void;
  /**
   * The name of the category on its way, undefined when there is none. It is compared with each
   * card's name, which is also the React key, so names have to be distinct.
   */
  opening?: string;
}

function Categories({
  title,
  description,
  categories = [],
  pageLoad,
  openCategory,
  opening,
}: CategoriesProps) {
  const styles = useStyles();
  // Sits in the inner component because pageLoad is part of the answer and does not exist before
  // it.
  usePageLoad(pageLoad);
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, useBottomPaddingStyle()]}>
      <TextWithStyle
        accessibilityRole="header"
        styleName="headingMdBold"
        text={title}
        customStyle={styles.title}
      />
      <TextWithStyle styleName="bodyRegular" text={description} customStyle={styles.description} />
      {categories.map((category) => (
        <Touchable
          key={category.name}
          role="button"
          onPress={() => openCategory(category)}
          style={styles.card}
        >
          <RemoteImage uri={category.image ?? ""} resizeMode="contain" style={styles.picture} />
          <View style={styles.words}>
            <TextWithStyle styleName="bodyMedium" text={category.title} customStyle={styles.title} />
            <TextWithStyle
              styleName="bodySmRegular"
              text={category.description}
              customStyle={styles.description}
            />
          </View>
          {opening === category.name && <LoadingIndicator variation="spinner" size={IconSize._MD} />}
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * The same 80 as the square in CategoryCard, so the words do not shift sideways when the real
 * cards replace the skeleton.
 */
const PICTURE = 80;

/**
 * In a card, words has flex 1 and takes the width that the picture and the spinner leave, which
 * keeps long texts from pushing the spinner out.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.FULL_WIDTH_CARD },
  content: { gap: Spacing.M, padding: Spacing.M },
  title: { color: colors.HIGH_EMPHASIS },
  description: { color: colors.MEDIUM_EMPHASIS },
  card: {
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.M,
    padding: Spacing.M,
    borderWidth: 1.5,
    borderRadius: BorderRadius.M,
    borderColor: colors.OUTLINE,
  },
  picture: { width: PICTURE, height: PICTURE },
  words: { flex: 1 },
}));
