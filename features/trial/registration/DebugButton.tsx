/*
 * Lays an empty press area of 80 by 80 over the top right corner, whose press hands one fixed set
 * of values to the caller's fill. In a store build it renders nothing.
 */
import { appConfig } from "@quarvel/core/config";
import type { RegistrationValues } from "@quarvel/features/trial/names";
import { Pressable, StyleSheet } from "react-native";
import { tryQuarvelRegistrationTestIds } from "./testIds";

/**
 * Carries the split names as well as the full name, so a form that asks for either kind has a
 * value here.
 */
const tryQuarvelFormInputsDebugValues: RegistrationValues = {
  firstName: "Test first name",
  lastName: "Test last name",
  fullName: "Test full name",
  emailAddress: "test@quarvel.example",
  phoneNumber: "(555) 010-0199",
  addressLine1: "1418 ALDER LANE",
  city: "AUSTIN",
  state: "TX",
  country: "US",
  zip: "78704",
};

/** Testers fill the form by a press beside its title. Nobody else meets it: not by eye, keyboard or ear. */
export function DebugButton({ fill }: { fill: (values: RegistrationValues) => void }) {
  if (appConfig.isStoreBuild) return null;
  return (
    <Pressable
      testID={tryQuarvelRegistrationTestIds.debugButton}
      accessible={false}
      aria-hidden
      tabIndex={-1}
      onPress={() => fill(tryQuarvelFormInputsDebugValues)}
      style={styles.area}
    />
  );
}

/**
 * The titles of both registration pages keep a right margin worked out from this width, so a
 * change here has to be made there too.
 */
const styles = StyleSheet.create({
  area: { position: "absolute", top: 0, right: 0, width: 80, height: 80 },
});
