/*
 * Two rows for the older screens, both drawn by SwitchRow and differing in their test id and the
 * spelling of one prop. SwitchRow gets its value, its disabled state and its change handler from
 * useToggle.
 */
import { Lockup } from "@quarvel/ui/design-system/toggle";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, Switch, View } from "react-native";
import { type PreferenceRowProps, useToggle } from "../useToggle";

export const PreferenceCard = (row: PreferenceRowProps) => <SwitchRow {...row} testID="PreferenceCard" />;

/**
 * The subtitle is taken out and put back under its other spelling, so a caller using the usual
 * name fails to compile.
 */
type NotificationsListItemProps = Omit<PreferenceRowProps, "subtitle"> & { subTitle: string };

export const NotificationsListItem = ({ subTitle, ...row }: NotificationsListItemProps) => (
  <SwitchRow {...row} subtitle={subTitle} testID="NotificationsListItem" />
);

/** A category beside the platform's own switch. */
function SwitchRow({ testID, ...row }: PreferenceRowProps & { testID: string }) {
  const colors = useColors();
  // The switch shows isEnabled as given and is disabled while a change is being sent.
  const toggle = useToggle(row);
  // Browsers have a colour of their own for the knob of a switch that is on.
  const knob = { thumbColor: colors.fixedTextInverseBody, activeThumbColor: colors.fixedTextInverseBody };
  return (
    <View testID={testID} style={styles.row}>
      <Lockup title={row.title} subtitle={row.subtitle} />
      <Switch
        {...toggle}
        {...knob}
        accessibilityLabel={row.title}
        trackColor={{ true: colors.surfaceActive, false: colors.textBodySubtle }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: Space.md },
});
