/*
 * Fills the screen with two looping animations and three lines of text while a call is being
 * transferred. The parent owns the state: visible opens and closes the window, and onBack merely
 * reports the request to close it. The background and foreground players come first and the words
 * last, so the words are drawn on top. Window size and the reduced motion setting shape the
 * animations, not the text.
 */
import { callTransferringTestIds } from "@quarvel/features/call-assistant/names";
import { useWindowSize } from "@quarvel/platform/appearance";
import { Modal } from "@quarvel/platform/modal";
import { AppLottiePlayer } from "@quarvel/ui/design-system/animation";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spoken } from "@quarvel/ui/page-pieces";
import { nonDifferingColors, Spacing } from "@quarvel/ui/theme";
import { StatusBar, StyleSheet, View } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { backgroundAnimation, foregroundAnimation } from "./animations";

interface TransferringCallScreenProps {
  visible: boolean;
  /**
   * The three texts are drawn one by one but spoken as one. Empty ones are dropped before joining,
   * so “A”, nothing and “B” are spoken as “A. B”, without a stray full stop between them.
   */
  title: string;
  subtitle: string;
  description: string;
  /** The phone's back button: the call comes through all the same. */
  onBack?: () => void;
}

/** Covers the screen while the call is handed to the customer's phone. */
export function TransferringCallScreen(props: TransferringCallScreenProps) {
  const { visible, title, subtitle, description, onBack } = props;
  // The foreground takes 30 percent of each side: a window of 400 by 800 gives it 120 by 240.
  const { width, height } = useWindowSize();
  // With reduced motion the players are still there but do not start, so each animation must have
  // a first picture that can stand still.
  const isMoving = !useReducedMotion();
  // Must stay below the hooks, since React needs them to run in the same order on every render,
  // hidden or not.
  if (!visible) return null;
  return (
    <Modal visible animationType="fade" onRequestClose={onBack}>
      <View testID={callTransferringTestIds.wrapper} style={styles.page}>
        <StatusBar barStyle="dark-content" />
        <AppLottiePlayer
          source={backgroundAnimation}
          autoPlay={isMoving}
          loop
          resizeMode="cover"
          testID={callTransferringTestIds.backgroundLottie}
          style={[StyleSheet.absoluteFill, styles.background]}
        />
        <AppLottiePlayer
          source={foregroundAnimation}
          autoPlay={isMoving}
          loop
          testID={callTransferringTestIds.foregroundLottie}
          style={[styles.foreground, { width: width * 0.3, height: height * 0.3 }]}
        />
        <Spoken
          words={[title, subtitle, description].filter(Boolean).join(". ")}
          testID={callTransferringTestIds.contentWrapper}
          style={styles.content}
        >
          <TextWithStyle
            text={title}
            styleName="headingLgBold"
            allowFontScaling={false}
            customStyle={styles.words}
          />
          <TextWithStyle
            text={subtitle}
            styleName="headingLgBold"
            allowFontScaling={false}
            customStyle={styles.words}
          />
          <TextWithStyle
            text={description}
            styleName="bodySmRegular"
            allowFontScaling={false}
            customStyle={styles.words}
          />
        </Spoken>
      </View>
    </Modal>
  );
}

/**
 * The white page, the dark status bar text and the gray words belong together and do not follow
 * the theme. Replacing just one of them with a theme colour could make the text hard to read in
 * dark mode.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", backgroundColor: nonDifferingColors.ALWAYS_WHITE },
  background: { opacity: 0.2 },
  foreground: { position: "absolute", bottom: 0, alignSelf: "center", opacity: 0.6 },
  content: { alignItems: "center", gap: Spacing.XS, padding: Spacing.L },
  words: { textAlign: "center", color: nonDifferingColors.ALWAYS_GRAY_800 },
});
