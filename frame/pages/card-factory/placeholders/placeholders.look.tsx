/*
 * Draws the placeholders of this folder below one another, each of the filtered ones under its
 * export name; DefaultWidgetSkeleton comes last and without a name.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { BackgroundShimmerEffectHeight } from "@quarvel/ui/library/shimmer";
import type { ReactElement } from "react";
import { View } from "react-native";
import * as members from ".";

/**
 * Kept out of the list because it needs a height, while the list draws its entries without props.
 */
const { DefaultWidgetSkeleton, ...placeholders } = members;

/**
 * Only the name's ending decides and the cast is unchecked: an export that ends so must be a
 * component without required props.
 */
const withoutProperties = Object.entries(placeholders).filter(([name]) =>
  /(Skeleton|View|Loader)$/.test(name),
) as [string, () => ReactElement][];

export default function Placeholders() {
  const { uiRibbonBackgroundGray: backgroundColor } = useColors();
  return (
    <View style={{ backgroundColor }}>
      {withoutProperties.map(([name, Placeholder]) => (
        <View key={name} style={{ marginBottom: 16 }}>
          <Text styleName="bodyXxsMedium" text={name} />
          <Placeholder />
        </View>
      ))}
      <DefaultWidgetSkeleton height={BackgroundShimmerEffectHeight.XS} />
    </View>
  );
}
