/*
 * Shows what the phone is connected to and, while it is connected, how good the connection is.
 * displayedConnection turns the network from useConnection into an icon and two lines of text, and
 * Quality chooses between the last measured speed and a grade. Both are drawn by Figure and so
 * share one layout. isModalTray is passed down to the end because the tray stacks the parts, while
 * the card sets them side by side unless the text is large.
 */
import { carrierOf, isOtherCarrier, useExtractedOoklaData } from "@quarvel/features/speed-test/device";
import { toMbps } from "@quarvel/features/speed-test/names";
import type { Connection } from "@quarvel/platform/connection";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  type ColorKey,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useColors,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, MyQuarvelPictograms, type ThemeIconName } from "@quarvel/ui/icons/theme";
import type { ReactNode } from "react";
import { View } from "react-native";
import { statusCardContainerTestId } from "../testIds";
import { text } from "../texts";
import {
  type ConnectionStatus,
  connectionStatusOf,
  getCellularConnectionTitle,
  wasMeasuredOn,
} from "./connectionStatus";
import { useConnection } from "./useConnection";

/**
 * The satisfies clause makes a missing grade or an unknown colour or icon a compile error, while
 * "as const" keeps the exact names for the lookups below. EXCELLENT and GOOD look alike and differ
 * only in their words; WEAK and UNUSABLE share the Wi-Fi icon but not the cellular one.
 */
const LOOKS = {
  EXCELLENT: { color: "textSuccess", wifi: "CustomWiFiNetworkGood", cellular: "CustomWirelessGood" },
  GOOD: { color: "textSuccess", wifi: "CustomWiFiNetworkGood", cellular: "CustomWirelessGood" },
  FAIR: { color: "textWarning", wifi: "CustomWiFiNetworkFair", cellular: "CustomWirelessFair" },
  WEAK: { color: "textUrgent", wifi: "CustomWiFiNetworkWeak", cellular: "CustomWirelessWeak" },
  UNUSABLE: { color: "textUrgent", wifi: "CustomWiFiNetworkWeak", cellular: "CustomWirelessUnstable" },
  NOT_AVAILABLE: {
    color: "textBodySubtle",
    wifi: "CustomWiFiNetworkNotAvailable",
    cellular: "CustomWirelessNotAvailable",
  },
} as const satisfies Record<
  ConnectionStatus,
  { color: ColorKey; wifi: ThemeIconName; cellular: ThemeIconName }
>;

function displayedConnection(network: Connection) {
  // Comes before the check of isConnected, so a phone on a cellular network without a connection
  // still shows its carrier and not "no connection".
  if (network.type === "cellular") {
    const carrier = carrierOf(network);
    const isOther = isOtherCarrier(carrier ?? "");
    return {
      Icon: MyQuarvelPictograms[isOther ? "CustomWirelessTowerNotQUARVEL" : "CustomWirelessTower"],
      type: text("networkMap.status.cellular"),
      title: getCellularConnectionTitle({ ...network, carrier }) || text("networkMap.status.unnamedCarrier"),
    };
  }
  // Wi-Fi that is not connected ends here too, so the cases below can take a connection for
  // granted.
  if (!network.isConnected) {
    const Icon = MyQuarvelPictograms.CustomWirelessOutOfService;
    return {
      Icon,
      type: text("networkMap.status.noConnection"),
      title: text("networkMap.status.outOfService"),
    };
  }
  const Icon = MyQuarvelPictograms.CustomWiFi;
  // Anything connected that is neither cellular nor Wi-Fi is shown as wired, under the Wi-Fi icon.
  if (network.type !== "wifi")
    return { Icon, type: text("networkMap.status.wired"), title: text("networkMap.status.connected") };
  return {
    Icon,
    type: text("networkMap.status.wifi"),
    title: network.wifiName || text("networkMap.status.unnamedWifi"),
  };
}

