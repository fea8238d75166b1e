/*
 * Lists links to options and settings as rows in a floating card, each with an optional icon and
 * status. A press hands the row's link and the page's line to `followLink`. With no links the
 * whole card is left out, header included.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import {
  FloatingCard,
  followLink,
  type HubLink,
  HubText,
  LinkRow,
} from "@quarvel/features/wireless/hub-parts";
import { usePageSubject } from "@quarvel/frame/pages/skeleton-page/context";
import type { IconName } from "@quarvel/ui/icons/ds";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet } from "react-native";

export interface OptionsAndSettingsData {
  header?: string;
  /**
   * `id` is both the React key and a part of the test ids, so it must be unique within the list.
   */
  links?: { id: string; icon?: IconName; status?: string; link: HubLink }[];
}

const optionsAndSettingsTestIds = {
  headerTestId: getGeneratedTestID("title", "optionsAndSettings"),
  getLinkTextTestId: (link: string) => `optionsAndSettings_${link}_displayName`,
  // Carries the position as well as the id: "lock" in the third row gives
  // "optionsAndSettings_lock_2_button".
  getLinkTestId: (link: string, index: number) => `optionsAndSettings_${link}_${index}_button`,
};

export default function OptionsAndSettingsCard({ header, links = [] }: OptionsAndSettingsData) {
  const line = usePageSubject();
  // Stands after `usePageSubject` because React needs the same hooks to run at each render, with
  // or without links.
  if (links.length === 0) return null;
  return (
    <FloatingCard style={styles.card}>
      <HubText
        testID={optionsAndSettingsTestIds.headerTestId}
        text={header}
        styleName="headingSmMedium"
        accessibilityRole="header"
        customStyle={styles.header}
      />
      {links.map(({ id, icon, status, link }, index) => (
        <LinkRow
          key={id}
          testID={optionsAndSettingsTestIds.getLinkTestId(id, index)}
          titleTestID={optionsAndSettingsTestIds.getLinkTextTestId(id)}
          icon={icon}
          title={link.title}
          detail={status}
          onPress={() => followLink(link, line)}
        />
      ))}
    </FloatingCard>
  );
}

const styles = StyleSheet.create({ card: { paddingBottom: 0 }, header: { marginBottom: Spacing.S } });
