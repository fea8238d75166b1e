/*
 * Draws the bar with the sound switch, the growing input and the send button, and above it an
 * arrow to the newest message when the reader has scrolled back. What is typed lives in draft,
 * outside the component, so it survives unmounting and other modules can put words there. The send
 * button and, on the web, the Enter key both end in send, which checks the words, clears the draft
 * and passes them to sendText. Height and focus are local and serve the look alone.
 */
import { sessionValue } from "@quarvel/core/session";
import { chatAction, chatDispatch, sendText, useChatSelector } from "@quarvel/features/chat/conversation";
import { fonts, useThemeContext } from "@quarvel/features/chat/theme";
import { isWeb } from "@quarvel/platform/device";
import { hiddenFromReplay } from "@quarvel/platform/replay";
import { Button } from "@quarvel/ui/design-system/button";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  FontSize,
  getStylesWithColorsHook,
  IconSize,
  MAX_FONT_SIZE_MULTIPLIER,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { createRef, useState } from "react";
import { Pressable, TextInput, type TextInputKeyPressEvent, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { text } from "./texts";

const INPUT_HEIGHT = { least: 24, most: 96 };
const TOUCH_SIZE = 44;

/**
 * Keeps the input between its two heights: 0 gives 24, 60 stays 60 and 300 gives 96, after which
 * the text scrolls inside.
 */
export const textInputHeightLimit = (contentHeight: number) =>
  Math.min(INPUT_HEIGHT.most, Math.max(INPUT_HEIGHT.least, contentHeight));

/** What was typed and not sent: it is still there when the chat is opened again. */
export const draft = sessionValue(() => "");

/**
 * The ref lives at module level so that goToInput can be called from outside the component. While
 * no bar is mounted it is null, and goToInput does nothing.
 */
const inputField = createRef<TextInput>();

/** For words that come back to be changed. */
export const goToInput = () => inputField.current?.focus();

interface FooterProps {
  canSend: boolean;
  isScrolledBack: boolean;
  onShowNewest: () => void;
}

/** The input bar. A keystroke draws nothing but it. */
export function Footer({ canSend, isScrolledBack, onShowNewest }: FooterProps) {
  const styles = useStyles();
  const { colors } = useThemeContext();
  const { bottom } = useSafeAreaInsets();
  const typed = draft.useValue();
  // Large letters win over options: the short label is shown even when the chat offers buttons.
  const hasOptions = useChatSelector(({ chat }) => chat.hasButtonOptions);
  // Large letters leave room for one word.
  const hint = useIsTextLarge() ? "label" : hasOptions ? "withOptions" : "placeholder";
  // Zero until the first measure, which the height limit turns into the least height.
  const [contentHeight, setContentHeight] = useState(0);
  const [isFocused, setIsFocused] = useState(false);

  // Both ways of sending come through here, so the checks stand here and not just in the button's
  // disabled state: Enter can be pressed before the chat has begun or with nothing but blanks
  // typed.
  function send() {
    const message = draft.value.trim();
    if (!canSend || !message) return;
    // Cleared before sending, so a second press at once finds an empty draft and does not send the
    // words twice.
    draft.value = "";
    void sendText(message);
  }

  // At a computer Enter sends, and Shift with it breaks the line.
  function sendOnEnter(event: TextInputKeyPressEvent) {
    // The native types lack shiftKey and isComposing, hence the cast. While isComposing is true,
    // Enter confirms a word in an input method, as for Japanese, and must not send it half
    // written.
    const { key, shiftKey, isComposing } = event.nativeEvent as KeyboardEvent & typeof event.nativeEvent;
    if (key !== "Enter" || shiftKey || isComposing) return;
    // Without this the browser would also put a line break into the field.
    event.preventDefault();
    send();
  }

  // The bottom padding is the larger of the safe area and the usual space, not their sum. The
  // input's height ignores the last measure once the text is empty, so the bar shrinks back at
  // once after sending.
  return (
    <View style={[styles.bar, { paddingBottom: Math.max(bottom, Space.sm) }]}>
      {isScrolledBack && (
        <Pressable
          role="button"
          aria-label={text("chatPage.input.newest")}
          onPress={onShowNewest}
          style={styles.newest}
        >
          <MyQuarvelIcons.ArrowDown size={IconSize._MD} color={colors.linkTextColor} />
        </Pressable>
      )}
      <SoundSwitch />
      <View style={[styles.pill, isFocused && styles.focused]}>
        <TextInput
          {...hiddenFromReplay}
          ref={inputField}
          multiline
          value={typed}
          aria-label={text("chatPage.input.label")}
          placeholder={text(`chatPage.input.${hint}`)}
          placeholderTextColor={colors.textcolor}
          maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
          onChangeText={(next) => {
            // Writing to the draft is what redraws the input, since typed comes from
            // draft.useValue.
            draft.value = next;
          }}
          onKeyPress={isWeb ? sendOnEnter : undefined}
          onContentSizeChange={({ nativeEvent }) => setContentHeight(nativeEvent.contentSize.height)}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={[styles.input, { height: textInputHeightLimit(typed ? contentHeight : 0) }]}
        />
        <Button
          type="icon"
          size="small"
          icon={MyQuarvelIcons.ArrowUp}
          accessibilityLabel={text("chatPage.input.send")}
          disabled={!canSend || !typed.trim()}
          onPress={send}
        />
      </View>
    </View>
  );
}

/**
 * The switch shows sounds, the state stores silence, so the two are opposites: on means that muted
 * is false, and a press stores the reverse of what is shown.
 */
function SoundSwitch() {
  const muted = useChatSelector(({ chat }) => chat.muted);
  const Icon = muted ? MyQuarvelIcons.SoundOff : MyQuarvelIcons.SoundOn;
  return (
    <ChoicePressable
      kind="switch"
      isOn={!muted}
      aria-label={text("chatPage.input.sounds")}
      onPress={() => chatDispatch(chatAction.setMuted(!muted))}
      style={useStyles().sound}
    >
      <Icon size={IconSize._MD} color={useThemeContext().colors.textcolor} />
    </ChoicePressable>
  );
}

const useStyles = getStylesWithColorsHook((colors, fontScale) => {
  // Shared by the sound switch and the arrow, so both keep a touch area of 44 by 44.
  const round = {
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    alignItems: "center",
    justifyContent: "center",
  } as const;
  // Grows with the user's font scale up to the same limit as the letters: a scale of 1.25, if
  // within that limit, gives 24 * 1.25 = 30. On the web the font size is multiplied by the same
  // factor, lineHeight / 24, so letters and lines grow together.
  const lineHeight = INPUT_HEIGHT.least * Math.min(fontScale, MAX_FONT_SIZE_MULTIPLIER);
  // The arrow is placed absolutely, its own height and a gap above the bar, so it takes no room in
  // the row when it comes and goes. The pill's padding is reduced by the border's width, so that
  // border and padding together make up Space.xs.
  return {
    bar: {
      flexDirection: "row",
      alignItems: "flex-end",
      gap: Space._2Xs,
      paddingTop: Space.xs,
      paddingLeft: Space.xs,
      paddingRight: Space.md,
    },
    sound: { ...round, marginBottom: Space._2Xs },
    newest: {
      ...round,
      ...BoxShadow.shadowMd,
      position: "absolute",
      right: Space.lg,
      top: -TOUCH_SIZE - Space._2Xs,
      borderRadius: BorderRadius.full,
      borderWidth: BorderWidth.md,
      borderColor: colors.uiContainersStroke,
      backgroundColor: colors.uiContainersNested,
    },
    pill: {
      flex: 1,
      flexDirection: "row",
      alignItems: "flex-end",
      gap: Space.xs,
      padding: Space.xs - BorderWidth.md,
      paddingLeft: Space.md,
      borderRadius: BorderRadius._24,
      borderWidth: BorderWidth.md,
      borderColor: colors.uiFormsStrokeNeutral,
      backgroundColor: colors.uiFormsBackplate,
    },
    focused: { borderColor: colors.uiFormsStrokeActive },
    input: {
      flex: 1,
      alignSelf: "center",
      minHeight: lineHeight,
      marginVertical: Space._2Xs,
      padding: 0,
      outlineWidth: 0,
      outlineStyle: "solid",
      color: colors.textHeading,
      fontFamily: fonts.QUARVELTovaneSansRegular,
      // Phones scale a field's text by themselves.
      fontSize: isWeb ? (FontSize.base * lineHeight) / INPUT_HEIGHT.least : FontSize.base,
      lineHeight: isWeb ? lineHeight : undefined,
    },
  };
});
