/*
 * Draws one category as a menu row, in a plain form that leads to the site and a native form that
 * wraps it. The native form adds the busy state and its own press, and leaves the looks to the
 * plain one.
 */
import { CategoryMenuOption } from "@quarvel/ui/library/choice/menu";
import { View } from "react-native";
import type { ByodCategory } from "../categories/category";
import { openCategoryOnSite, useNativeCategory } from "../categories/useCategoryPress";
import { useGetScaleText } from "../categories/useGetScaleText";
import type { ByodFlowParams } from "../names";
import { bringYourDeviceTestIds as ids } from "../testIds";

interface CategoryProps {
  index: number;
  category: ByodCategory;
  flow?: ByodFlowParams;
}

interface DefaultDeviceCategoryProps extends Omit<CategoryProps, "flow"> {
  isLoading?: boolean;
  /** Without it the site goes on. */
  onPress?: (category: ByodCategory) => void;
}

export function DefaultDeviceCategory({
  index,
  category,
  isLoading,
  onPress = openCategoryOnSite,
}: DefaultDeviceCategoryProps) {
  // A title such as "Smart-watch" reads "Smartwatch" at font scale 1 and breaks after the dash at
  // scale 2.
  return (
    <View testID={ids.CategoriesMenuOptions}>
      <CategoryMenuOption
        index={index}
        textProps={{ text: useGetScaleText(category.title), textBreakStrategy: "balanced" }}
        imageURI={category.iconUrl}
        isLoading={isLoading}
        onPress={() => onPress(category)}
      />
    </View>
  );
}

/**
 * flow is taken out for the hook, and the rest goes on to the row. The onPress given here replaces
 * the default that opens the site.
 */
export function NativeCategory({ flow, ...row }: CategoryProps) {
  const { press, isBusy } = useNativeCategory(row.category, "ByodValidation", flow);
  return <DefaultDeviceCategory {...row} isLoading={isBusy} onPress={press} />;
}
