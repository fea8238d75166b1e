/*
 * Draws the band of quick links at the top of the activity page, and the skeleton that holds its
 * place. Both use the same ribbon and the same item styles, so little moves when the links arrive.
 * The ribbon handles width, dividers and large text; an item handles its look and its press, which
 * runs the link's action for the home named in the card's data.
 */
import { useRibbonMirror } from "@quarvel/features/activity/state";
import { type CardAction, runCardAction } from "@quarvel/features/home-network/cards";
import { ActivityDashboardCards, type CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { CAP_HEIGHT, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
  useColors,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { Children, Fragment, type ReactNode } from "react";
import { View } from "react-native";

/**
 * Translates the icon names that the card's data uses into those of the icon set. The keys also
 * form the type of iconName, so a new link icon starts here.
 */
const iconMap = {
  speedTest: "HighMeter",
  restart: "Sync",
  groups: "Devices",
} as const satisfies Record<string, IconName>;

interface QuickLink {
  label: string;
  iconName: keyof typeof iconMap;
  action: CardAction;
  /**
   * Handed to the action as they are; a link may leave them out.
   */
  navParams?: object;
}

export interface QuickLinksData {
  /**
   * The home that the links act on. It travels with the card, so a press concerns the home these
   * links were made for, not one read from the store at that moment.
   */
  ban: string;
  links: QuickLink[];
}

/**
 * Draws nothing without links, so no empty band is left. Labels serve as React keys and must
 * differ within one card.
 */
export default function QuickLinkSection({ data, positionIndex }: CmsCard<QuickLinksData>) {
  if (!data?.links?.length) return null;
  return (
    <QuickLinkRibbon positionIndex={positionIndex}>
      {data.links.map(({ label, iconName, action, navParams }) => (
        <QuickLinkItem
          key={label}
          {...{ label, iconName }}
          onPress={() => runCardAction(action, data.ban, navParams)}
        />
      ))}
    </QuickLinkRibbon>
  );
}

/**
 * Three shares stand in for the links, each with a block for the icon and one for the label. It
 * passes no position, as it stands outside the card list.
 */
export function QuickLinkSectionSkeleton() {
  const styles = useStyles();
  return (
    <QuickLinkRibbon>
      {[0, 1, 2].map((index) => (
        <View key={`quick-link-skeleton-${index}`} style={styles.share}>
          <ShimmerEffect>
            <View style={styles.item}>
              <Block width={Space.lg} height={Space.lg} colorKey="GRAY_300" radius="S" />
              <Block width="50%" height={20} colorKey="GRAY_300" radius="S" />
            </View>
          </ShimmerEffect>
        </View>
      ))}
    </QuickLinkRibbon>
  );
}

/** A white band whose children share the width, with a line between neighbours. Large text stacks them. */
function QuickLinkRibbon({ positionIndex, children }: { positionIndex?: number; children: ReactNode }) {
  const styles = useStyles();
  // Large text drops both the row style and the dividers, leaving the links one below another.
  const isTextLarge = useIsTextLarge();
  const backgroundColor = useColors("uiRibbonBackgroundWhite");
  const mirror = useRibbonMirror(ActivityDashboardCards.ACTIVITY_QUICK_LINKS_CARD, positionIndex, true);
  // The divider goes before a child, except the first: three links get two dividers, a single link
  // none. Children.map flattens the mapped array, so the index counts links.
  return (
    <RibbonContainer
      type="solid"
      {...{ backgroundColor, mirror }}
      shouldUseTapthroughFix
      style={styles.ribbon}
    >
      <View style={[styles.links, !isTextLarge && styles.row]}>
        {Children.map(children, (child, index) => (
          <Fragment>
            {index > 0 && !isTextLarge && <View style={styles.divider} />}
            {child}
          </Fragment>
        ))}
      </View>
    </RibbonContainer>
  );
}

/**
 * Shows an icon above a label with a chevron. The label keeps to one line and may shrink, so a
 * long one is cut short and the chevron stays visible.
 */
function QuickLinkItem({
  label,
  iconName,
  onPress,
}: Pick<QuickLink, "label" | "iconName"> & { onPress(): void }) {
  const styles = useStyles();
  const color = useColors("uiButtonsPrimaryBg");
  return (
    <PressableSurface
      onPress={onPress}
      style={(pressed) => [styles.share, styles.item, pressed && styles.pressed]}
    >
      <MyQuarvelIconByName name={iconMap[iconName]} size={Space.lg} color={color} />
      <View style={styles.footer}>
        <Text
          styleName="bodySmMedium"
          text={label}
          numberOfLines={1}
          customStyle={[styles.label, { color }]}
        />
        <MyQuarvelIcons.ChevronRight size={Space.md} color={color} />
      </View>
    </PressableSurface>
  );
}

/**
 * The ribbon's negative margin pulls its neighbours over the caps at top and bottom. A share takes
 * at least 33% of the width, so three fill 99% and leave the rest to the dividers; two grow to
 * divide the band between them.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  ribbon: { marginVertical: -CAP_HEIGHT },
  links: { paddingHorizontal: Space.md, paddingVertical: Space.sm },
  row: { flexDirection: "row", alignItems: "center" },
  divider: { width: BorderWidth.md, height: Space.xl, backgroundColor: colors.uiContainersStroke },
  share: { flexGrow: 1, flexBasis: "auto", minWidth: "33%", flexShrink: 1 },
  item: { alignItems: "center", gap: Space._2Xs, paddingVertical: Space.xs },
  pressed: { opacity: Opacity._80 },
  footer: { flexDirection: "row", alignItems: "center", gap: Space._3Xs },
  label: { flexShrink: 1 },
}));
