/*
 * Draws the heading above a list of calls: an optional figure at the side, then a line for the
 * time over one or two titles. Whether `title2` is given decides the figure and the alignment
 * together, while the large-text setting decides the type sizes and whether the titles share one
 * text. Font scaling is switched off on each text, so `useLargeText` is what makes this heading
 * grow.
 */
import { useLargeText } from "@quarvel/features/call-assistant/common";
import { PersonalAssistantIcon } from "@quarvel/features/call-assistant/figure";
import { callHistoryHeaderTestId } from "@quarvel/features/call-assistant/names";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

interface CallHistoryHeaderProps {
  title1: string;
  title2?: string;
  time?: string;
}

/** What the calls below are. With a second title the assistant's figure stands beside it. */
export function CallHistoryHeader({ title1, title2, time }: CallHistoryHeaderProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  const isLarge = useLargeText();
  // Spread into each title, so that with two titles at normal size both are announced as headers,
  // while large text joins them: "A" and "B" become the single header "A B". `as const` keeps
  // "header" a literal type instead of widening it to string.
  const title = {
    allowFontScaling: false,
    accessibilityRole: "header",
    customStyle: { color: HIGH_EMPHASIS },
  } as const;
  return (
    <View testID={callHistoryHeaderTestId} style={styles.row}>
      {title2 && (
        <View style={styles.figure}>
          <PersonalAssistantIcon size={90} />
        </View>
      )}
      <View style={title2 ? styles.beside : styles.centred}>
        <TextWithStyle
          text={time}
          styleName={isLarge ? "bodyLgRegular" : "bodyXsRegular"}
          allowFontScaling={false}
          customStyle={{ color: MEDIUM_EMPHASIS }}
        />
        {isLarge ? (
          <TextWithStyle
            {...title}
            text={title2 ? `${title1} ${title2}` : title1}
            styleName="heading2XlBold"
          />
        ) : (
          <>
            <TextWithStyle {...title} text={title1} styleName={title2 ? "headingSmBold" : "headingMdBold"} />
            <TextWithStyle {...title} text={title2} styleName="headingSmBold" />
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  figure: { width: 100, height: 100, alignItems: "center", justifyContent: "center" },
  beside: { flex: 1 },
  centred: { flex: 1, alignItems: "center" },
});
