/*
 * Draws each tip as a notice with its message and the actions below it. An action finds its
 * content first and then becomes a button or a link, either of which opens a window with that
 * content. The generation of the card decides the text styles, whether buttons exist and which
 * window stands for a drawer. Each action keeps its own open state.
 */
import { bubbleStyles, CustomButton } from "@quarvel/features/chat/bubbles";
import { useThemeContext } from "@quarvel/features/chat/theme";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { CardPlace, CardProps } from "../CardPlace";
import type { TipAction } from "../contents";
import { modalOfLink } from "../list/listRules";
import { ChatText, Link, layout } from "../pieces";
import { text } from "../texts";
import { BottomDrawer, GenericModal } from "./GenericModal";

/**
 * The older generation has no bottom sheet: its Drawer is the ordinary dialog, so "drawer" changes
 * nothing there.
 */
const TIP_TRAITS = {
  V2: {
    message: "bodyBaseRegular",
    link: "bodyBaseRegular",
    isUnderlined: true,
    hasButton: true,
    Drawer: BottomDrawer,
  },
  older: {
    message: "bodySmRegular",
    link: "subtitleSmBold",
    isUnderlined: false,
    hasButton: false,
    Drawer: GenericModal,
  },
} as const;

export function TipMessage({ content, place }: CardProps<"TipMessage">) {
  const { colors } = useThemeContext();
  const backgroundColor = useColors("uiMessagesInlineBackplateInformative");
  // A message may be one string or an array of them. Wrapping and flattening handles both: "a"
  // stays "a", and ["a", "b"] becomes two lines.
  return content.values.map(({ message, cta = [] }, at) => (
    <View key={at} style={[bubbleStyles.notification, styles.tip, { backgroundColor }]}>
      <MyQuarvelIcons.LightsOn size={24} color={colors.linkTextColor} />
      <View style={[layout.fills, layout.stack]}>
        <ChatText text={[message].flat().join("\n")} styleName={TIP_TRAITS[place.generation].message} />
        {cta.map((action, number) => (
          <Action key={number} action={action} place={place} />
        ))}
      </View>
    </View>
  ));
}

/** Nothing for a link without anything to open. */
function Action({ action, place: { answer, generation } }: { action: TipAction; place: CardPlace }) {
  // The hooks must run before the early return below, since React needs the same hooks in the same
  // order at each drawing.
  const { colors } = useThemeContext();
  const traits = TIP_TRAITS[generation];
  // Three states rather than two: the window is not mounted before the first opening, and after
  // closing it stays mounted with visible set to false.
  const [state, setState] = useState<"unopened" | "open" | "closed">("unopened");
  // Content carried by the action itself wins; only without it is the answer searched for the
  // modal's id.
  const content = action.content ?? modalOfLink(answer, action.modalIdToOpen);
  if (!content) return null;
  const label = action.label || text("chatCards.details");
  const open = () => setState("open");
  const Window = action.opens === "drawer" ? traits.Drawer : GenericModal;
  return (
    <View style={styles.action}>
      {action.type === "button" && traits.hasButton ? (
        <View style={layout.buttons}>
          <CustomButton
            buttonText={label}
            icon={<MyQuarvelIcons.InformationCircle size={16} color={colors.buttonTextColor} />}
            onPress={open}
          />
        </View>
      ) : (
        <Link label={label} styleName={traits.link} isUnderlined={traits.isUnderlined} onPress={open} />
      )}
      {state !== "unopened" && (
        <Window
          visible={state === "open"}
          content={content}
          generation={generation}
          onRequestClose={() => setState("closed")}
        />
      )}
    </View>
  );
}

/**
 * The vertical padding adds up between neighbours, so two actions stand at least twice Space._2Xs
 * apart.
 */
const styles = StyleSheet.create({
  tip: { flexDirection: "row", gap: Space.sm },
  // Links that stand one under the other need a finger's room each.
  action: { paddingVertical: Space._2Xs },
});
