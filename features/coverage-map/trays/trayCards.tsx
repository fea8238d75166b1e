/*
 * Draws the contents of the map's trays: a cell tower, a Wi-Fi spot or a searched address. The
 * three cards are put together from the same small parts below, and each ends in a disclaimer.
 * Data may be incomplete, so facts and disclaimers without a value draw nothing and the cards need
 * few checks of their own. Styles come from one hook at the end, which takes its colors from the
 * theme.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { labelsOver } from "@quarvel/core/i18n";
import { MarkerImage } from "@quarvel/core/types";
import { validateCoordinate } from "@quarvel/features/map";
import { openAddressDirections } from "@quarvel/features/map-app";
import { useFontScale } from "@quarvel/platform/appearance";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  type ColorKey,
  getStylesWithColorsHook,
  IconSize,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { TextHighlighter } from "@quarvel/ui/library/text-highlighter";
import { FontSize, FontsFamily, FontWeight } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { View } from "react-native";
import type { CellTower, NetworkMapTexts, WifiSpot } from "../records";
import { reportClick } from "../reports";
import { text } from "../texts";

/**
 * The comparison is strict: at exactly 1.25 a pair still stands side by side, at 1.3 it is
 * stacked.
 */
const BIG_FROM_FONT_SCALE = 1.25;

/**
 * The keys are also the last part of the text keys under networkMap.tower, so a new state needs a
 * text of the same name. The const assertion keeps the icon and color names as literals, which
 * Mark's props ask for.
 */
const TOWER_STATES = {
  active: { icon: "CheckCircleFilled", color: "iconSuccess" },
  available: { icon: "CheckCircle", color: "iconSuccess" },
  down: { icon: "ExclamationTriangleFilled", color: "iconUrgent" },
} as const;

export function NetworkMapCellTowerCard({
  markerDetails,
  disclaimer,
}: {
  markerDetails: CellTower & { isActive: boolean };
  disclaimer?: string;
}) {
  // Without properties every value is undefined, and the facts leave themselves out. The distance
  // is compared with undefined rather than tested for truth, so a tower 0 miles away still shows
  // its distance.
  const { name, technologies, distanceMiles } = markerDetails.properties ?? {};
  // Whether a tower is down is read from the image of its first marker. A tower without geometry
  // counts as available.
  const idle = markerDetails.geometry?.[0]?.image === MarkerImage.CELL_TOWER_DOWN ? "down" : "available";
  // Being active comes first, so an active tower shows as active even when its marker has the down
  // image.
  const state = markerDetails.isActive ? "active" : idle;
  return (
    <>
      <Title text={name} />
      <Mark {...TOWER_STATES[state]} text={text(`networkMap.tower.${state}`)} />
      <Pair>
        <Fact label={text("networkMap.tower.technologies")} value={technologies?.join(" · ")} />
        <Fact
          label={text("networkMap.tower.distance")}
          value={
            distanceMiles === undefined ? undefined : text("networkMap.tower.miles", { miles: distanceMiles })
          }
        />
      </Pair>
      <Disclaimer text={disclaimer} />
    </>
  );
}

interface WifiCardProps {
  markerDetails: WifiSpot;
  texts: NetworkMapTexts["wifiModal"];
  directionsClick?: LinkClick;
}

export function NetworkMapWifiCard({
  markerDetails: { properties = {}, geometry },
  texts,
  directionsClick,
}: WifiCardProps) {
  const styles = useStyles();
  // isFree and isTrusted have three cases: true and false each have a mark of their own, and
  // undefined shows none. Testing them for truth alone would turn unknown into paid or untrusted.
  const { name, provider, network, isFree, isTrusted, address } = properties;
  const say = labelsOver(text, "networkMap.wifi", texts);

  function getDirections() {
    // Reported first, before the customer leaves for the directions.
    reportClick(directionsClick);
    // The address goes along with the coordinate. Without geometry, validateCoordinate is given
    // undefined.
    void openAddressDirections({ ...validateCoordinate(geometry?.[0]?.coordinate), address });
  }

  return (
    <>
      <Title text={name} />
      <Pair>
        <Fact label={say("provider")} value={provider} />
        <Fact label={say("network")} value={network} />
      </Pair>
      <View style={styles.details}>
        <Text
          role="heading"
          styleName="headingXsMedium"
          text={say("wifiLocationDetails")}
          customStyle={styles.strong}
        />
        <Pair>
          {isFree !== undefined && (
            <Mark icon={isFree ? "Tag" : "CreditCard1"} text={say(isFree ? "free" : "paid")} />
          )}
          {isTrusted !== undefined && (
            <Mark
              icon={isTrusted ? "CheckShieldSM" : "ExclamationTriangle"}
              color={isTrusted ? "iconSuccess" : "iconWarning"}
              text={say(isTrusted ? "trusted" : "untrusted")}
            />
          )}
        </Pair>
        {Boolean(address) && <Mark icon="Pinpoint" text={address} />}
      </View>
      <Button variant="secondary" label={say("getDirections")} onPress={getDirections} />
      <Disclaimer text={say("note")} />
    </>
  );
}

