import { Hairline } from "@quarvel/ui/design-system/card";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import type { AppointmentInfo, NameValue } from "../appointment";
import { AppointmentTestIds as ids } from "../testIds";

type Part<Name extends keyof AppointmentInfo> = NonNullable<AppointmentInfo[Name]>;

const withCapitals = (name = "") => name.replace(/(^|\s)\S/g, (start) => start.toUpperCase());

const drawPair = ({ name, value }: NameValue) => (
  <View key={name} accessible style={styles.lines}>
    <Words styleName="headingXsMedium" text={withCapitals(name)} />
    <Words styleName="bodyBaseRegular" color="textBodySubtle" text={value} />
  </View>
);

export const UserDetails = ({ detailsHeader, details, additionalDetails }: Part<"userDetails">) => (
  <View style={styles.section}>
    <Words isTitle styleName="headingSmBold" text={detailsHeader} />
    {details?.map(drawPair)}
    <Hairline />
    {additionalDetails?.map(drawPair)}
  </View>
);

export function AppointmentContactInfo({ contactInfo }: { contactInfo: Part<"contactInfo"> }) {
  const line = { styleName: "bodyBaseRegular", color: "textBodySubtle" } as const;
  return (
    <View style={styles.lines}>
      <Words styleName="headingXsMedium" text={contactInfo.label} />
      <Words {...line} text={contactInfo.name} testID={ids.contactInfoName} />
      <Words {...line} text={contactInfo.phoneNum} testID={ids.contactInfoNumber} />
      <Words {...line} text={contactInfo.email} testID={ids.contactInfoEmail} />
    </View>
  );
}

export const AppointmentDisclaimer = ({ disclaimer }: { disclaimer: Part<"disclaimer"> }) => (
  <View style={styles.lines}>
    <Words styleName="bodyXsMedium" text={disclaimer.title} />
    <Words
      styleName="bodyXsRegular"
      color="textBodySubtle"
      text={disclaimer.description}
      testID={ids.disclaimerText}
    />
  </View>
);

const styles = StyleSheet.create({ section: { gap: Space.md }, lines: { gap: Space._3Xs } });
