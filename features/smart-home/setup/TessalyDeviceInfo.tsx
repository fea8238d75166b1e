import { spokenName } from "@quarvel/features/home-network/household";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  type ColorKey,
  getStylesWithColorsHook,
  IconSize,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { AnimatedCollapsibleView } from "@quarvel/ui/library/collapsible";
import { useState } from "react";
import { Pressable, View } from "react-native";
import { Words } from "../parts/Words";
import type { TessalyDevice } from "../smartHome";
import { text } from "../texts";

const SUB_HEADER_COLOR = {
  READY: "textSuccess",
  NOT_READY: "textUrgent",
  NOT_COMPATIBLE: "textBodySubtle",
} as const satisfies Record<string, ColorKey>;

export type TessalyDeviceInfoType = keyof typeof SUB_HEADER_COLOR;

const DOT = "•";
const FALLBACK_RSSI_VALUE = "–";

interface TessalyDeviceInfoProps {
  type: TessalyDeviceInfoType;
  device: TessalyDevice;
  /** Where another device has its name. */
  addressEnd?: string;
  isChecked: boolean;
  /** Of a row that can be ticked. */
  onToggle?: (macId: string) => void;
}

export function TessalyDeviceInfo({ type, device, addressEnd, isChecked, onToggle }: TessalyDeviceInfoProps) {
  const styles = useStyles();
  const [isExpanded, setIsExpanded] = useState(false);
  const Chevron = isExpanded ? MyQuarvelIcons.ChevronUp : MyQuarvelIcons.ChevronDown;
  const hasDetails = type !== "NOT_COMPATIBLE";
  const content = (
    <>
      <TessalyDeviceStateIcon type={type} isChecked={isChecked} />
      <Words
        title={device.name}
        line={[addressEnd, text(`tessaly.selection.${type}`)].filter(Boolean).join(" · ")}
        lineColor={SUB_HEADER_COLOR[type]}
      />
    </>
  );

  return (
    <>
      <View style={styles.row}>
        {onToggle ? (
          <ChoicePressable
            kind="checkbox"
            isOn={isChecked}
            onPress={() => onToggle(device.macId)}
            style={styles.device}
          >
            {content}
          </ChoicePressable>
        ) : (
          <View style={styles.device}>{content}</View>
        )}
        {hasDetails && (
          <Pressable
            role="button"
            aria-expanded={isExpanded}
            aria-label={text("tessaly.selection.detailsOf", {
              name: spokenName({ name: device.name ?? "", addressEnd }),
            })}
            onPress={() => setIsExpanded(!isExpanded)}
            style={styles.chevron}
          >
            <Chevron size={IconSize._MD} colorKey="iconLink" />
          </Pressable>
        )}
      </View>
      {hasDetails && (
        <AnimatedCollapsibleView show={isExpanded}>
          <TessalyNetworkDetails device={device} />
        </AnimatedCollapsibleView>
      )}
    </>
  );
}

function TessalyDeviceStateIcon({ type, isChecked }: Pick<TessalyDeviceInfoProps, "type" | "isChecked">) {
  const styles = useStyles();
  if (type === "NOT_READY")
    return <MyQuarvelIcons.ExclamationTriangle size={IconSize._MD} colorKey="iconWarning" />;
  if (type !== "READY") return <MyQuarvelIcons.Restricted size={IconSize._MD} colorKey="iconNeutralSubtle" />;
  return (
    <View style={[styles.box, isChecked && styles.ticked]}>
      {isChecked && <MyQuarvelIcons.Check size={IconSize._SM} colorKey="iconInverseNeutral" />}
    </View>
  );
}

function TessalyNetworkDetails({ device: { rssi, strength } }: { device: TessalyDevice }) {
  const styles = useStyles();
  const bullet = (words: string, caption?: string) => (
    <Text styleName="bodySmRegular">
      {`${DOT} ${words}`}
      {!!caption && <Text styleName="bodySmRegular" customStyle={styles.caption} text={caption} />}
    </Text>
  );
  return (
    <View style={styles.details}>
      <View style={styles.block}>
        <Text styleName="bodySmMedium" text={text("tessaly.networkDetails")} />
        {bullet(`${text("tessaly.rssi")}:- ${rssi ?? FALLBACK_RSSI_VALUE}`, strength && ` X ${strength}`)}
        {bullet(text("tessaly.phyMode"))}
      </View>
      <View style={styles.block}>
        <Text styleName="bodySmMedium" text={text("tessaly.improveWifi")} />
        {bullet(text("tessaly.moveDeviceCloser"))}
        {bullet(text("tessaly.ensureNoObstruction"))}
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center" },
  device: { flex: 1, flexDirection: "row", alignItems: "center", gap: Space.sm, paddingVertical: Space.sm },
  chevron: { width: 44, height: 44, alignItems: "flex-end", justifyContent: "center" },
  box: {
    width: IconSize._MD,
    height: IconSize._MD,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius._4,
    borderWidth: BorderWidth.lg,
    borderColor: colors.iconLink,
  },
  ticked: { backgroundColor: colors.iconLink },
  details: { gap: Space.sm, paddingLeft: IconSize._MD + Space.sm, paddingBottom: Space.md },
  block: { gap: Space._3Xs },
  caption: { color: colors.textUrgent },
}));
