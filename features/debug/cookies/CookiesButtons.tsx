/*
 * Draws the row of buttons that steps through a list and toggles the full text. It keeps no state:
 * each press hands the new index to the parent, which passes it back.
 */
import { useColors } from "@quarvel/ui/theme";
import { Button, StyleSheet, Text, View } from "react-native";

interface CookiesButtonsProps {
  showPrevNext: boolean;
  index: number;
  dataLength: number;
  setIndex: (index: number) => void;
  /** Shows the full text, or hides it again. */
  setShowAll: () => void;
}

export function CookiesButtons({
  showPrevNext,
  index,
  dataLength,
  setIndex,
  setShowAll,
}: CookiesButtonsProps) {
  const { HIGH_EMPHASIS } = useColors();
  // Indexes start at 0 and so does the counter: the first of three calls reads 0/2. The single
  // steps are clamped to 0 and last, so pressing on at either end changes nothing.
  const last = dataLength - 1;
  return (
    <View style={styles.row}>
      {showPrevNext && (
        <>
          <Button title=" << " onPress={() => setIndex(0)} />
          <Button title=" < " onPress={() => setIndex(Math.max(index - 1, 0))} />
          <Text style={{ color: HIGH_EMPHASIS }}>{`${index}/${last}`}</Text>
          <Button title=" > " onPress={() => setIndex(Math.min(index + 1, last))} />
          <Button title=" >> " onPress={() => setIndex(last)} />
        </>
      )}
      <Button title="More" onPress={setShowAll} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 8, marginTop: 8 },
});
