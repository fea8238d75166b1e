/*
 * Lists the log's tail, newest line first, and redraws as `useLogTail` gets more. Each line shows
 * its time in UTC, cut from the ISO text: "2024-02-29T13:05:09.120Z" becomes "13:05:09.120". The
 * index is part of the key because several lines can share one millisecond.
 */
import { useConfigScreenStylesWithColors } from "@quarvel/features/debug/rows";
import { Spacing } from "@quarvel/ui/theme";
import { FlatList, Text, View } from "react-native";
import { useLogTail } from "./logTail";

/** The app's log as it is written; the configuration sets its level. */
export function DebugConsoleScreen() {
  const { container, errorText, rowSubtitle } = useConfigScreenStylesWithColors();
  return (
    <FlatList
      style={container}
      contentContainerStyle={{ padding: Spacing.M }}
      data={useLogTail()}
      keyExtractor={(line, index) => `${line.time.getTime()} ${index}`}
      renderItem={({ item: { time, level, message } }) => (
        <View style={{ paddingVertical: Spacing["2XS"] }}>
          <Text style={level === "error" ? errorText : rowSubtitle}>
            {`${time.toISOString().slice(11, 23)} ${level} ${message}`}
          </Text>
        </View>
      )}
      ListEmptyComponent={<Text style={rowSubtitle}>Nothing has been written since this page opened</Text>}
    />
  );
}
