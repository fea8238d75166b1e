/*
 * Draws the small parts that chat cards are built from, such as text, frame, name-value line and
 * link. Colours are read from the chat theme at drawing time, while sizes and positions come from
 * one shared style sheet that other card modules import as well. The link draws its label through
 * the same text function, so a change to that function's colour handling reaches links too.
 */
import { type ChatTheme, useThemeContext } from "@quarvel/features/chat/theme";
import { Text, type TextProps } from "@quarvel/ui/design-system/text";
import { BorderRadius, Opacity, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import type { ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

/**
 * The tone is a colour's name in the theme, so a caller never passes a colour value here.
 */
type ChatTextProps = TextProps & { tone?: keyof ChatTheme["colors"] };

export function ChatText({
  tone = "textColor",
  styleName = "bodySmRegular",
  customStyle,
  ...rest
}: ChatTextProps) {
  const { colors } = useThemeContext();
  // The tone's colour stands before customStyle, so a colour given there wins.
  return <Text {...rest} styleName={styleName} customStyle={[{ color: colors[tone] }, customStyle]} />;
}

interface CardFrameProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function CardFrame({ children, style, testID }: CardFrameProps) {
  const { colors } = useThemeContext();
  const look = { backgroundColor: colors.background, borderColor: colors.borderColor };
  // The caller's style stands last and can override both the frame and the theme's colours.
  return (
    <View testID={testID} style={[layout.card, look, style]}>
      {children}
    </View>
  );
}

export function SmallDivider() {
  const { colors } = useThemeContext();
  return <View style={[layout.divider, { backgroundColor: colors.borderColor }]} />;
}

/** A name and its value at the two ends of a line; with large text one under the other. */
export function Pair({ start, end }: { start: ReactNode; end: ReactNode }) {
  // React Native ignores a style of false, so stacked parts lose the row, the stretch and the 55%
  // limit together.
  const isStacked = useIsTextLarge();
  return (
    <View style={!isStacked && layout.pair}>
      <View style={[layout.line, !isStacked && layout.start]}>{start}</View>
      <View style={!isStacked && layout.end}>{end}</View>
    </View>
  );
}

/** A drawing takes the colour of the text beside it. Nothing without an address. */
export function Icon({ url, width = 24, height = width }: { url?: string; width?: number; height?: number }) {
  const { colors } = useThemeContext();
  return (
    <ImageOrSvg
      sourceUrl={url}
      width={width}
      height={height}
      resizeMode="contain"
      fill={colors.incomingColor}
    />
  );
}

interface LinkProps extends Pick<TextProps, "styleName" | "testID"> {
  label: string;
  onPress: () => void;
  icon?: ReactNode;
  isUnderlined?: boolean;
  disabled?: boolean;
}

/**
 * The touch area grows by Space.sm above and below but not sideways. A disabled link looks just as
 * faded as a pressed one.
 */
export function Link({
  label,
  onPress,
  icon,
  isUnderlined,
  disabled,
  styleName = "bodySmMedium",
  testID,
}: LinkProps) {
  return (
    <Pressable
      accessibilityRole="button"
      testID={testID}
      disabled={disabled}
      hitSlop={{ top: Space.sm, bottom: Space.sm }}
      onPress={onPress}
      style={({ pressed }) => [layout.line, layout.link, (pressed || disabled) && layout.faded]}
    >
      {icon}
      <ChatText
        text={label}
        tone="linkTextColor"
        styleName={styleName}
        customStyle={[layout.shrinks, isUnderlined && layout.underlined]}
      />
    </Pressable>
  );
}

/**
 * The functions above read this sheet only while drawing, when the module has already been
 * evaluated, so it can stand below them.
 */
export const layout = StyleSheet.create({
  card: { gap: Space.sm, padding: Space.md, borderWidth: 1, borderRadius: BorderRadius._16 },
  divider: { height: 1 },
  pair: { flexDirection: "row", alignItems: "flex-start", gap: Space.sm },
  start: { flex: 1 },
  end: { maxWidth: "55%" },
  line: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  link: { alignSelf: "flex-start", flexShrink: 1, maxWidth: "100%" },
  stack: { gap: Space.xs },
  buttons: { flexDirection: "row", flexWrap: "wrap", gap: Space.xs },
  fills: { flex: 1 },
  shrinks: { flexShrink: 1 },
  underlined: { textDecorationLine: "underline" },
  faded: { opacity: Opacity._60 },
});
