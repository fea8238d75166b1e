/*
 * Draws a title row with a close button, laid over the page instead of taking up room in the
 * layout. InAppBrowser therefore pads the page by the same height, the top inset plus
 * TITLE_BAR_HEIGHT, and the two must stay equal.
 */
import { translate } from "@quarvel/core/i18n";
import { FontSize, FontsFamily, useColors } from "@quarvel/ui/theme";
import { StyleSheet, Text, View } from "react-native";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { type BarAnimation, TITLE_BAR_HEIGHT } from "./browserLayout";
import { WebviewCloseButton } from "./WebviewCloseButton";

interface InAppBrowserHeaderProps {
  onClickCloseButton: () => void;
  showHeaderBorder: boolean;
  /**
   * It comes last in the header's style list, so it wins over the colour, padding and border set
   * here.
   */
  headerAnimatedStyle?: BarAnimation;
  titleBarAnimatedStyles?: BarAnimation;
}

/** The browser's own header of the older look. */
export function InAppBrowserHeader(props: InAppBrowserHeaderProps) {
  const colors = useColors();
  // The inset is padding, so the header's own colour reaches up behind the status bar.
  const { top } = useSafeAreaInsets();
  const { onClickCloseButton, showHeaderBorder, headerAnimatedStyle, titleBarAnimatedStyles } = props;
  const border = { borderBottomWidth: showHeaderBorder ? 0.5 : 0, borderBottomColor: colors.OUTLINE };

  return (
    <Animated.View
      style={[
        styles.header,
        { backgroundColor: colors.FULL_WIDTH_CARD, paddingTop: top },
        border,
        headerAnimatedStyle,
      ]}
    >
      <Animated.View style={[styles.titleRow, titleBarAnimatedStyles]}>
        <View style={styles.side}>
          <WebviewCloseButton onClickCloseButton={onClickCloseButton} />
        </View>
        <Text
          accessibilityRole="header"
          allowFontScaling={false}
          style={[styles.title, { color: colors.HIGH_EMPHASIS }]}
        >
          {translate("inAppBrowser.title")}
        </Text>
        <View style={styles.side} />
      </Animated.View>
    </Animated.View>
  );
}

/**
 * Two sides of equal flex keep the title centred, which is why the right one is there though
 * empty. The zIndex keeps the header above the page, which InAppBrowser draws after it.
 */
const styles = StyleSheet.create({
  header: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 1 },
  titleRow: { height: TITLE_BAR_HEIGHT, flexDirection: "row", alignItems: "center" },
  side: { flex: 1, alignItems: "flex-start" },
  title: { fontFamily: FontsFamily.SANS_BOLD, fontSize: FontSize.M, textAlign: "center" },
});
