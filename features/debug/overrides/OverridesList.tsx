/*
 * Joins the values in force with the overrides of one kind and shows them as a filtered, sorted
 * list. The screens supply the values and the component for a line; useOverrides supplies the
 * overrides and the functions that change them. A line changes a single override, whereas "Clear
 * all" and the text popup replace the whole record.
 */
import { ToolInput, useConfigScreenStylesWithColors } from "@quarvel/features/debug/rows";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type ComponentType, type ReactElement, useMemo, useState } from "react";
import { FlatList, StyleSheet, Text, View } from "react-native";
import { OverridesPopup } from "./OverridesPopup";
import { RuntimeDebugNotice } from "./RuntimeDebugNotice";
import { SmallButton } from "./SmallButton";
import { useOverrides } from "./useOverrides";

export interface LineProps {
  name: string;
  value: unknown;
  isOverridden: boolean;
  /**
   * Called without a value by the lines' Clear buttons.
   */
  override: (key: string, value?: unknown) => void;
}

interface OverridesListProps {
  kind: "debugFeatureFlags" | "debugExperiments";
  /** The values in force, by their names. */
  values: Record<string, unknown>;
  /**
   * Pass a component defined at module level: one created during a render would be a new type each
   * time, and React would mount every visible line anew.
   */
  Line: ComponentType<LineProps>;
  /** More ways to set one, told how. */
  renderMore?: (override: LineProps["override"]) => ReactElement;
}

/**
 * Drawn in the first pass; FlatList adds the others afterwards.
 */
const FIRST_LINES = 12;

/** Everything that can be overridden, with a filter. */
export function OverridesList({ kind, values, Line, renderMore }: OverridesListProps) {
  const shared = useConfigScreenStylesWithColors();
  const { BLUE } = useColors();
  const { overrides, override, replace } = useOverrides(kind);
  const [filter, setFilter] = useState("");
  // The popup is mounted only while this is true, so each opening starts from the overrides of
  // that moment.
  const [isPopupOpen, setIsPopupOpen] = useState(false);

  // Names found only among the overrides are listed too: values with a and b and overrides with b
  // and c give a, b, c. The plain sort puts capitals before small letters.
  const all = useMemo(() => Object.keys({ ...values, ...overrides }).sort(), [values, overrides]);
  const words = filter.trim().toUpperCase();
  // Case is ignored and an empty filter matches every name, so typing " map " finds "networkMap".
  const names = useMemo(() => all.filter((name) => name.toUpperCase().includes(words)), [all, words]);

  // An override of false still wins over the value in force, but one of null falls through to it
  // while the line counts as overridden. The header is passed as an element, not as an inline
  // component, so fields inside it keep their text and focus when the list renders again.
  return (
    <View style={[shared.container, styles.page]}>
      <ToolInput
        accessibilityLabel="Filter"
        placeholder="Filter"
        value={filter}
        onChangeText={setFilter}
        style={[shared.textInput, styles.filter, { borderColor: BLUE }]}
      />
      <FlatList
        data={names}
        keyExtractor={(name) => name}
        renderItem={({ item: name }) => (
          <Line
            name={name}
            value={overrides[name] ?? values[name]}
            isOverridden={Object.hasOwn(overrides, name)}
            override={override}
          />
        )}
        initialNumToRender={FIRST_LINES}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={
          <View style={styles.header}>
            <RuntimeDebugNotice />
            <View style={styles.buttons}>
              <SmallButton title="Edit as text" onPress={() => setIsPopupOpen(true)} />
              <SmallButton
                title="Clear all"
                disabled={Object.keys(overrides).length === 0}
                onPress={() => replace({})}
              />
            </View>
            {renderMore?.(override)}
          </View>
        }
        ListEmptyComponent={<Text style={shared.rowSubtitle}>Nothing has such a name</Text>}
      />
      {isPopupOpen && (
        <OverridesPopup overrides={overrides} onSave={replace} onClose={() => setIsPopupOpen(false)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Below the header's curve.
  page: { paddingHorizontal: Spacing.M, paddingTop: Spacing.S },
  filter: { minHeight: 44, borderBottomWidth: 1 },
  header: { gap: Spacing.S, paddingVertical: Spacing.S },
  buttons: { flexDirection: "row", gap: Spacing.S },
});
