import { CallerDetails, useLargeText } from "@quarvel/features/call-assistant/common";
import { type CallHistoryCardType, FeedbackButtonTypes } from "@quarvel/features/call-assistant/names";
import { stackedRows } from "@quarvel/platform/lists";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { chosenState, PressableSurface } from "@quarvel/ui/design-system/press";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import { memo, type ReactElement, useCallback } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import type { CallHistoryDay, CallRecord } from "./records";

interface Shared {
  onFeedbackPress: (button: FeedbackButtonTypes, call: CallRecord, type: CallHistoryCardType) => void;
  onCallPress: (call: CallRecord) => void;
  /** An opinion is under way: there is one at a time. */
  isLoading: boolean;
  classificationType: CallHistoryCardType;
  callHistoryDayDetails: Pick<CallHistoryDay, "labels">;
}

interface CallHistoryCallRecordsProps extends Shared {
  callRecords: CallRecord[];
  header: ReactElement;
  whenEmpty: string;
  paddingBottom: number;
}

/** The calls of one category; a day may have hundreds. */
export function CallHistoryCallRecords({
  callRecords,
  header,
  whenEmpty,
  paddingBottom,
  ...shared
}: CallHistoryCallRecordsProps) {
  const { MEDIUM_EMPHASIS } = useColors();
  const { onFeedbackPress, onCallPress, isLoading, classificationType, callHistoryDayDetails } = shared;
  const renderItem = useCallback(
    ({ item }: { item: CallRecord }) => (
      <CallHistoryCallRecord
        id={item.id}
        callHistoryRecord={item}
        {...{ onFeedbackPress, onCallPress, isLoading, classificationType, callHistoryDayDetails }}
      />
    ),
    [onFeedbackPress, onCallPress, isLoading, classificationType, callHistoryDayDetails],
  );
  return (
    <HiddenFromReplay style={styles.fill}>
      <FlatList
        data={callRecords}
        renderItem={renderItem}
        keyExtractor={({ id }) => id}
        initialNumToRender={8}
        windowSize={7}
        ListHeaderComponent={header}
        ListEmptyComponent={
          <TextWithStyle
            text={whenEmpty}
            styleName="bodyRegular"
            customStyle={[styles.nothing, { color: MEDIUM_EMPHASIS }]}
          />
        }
        contentContainerStyle={[stackedRows, styles.list, { paddingBottom }]}
      />
    </HiddenFromReplay>
  );
}

interface CallHistoryCallRecordProps extends Shared {
  id: string;
  callHistoryRecord: CallRecord;
}

const CallHistoryCallRecord = memo(function CallHistoryCallRecord({
  id,
  callHistoryRecord: call,
  onFeedbackPress,
  onCallPress,
  isLoading,
  classificationType,
  callHistoryDayDetails: { labels },
}: CallHistoryCallRecordProps) {
  const { BLUE, HIGH_EMPHASIS, MEDIUM_EMPHASIS, OUTLINE } = useColors();
  const isLarge = useLargeText();
  const isPraised = call.sentiment === "POSITIVE";
  const thumbs = [
    { button: FeedbackButtonTypes.THUMBS_UP, label: labels.thumbsUp, Icon: MyQuarvelIcons.ThumbsUp },
    { button: FeedbackButtonTypes.THUMBS_DOWN, label: labels.thumbsDown, Icon: MyQuarvelIcons.ThumbsDown },
  ];
  const who = call.callerName ?? call.callerNumber ?? "";
  return (
    <PressableSurface
      ownButtonLabel={[who, call.intentText, call.timestamp].filter(Boolean).join(", ")}
      onPress={() => onCallPress(call)}
      style={(pressed) => [styles.record, { borderColor: OUTLINE }, pressed && styles.pressed]}
    >
      <CallerIdWithTime
        callerName={call.callerName}
        callerNumber={call.callerNumber}
        timestamp={call.timestamp}
        caller={id}
      />
      <View style={styles.row}>
        <TextWithStyle
          text={call.intentText}
          styleName={isLarge ? "heading2XlBold" : "bodySmRegular"}
          allowFontScaling={false}
          customStyle={[styles.intent, { color: isLarge ? HIGH_EMPHASIS : MEDIUM_EMPHASIS }]}
        />
        {!call.intentText && <View style={styles.intent} />}
        {thumbs.map(({ button, label, Icon }) => {
          const isOn = isPraised && button === FeedbackButtonTypes.THUMBS_UP;
          return (
            <Pressable
              key={button}
              accessibilityRole="button"
              accessibilityLabel={`${label}: ${who} ${call.timestamp}`}
              {...chosenState(isOn)}
              disabled={isLoading}
              onPress={() => onFeedbackPress(button, call, classificationType)}
              style={({ pressed }) => [styles.thumb, pressed && styles.pressed]}
            >
              <Icon size={IconSize._MD} color={isOn ? BLUE : MEDIUM_EMPHASIS} />
            </Pressable>
          );
        })}
      </View>
    </PressableSurface>
  );
});

interface CallerIdWithTimeProps {
  callerName?: string;
  callerNumber?: string;
  timestamp: string;
  caller?: string;
}

export function CallerIdWithTime({ callerName, callerNumber, timestamp, caller }: CallerIdWithTimeProps) {
  const { MEDIUM_EMPHASIS } = useColors();
  const isLarge = useLargeText();
  return (
    <View style={[styles.row, isLarge && styles.fromTop]}>
      <View style={styles.caller}>
        <CallerDetails
          callerName={callerName}
          callerNumber={callerNumber}
          callerNameStyle={isLarge ? "heading2XlBold" : "headingSmBold"}
          callerNumberStyle={isLarge ? "heading2XlBold" : "bodyMedium"}
          caller={caller}
        />
      </View>
      <TextWithStyle
        text={timestamp}
        styleName={isLarge ? "bodyLgRegular" : "bodyXsRegular"}
        allowFontScaling={false}
        customStyle={{ color: MEDIUM_EMPHASIS }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { paddingHorizontal: Spacing.L },
  nothing: { textAlign: "center", paddingVertical: Spacing.XL },
  record: { paddingVertical: Spacing.S, borderTopWidth: 1 },
  pressed: { opacity: Opacity.L },
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.XS },
  fromTop: { alignItems: "flex-start" },
  caller: { flex: 1 },
  intent: { flex: 1 },
  thumb: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
});
