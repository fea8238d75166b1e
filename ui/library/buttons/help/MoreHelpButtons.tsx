/*
 * Shows up to three help options side by side, each an icon over a text. The options are gathered
 * in an array and drawn by one piece of markup, so a change to that markup reaches all of them. A
 * text decides whether its option appears; a missing handler does not hide it.
 */
import { getSupportMoreHelp } from "@quarvel/ui/library/test-ids";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { CallUs, Chat, FindAStore } from "./helpIcons";
import { IconTypes } from "./iconTypes";

type MoreHelpButtonsProps = {
  /** An option without words is left out. */
  chatText?: string;
  findStoreText?: string;
  callText?: string;
  onPressChat?: () => void;
  onPressStore?: () => void;
  onPressCall?: () => void;
};

/** Chat, a store, a call: where customers get help beyond this screen. */
export function MoreHelpButtons({
  chatText,
  findStoreText,
  callText,
  onPressChat,
  onPressStore,
  onPressCall,
}: MoreHelpButtonsProps) {
  const { BLUE } = useColors();
  // The order here is the order on screen. The type serves as React key and as source of the test
  // id, so it must differ between options.
  const options = [
    { type: IconTypes.CHAT, text: chatText, onPress: onPressChat, Icon: Chat },
    { type: IconTypes.STORE, text: findStoreText, onPress: onPressStore, Icon: FindAStore },
    { type: IconTypes.CALL, text: callText, onPress: onPressCall, Icon: CallUs },
  ];
  // The double negation matters for an empty text: "" itself would land in the View as a bare
  // string, which React Native does not accept there, while false draws nothing.
  return (
    <View style={styles.row}>
      {options.map(
        ({ type, text, onPress, Icon }) =>
          !!text && (
            <Touchable
              key={type}
              accessibilityLabel={text}
              testID={getSupportMoreHelp(type)}
              onPress={() => onPress?.()}
              style={styles.option}
            >
              <Icon color={BLUE} />
              <TextWithStyle
                text={text}
                styleName="bodySmMedium"
                customStyle={[styles.text, { color: BLUE }]}
              />
            </Touchable>
          ),
      )}
    </View>
  );
}

/**
 * Options share the width equally: three get a third each, a single one the whole row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-evenly" },
  option: { flex: 1, alignItems: "center", gap: Spacing.XS, padding: Spacing.XS },
  text: { textAlign: "center" },
});
