/*
 * Lays out a list of cards as pressable tiles in a horizontally scrolling row under an optional
 * title. Without cards the whole section is left out, title included. A press runs the card's own
 * onPress or, failing that, hands its action and the carousel's ban to runCardAction.
 */
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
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
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { Pressable, ScrollView, View } from "react-native";
import { type CardAction, runCardAction } from "./cardAction";

/** Leaves the edge of a third card in view, which shows that there are more. */
const CARD_WIDTH = 148;

/**
 * The id serves as the React key and the title stands in for it, so cards without an id need
 * titles that differ.
 */
export interface GenericCard {
  id?: string;
  title?: string;
  description?: string;
  iconName?: string;
  /** In place of a named icon. */
  icon?: ReactNode;
  action?: CardAction;
  /** In place of the action. */
  onPress?: () => void;
  /** Only drawn so: a press can still say why it is. */
  disabled?: boolean;
  /**
   * Puts a spinner in place of the icon and marks the tile as busy; presses still go through.
   */
  showSpinner?: boolean;
  testID?: string;
}

interface GenericCardCarouselProps {
  title?: string;
  cards?: GenericCard[] | null;
  ban?: string;
}

/** Controls side by side, each a small card. */
export function GenericCardCarousel({ title, cards, ban }: GenericCardCarouselProps) {
  const styles = useStyles();
  // Covers null, undefined and an empty list. It stands after useStyles so that the hook runs on
  // every render.
  if (!cards?.length) return null;
  return (
    <View style={styles.section}>
      {!!title && (
        <Text
          styleName="headingSmBold"
          accessibilityRole="header"
          text={title}
          customStyle={styles.heading}
        />
      )}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {cards.map((card) => (
          <ControlCard key={card.id ?? card.title} {...card} ban={ban} />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * A missing action becomes an empty object, so runCardAction gets an object even for a card that
 * sets neither action nor onPress.
 */
function ControlCard({
  title,
  description,
  icon,
  iconName,
  action = {},
  ban,
  onPress = () => runCardAction(action, ban),
  disabled,
  showSpinner,
  testID,
}: GenericCard & { ban?: string }) {
  const styles = useStyles();
  // Large text widens the tile from 148 to 259, so that words break less often.
  const width = useIsTextLarge() ? CARD_WIDTH * 1.75 : CARD_WIDTH;
  // A node passed as icon is drawn as it is: the disabled colour reaches only the named icon.
  const face = icon ?? (
    <MyQuarvelIconByName
      name={iconName}
      size={IconSize._MD}
      colorKey={disabled ? "iconNeutralDisabled" : "iconLink"}
    />
  );
  return (
    <Pressable
      role="button"
      aria-busy={showSpinner}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        { width },
        disabled && styles.disabled,
        pressed && styles.pressed,
      ]}
    >
      <View aria-hidden style={styles.face}>
        {showSpinner ? <LoadingIndicator size={IconSize._MD} /> : face}
      </View>
      <Text styleName="headingXsMedium" text={title} customStyle={disabled ? styles.subtle : styles.title} />
      {!!description && <Text styleName="bodyXsRegular" text={description} customStyle={styles.subtle} />}
    </Pressable>
  );
}

/**
 * The face has a fixed size, so a change from icon to spinner does not shift the text below. In
 * the tile's style list, disabled and pressed follow the card and override its background and
 * opacity.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  section: { gap: Space.sm, marginBottom: Space.md },
  heading: { marginHorizontal: Space.lg, color: colors.textHeading },
  // Too few to scroll, they share the row.
  cards: { flexGrow: 1, gap: Space.sm, paddingHorizontal: Space.lg },
  card: {
    flexGrow: 1,
    gap: Space._3Xs,
    padding: Space.md,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  disabled: { backgroundColor: colors.uiContainersNestedGray },
  pressed: { opacity: Opacity._80 },
  face: { width: IconSize._MD, height: IconSize._MD, marginBottom: Space.xs },
  title: { color: colors.textHeading },
  subtle: { color: colors.textBodySubtle },
}));
