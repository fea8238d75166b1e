/*
 * Draws a row of icon, texts, actions and a close button, leaving out parts whose props are not
 * given. The retry and link actions are each built once, then sorted into one of two lists: under
 * the text or beside it. One ink colour, picked by errorAlertStyle, goes to the texts and the
 * close icon, while both actions share a second colour. The style from useRise lies over the whole
 * block, so its content moves and fades as one.
 */
import { translate } from "@quarvel/core/i18n";
import { BoxShadow, useColors as useDesignColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { CloseButton } from "@quarvel/ui/library/nav-buttons";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { RetryPositions } from "@quarvel/ui/library/toast-model";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { BlockAction } from "./BlockAction";
import { useRise } from "./useRise";

interface InfoBlockProps {
  icon?: ReactNode;
  title?: string;
  text?: string;
  /** Light words on a dark ground, as toasts have them. */
  errorAlertStyle?: boolean;
  isTextCentered?: boolean;
  showCloseButton?: boolean;
  /**
   * Giving this does not bring up the button; showCloseButton alone decides that.
   */
  handleCloseInfoBlock?: () => void;
  closeImageAccessibilityLabel?: string;
  retry?: () => void;
  retryButtonLabel?: string;
  /**
   * Left out, the retry button stands beside the text, unless the text is large.
   */
  retryPosition?: RetryPositions;
  linkText?: string;
  /**
   * The link shows when both this and a linkText that is not empty are given.
   */
  onLinkPress?: () => void;
  /** The link stands under the text, not beside it. */
  isLinkBelow?: boolean;
  legalText?: string;
  /**
   * The legal text stays hidden without this, even when legalText is given.
   */
  withLegalText?: boolean;
  legalTextCustomStyle?: StyleProp<TextStyle>;
  /** A place for a control that copies something. */
  clipBoardComponent?: ReactNode;
  /** False shows the block at once. */
  withAnimation?: boolean;
  customStyle?: StyleProp<ViewStyle>;
}

/** A notice with an icon, words, and what can be done about it. */
export function InfoBlock({
  icon,
  title,
  text,
  errorAlertStyle = false,
  isTextCentered = false,
  showCloseButton = false,
  handleCloseInfoBlock,
  closeImageAccessibilityLabel,
  retry,
  retryButtonLabel = translate("errorMessage.tryAgainLabel"),
  retryPosition,
  linkText,
  onLinkPress,
  isLinkBelow = false,
  legalText,
  withLegalText = false,
  legalTextCustomStyle,
  clipBoardComponent,
  withAnimation = true,
  customStyle,
}: InfoBlockProps) {
  const colors = useColors();
  const { textLink, uiContainersInverseNested } = useDesignColors();
  const rise = useRise(withAnimation);
  const isTextLarge = useIsTextLarge();

  const ink = errorAlertStyle ? colors.WHITE : colors.BLACK;
  const words: TextStyle = { color: ink, textAlign: isTextCentered ? "center" : undefined };
  const actionColor = errorAlertStyle ? colors.BLUE_REV : textLink;

  // Without retry this is undefined and is filtered out below. The key is needed because the
  // element is rendered from an array.
  const retryButton = retry && (
    <BlockAction
      key="retry"
      label={retryButtonLabel}
      labelTestID="handleRetryId"
      onPress={retry}
      color={actionColor}
      position={retryPosition}
    />
  );
  // An empty linkText makes this an empty string, which the filters must drop, since a bare string
  // may not stand in a native View.
  const link = linkText && onLinkPress && (
    <BlockAction key="link" label={linkText} onPress={onLinkPress} color={actionColor} />
  );
  const isRetryBelow = isTextLarge || retryPosition === RetryPositions.BOTTOM;
  // Large text sends both actions under the words, where there is room for them. The conditions
  // here and for the other list are exact opposites, so an action lands in one list and never in
  // both. With normal text, a retryPosition of BOTTOM and isLinkBelow false, retry goes here and
  // the link goes beside.
  const below = [isRetryBelow && retryButton, (isTextLarge || isLinkBelow) && link].filter(Boolean);
  const beside = [!isRetryBelow && retryButton, !isTextLarge && !isLinkBelow && link].filter(Boolean);

  // The order of the styles matters: customStyle may replace the background, and rise comes last
  // so that its opacity and transform win over those of the caller.
  return (
    <Animated.View
      style={[
        styles.block,
        // The dark look is that of the design system's toasts.
        errorAlertStyle
          ? { backgroundColor: uiContainersInverseNested, ...BoxShadow.shadowSm }
          : { backgroundColor: colors.UTILITY_BLUE },
        customStyle,
        rise,
      ]}
    >
      {icon && <View style={[styles.icon, !!title && !!text && styles.besideTitle]}>{icon}</View>}
      <View style={styles.texts}>
        <TextWithStyle text={title} styleName="subtitleMedium" customStyle={words} />
        <TextWithStyle text={text} styleName="bodySmRegular" customStyle={words} />
        {withLegalText && (
          <TextWithStyle
            text={legalText}
            styleName="legalRegular"
            customStyle={[words, legalTextCustomStyle]}
          />
        )}
        {below.length > 0 && <View style={styles.below}>{below}</View>}
      </View>
      {beside.length > 0 && (
        <View style={[styles.beside, retryPosition === RetryPositions.RIGHT_MULTILINE && styles.share]}>
          {beside}
        </View>
      )}
      {clipBoardComponent}
      {showCloseButton && (
        <CloseButton
          accessibilityLabel={closeImageAccessibilityLabel}
          onPress={handleCloseInfoBlock}
          customHitSlop={CLOSE_HIT_SLOP}
          customContainerStyle={styles.close}
          customIconStyle={{ tintColor: ink }}
        />
      )}
    </Animated.View>
  );
}

/**
 * Added to the button's 32 by 32 box, 6 on either side makes a target of 44 by 44.
 */
const CLOSE_HIT_SLOP = { top: 6, bottom: 6, left: 6, right: 6 };

/**
 * With share, the actions' flex of 2 against the texts' 3 splits the free width two to three. The
 * negative margin of close lets its box of 32 add less than its full height to the row, so a short
 * notice stays low.
 */
const styles = StyleSheet.create({
  block: {
    flexDirection: "row",
    gap: Spacing.S,
    padding: Spacing.M,
    borderRadius: BorderRadius.M,
  },
  icon: { minHeight: 24, justifyContent: "center" },
  besideTitle: { alignSelf: "flex-start" },
  texts: { flex: 3, alignSelf: "center", gap: Spacing["3XS"] },
  below: { alignItems: "flex-start" },
  beside: { justifyContent: "center", alignItems: "flex-end", maxWidth: "40%" },
  share: { flex: 2, maxWidth: undefined },
  close: {
    width: 32,
    height: 32,
    padding: 0,
    paddingTop: 0,
    marginVertical: -Spacing["2XS"],
    alignItems: "center",
    justifyContent: "center",
  },
});
