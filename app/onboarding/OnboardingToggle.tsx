/*
 * Draws a panel's switches one below the other, with a spacer between neighbours, and hands each
 * change to the parent. It keeps no state itself: a switch shows the parent's value where there is
 * one, and otherwise starts from its item's default. The position in the list ties everything
 * together, from the values to the callback and the test ids.
 */
import { Toggle } from "@quarvel/ui/design-system/toggle";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Fragment } from "react";
import { StyleSheet, View } from "react-native";
import type { OnboardingToggleItem } from "../setup/onboardingData";
import {
  buildOnboardingToggleSpacerTestId,
  buildOnboardingToggleTestId,
  onboardingTestIds,
} from "./onboardingTestIds";

interface OnboardingToggleProps {
  toggles?: OnboardingToggleItem[];
  /** What each switch shows; without values they keep their own. */
  values?: boolean[];
  /**
   * The index is the place in `toggles`, by which `values` is read too, so both lists must keep
   * the same order.
   */
  onToggleChange: (index: number, isOn: boolean) => void;
  testIDPrefix?: string;
  listTestID?: string;
  itemTestIDPrefix?: string;
  interItemSpacerTestIDPrefix?: string;
}

/**
 * An item without a key gets one from its place and title, so equal titles don't clash. Three
 * items get spacers after 0 and 1, none after the last.
 */
export function OnboardingToggle({
  toggles = [],
  values,
  onToggleChange,
  testIDPrefix = onboardingTestIds.toggleDefaultPrefix,
  listTestID = onboardingTestIds.toggleListContainer,
  itemTestIDPrefix = onboardingTestIds.toggleItemPrefix,
  interItemSpacerTestIDPrefix,
}: OnboardingToggleProps) {
  // Without switches there is no container either, so its top margin takes no room.
  if (toggles.length === 0) return null;
  return (
    <View style={styles.list} testID={listTestID}>
      {toggles.map(({ key, title, subtitle, isEnabledByDefault = false }, index) => (
        <Fragment key={key ?? `${index}-${title}`}>
          <View style={styles.item} testID={`${itemTestIDPrefix}-${index}`}>
            <Toggle
              variation="default"
              title={title}
              subtitle={subtitle}
              value={values?.[index]}
              defaultValue={isEnabledByDefault}
              hasLabel={false}
              onValueChange={(isOn: boolean) => onToggleChange(index, isOn)}
              testID={buildOnboardingToggleTestId(index, testIDPrefix)}
            />
          </View>
          {index < toggles.length - 1 && (
            <View
              style={styles.spacer}
              testID={buildOnboardingToggleSpacerTestId(index, interItemSpacerTestIDPrefix)}
            />
          )}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: Space.sm },
  item: { marginVertical: Space.xs },
  spacer: { marginTop: Space.xs },
});
