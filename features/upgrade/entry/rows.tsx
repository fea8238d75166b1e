/*
 * Draws one line of a device list that can be chosen, either as a newer card or in an older
 * bordered look. The newer entry points only rearrange their props for one shared row, while the
 * older one has its own markup and shares the picture, the word column and the spoken label. A
 * press hands the whole line back through `onSelectDevice`. The rows keep no selection themselves,
 * so the parent has to pass `isSelected` back in for a choice to show.
 */
import { WalStatus } from "@quarvel/core/types";
import { formatCtn } from "@quarvel/core/utils/pure";
import type { DeviceSelectionItem } from "@quarvel/features/upgrade/state";
import { Badge } from "@quarvel/ui/design-system/badge";
import { IconSize, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ImageOrSvg } from "@quarvel/ui/library/images/remote";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { ChoiceCard, Words } from "@quarvel/ui/page-pieces";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { text } from "./texts";

interface RowProps {
  isSelected: boolean;
  /**
   * Is called for a locked line too, so it is the caller that decides what such a press leads to.
   */
  onSelectDevice: (line: DeviceSelectionItem) => void;
  /** "2 of 5": a screen reader says both. */
  deviceIdForAccessibility: number;
  numOfDevicesForAccessibility: number;
  testID?: string;
}

interface NewerRowProps extends RowProps {
  line: DeviceSelectionItem;
  deviceImage?: string;
  eligibilityLblText?: string;
  /** Added to what a screen reader says of a locked line. */
  lockedText?: string;
}

/**
 * Drops the empty parts before joining, so a line without a nickname or banner leaves no stray
 * comma. The index is spoken as it is given, with nothing added: 2 and 5 end the label with "2 of
 * 5", and a zero-based index would be read out as 0.
 */
const spoken = (
  { nickName, deviceDisplayName, subscriberNumber }: DeviceSelectionItem,
  { deviceIdForAccessibility: index, numOfDevicesForAccessibility: count }: RowProps,
  ...more: (string | undefined)[]
) =>
  [
    nickName,
    deviceDisplayName,
    formatCtn(subscriberNumber),
    ...more,
    text("upgradeEntry.position", { index, count }),
  ]
    .filter(Boolean)
    .join(", ");

/**
 * Shared by both looks; `contain` fits the whole picture into the square without cropping it.
 */
const PICTURE_SIZE = 56;

const Picture = ({ url }: { url?: string }) => (
  <ImageOrSvg sourceUrl={url ?? ""} width={PICTURE_SIZE} height={PICTURE_SIZE} resizeMode="contain" />
);

/**
 * Without a nickname the formatted number moves up into the heading, and its own line below is
 * left out so that it doesn't appear twice. A lock takes the place of the eligibility badge on
 * screen, while the spoken label has both texts.
 */
function NewerRow({ line, deviceImage, eligibilityLblText, lockedText, ...props }: NewerRowProps) {
  const { nickName, deviceDisplayName, subscriberNumber } = line;
  // Only undefined means unlocked: an empty text would still dim the row and show the lock.
  const isLocked = lockedText !== undefined;
  const number = formatCtn(subscriberNumber);
  return (
    <ChoiceCard
      testID={props.testID}
      isChosen={props.isSelected}
      accessibilityLabel={spoken(line, props, eligibilityLblText, lockedText)}
      onPress={() => props.onSelectDevice(line)}
    >
      <View style={[styles.row, isLocked && styles.dim]}>
        <Picture url={deviceImage} />
        <View style={styles.words}>
          <Words styleName="headingXsMedium" text={nickName || number} />
          <Words styleName="bodySmRegular" color="textBodySubtle" text={deviceDisplayName} />
          {!!nickName && <Words styleName="bodySmRegular" color="textBodySubtle" text={number} />}
          {isLocked ? (
            <View style={styles.lock}>
              <MyQuarvelIcons.Lock size={IconSize._SM} colorKey="iconNeutral" />
              <Words styleName="bodySmMedium" text={lockedText} />
            </View>
          ) : (
            !!eligibilityLblText && (
              <View style={styles.badge}>
                <Badge
                  variation="status"
                  upperCase={false}
                  numberOfLines={2}
                  type={isReady(line) ? "badgeSecondarySuccess" : "badgeSecondaryNeutral"}
                  text={eligibilityLblText}
                />
              </View>
            )
          )}
        </View>
      </View>
    </ChoiceCard>
  );
}

