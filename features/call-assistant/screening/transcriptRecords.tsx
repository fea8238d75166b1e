/*
 * The building blocks of a transcript: lines of the assistant and the caller, warnings, states of
 * the call, and the labels at its beginning and end. They get their data as props and read only
 * colours and the large text setting for themselves. Font scaling is switched off in them, so
 * bigger letters come from choosing another style when useLargeText says so. FlagWithTime and the
 * start and end labels share Pill, and both draw nothing when their text is missing.
 */
import { getElapsedTime, useLargeText } from "@quarvel/features/call-assistant/common";
import { PersonalAssistantIcon } from "@quarvel/features/call-assistant/figure";
import {
  aiTransacriptionRecordTextTestId,
  callerTransacriptionRecordTextTestId,
  warningRecordTextTestId,
} from "@quarvel/features/call-assistant/names";
import { Badge } from "@quarvel/ui/design-system/badge";
import { SvgUriSupportFallbackMemoized } from "@quarvel/ui/library/images/remote";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, FontSize, LineHeight, Spacing, useColors } from "@quarvel/ui/theme";
import { useMemo } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

interface PersonalAssistantTranscriptionRecordProps {
  /**
   * Holds the assistant's own words here: the list passes the message of an utterance whose author
   * is the assistant.
   */
  callerMessage?: string;
  name?: string;
}

export function PersonalAssistantTranscriptionRecord({
  callerMessage = "",
  name,
}: PersonalAssistantTranscriptionRecordProps) {
  // The message is shown without its line breaks, while the test id is built from it as it came.
  // The default covers undefined and the ?? below covers null, so replace has a string to work on.
  const { BLUE } = useColors();
  // Large words give up the indent that otherwise sets the assistant's side apart, and so have the
  // full width for their longer lines.
  const isLarge = useLargeText();
  return (
    <View>
      <View style={[styles.speaker, styles.atEnd]}>
        <TextWithStyle
          text={name}
          styleName="bodySmMedium"
          allowFontScaling={false}
          customStyle={{ color: BLUE }}
        />
        <PersonalAssistantIcon size={34} />
      </View>
      <TextWithStyle
        text={(callerMessage ?? "").replace(/\r\n|\r|\n/g, "")}
        styleName={isLarge ? "heading3XlMediumDeprecated" : "bodyRegular"}
        allowFontScaling={false}
        testID={aiTransacriptionRecordTextTestId + callerMessage}
        customStyle={[styles.assistantWords, !isLarge && styles.indented, { color: BLUE }]}
      />
    </View>
  );
}

interface CallerTransactionRecordProps {
  callerName?: string;
  callerNumber?: string;
  callerMessage: string;
  callerIcon?: string;
}

