/*
 * Draws the head of a call's page and the notice for a lost connection. CallerHead takes one
 * session and spreads it over three parts: the caller's details, the topic, and the status with
 * the length of the call. ConnectionDropped does not know the session and gets its words and icon
 * as props. Neither keeps state, so the length moves on only when a session with newer timestamps
 * comes in.
 */
import { CallerDetails, useLargeText } from "@quarvel/features/call-assistant/common";
import { connectionDroppedTestId, intentTextTestId } from "@quarvel/features/call-assistant/names";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { SvgUriSupportFallbackMemoized } from "@quarvel/ui/library/images/remote";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spoken } from "@quarvel/ui/page-pieces";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import type { CallSession } from "./records";
import { FlagWithTime } from "./transcriptRecords";

/** Who calls, what about, and since when. */
export function CallerHead({ session }: { session: CallSession }) {
  const { OUTLINE } = useColors();
  const isLarge = useLargeText();
  // While the call runs there is no endTimestamp, and the length is measured up to
  // updatedTimestamp. A start of 10:00:00 and an update of 10:00:42 hand on a span of 42 seconds.
  // Once endTimestamp is set it wins, so later answers no longer stretch the length.
  const { callerName, callerNumber, intent, labels, startTimestamp, updatedTimestamp, endTimestamp } =
    session;
  return (
    <View style={[styles.head, { borderColor: OUTLINE }]}>
      <CallerDetails
        isCentered
        callerName={callerName}
        callerNumber={callerNumber}
        callerNameStyle={isLarge ? "heading2XlBold" : "headingXlBold"}
        callerNumberStyle={isLarge ? "heading2XlBold" : "bodyRegular"}
      />
      <IntentText intentText={intent} />
      <FlagWithTime
        flagName={labels.status}
        startTime={startTimestamp}
        endTime={endTimestamp ?? updatedTimestamp}
      />
    </View>
  );
}

/**
 * The topic is missing until it is recognised. A missing or empty text makes accessible false, so
 * a screen reader does not stop at a view without words.
 */
function IntentText({ intentText }: { intentText?: string }) {
  const { HIGH_EMPHASIS } = useColors();
  return (
    <HiddenFromReplay>
      <View accessible={!!intentText} accessibilityLabel={intentText ?? ""}>
        <TextWithStyle
          text={intentText}
          styleName="bodyLgRegular"
          allowFontScaling={false}
          testID={intentTextTestId}
          customStyle={[styles.intent, { color: HIGH_EMPHASIS }]}
        />
      </View>
    </HiddenFromReplay>
  );
}

/** Lies over a transcript that goes on once the connection is back. */
export function ConnectionDropped({
  youSeemToBeOffline,
  rejectIcon,
}: {
  youSeemToBeOffline?: string;
  rejectIcon?: string;
}) {
  const { RED } = useColors();
  // Spoken gets the same sentence that is drawn below it, so both must change together. Without an
  // icon the words stand alone.
  return (
    <Spoken words={youSeemToBeOffline} testID={connectionDroppedTestId} style={styles.offline}>
      {rejectIcon && <SvgUriSupportFallbackMemoized uri={rejectIcon} width={24} height={24} fill={RED} />}
      <TextWithStyle
        text={youSeemToBeOffline}
        styleName="bodyMedium"
        allowFontScaling={false}
        customStyle={{ color: RED }}
      />
    </Spoken>
  );
}

/**
 * The last two digits of the offline background are its opacity: 2B is 43 of 255, about 17
 * percent, so what lies beneath shines through.
 */
const styles = StyleSheet.create({
  head: {
    gap: Spacing.XS,
    marginBottom: Spacing.M,
    paddingBottom: Spacing.M,
    borderBottomWidth: 1,
  },
  intent: { textAlign: "center" },
  offline: {
    flexDirection: "row",
    alignItems: "flex-end",
    justifyContent: "center",
    gap: Spacing.XS,
    height: 73,
    paddingBottom: Spacing.S,
    backgroundColor: "#FF605D2B",
  },
});
