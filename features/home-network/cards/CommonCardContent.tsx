/*
 * Lays out a card's body as one pressable surface: a row with picture, words and an optional mark
 * at its end, and the caller's children before or after that row. The parts are independent, and
 * each is left out when its value is missing or empty. The component keeps no state: whether it is
 * busy, tappable or leads on is told by the props.
 */
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Badge, type StatusBadgeProps } from "@quarvel/ui/design-system/badge";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useColors,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

export interface CommonCardContentProps {
  /**
   * Drawn only when it has a text. Without a type it takes the neutral secondary look.
   */
  badge?: Pick<StatusBadgeProps, "text" | "type">;
  imageSrc?: string;
  /**
   * Both width and height: the picture is fitted into a square without being cropped.
   */
  imageSize?: number;
  title?: string;
  text?: string;
  onPress?: () => void;
  /**
   * False withholds `onPress` from the surface but leaves the chevron, which depends on
   * `showChevron` alone.
   */
  isTappable?: boolean;
  /**
   * Not derived from `onPress`, so a card that leads on must set both. While `showSpinner` is true
   * the chevron is hidden.
   */
  showChevron?: boolean;
  chevronColor?: string;
  chevronStyle?: StyleProp<ViewStyle>;
  /** Stands in the chevron's place. */
  showSpinner?: boolean;
  /**
   * Moves the children above the row. The two conditions in the body exclude each other, so they
   * are drawn once.
   */
  isChildDisplayedOnTop?: boolean;
  customContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The body of a home-network card: picture, badge, title and text, with the card's own content above or below. */
export function CommonCardContent({
  badge,
  imageSrc,
  imageSize = IconSize._4XL,
  title,
  text,
  onPress,
  isTappable = true,
  showChevron,
  chevronColor,
  chevronStyle,
  showSpinner,
  isChildDisplayedOnTop,
  customContainerStyle,
  children,
}: CommonCardContentProps) {
  const styles = useStyles();
  const { iconLink } = useColors();
  // With large text the picture goes above the words, which leaves them the full width. `stacked`
  // must follow `about` in the style list to override its direction.
  const isTextLarge = useIsTextLarge();

  // The `!!` before the strings matters: an empty string would otherwise itself become a child of
  // a `View`, and React Native allows text only inside `Text`.
  return (
    <PressableSurface
      onPress={isTappable ? onPress : undefined}
      ownButtonLabel={children ? title : undefined}
      style={(pressed) => [styles.body, pressed && styles.pressed, customContainerStyle]}
    >
      {isChildDisplayedOnTop && children}
      <View style={styles.row}>
        <View style={[styles.about, isTextLarge && styles.stacked]}>
          {!!imageSrc && (
            <View aria-hidden style={styles.picture}>
              <ImageOrSvg sourceUrl={imageSrc} width={imageSize} height={imageSize} resizeMode="contain" />
            </View>
          )}
          <View style={styles.words}>
            {!!badge?.text && (
              <View style={styles.badge}>
                <Badge
                  variation="status"
                  upperCase={false}
                  text={badge.text}
                  type={badge.type ?? "badgeSecondaryNeutral"}
                />
              </View>
            )}
            {!!title && <Text styleName="headingSmMedium" text={title} customStyle={styles.title} />}
            {!!text && <Text styleName="bodySmRegular" text={text} customStyle={styles.text} />}
          </View>
        </View>
        {showSpinner && <LoadingIndicator size={IconSize._MD} />}
        {showChevron && !showSpinner && (
          <View style={chevronStyle}>
            <MyQuarvelIcons.ChevronRight size={IconSize._MD} color={chevronColor ?? iconLink} />
          </View>
        )}
      </View>
      {!isChildDisplayedOnTop && children}
    </PressableSurface>
  );
}

/**
 * `about` takes the width that the spinner or chevron leaves, and `words` may shrink within it, so
 * a long title wraps instead of pushing the mark out of the row.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  body: { gap: Space.sm },
  pressed: { opacity: Opacity._80 },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  about: { flex: 1, flexDirection: "row", alignItems: "center", gap: Space.sm },
  stacked: { flexDirection: "column", alignItems: "flex-start" },
  picture: {
    borderRadius: BorderRadius._16,
    overflow: "hidden",
    backgroundColor: colors.iconContainedBackplate,
  },
  words: { flexShrink: 1, gap: Space._3Xs },
  badge: { alignSelf: "flex-start", marginBottom: Space._2Xs },
  title: { color: colors.textHeading },
  text: { color: colors.textBodySubtle },
}));
