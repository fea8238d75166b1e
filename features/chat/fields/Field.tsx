/*
 * Gives the chat's form fields a common frame and a common box style. `Field` puts title, help and
 * error around whatever box comes as its children, and its only state is whether the help is open.
 * The box itself is the caller's and gets its look from `useBoxStyle`, so the same error text has
 * to go to both for the message and the border to agree.
 */
import { chatColors, useThemeContext } from "@quarvel/features/chat/theme";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { SpokenText } from "@quarvel/ui/page-pieces";
import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet, View, type ViewStyle } from "react-native";
import type { TooltipContent } from "./evaluateTooltip";
import { text } from "./texts";

interface FieldProps {
  title?: string;
  errorText?: string;
  /**
   * Either a text or a picture with its height; without it there is no help button.
   */
  tooltip?: TooltipContent;
  children: ReactNode;
}

/** What every field has around its box: the title with its help above, the error below. */
export function Field({ title, errorText, tooltip, children }: FieldProps) {
  const { colors } = useThemeContext();
  const [isExplained, setIsExplained] = useState(false);
  // The help button's label joins the word for help and the title with a colon; `filter` drops a
  // missing title, so no loose colon is left. `SpokenText` stays mounted without an error and
  // receives the text when one comes.
  return (
    <View style={styles.field}>
      <View style={styles.titleRow}>
        <Text
          text={title}
          styleName="subtitleSmBold"
          customStyle={[styles.title, { color: colors.textColor }]}
        />
        {tooltip && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={[text("chatFields.help"), title].filter(Boolean).join(": ")}
            aria-expanded={isExplained}
            hitSlop={Space.sm}
            onPress={() => setIsExplained(!isExplained)}
          >
            <MyQuarvelIcons.InformationCircle size={20} color={colors.linkTextColor} />
          </Pressable>
        )}
      </View>
      {tooltip && isExplained && <Tooltip content={tooltip} title={title} />}
      {children}
      <SpokenText
        fieldName={title}
        text={errorText}
        styleName="bodySmRegular"
        customStyle={{ color: colors.errorColor }}
      />
    </View>
  );
}

function Tooltip({ content, title }: { content: TooltipContent; title?: string }) {
  const { colors } = useThemeContext();
  // The key tells the two kinds apart, not its value, so an empty text still counts as text. After
  // this branch TypeScript knows that the content is a picture.
  if ("text" in content) {
    return (
      <View style={[styles.tooltip, { backgroundColor: chatColors.darkBlue }]}>
        <Text text={content.text} styleName="bodySmRegular" customStyle={{ color: chatColors.white }} />
      </View>
    );
  }
  // The width is fixed and the height comes with the content; `contain` fits the picture into that
  // space without cropping or stretching it. The field's title serves as its label.
  return (
    <View style={[styles.tooltip, { backgroundColor: colors.incomingBackgroundColor }]}>
      <ImageOrSvg
        sourceUrl={content.picture}
        width={250}
        height={content.height}
        resizeMode="contain"
        fill={colors.incomingColor}
        accessibilityLabel={title}
      />
    </View>
  );
}

/** The box that holds what was typed or chosen. */
export function useBoxStyle(isActive: boolean, errorText: string | undefined): ViewStyle {
  // The box takes its colours from the design tokens, while the title and the error take theirs
  // from the chat's theme.
  const colors = useColors();
  // The border for a box without an error. An error outranks activity, so an active box with an
  // error gets the urgent stroke; an empty error text counts as none.
  const calm = isActive ? colors.uiFormsStrokeActive : colors.uiFormsStrokeNeutral;
  return {
    ...styles.box,
    backgroundColor: colors.uiFormsBackplate,
    borderColor: errorText ? colors.uiFormsStrokeUrgent : calm,
  };
}

/**
 * `flexShrink` on the title lets a long one wrap instead of pushing the help button out of the
 * row.
 */
const styles = StyleSheet.create({
  field: { gap: Space._2Xs, marginBottom: Space.md },
  titleRow: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  title: { flexShrink: 1 },
  tooltip: { alignItems: "center", padding: Space.sm, borderRadius: BorderRadius._12 },
  box: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: 48,
    paddingHorizontal: Space.sm,
    borderWidth: 1,
    borderRadius: BorderRadius._12,
  },
});
