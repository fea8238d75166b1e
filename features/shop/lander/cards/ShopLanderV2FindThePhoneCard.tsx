/*
 * Shows the lander's headline, in which one word changes every two seconds. The card cuts its text
 * at a marker and sets ChangingWord between the halves. That component counts turns, and each turn
 * mounts two fresh pieces: the last word, which shrinks away, and the next, which springs in from
 * the right. Screen readers get one fixed sentence instead.
 */
import { useIsMoving } from "@quarvel/features/shop/pieces";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { useEffect, useState } from "react";
import { View } from "react-native";
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import type { FindThePhoneData } from "../landerCards";
import { findThePhoneCardTestIds as ids } from "../testIds";
import { text as ownText } from "../texts";

const WORD_TO_SPLIT_BY_TEXT = "[[xyz]]";
const TEXT_SWAP_ANIMATION_INTERVAL = 2000;
const MAX_FONT_SIZE_MULTIPLIER = 1;
/**
 * The new word waits 150 ms and the old one is gone after 120 ms, so the two are never seen on top
 * of each other.
 */
const ENTERING_ANIMATION_CONFIG = { delay: 150, damping: 14, mass: 0.6, stiffness: 190 };
const EXITING_ANIMATION_CONFIG = { duration: 120 };
const ENTERS_FROM = 25;

/**
 * Shared by the sentence, the unseen words and the moving ones: the room kept for a word is right
 * only if all are set in the same type.
 */
const heroStyle = { styleName: "heading3XlBold", maxFontSizeMultiplier: MAX_FONT_SIZE_MULTIPLIER } as const;

export default function ShopLanderV2FindThePhoneCard({
  text = "",
  inventoryHeroes = [],
  isAuthenticated,
}: FindThePhoneData) {
  const styles = useStyles();
  // "Find [[xyz]] today" gives "Find" and "today". Without the marker end is undefined, and no
  // words are shown, as there is no place for them.
  const [start = "", end] = text.split(WORD_TO_SPLIT_BY_TEXT).map((part) => part.trim());
  const words = end === undefined ? [] : inventoryHeroes;
  return (
    <View style={styles.card}>
      {/* Read as one sentence that stands still. */}
      <View accessible role="heading" aria-label={[start, words[0], end].filter(Boolean).join(" ")}>
        <View style={styles.firstLine}>
          <Text {...heroStyle} testID={ids.startText} text={start} customStyle={styles.sentence} />
          <ChangingWord words={words} />
        </View>
        <Text {...heroStyle} testID={ids.endText} text={end} customStyle={styles.sentence} />
      </View>
      {!isAuthenticated && (
        <Text styleName="bodyBaseRegular" text={ownText("shopLander.guestNote")} customStyle={styles.note} />
      )}
    </View>
  );
}

function ChangingWord({ words }: { words: string[] }) {
  const styles = useStyles();
  const [turn, setTurn] = useState(0);
  // The hook stands before the &&, so it runs on every render. A single word never changes.
  const isChanging = useIsMoving() && words.length > 1;
  useEffect(() => {
    if (!isChanging) return;
    // Counting from the last value keeps turn out of the dependencies, so the timer isn't set anew
    // at each word.
    const timer = setInterval(() => setTurn((last) => last + 1), TEXT_SWAP_ANIMATION_INTERVAL);
    return () => clearInterval(timer);
  }, [isChanging]);

  // The count only grows and wraps here: with three words, turn 4 shows words[1]. With no words
  // the index is NaN and the text undefined.
  const wordOf = (number: number) => words[number % words.length];
  // The keys hold the turn, so both moving words mount afresh and their effects run again. At turn
  // 1 word 0 leaves and word 1 enters; at turn 0 nothing leaves.
  return (
    <View>
      {/* All words, unseen, keep the room of the widest: the sentence never wraps anew. */}
      {words.map((word, index) => (
        <Text
          key={word}
          {...heroStyle}
          aria-hidden
          text={word}
          customStyle={[styles.unseen, index > 0 && styles.flat]}
        />
      ))}
      {turn > 0 && <LeavingWord key={`left ${turn}`} text={wordOf(turn - 1)} />}
      <ShopLanderV2AnimatedHeroText key={turn} text={wordOf(turn)} isFirst={turn === 0} />
    </View>
  );
}

/**
 * The first word starts at 1, already in place, so the headline doesn't move when it appears.
 */
function ShopLanderV2AnimatedHeroText({ text, isFirst }: { text?: string; isFirst: boolean }) {
  const styles = useStyles();
  const arrived = useSharedValue(isFirst ? 1 : 0);
  useEffect(() => {
    const { delay, ...spring } = ENTERING_ANIMATION_CONFIG;
    arrived.value = withDelay(delay, withSpring(1, spring));
  }, [arrived]);
  // The spring runs a little past 1. Opacity is capped there, while the shift may turn slightly
  // negative for the bounce: 0 stands 25 to the right, 0.5 stands 12.5.
  const motion = useAnimatedStyle(() => ({
    opacity: Math.min(arrived.value, 1),
    transform: [{ translateX: (1 - arrived.value) * ENTERS_FROM }],
  }));
  return (
    <Animated.View style={[styles.over, motion]}>
      <Text {...heroStyle} testID={ids.animatedHeroText} text={text} customStyle={styles.word} />
    </Animated.View>
  );
}

/**
 * Stays mounted at size 0 until the next turn replaces it.
 */
function LeavingWord({ text }: { text?: string }) {
  const styles = useStyles();
  const size = useSharedValue(1);
  useEffect(() => {
    size.value = withTiming(0, EXITING_ANIMATION_CONFIG);
  }, [size]);
  const motion = useAnimatedStyle(() => ({ opacity: size.value, transform: [{ scale: size.value }] }));
  return (
    <Animated.View aria-hidden style={[styles.over, motion]}>
      <Text {...heroStyle} text={text} customStyle={styles.word} />
    </Animated.View>
  );
}

/**
 * An unseen word keeps its width, and flat takes the height from all but the first, so the box is
 * one line high and as wide as the widest word. The moving words lie over it and take no room.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  // The next band reaches two caps up into this one, of which one shows.
  card: { paddingLeft: Space.lg, paddingTop: Space.xl, paddingBottom: Space._5Xl, overflow: "hidden" },
  firstLine: { flexDirection: "row", flexWrap: "wrap", columnGap: Space.xs },
  sentence: { color: colors.textHeading },
  word: { color: colors.colorBrandCobalt },
  unseen: { opacity: 0 },
  flat: { height: 0, overflow: "hidden" },
  over: { position: "absolute", top: 0, left: 0 },
  note: { marginTop: Space.xs, paddingRight: Space.lg, color: colors.textBodySubtle },
}));
