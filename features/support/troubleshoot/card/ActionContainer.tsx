import { type CardNode, type ElementProps, openCardLink, textOf } from "@quarvel/frame/adaptive-cards";
import { useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ButtonWithStyle } from "@quarvel/ui/library/buttons/styled";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { use } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { ActionContext } from "./ActionContext";
import { ActionStyleTypeMap, ButtonTypeMap, daasCardIds } from "./vocabulary";

const keyOf = ({ title }: CardNode, index: number) => `${index}-${title}`;

export function ActionContainer({ data: { actions = [], style = ButtonTypeMap.expanded } }: ElementProps) {
  if (actions.length === 0) return null;
  if (style === ActionStyleTypeMap.dateList) return <DateList actions={actions} />;
  if (style === ActionStyleTypeMap.link) return <ActionLink links={actions} />;
  return <ActionSet actions={actions} buttonType={style} />;
}

/** By an action's own style. */
const VARIANTS = new Map<string | undefined, string>([
  ["secondary", "btnDefSecondaryFW"],
  ["textLink", "btnDefLinkFW"],
]);

function ActionSet({ actions, buttonType }: { actions: CardNode[]; buttonType: string }) {
  const { handleAction } = use(ActionContext);
  const areLinks = buttonType === ButtonTypeMap.textLink;
  const isRow = !useIsTextLarge() && !areLinks && buttonType !== ButtonTypeMap.fullWidth;

  return (
    <View style={[styles.list, isRow && styles.row]} testID={daasCardIds.action}>
      {actions.map((action, index) => (
        <View key={keyOf(action, index)} style={isRow && styles.fill}>
          <ButtonWithStyle
            text={action.title}
            customStyle={isRow && styles.narrow}
            variant={VARIANTS.get(areLinks ? "textLink" : action.style) ?? "btnDefPrimaryFW"}
            // As the format has it, a button takes its card's inputs along unless it says "none".
            onPress={() => handleAction?.(action, action.associatedInputs === "none" ? "normal" : "formData")}
          />
        </View>
      ))}
    </View>
  );
}

function ActionLink({ links }: { links: CardNode[] }) {
  const { BLUE } = useColors();
  return (
    <View>
      {links.map((link, index) => (
        <Pressable
          key={keyOf(link, index)}
          accessibilityRole="link"
          onPress={() => openCardLink(link.url)}
          style={styles.link}
        >
          <TextWithStyle
            text={link.title}
            styleName="bodyMedium"
            maxFontSizeMultiplier={1}
            customStyle={{ color: BLUE }}
          />
        </Pressable>
      ))}
    </View>
  );
}

function DateList({ actions }: { actions: CardNode[] }) {
  const { handleAction } = use(ActionContext);
  const { GRAY_300, MEDIUM_EMPHASIS } = useColors();
  return (
    <View style={styles.list}>
      {actions.map((action, index) => (
        <Pressable
          key={keyOf(action, index)}
          accessibilityRole="button"
          onPress={() => handleAction?.(action, "normal")}
          style={({ pressed }) => [styles.date, { borderColor: GRAY_300 }, pressed && styles.pressed]}
          testID={daasCardIds.actionCard}
        >
          <MyQuarvelIcons.Calendar1 size={24} colorKey="iconLink" />
          <View style={styles.fill}>
            <TextWithStyle text={action.title} styleName="bodyMedium" />
            <TextWithStyle
              text={textOf(action.subtitle)}
              styleName="bodySmRegular"
              customStyle={{ color: MEDIUM_EMPHASIS }}
            />
          </View>
          <MyQuarvelIcons.ChevronRight size={16} colorKey="iconLink" />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: Spacing.S },
  row: { flexDirection: "row", justifyContent: "center" },
  fill: { flex: 1 },
  narrow: { paddingHorizontal: Spacing.M },
  link: { minHeight: 44, justifyContent: "center" },
  date: {
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.S,
    padding: Spacing.M,
    borderWidth: 1,
    borderRadius: BorderRadius.L,
  },
  pressed: { opacity: 0.8 },
});
