/*
 * Draws a menu row for a device category, or a shimmering outline of it while loading. Both forms
 * sit in the same `MenuOptions` frame, so only the contents are swapped when the category arrives.
 * Presses reach the caller only after loading.
 */
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { TextWithStyle, type TextWithStyleProps } from "@quarvel/ui/library/text";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { MenuOptions } from "./MenuOptions";

type CategoryMenuOptionProps = {
  textProps?: TextWithStyleProps;
  imageURI?: string;
  index?: number;
  /** Holds the row's place until its category is known. */
  isLoading?: boolean;
  onPress?: () => void;
};

/** A category of devices: its picture and its name. */
export function CategoryMenuOption({
  textProps,
  imageURI,
  index,
  isLoading = false,
  onPress,
}: CategoryMenuOptionProps) {
  const { GRAY_300, HIGH_EMPHASIS } = useColors();
  const placeholder = { backgroundColor: GRAY_300 };
  // While loading there is no press handler at all. `|| undefined` leaves `aria-busy` out when the
  // row is ready, instead of setting it to false.
  return (
    <MenuOptions
      index={index}
      aria-busy={isLoading || undefined}
      onPress={isLoading ? undefined : () => onPress?.()}
      customStyle={{ childrenWrapperStyle: styles.row }}
    >
      {isLoading ? (
        <View style={styles.text}>
          <ShimmerEffect>
            <View style={styles.placeholders}>
              <View style={[styles.picture, placeholder]} />
              <View style={[styles.words, placeholder]} />
            </View>
          </ShimmerEffect>
        </View>
      ) : (
        <>
          <ImageOrSvg sourceUrl={imageURI} width={SIDE} height={SIDE} resizeMode="contain" />
          <TextWithStyle
            styleName="bodyMedium"
            {...textProps}
            customStyle={[styles.text, { color: HIGH_EMPHASIS }, textProps?.customStyle]}
          />
        </>
      )}
    </MenuOptions>
  );
}

/**
 * Used for the picture and its placeholder, so the row does not jump when the image replaces the
 * shimmer. `styles` reads it at load time, so it has to come first.
 */
const SIDE = 48;

/**
 * `placeholders` repeats the layout of `row` because the shimmer is a single child there, and the
 * outer gap does not reach the shapes inside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.M, paddingVertical: Spacing.M },
  placeholders: { flexDirection: "row", alignItems: "center", gap: Spacing.M },
  picture: { width: SIDE, height: SIDE, borderRadius: BorderRadius.S },
  words: { width: "50%", height: Spacing.M, borderRadius: BorderRadius.S },
  text: { flex: 1 },
});
