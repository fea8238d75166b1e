/*
 * Small parts for page headers: an icon button that closes, a white cancel label, and a plain
 * background in a theme colour. The two buttons only call the onPress they are given, so where a
 * press leads is up to the caller.
 */
import { HeaderRightButton } from "@quarvel/frame/navigation/headers/app-header";
import { Button } from "@quarvel/ui/design-system/button";
import {
  BaseColor,
  type ColorKey,
  FontSize,
  IconSize,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { text } from "./texts";

interface CloseButtonProps {
  onPress: () => void;
  colorKey?: ColorKey;
  iconSize?: number;
}

export const CloseButton = ({ onPress, colorKey, iconSize = IconSize._MD }: CloseButtonProps) => (
  <Button
    type="icon"
    variant="frameless"
    icon={() => <MyQuarvelIcons.CloseCircleFilled size={iconSize} colorKey={colorKey} />}
    accessibilityLabel={text("shopPieces.close")}
    onPress={onPress}
  />
);

/** "Cancel" in white, for a header on a dark ground. */
export const BackButton = ({
  onPress,
  labelVisible = true,
}: {
  onPress: () => void;
  /**
   * When false, the label goes but its wrapper stays, so the minimum width of 100 still holds the
   * place in the header.
   */
  labelVisible?: boolean;
}) => (
  <View style={styles.back}>
    {labelVisible && (
      <HeaderRightButton text={text("shopPieces.cancel")} onPress={onPress} style={styles.label} />
    )}
  </View>
);

/**
 * Calls the useColors hook, so it has to be rendered as a component and not called as a plain
 * function.
 */
export const NewHeaderBackground = () => (
  <View style={[styles.background, { backgroundColor: useColors("uiContainersFullWidth") }]} />
);

const styles = StyleSheet.create({
  back: { minWidth: 100, alignItems: "flex-start", justifyContent: "center", paddingLeft: Space.md },
  label: { color: BaseColor.colorWhite, fontSize: FontSize.base },
  background: { flex: 1 },
});