/**
 * Only the address is required. The label and the disclaimer come from texts that may be missing,
 * and the caller spreads them in as they are.
 */
export function LocationCard({
  addressLocation,
  addressLabel,
  disclaimer,
}: { addressLocation: string } & NetworkMapTexts["searchResultAddressCard"]) {
  const styles = useStyles();
  return (
    <>
      <View style={styles.mark}>
        <MyQuarvelIconByName name="Pinpoint" size={IconSize._LG} colorKey="iconLink" />
        <Fact label={addressLabel} value={addressLocation} />
      </View>
      <Disclaimer text={disclaimer} />
    </>
  );
}

/**
 * The text prop hides the imported text function in here, as it does in Mark and Disclaimer, so
 * these parts are given finished words and look up no keys.
 */
function Title({ text }: { text?: string }) {
  return <Text styleName="headingSmBold" text={text} customStyle={useStyles().strong} />;
}

/** Side by side, and one under the other in large text. */
function Pair({ children: [first, second] }: { children: [ReactNode, ReactNode] }) {
  const styles = useStyles();
  const isBig = useFontScale() > BIG_FROM_FONT_SCALE;
  // Equal widths make sense only in a row. A missing child keeps its half: when isFree is unknown,
  // the first half stays empty and the trust mark remains in the second.
  const half = !isBig && styles.half;
  return (
    <View style={[styles.pair, !isBig && styles.sideBySide]}>
      <View style={half}>{first}</View>
      <View style={half}>{second}</View>
    </View>
  );
}

function Fact({ label, value }: { label?: string; value?: string }) {
  // The hook has to come before the early return, since React needs the same hooks in the same
  // order at each render.
  const styles = useStyles();
  // An empty value hides the label too, so no heading stands without its fact. When shown, the
  // accessible View makes a screen reader treat label and value as one element.
  if (!value) return null;
  return (
    <View accessible style={styles.shrinking}>
      <Text styleName="bodyXsRegular" text={label} customStyle={styles.quiet} />
      <Text styleName="bodyBaseMedium" text={value} customStyle={styles.strong} />
    </View>
  );
}

/**
 * The text may shrink, so a long address wraps beside the icon instead of running out of the row.
 */
function Mark({ icon, color = "iconNeutral", text }: { icon: IconName; color?: ColorKey; text?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.mark}>
      <MyQuarvelIconByName name={icon} size={IconSize._MD} colorKey={color} />
      <Text styleName="bodyBaseRegular" text={text} customStyle={styles.shrinking} />
    </View>
  );
}

function Disclaimer({ text }: { text?: string }) {
  const styles = useStyles();
  // Below, everything before the first space is passed on as the words to highlight: for "Note:
  // speeds vary" that is "Note:". A text without spaces is passed whole.
  if (!text) return null;
  return (
    <TextHighlighter
      textToHighlight={text}
      searchWords={text.split(" ")[0]}
      overrideTextStyle={[styles.quiet, styles.disclaimer]}
      overrideHighlightedTextStyle={styles.firstWord}
    />
  );
}

/**
 * Both halves of a pair use flex 1, which splits the row evenly whatever the length of their
 * texts.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  strong: { color: colors.textHeading },
  quiet: { color: colors.textBodySubtle },
  pair: { gap: Space.sm },
  sideBySide: { flexDirection: "row" },
  half: { flex: 1 },
  shrinking: { flexShrink: 1 },
  details: {
    gap: Space.sm,
    paddingTop: Space.md,
    borderTopWidth: BorderWidth.md,
    borderTopColor: colors.uiContainersStroke,
  },
  mark: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  disclaimer: { textAlign: "center", fontSize: FontSize.S },
  firstWord: { fontFamily: FontsFamily.SANS_MEDIUM, fontWeight: FontWeight.MEDIUM },
}));
