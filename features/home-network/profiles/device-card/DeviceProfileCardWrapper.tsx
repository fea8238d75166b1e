import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet } from "react-native";
import { type ActionAnalytics, DeviceProfileCard } from "./DeviceProfileCard";

export type ProfileCardData = { eyebrow?: string; ctn?: string } & Partial<
  Record<"addProfile" | "viewProfile" | "createProfile", { analytics?: ActionAnalytics }>
>;

/** The profile card of a line's page. */
export default function DeviceProfileCardWrapper({ data }: CmsCard<ProfileCardData>) {
  if (!data) return null;
  return (
    <DeviceProfileCard
      ctn={data.ctn}
      eyebrow={data.eyebrow}
      addProfileAnalytics={data.addProfile?.analytics}
      viewProfileAnalytics={data.viewProfile?.analytics}
      createProfileAnalytics={data.createProfile?.analytics}
      style={styles.place}
    />
  );
}

const styles = StyleSheet.create({ place: { marginHorizontal: Space.lg, marginBottom: Space.md } });
