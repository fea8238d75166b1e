/*
 * Draws the installment plan of a device as a box over a gradient, with a coloured banner above it
 * when there is one. The data decides which parts appear: the progress bar needs at least one
 * stretch, and the upgrade button and details row each need their action. Both actions go through
 * `followAction` together with the page's line, which is read once per render. Title and subtitle
 * are handed to `TextWithHighlight`, which finds the words to stress.
 */
import { followAction, usePageLine } from "@quarvel/features/wireless/line";
import { Gradient as GradientView } from "@quarvel/platform/gradient";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  FontSize,
  Gradient,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { ActionRow } from "../ActionRow";
import { InstallmentsCardProgressBar } from "./InstallmentsCardProgressBar";
import type { InstallmentsData } from "./installments";
import { TextWithHighlight } from "./TextWithHighlight";

/** The title's two weights have line heights of their own, which would make its lines uneven. */
const WORKAROUND_LINE_HEIGHT = 1.5555555556 * FontSize.lg;

/**
 * The defaults let the card draw with no labels and no stretches. They replace undefined but not
 * null, so a null here would fail at `labels.banner` or `stretches.length`.
 */
export function InstallmentsCard({ labels = {}, stretches = [], upgrade, details }: InstallmentsData) {
  const styles = useStyles();
  const line = usePageLine();
  // The `!!` before the banner label matters: an empty string left by `&&` would become a bare
  // child of a View, which React Native doesn't allow outside a Text. The title passes the same
  // style for its plain and highlighted parts, so both take one line height and colour.
  return (
    <View>
      {!!labels.banner && (
        <View style={styles.banner}>
          <MyQuarvelIcons.CheckCircle size={IconSize._MD} colorKey="fixedIconsNeutral" />
          <Text styleName="bodySmMedium" text={labels.banner} customStyle={styles.bannerText} />
        </View>
      )}
      <View style={[styles.box, !!labels.banner && styles.overBanner, details && styles.withRow]}>
        <GradientView {...Gradient.ribbonGradient} style={StyleSheet.absoluteFill} />
        <View>
          <TextWithHighlight
            text={labels.title}
            highlight={labels.titleHighlight}
            styleName="bodyLgRegular"
            highlightStyleName="headingSmBold"
            customStyle={styles.title}
            highlightCustomStyle={styles.title}
          />
          <TextWithHighlight
            text={labels.subtitle}
            highlight={labels.subtitleHighlight}
            styleName="bodySmRegular"
            highlightStyleName="bodySmMedium"
            customStyle={styles.white}
            highlightCustomStyle={styles.highlight}
          />
        </View>
        {stretches.length > 0 && (
          <View style={styles.progress}>
            <InstallmentsCardProgressBar stretches={stretches} label={labels.paid} />
            <View style={styles.ends}>
              <Text styleName="bodyXsRegular" text={labels.paid} customStyle={styles.white} />
              <Text styleName="bodyXsRegular" text={labels.remaining} customStyle={styles.white} />
            </View>
          </View>
        )}
        {upgrade && (
          <PressableSurface
            onPress={() => followAction(upgrade, line)}
            style={(pressed) => [styles.upgrade, pressed && styles.pressed]}
          >
            <Text styleName="bodyBaseMedium" text={upgrade.title} customStyle={styles.upgradeLabel} />
          </PressableSurface>
        )}
        {details && <ActionRow isInverse title={details.title} onPress={() => followAction(details, line)} />}
      </View>
    </View>
  );
}

/**
 * The banner and the box overlap by one corner radius: the banner adds that radius to its bottom
 * padding, and `overBanner` pulls the box up by as much. The banner's colour then shows behind the
 * box's rounded top corners, and its text stays uncovered. Change the two together. The box hides
 * its overflow so that the gradient, which fills it absolutely, is cut to the rounded corners.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    gap: Space.xs,
    paddingHorizontal: Space.md,
    paddingTop: Space.xs,
    paddingBottom: Space.xs + BorderRadius._16,
    borderTopLeftRadius: BorderRadius._16,
    borderTopRightRadius: BorderRadius._16,
    backgroundColor: colors.colorFuncGreen400,
  },
  bannerText: { flexShrink: 1, color: colors.fixedIconsNeutral },
  box: { padding: Space.md, gap: Space.md, borderRadius: BorderRadius._16, overflow: "hidden" },
  overBanner: { marginTop: -BorderRadius._16 },
  withRow: { paddingBottom: 0 },
  title: { color: colors.fixedTextInverseHeading, lineHeight: WORKAROUND_LINE_HEIGHT },
  white: { color: colors.fixedTextInverseBody },
  highlight: { color: colors.fixedBrandBlue200 },
  progress: { gap: Space.xs },
  ends: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", columnGap: Space.sm },
  upgrade: {
    minHeight: Space._3Xl,
    justifyContent: "center",
    paddingVertical: Space.xs,
    paddingHorizontal: Space.lg,
    borderRadius: BorderRadius.full,
    borderWidth: BorderWidth.xl,
    borderColor: colors.fixedGraysWhite,
  },
  pressed: { opacity: Opacity._80 },
  upgradeLabel: { textAlign: "center", color: colors.fixedTextInverseBody },
}));
