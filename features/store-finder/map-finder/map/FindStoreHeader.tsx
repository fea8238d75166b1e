/*
 * Lays a bar with a left and a right slot over what is behind it, and supplies the icon button for
 * those slots. The map fills both slots, an enlarged picture only the left one. Nothing here keeps
 * state: the icons and what a press does come from the caller.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { BoxShadow, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { findStoreTestIds } from "../testIds";
import { text } from "../texts";

interface FindStoreHeaderProps {
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  /**
   * The least height; the bar grows when the inset and its buttons need more.
   */
  height?: number;
}

/** Lies over a map or a picture, which go on behind it. */
export function FindStoreHeader({ leftIcon, rightIcon, height }: FindStoreHeaderProps) {
  const { top } = useSafeAreaInsets();
  // `box-none` lets touches beside the buttons reach the map. Both inner views stay even when
  // empty, since `space-between` would put a lone right icon on the left.
  return (
    <View pointerEvents="box-none" style={[styles.header, { minHeight: height, paddingTop: top + Space.xs }]}>
      <View>{leftIcon}</View>
      <View>{rightIcon}</View>
    </View>
  );
}

/**
 * `type` tells the variants of Button's props apart, so `icon` takes just what an icon button
 * takes.
 */
type IconButtonProps = Extract<ComponentProps<typeof Button>, { type: "icon" }>;

interface FindStoreHeaderButtonProps {
  icon: IconButtonProps["icon"];
  label: string;
  onPress: () => void;
  testID?: string;
}

export function FindStoreHeaderButton({
  icon,
  label,
  onPress,
  testID = findStoreTestIds.mapHeaderButtonTestId,
}: FindStoreHeaderButtonProps) {
  const backgroundColor = useColors("uiContainersFullWidth");
  return (
    <Button
      type="icon"
      variant="frameless"
      accessibilityLabel={label}
      style={BoxShadow.shadowOmni}
      {...{ icon, backgroundColor, onPress, testID }}
    />
  );
}

/** Over a picture that fills the screen. */
export const ThumbnailHeader = ({ onClose }: { onClose: () => void }) => (
  <FindStoreHeader
    leftIcon={
      <FindStoreHeaderButton
        icon={MyQuarvelIcons.Close}
        label={text("storeMap.closePicture")}
        onPress={onClose}
        testID={findStoreTestIds.closeFullImageButtonTestId}
      />
    }
  />
);

const styles = StyleSheet.create({
  header: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: "row",
    alignItems: "flex-end",
    justifyContent: "space-between",
    paddingHorizontal: Space.lg,
  },
});