/**
 * A line without upgrade info or a call to action counts as not ready. This picks the badge's
 * color and nothing else, so the row can be pressed either way. It may stand below its use because
 * it is called at render time, when the whole module has been evaluated.
 */
const isReady = ({ deviceUpgradeInfo }: DeviceSelectionItem) =>
  !!deviceUpgradeInfo?.callToAction?.isNativeFlow;

/** A line whose account may be locked. */
export const ChooseCurrentDeviceItemWalSupport = ({
  deviceItem,
  lockedItemAccessibilitySuffixText,
  ...props
}: RowProps & { deviceItem: DeviceSelectionItem; lockedItemAccessibilitySuffixText: string }) => (
  <NewerRow
    {...props}
    line={deviceItem}
    deviceImage={deviceItem.deviceImage}
    eligibilityLblText={deviceItem.deviceUpgradeInfo?.bannerText}
    lockedText={deviceItem.walStatus === WalStatus.LOCKED ? lockedItemAccessibilitySuffixText : undefined}
  />
);

/**
 * Picture and label come from the caller here, whereas the row that knows of locks reads them from
 * the item itself.
 */
interface PlainRowProps extends RowProps {
  deviceParams: DeviceSelectionItem;
  deviceImage?: string;
  eligibilityLblText?: string;
}

/**
 * Passes on no `lockedText`, so the row looks and sounds unlocked whatever the item's `walStatus`.
 */
export const ChooseCurrentDeviceFSItem = ({ deviceParams, ...props }: PlainRowProps) => (
  <NewerRow {...props} line={deviceParams} />
);

/** The same in the older look. */
export function ChooseCurrentDeviceItem({
  deviceParams,
  deviceImage,
  eligibilityLblText,
  ...props
}: PlainRowProps) {
  const look = useOlderLook();
  const { nickName, deviceDisplayName, subscriberNumber } = deviceParams;
  // A missing nickname just leaves the title out here, since the formatted number has a line of
  // its own in either case.
  return (
    <Touchable
      role="button"
      testID={props.testID}
      accessibilityLabel={spoken(deviceParams, props, eligibilityLblText)}
      onPress={() => props.onSelectDevice(deviceParams)}
      style={[look.row, props.isSelected && look.selected]}
    >
      <Picture url={deviceImage} />
      <View style={styles.words}>
        {!!nickName && <TextWithStyle styleName="bodyMedium" text={nickName} customStyle={look.title} />}
        <TextWithStyle styleName="bodySmRegular" text={deviceDisplayName} customStyle={look.text} />
        <TextWithStyle styleName="bodySmRegular" text={formatCtn(subscriberNumber)} customStyle={look.text} />
        <TextWithStyle styleName="bodySmMedium" text={eligibilityLblText} customStyle={look.label} />
      </View>
    </Touchable>
  );
}

/**
 * `flex: 1` gives the words the width that the picture leaves, in both looks. `alignSelf` keeps a
 * badge as narrow as its text, and `maxWidth` stops a long one at the edge of the column.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  dim: { opacity: Opacity._60 },
  words: { flex: 1, gap: Space._3Xs },
  lock: { flexDirection: "row", alignItems: "center", gap: Space._3Xs },
  badge: { alignSelf: "flex-start", maxWidth: "100%", marginTop: Space._3Xs },
});

/**
 * `selected` overrides the border color alone, so it has to follow `row` in the style array. The
 * border is 1 wide in both states, which keeps the row from shifting when it is chosen.
 */
const useOlderLook = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.M,
    padding: Spacing.M,
    borderWidth: 1,
    borderRadius: BorderRadius.M,
    borderColor: colors.OUTLINE,
    backgroundColor: colors.FLOATING_CARD,
  },
  selected: { borderColor: colors.BLUE },
  title: { color: colors.HIGH_EMPHASIS },
  text: { color: colors.MEDIUM_EMPHASIS },
  label: { color: colors.GREEN },
}));
