/*
 * Lays out the page that the steps of a refresh share: a close button on top, a scrolling middle
 * with a picture and words, and buttons at the foot. It holds no state and decides nothing about
 * the flow; the step passes in the words, the buttons and what closing means. The buttons lie
 * outside the scroll view, so they stay in reach however long the words are.
 */
import { HeaderCloseButton } from "@quarvel/frame/navigation/headers/builders";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

const CIRCLE_SIZE = 160;

interface RefreshViewProps {
  picture: ReactNode;
  title?: string;
  content?: string;
  /** Under the words, as wide as the page. */
  more?: ReactNode;
  onClose(): void;
  /** The buttons. */
  children?: ReactNode;
}

/** The page of each step of a refresh. */
export function RefreshView({ picture, title, content, more, onClose, children }: RefreshViewProps) {
  const styles = useStyles();
  // The page pads itself by the safe area, because the stack shows no header that would do so.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top + Space.xs, paddingBottom: bottom + Space.lg }]}>
      <HeaderCloseButton onPress={onClose} />
      <ScrollView contentContainerStyle={styles.middle}>
        <View style={styles.circle}>{picture}</View>
        <Text
          testID="refreshHeaderText"
          accessibilityRole="header"
          styleName="headingLgBold"
          customStyle={styles.centred}
          text={title}
        />
        <Text
          testID="refreshContentText"
          styleName="bodyBaseRegular"
          customStyle={styles.centred}
          text={content}
        />
        {more && <View style={styles.more}>{more}</View>}
      </ScrollView>
      <View style={styles.buttons}>{children}</View>
    </View>
  );
}

/**
 * The middle grows to fill the page, so short content is centred and long content scrolls. The
 * negative margin of more takes back part of the middle's padding, which lets the rows reach wider
 * than the words.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  middle: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: Space.xs, padding: Space.lg },
  circle: {
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    marginBottom: Space.md,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.full,
    backgroundColor: colors.iconContainedBackplate,
  },
  centred: { textAlign: "center" },
  more: { alignSelf: "stretch", marginTop: Space.lg, marginHorizontal: -Space.md },
  buttons: { gap: Space.xs, paddingHorizontal: Space.lg },
}));
