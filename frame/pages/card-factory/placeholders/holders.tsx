/*
 * Ready-made variants of BaseSkeletonHolderWithIcon for different kinds of card. The default card
 * uses it directly, while the others go through RaisedHolder, which adds the floating surface and
 * the dark-scheme line colour.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { BorderRadius, Spacing, useColors, useIsDarkMode } from "@quarvel/ui/theme";
import {
  BaseSkeletonHolderWithIcon,
  type BaseSkeletonHolderWithIconProps,
} from "./BaseSkeletonHolderWithIcon";

/**
 * Without a width the style sets just the rounding, and the row's width is left to the layout.
 */
const line = (width?: "50%" | "75%") => ({ width, borderRadius: BorderRadius.S });

/** On a raised card the lines stand out more in the dark scheme. */
function RaisedHolder(props: BaseSkeletonHolderWithIconProps) {
  const { FLOATING_CARD, GRAY_300 } = useColors();
  // In the light scheme this is false, which a style array skips.
  const inDark = useIsDarkMode() && { backgroundColor: GRAY_300 };
  // Order matters: blankIcon comes before the props, so a caller can turn it off, while the three
  // styles come after them, so a caller's styles are merged in instead of replacing these.
  return (
    <BaseSkeletonHolderWithIcon
      blankIcon
      {...props}
      subTitleRowCustomStyle={[props.subTitleRowCustomStyle, inDark]}
      bodyRowCustomStyle={[props.bodyRowCustomStyle, inDark]}
      containerCustomStyle={[
        {
          backgroundColor: FLOATING_CARD,
          borderRadius: BorderRadius.M,
          padding: Spacing.M,
          marginHorizontal: Spacing.M,
        },
        props.containerCustomStyle,
      ]}
    />
  );
}

export const DefaultCardSkeleton = () => (
  <BaseSkeletonHolderWithIcon
    blankIcon
    subTitleRowCustomStyle={line("50%")}
    bodyRowCustomStyle={line("75%")}
    childContainerCustomStyle={{ flex: 2 }}
    containerCustomStyle={{ borderRadius: BorderRadius.M, padding: Spacing.M }}
  />
);

export const DefaultForYouSkeleton = () => (
  <RaisedHolder
    iconPosition="left"
    imageWidth={48}
    imageHeight={48}
    subTitleLineHeight={16}
    subTitleRowCustomStyle={line("75%")}
    bodyLineHeight={14}
    bodyRowCustomStyle={line("50%")}
    childContainerCustomStyle={{ flex: 4, paddingTop: Spacing["2XS"] }}
  />
);

export const DefaultHomeCardSkeleton = () => (
  <RaisedHolder
    subTitleLineHeight={56}
    subTitleRowCustomStyle={line()}
    bodyRowCustomStyle={line()}
    childContainerCustomStyle={{ flex: 2 }}
  />
);

/**
 * PageCard already gives the surface, the padding and the margins, so the holder's own are undone
 * here to avoid doubling them.
 */
export const DefaultServicesCardSkeleton = () => (
  <PageCard>
    <RaisedHolder
      iconPosition="left"
      subTitleLineHeight={16}
      subTitleRowCustomStyle={line("50%")}
      bodyLineHeight={12}
      bodyRowCustomStyle={line("75%")}
      childContainerCustomStyle={{ flex: 2 }}
      containerCustomStyle={{ backgroundColor: "transparent", padding: 0, marginHorizontal: 0 }}
    />
  </PageCard>
);
