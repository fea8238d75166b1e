import type { Device } from "@quarvel/features/home-network/names";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactElement } from "react";
import { SectionList, View } from "react-native";
import { useProfileLabels } from "./labels";
import { idOf } from "./profile";
import { useProfileStyles } from "./styles";

interface DeviceChoiceListProps {
  sections: { title?: string; data: Device[] }[];
  renderRow(device: Device): ReactElement;
  header: ReactElement;
  footer?: ReactElement;
}

/** An editor's page. A home can have hundreds of devices, so each row draws its own slice of the card. */
export function DeviceChoiceList({ sections, renderRow, header, footer }: DeviceChoiceListProps) {
  const styles = useStyles();
  const shared = useProfileStyles();
  const { noDevicesYet } = useProfileLabels();
  return (
    <SectionList
      sections={sections.filter(({ data }) => data.length > 0)}
      keyExtractor={idOf}
      initialNumToRender={24}
      stickySectionHeadersEnabled={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.page}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      ListEmptyComponent={
        <Text styleName="bodyBaseRegular" customStyle={[shared.subtle, styles.title]} text={noDevicesYet} />
      }
      renderSectionHeader={({ section }) =>
        section.title ? (
          <Text
            accessibilityRole="header"
            styleName="bodySmMedium"
            customStyle={[shared.subtle, styles.title]}
            text={section.title}
          />
        ) : null
      }
      renderItem={({ item, index, section }) => (
        <View
          style={[
            styles.slice,
            index === 0 && styles.first,
            index === section.data.length - 1 && styles.last,
          ]}
        >
          <View style={index > 0 && shared.underAnother}>{renderRow(item)}</View>
        </View>
      )}
    />
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { padding: Space.lg },
  title: { marginTop: Space.sm },
  slice: {
    paddingHorizontal: Space.md,
    borderLeftWidth: BorderWidth.md,
    borderRightWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  first: {
    marginTop: Space.xs,
    borderTopWidth: BorderWidth.md,
    borderTopLeftRadius: BorderRadius._16,
    borderTopRightRadius: BorderRadius._16,
  },
  last: {
    borderBottomWidth: BorderWidth.md,
    borderBottomLeftRadius: BorderRadius._16,
    borderBottomRightRadius: BorderRadius._16,
  },
}));
