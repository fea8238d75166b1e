import { MarkedText } from "@quarvel/features/support/marked-text";
import { Button } from "@quarvel/ui/design-system/button";
import { BorderRadius, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { type AppointmentInfo, OutageIconType } from "../appointment";
import { AppointmentTestIds as ids } from "../testIds";

function AppointmentIcons({ type }: { type?: OutageIconType }) {
  if (type === OutageIconType.Warning)
    return <MyQuarvelIcons.ExclamationTriangleFilled size={IconSize._MD} colorKey="iconWarning" />;
  const colorKey = type === OutageIconType.Alert ? "iconUrgent" : "iconActive";
  return <MyQuarvelIcons.ExclamationCircleFilled size={IconSize._MD} colorKey={colorKey} />;
}

type OutageNoticeProps = NonNullable<AppointmentInfo["outage"]> & { onLinkPress: () => void };

export function OutageNotice({ icon, text, linkLabel, onLinkPress }: OutageNoticeProps) {
  const styles = useStyles();
  return (
    <View testID={ids.outageContainer} style={styles.notice}>
      <AppointmentIcons type={icon} />
      <View style={styles.words}>
        <MarkedText styleName="bodySmRegular" text={text} style={styles.text} />
        {!!linkLabel && (
          <Button
            variant="secondary"
            size="small"
            label={linkLabel}
            testID={ids.outageLink}
            onPress={onLinkPress}
          />
        )}
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  notice: {
    flexDirection: "row",
    gap: Space.sm,
    padding: Space.md,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiRibbonBackgroundGray,
  },
  text: { color: colors.textBodySubtle },
  words: { flex: 1, alignItems: "flex-start", gap: Space.sm },
}));