/** How the phone is connected right now, and how well. Its surface is the caller's. */
export function ConnectionStatusContent({ isModalTray = false }) {
  const styles = useStyles();
  // Large text needs the full width, so the card then stacks its parts as the tray does.
  const isStacked = useIsTextLarge() || isModalTray;
  const network = useConnection();
  // Until the connection is known, an empty row keeps at least its minHeight of 44 free. The
  // return has to stay below the hooks, which React needs in the same order on each render.
  if (!network) return <View style={styles.row} />;

  const { Icon, type, title } = displayedConnection(network);
  return (
    <View testID={statusCardContainerTestId} style={isStacked ? styles.stack : styles.row}>
      <View style={[styles.row, !isStacked && styles.wide]}>
        <Icon width={IconSize._XL} height={IconSize._XL} />
        <View style={styles.wide}>
          <Text styleName="bodyXsRegular" text={type} customStyle={styles.quiet} />
          <Text styleName="bodyBaseMedium" text={title} numberOfLines={2} customStyle={styles.title} />
        </View>
      </View>
      {network.isConnected && <Quality {...{ network, isModalTray }} />}
    </View>
  );
}

/** What was measured goes before what is expected. */
function Quality({ network, isModalTray }: { network: Connection; isModalTray: boolean }) {
  const test = useExtractedOoklaData();
  // A missing speed or one of 0 is passed over, and so is one from elsewhere: a test on the Wi-Fi
  // "Home" says nothing of "Café".
  if (test.downloadSpeed && wasMeasuredOn(network, test)) {
    // Speeds below 10 keep one decimal and others none: 9.46 is shown as 9.5 and 48.6 as 49.
    // Number() then drops a trailing zero, so 5 does not read "5.0".
    const speed = toMbps(test.downloadSpeed);
    return (
      <Figure
        isModalTray={isModalTray}
        description={text("networkMap.status.lastTest")}
        value={text("networkMap.status.mbps", { speed: Number(speed.toFixed(speed < 10 ? 1 : 0)) })}
        color="textHeading"
      >
        <MyQuarvelPictograms.CustomDownloadSpeed width={IconSize._LG} height={IconSize._LG} />
      </Figure>
    );
  }
  const status = connectionStatusOf(network);
  // Beside the network's name it would read as "no signal".
  if (status === "NOT_AVAILABLE" && !isModalTray) return null;
  // Everything else, a wired connection included, takes the Wi-Fi icons and the "signal" label.
  const isCellular = network.type === "cellular";
  const Icon = MyQuarvelIcons[LOOKS[status][isCellular ? "cellular" : "wifi"]];
  return (
    <Figure
      isModalTray={isModalTray}
      description={text(`networkMap.status.${isCellular ? "expected" : "signal"}`)}
      value={text(`networkMap.status.${status}`)}
      color={LOOKS[status].color}
    >
      <Icon width={IconSize._MD} height={IconSize._MD} />
    </Figure>
  );
}

interface FigureProps {
  description: string;
  value: string;
  color: ColorKey;
  isModalTray: boolean;
  /** Its icon. */
  children: ReactNode;
}

function Figure({ description, value, color, isModalTray, children }: FigureProps) {
  const styles = useStyles();
  // The colour arrives as a key and is looked up here, so it follows the current theme colours.
  const ink = { color: useColors()[color] };
  // Large text and the tray let the words take the free width and push the icon to the far edge;
  // otherwise they stand right-aligned next to it.
  const isTextLarge = useIsTextLarge();
  return (
    <View style={[styles.figure, isModalTray && styles.divided]}>
      <View style={isTextLarge || isModalTray ? styles.wide : styles.atEnd}>
        <Text styleName="bodyXsRegular" text={description} customStyle={styles.quiet} />
        <Text styleName="bodyBaseMedium" text={value} customStyle={ink} />
      </View>
      {children}
    </View>
  );
}

/**
 * row serves the whole card, the part with icon and names, and the empty placeholder, so a change
 * to its minHeight affects all three. divided draws the line that separates the figure from the
 * names in the tray.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: Space.sm },
  stack: { gap: Space.xs },
  wide: { flex: 1 },
  figure: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  divided: {
    paddingTop: Space.xs,
    borderTopWidth: BorderWidth.md,
    borderTopColor: colors.uiContainersStroke,
  },
  atEnd: { alignItems: "flex-end" },
  title: { color: colors.textHeading },
  quiet: { color: colors.textBodySubtle },
}));