export function CallerTransactionRecord(props: CallerTransactionRecordProps) {
  // The name is joined by || and not ??, so an empty name also falls back to the number. A missing
  // icon becomes an empty string, so the image gets a string as its uri in either case.
  const { callerName, callerNumber, callerMessage, callerIcon = "" } = props;
  const { BLACK, HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  const isLarge = useLargeText();
  return (
    <View>
      <View style={styles.speaker}>
        <SvgUriSupportFallbackMemoized uri={callerIcon} width={32} height={32} fill={MEDIUM_EMPHASIS} />
        <TextWithStyle
          text={callerName || callerNumber}
          styleName="bodySmMedium"
          allowFontScaling={false}
          customStyle={{ color: HIGH_EMPHASIS }}
        />
      </View>
      <TextWithStyle
        text={callerMessage}
        styleName={isLarge ? "heading3XlMediumDeprecated" : "bodyRegular"}
        allowFontScaling={false}
        testID={callerTransacriptionRecordTextTestId + callerMessage}
        customStyle={[!isLarge && styles.clearOfEdge, { color: BLACK }]}
      />
    </View>
  );
}

/**
 * The icon is left out when there is none, and the words take the whole row. With an icon, flex: 1
 * gives them the remaining width, so long warnings wrap beside it and not past the edge.
 */
export function WarningRecord({
  warningMessage,
  warningIcon,
}: {
  warningMessage: string;
  warningIcon?: string;
}) {
  const { RED } = useColors();
  const isLarge = useLargeText();
  return (
    <View style={styles.warning}>
      {warningIcon && <SvgUriSupportFallbackMemoized uri={warningIcon} width={24} height={24} fill={RED} />}
      <TextWithStyle
        text={warningMessage}
        styleName="bodyRegular"
        allowFontScaling={false}
        testID={warningRecordTextTestId + warningMessage}
        customStyle={[styles.warningWords, isLarge && styles.largeWarning, { color: RED }]}
      />
    </View>
  );
}

/**
 * A flag entry of the transcript fits these props as it is; its id and kind come along when it is
 * spread and are ignored.
 */
interface FlagWithTimeProps {
  flagName: string;
  startTime?: string;
  endTime?: string;
}

/** A state of the call, and how long into it. */
export function FlagWithTime({ flagName, startTime, endTime }: FlagWithTimeProps) {
  const isLarge = useLargeText();
  // Worked out anew only when one of the two times changes, so it does not tick by itself: a
  // running call needs a new endTime to move on. Without a startTime nothing is calculated.
  const elapsed = useMemo(() => startTime && getElapsedTime(startTime, endTime), [startTime, endTime]);
  // Without a length the name of the state disappears as well, not just the time beside it.
  if (!elapsed) return null;
  return (
    <View style={styles.flag}>
      <Badge
        variation="status"
        type="badgeSecondaryActive"
        upperCase={false}
        text={flagName}
        textStyleName={isLarge ? "bodyLgMedium" : undefined}
        maxFontSizeMultiplier={1}
      />
      <Pill text={elapsed} isLarge={isLarge} />
    </View>
  );
}

interface PillProps {
  text?: string;
  testID?: string;
  isLarge?: boolean;
}

/**
 * isLarge has to be handed in, because Pill does not ask for the setting itself. The start and end
 * labels leave it out and so keep the small size.
 */
function Pill({ text, testID, isLarge = false }: PillProps) {
  const { GRAY_200, MEDIUM_EMPHASIS } = useColors();
  return (
    <View testID={testID} style={[styles.pill, { backgroundColor: GRAY_200 }]}>
      <TextWithStyle
        text={text}
        styleName={isLarge ? "bodyLgMedium" : "bodyXsMedium"}
        allowFontScaling={false}
        customStyle={{ color: MEDIUM_EMPHASIS }}
      />
    </View>
  );
}

interface CallScreeningStartEndCallLabelProps {
  text?: string;
  testID?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export function CallScreeningStartEndCallLabel({
  text,
  testID,
  containerStyle,
}: CallScreeningStartEndCallLabelProps) {
  // Lets the list put this label in its footer from the start: it stays empty until the text for
  // the end of the call is there.
  if (!text) return null;
  return (
    <View style={[styles.label, containerStyle]}>
      <Pill text={text} testID={testID} />
    </View>
  );
}

export const SpacerView = ({ height, testID }: { height: number; testID?: string }) => (
  <View testID={testID} style={{ height }} />
);

/**
 * In a style array the later entry wins. largeWarning follows warningWords, so its FontSize 3XL
 * replaces the M, while flex: 1 remains. Turning the two round would keep large warnings small.
 */
const styles = StyleSheet.create({
  speaker: { flexDirection: "row", alignItems: "center", gap: Spacing.XS, marginBottom: Spacing["2XS"] },
  atEnd: { justifyContent: "flex-end" },
  assistantWords: { textAlign: "right" },
  indented: { marginLeft: Spacing["4XL"] },
  clearOfEdge: { marginRight: Spacing["2XL"] },
  warning: { flexDirection: "row", alignItems: "flex-start", gap: Spacing.XS },
  warningWords: { flex: 1, fontSize: FontSize.M },
  largeWarning: { fontSize: FontSize["3XL"], lineHeight: LineHeight["2XL"] },
  flag: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    gap: Spacing.XS,
  },
  pill: { paddingHorizontal: Spacing.XS, paddingVertical: Spacing["2XS"], borderRadius: BorderRadius["5XL"] },
  label: { alignItems: "center" },
});
