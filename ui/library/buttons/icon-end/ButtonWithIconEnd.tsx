/*
 * Renders a pressable row that reports its press to analytics and then calls the caller's handler.
 * The texts stack in a column that takes the free width, and the icon keeps its own width at the
 * end. Caller styles come after the built-in ones in the style arrays, so they win where both set
 * the same property.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { Touchable } from "@quarvel/ui/library/touchable";
import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";

interface ButtonWithIconEndProps {
  text?: string;
  subText?: string;
  /** Words, or an element that brings its own colour. */
  statusMessage?: ReactNode;
  icon?: ReactNode;
  onPress?: () => void;
  /** Off where the caller reports the press itself. */
  isAnalyticEnabled?: boolean;
  customIconContainer?: StyleProp<ViewStyle>;
  customTextContainer?: StyleProp<ViewStyle>;
  /**
   * Applies to the pressable row itself, unlike the two container styles, which reach the boxes
   * inside it.
   */
  customStyle?: StyleProp<ViewStyle>;
  textCustomStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** A row to press, with its texts at the start and an icon at the end. */
export function ButtonWithIconEnd(props: ButtonWithIconEndProps) {
  const { text, statusMessage, onPress, isAnalyticEnabled = true } = props;
  const styles = useStyles();

  function press() {
    // Reporting comes before the handler, so a handler that throws or navigates away can't keep
    // the report from being sent; the label doubles as the link's name.
    if (isAnalyticEnabled) {
      AnalyticsManager.sendRNLinkClick({
        linkName: text,
        linkPosition: LinkPosition.BODY,
        linkDestinationUrl: "",
      });
    }
    onPress?.();
  }

  return (
    <Touchable onPress={press} style={[styles.row, props.customStyle]} testID={props.testID}>
      <View style={[styles.texts, props.customTextContainer]}>
        <Text styleName="headingXsMedium" text={text} customStyle={[styles.title, props.textCustomStyle]} />
        <Text styleName="bodySmRegular" text={props.subText} customStyle={styles.subText} />
        {typeof statusMessage === "string" ? (
          <Text styleName="bodySmMedium" text={statusMessage} />
        ) : (
          statusMessage
        )}
      </View>
      <View style={[styles.icon, props.customIconContainer]}>{props.icon}</View>
    </Touchable>
  );
}

/**
 * Built from the theme's colours. The minimum height of 44 holds however short the texts are, and
 * longer ones can still make the row grow.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, minHeight: 44 },
  texts: { flex: 1, gap: Space._3Xs },
  title: { color: colors.textHeading },
  subText: { color: colors.textBodySubtle },
  icon: { alignItems: "flex-end" },
}));
