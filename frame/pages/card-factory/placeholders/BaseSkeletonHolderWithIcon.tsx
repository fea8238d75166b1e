/*
 * Draws a shimmering placeholder from sizes and styles given as props: a column of text rows, an
 * optional button and an optional picture at the left or right. The main component settles the
 * layout and the text defaults, while the picture part receives the same props and applies its own
 * default sizes.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Block } from "./shapes";

interface Rows {
  count: number;
  height: number;
  style?: StyleProp<ViewStyle>;
}

export interface BaseSkeletonHolderWithIconProps {
  displayImage?: boolean;
  /** A plain block instead of an icon. */
  blankIcon?: boolean;
  iconPosition?: "left" | "right";
  imageWidth?: number;
  imageHeight?: number;
  title?: string;
  subTitleNumberOfRows?: number;
  subTitleLineHeight?: number;
  subTitleRowCustomStyle?: StyleProp<ViewStyle>;
  bodyNumberOfRows?: number;
  bodyLineHeight?: number;
  bodyRowCustomStyle?: StyleProp<ViewStyle>;
  childContainerCustomStyle?: StyleProp<ViewStyle>;
  containerCustomStyle?: StyleProp<ViewStyle>;
  /** 0 draws no button. */
  buttonWidth?: number;
  /**
   * A button needs both sizes above 0, so giving just the width draws none.
   */
  buttonHeight?: number;
}

/** The shape of a card with a picture at one side and lines of text beside it. */
export function BaseSkeletonHolderWithIcon(props: BaseSkeletonHolderWithIconProps) {
  const { displayImage = true, iconPosition = "right", buttonWidth = 0, buttonHeight = 0 } = props;
  const backgroundColor = useColors("FULL_WIDTH_CARD");
  // Built once and placed at one of two spots below. With displayImage off it is false, which
  // React draws as nothing.
  const picture = displayImage && <PictureBlock {...props} />;
  // The caller's container style comes after the theme's background, so it can replace that
  // colour.
  return (
    <View style={[{ backgroundColor }, props.containerCustomStyle]}>
      <ShimmerEffect>
        <View style={styles.content}>
          {iconPosition === "left" && picture}
          <View style={[styles.texts, props.childContainerCustomStyle]}>
            <Text styleName="headingXsMedium" text={props.title} />
            <TextRows
              count={props.subTitleNumberOfRows ?? 1}
              height={props.subTitleLineHeight ?? 28}
              style={props.subTitleRowCustomStyle}
            />
            <TextRows
              count={props.bodyNumberOfRows ?? 1}
              height={props.bodyLineHeight ?? 24}
              style={props.bodyRowCustomStyle}
            />
            {buttonWidth > 0 && buttonHeight > 0 && (
              <Block width={buttonWidth} height={buttonHeight} radius="2XL" />
            )}
          </View>
          {iconPosition === "right" && picture}
        </View>
      </ShimmerEffect>
    </View>
  );
}

/**
 * A count of 0 draws no rows. The rows hold no state and never change order, so the index is good
 * enough as a key.
 */
const TextRows = ({ count, height, style }: Rows) =>
  Array.from({ length: count }, (_, index) => <Block key={index} height={height} style={style} />);

/**
 * Block and icon take the same measures, 98 by 98 unless given, so switching between them doesn't
 * move the texts.
 */
function PictureBlock({ blankIcon, imageWidth = 98, imageHeight = 98 }: BaseSkeletonHolderWithIconProps) {
  if (blankIcon) return <Block width={imageWidth} height={imageHeight} radius="S" />;
  return <MyQuarvelIcons.Box colorKey="iconNeutralDisabled" width={imageWidth} height={imageHeight} />;
}

const styles = StyleSheet.create({
  content: { flexDirection: "row", alignItems: "center", gap: Spacing.M },
  texts: { gap: Spacing.XS },
});
