/*
 * Draws a notice with an optional icon, title, link and close control, in one of three looks.
 * `ContextualMessage` settles the defaults and decides how the notice comes and goes: at once, or
 * through `Foldable`, which keeps it drawn until it has folded away. `MessageBody` does the
 * drawing and knows nothing of visibility. No state is kept here: `onClose` only tells the owner,
 * who must then pass `isVisible` as false.
 */
import { useInlineMessagePresets } from "@quarvel/ui/design-system/message";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { CloseButton } from "@quarvel/ui/library/nav-buttons";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, Opacity, Spacing } from "@quarvel/ui/theme";
import type { ReactElement } from "react";
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { ContextualMessageIconsTypes, ContextualMessageVariant } from "./contextualMessageTypes";
import { Foldable } from "./Foldable";

interface ContextualMessageProps {
  variant?: ContextualMessageVariant;
  title?: string;
  text?: string;
  /** An icon, or the name of one that the message brings along. */
  icon?: ReactElement | ContextualMessageIconsTypes;
  /**
   * Empty or absent, no link is drawn, even if there is a handler.
   */
  linkText?: string;
  handleLinkClick?: () => void;
  /** Adds a close control; the owner then turns `isVisible` off. */
  onClose?: () => void;
  isVisible?: boolean;
  /** Lets the message grow open and fold away. */
  isAnimated?: boolean;
  /** The message has fully opened or folded away. */
  onAnimationEnd?: () => void;
  customStyle?: StyleProp<ViewStyle>;
  textCustomStyle?: StyleProp<TextStyle>;
  customIconContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * Functions, so that an icon is created only when a message draws it. A name that is not listed
 * here gives an empty icon box, since the lookup is called with `?.()`.
 */
const ICONS: Record<ContextualMessageIconsTypes, () => ReactElement> = {
  [ContextualMessageIconsTypes.CALENDAR]: () => (
    <MyQuarvelIcons.Calendar1 size={Spacing.L} colorKey="iconNeutral" />
  ),
};

/** A notice inside a page, next to what it talks about. */
export function ContextualMessage({
  variant = ContextualMessageVariant.CMSG_HEADER_BACKPLATE,
  isVisible = true,
  isAnimated = false,
  onAnimationEnd,
  ...message
}: ContextualMessageProps) {
  // Without animation the body mounts and unmounts directly and `onAnimationEnd` is not called, as
  // only `Foldable` receives it.
  if (!isAnimated) return isVisible ? <MessageBody variant={variant} {...message} /> : null;
  return (
    <Foldable isOpen={isVisible} onEnd={onAnimationEnd}>
      <MessageBody variant={variant} {...message} />
    </Foldable>
  );
}

function MessageBody({
  variant,
  title,
  text,
  icon,
  linkText,
  handleLinkClick,
  onClose,
  customStyle,
  textCustomStyle,
  customIconContainerStyle,
}: ContextualMessageProps) {
  const { textLink } = useColors();
  const { backplateColor, borderColor } = useInlineMessagePresets("default");
  // Both flags name the one variant that goes without. "linkBackplate" has a ground but drops a
  // given title, "headerLink" has a title but no ground, and "headerBackplate" has both, as would
  // a variant added later.
  const hasTitle = variant !== ContextualMessageVariant.CMSG_LINK_BACKPLATE;
  const hasBackplate = variant !== ContextualMessageVariant.CMSG_HEADER_LINK;

  return (
    <View
      style={[
        styles.message,
        hasBackplate && [styles.backplate, { backgroundColor: backplateColor, borderColor }],
        customStyle,
      ]}
    >
      {icon && (
        <View style={[styles.icon, customIconContainerStyle]}>
          {typeof icon === "string" ? ICONS[icon]?.() : icon}
        </View>
      )}
      <View style={[styles.texts, onClose && styles.besideClose]}>
        {hasTitle && <TextWithStyle text={title} styleName="subtitleMedium" />}
        <TextWithStyle text={text} styleName="bodySmRegular" customStyle={textCustomStyle} />
        {!!linkText && (
          <Pressable
            accessibilityRole="link"
            accessibilityLabel={linkText}
            onPress={handleLinkClick}
            hitSlop={Spacing.S}
            style={({ pressed }) => [styles.link, pressed && styles.pressed]}
          >
            <TextWithStyle text={linkText} styleName="bodySmMedium" customStyle={{ color: textLink }} />
          </Pressable>
        )}
      </View>
      {onClose && (
        <CloseButton onPress={onClose} customContainerStyle={styles.close} customHitSlop={CLOSE_HIT_SLOP} />
      )}
    </View>
  );
}

/**
 * Read only while rendering, when the module has long been evaluated, so it may stand below the
 * component.
 */
const CLOSE_HIT_SLOP = { top: 8, bottom: 8, left: 8, right: 8 };

/**
 * The close control is positioned absolutely and takes no room in the row; `besideClose` pads the
 * texts so that they don't run beneath it.
 */
const styles = StyleSheet.create({
  message: { flexDirection: "row" },
  backplate: { padding: Spacing.M, borderWidth: 1, borderRadius: BorderRadius.M },
  icon: { width: Spacing.L, height: Spacing.L, marginRight: 12 },
  texts: { flex: 1, gap: Spacing["3XS"] },
  besideClose: { paddingRight: Spacing.XL },
  link: { alignSelf: "flex-start", marginTop: 12 },
  pressed: { opacity: Opacity.L },
  close: { position: "absolute", top: Spacing["2XS"], right: Spacing["2XS"], paddingTop: Spacing["2XS"] },
});
