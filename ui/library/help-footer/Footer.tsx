/*
 * Offers up to three ways to reach help as buttons with an icon and a label, under an optional
 * heading. One list fixes their order and pairs each way with its text; a button exists only where
 * that text is not empty. A press hands the way and its label to the caller, which decides what
 * happens.
 */
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";

export type HelpWay = "chat" | "store" | "call";

export interface FooterProps {
  eyebrowText?: string;
  /** A way without a text is not offered. */
  chatText?: string;
  findStoreText?: string;
  callText?: string;
  onPress(way: HelpWay, label: string): void;
  testID?: string;
}

/** The ways to a person, at the foot of a support page. */
export function Footer({ eyebrowText, chatText, findStoreText, callText, onPress, testID }: FooterProps) {
  const styles = useStyles();
  // Row and column swap between two levels. With normal text the buttons share one row and each
  // has its icon above a centred label; with large text the buttons stack and sideBySide moves
  // into each of them, so the label stands beside its icon and has the full width to grow.
  const isTextLarge = useIsTextLarge();
  // The const assertion keeps way as the literal "chat", "store" or "call"; a plain string would
  // not fit HelpWay in onPress.
  const ways = [
    { way: "chat", label: chatText, Icon: MyQuarvelIcons.Message2 },
    { way: "store", label: findStoreText, Icon: MyQuarvelIcons.RetailStore },
    { way: "call", label: callText, Icon: MyQuarvelIcons.Phone },
  ] as const;

  return (
    <View testID={testID} style={styles.footer}>
      {!!eyebrowText && (
        <Text
          styleName="headingSmBold"
          text={eyebrowText}
          accessibilityRole="header"
          customStyle={styles.title}
        />
      )}
      <View style={[styles.ways, !isTextLarge && styles.sideBySide]}>
        {ways.map(({ way, label, Icon }) =>
          label ? (
            <PressableSurface
              key={way}
              onPress={() => onPress(way, label)}
              style={(pressed) => [
                styles.way,
                isTextLarge ? styles.sideBySide : styles.share,
                pressed && styles.pressed,
              ]}
            >
              <Icon size={IconSize._MD} colorKey="iconLink" />
              <Text
                styleName="bodySmMedium"
                text={label}
                customStyle={[styles.label, !isTextLarge && styles.centred]}
              />
            </PressableSurface>
          ) : null,
        )}
      </View>
    </View>
  );
}

/**
 * In the row, share gives the buttons equal widths whatever their labels, and flexShrink lets a
 * long label wrap beside its icon instead of running out of the button.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  footer: { gap: Space.xs, paddingHorizontal: Space.md, paddingTop: Space.xs, paddingBottom: Space.lg },
  title: { color: colors.textHeading },
  ways: { gap: Space.xs },
  sideBySide: { flexDirection: "row" },
  share: { flex: 1 },
  way: {
    alignItems: "center",
    gap: Space.xs,
    padding: Space.sm,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  pressed: { opacity: Opacity._80 },
  label: { flexShrink: 1, color: colors.textLink },
  centred: { textAlign: "center" },
}));
