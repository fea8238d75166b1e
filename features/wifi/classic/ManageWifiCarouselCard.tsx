/*
 * Draws one network of the carousel: its band or guest title, its name, the password line, and the
 * buttons to edit and share it. The card keeps no state of its own; the network and the callbacks
 * come from the page, the words from hooks, and a button's word may still be undefined. One local
 * function builds both buttons and attaches their analytics. With large text the buttons are
 * stacked instead of standing side by side.
 */
import { CommonCardContainer } from "@quarvel/features/home-network/cards";
import type { WifiNetwork } from "@quarvel/features/home-network/names";
import { getWifiLabel, useManageWifiLabels, useWifiLabels } from "@quarvel/features/wifi/networks";
import { useColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { EditIcon, socialShareIcon } from "@quarvel/ui/icons/home-network";
import { ButtonWithIcon } from "@quarvel/ui/library/buttons/analytics";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { ButtonType, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { getCustomAnalytics } from "./analytics";
import { PasswordLine } from "./PasswordLine";

interface ManageWifiCarouselCardProps {
  network: WifiNetwork;
  /**
   * Goes on to the password line, where it tells the cards' test ids apart: the first card has
   * password0.
   */
  index: number;
  width: number;
  onEdit: () => void;
  onShare: () => void;
}

export function ManageWifiCarouselCard({
  network,
  index,
  width,
  onEdit,
  onShare,
}: ManageWifiCarouselCardProps) {
  const styles = useStyles();
  const iconColor = useColors("iconLink");
  const isStacked = useIsTextLarge();
  const { wifiNetworkLabel, wifiEditButtonLabel, wifiShareButtonLabel } = useWifiLabels();
  const labels = useManageWifiLabels();
  // Combined wins over frequency: such a network is titled with both bands, whatever its frequency
  // says.
  const band = network.combined ? "2.4GHz + 5GHz" : network.frequency;
  // A guest network takes the guest title even when it has a band. For the others, a missing band
  // leaves the title empty instead of building a label around nothing.
  const title = network.guest
    ? labels.guestNetworkSectionTitle
    : band && getWifiLabel(band, wifiNetworkLabel);

  // The network's name is added to the spoken label, since the buttons of all cards carry the same
  // two words and would otherwise sound alike.
  const action = (control: "edit" | "share", label: string | undefined, onPress: () => void) => {
    const icon = control === "edit" ? <EditIcon color={iconColor} /> : socialShareIcon(iconColor);
    return (
      <ButtonWithIcon
        buttonType={ButtonType.CLEAR}
        icon={icon}
        text={label}
        accessibilityLabel={`${label} ${network.ssid}`}
        customAnalyticsParams={getCustomAnalytics(control, network.networkId, label)}
        customStyle={styles.action}
        // Nobody can join a guest network that is off.
        disabled={control === "share" && network.guest && !network.enabled}
        onPress={onPress}
      />
    );
  };

  // The given width includes the gap before the card: the left margin is Spacing.L and the same
  // amount is taken off here, so that both together fill it.
  return (
    <CommonCardContainer customContainerStyle={[styles.card, { width: width - Spacing.L }]}>
      <View style={styles.words}>
        <TextWithStyle styleName="bodySmRegular" text={title} customStyle={styles.quiet} />
        <TextWithStyle styleName="headingMdBold" role="heading" text={network.ssid} />
        <TextWithStyle
          styleName="bodySmRegular"
          text={labels.passwordLabel}
          customStyle={[styles.quiet, styles.passwordLabel]}
        />
        <PasswordLine network={network.ssid} password={network.passphrase} index={index} />
      </View>
      <View style={[styles.actions, !isStacked && styles.row]}>
        {action("edit", wifiEditButtonLabel, onEdit)}
        <View style={styles.divider} />
        {action("share", wifiShareButtonLabel, onShare)}
      </View>
    </CommonCardContainer>
  );
}

/**
 * A minimum of 49% for each button leaves about 2% of the row for the divider. The divider has a
 * minimum of 1 in both directions, so it shows as an upright line between buttons in a row and as
 * a level one between stacked buttons.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { alignSelf: "stretch", padding: 0, marginLeft: Spacing.L, marginRight: 0 },
  words: { flexGrow: 1, padding: Spacing.M, paddingBottom: Spacing.XS },
  quiet: { color: colors.MEDIUM_EMPHASIS },
  passwordLabel: { marginTop: Spacing.M },
  actions: { borderTopWidth: 1, borderColor: colors.OUTLINE },
  row: { flexDirection: "row" },
  action: { flexGrow: 1, flexBasis: "auto", minWidth: "49%", minHeight: Spacing["3XL"] },
  divider: { minWidth: 1, minHeight: 1, backgroundColor: colors.OUTLINE },
}));
