/*
 * Lists the accounts that a benefit applies to, each with up to three device pictures, a title and
 * a subtitle. Further devices are given as a count such as "+2". The card looks at all accounts
 * first and tells each row whether to keep room for that count, so the pictures take the same
 * width in every row.
 */
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { kindrelBenefitsPageTestsIds } from "../testIds";

/**
 * Pictures shown per account; the rest are only counted.
 */
const maxImagesToRender = 3;
const PICTURE_SIZE = Space._2Xl;

interface CoveredAccount {
  /**
   * Serves as the row's key, so it must be unique within the list, and as the subtitle when none
   * is given.
   */
  ban: string;
  title?: string;
  subtitle?: string;
  devicesImageUrl?: string[];
}

export interface AppliedTo {
  title?: string;
  appliedForBans?: CoveredAccount[];
}

export default function KindrelBenefitsAppliedToCard({ title, appliedForBans = [] }: AppliedTo) {
  const styles = useStyles();
  // One account with more than three devices is enough to widen all rows. With 5 and 1 devices,
  // both rows get four places; with 3 and 1, both get three.
  const shouldAddSpaceForAllBans = appliedForBans.some(
    ({ devicesImageUrl = [] }) => devicesImageUrl.length > maxImagesToRender,
  );
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" styleName="headingSmBold" text={title} />
      {appliedForBans.map((item) => (
        <KindrelBenefitsAppliedToItem
          key={item.ban}
          item={item}
          shouldAddSpaceForAllBans={shouldAddSpaceForAllBans}
        />
      ))}
    </View>
  );
}

interface AppliedToItemProps {
  item: CoveredAccount;
  /** Keeps room for the count of further devices, so that all rows line up. */
  shouldAddSpaceForAllBans: boolean;
}

function KindrelBenefitsAppliedToItem({ item, shouldAddSpaceForAllBans }: AppliedToItemProps) {
  const styles = useStyles();
  // The number stands in only for an undefined subtitle; an empty one stays empty.
  const { ban, title, subtitle = ban, devicesImageUrl = [] } = item;
  // Zero or negative when all pictures fit: 5 devices give 2 and the text "+2", while 2 devices
  // give -1 and no text.
  const further = devicesImageUrl.length - maxImagesToRender;
  const places = maxImagesToRender + (shouldAddSpaceForAllBans ? 1 : 0);
  // The width includes the padding, hence the two Space.xs on top of the places. Pictures are
  // keyed by position because two devices may share one image. The count ignores the system's font
  // scaling, as its place is only one picture wide.
  return (
    <View accessible style={styles.row}>
      <View style={[styles.pictures, { width: places * PICTURE_SIZE + 2 * Space.xs }]}>
        {devicesImageUrl.slice(0, maxImagesToRender).map((uri, index) => (
          <RemoteImage
            key={index}
            testID={kindrelBenefitsPageTestsIds.BENEFITS_APPLIED_TO_CARD.image}
            uri={uri}
            resizeMode="contain"
            style={styles.picture}
          />
        ))}
        {further > 0 && (
          <Text
            styleName="bodySmMedium"
            maxFontSizeMultiplier={1}
            customStyle={styles.further}
            text={`+${further}`}
          />
        )}
      </View>
      <View style={styles.words}>
        <Text styleName="headingXsMedium" text={title} />
        <Text styleName="bodySmRegular" customStyle={styles.quiet} text={subtitle} />
      </View>
    </View>
  );
}

/**
 * The count is as wide as a picture, so it fills exactly the fourth place.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Space.sm, padding: Space.lg },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: Space.sm },
  pictures: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    padding: Space.xs,
    borderRadius: BorderRadius._12,
    backgroundColor: colors.iconContainedBackplate,
  },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  further: { width: PICTURE_SIZE, textAlign: "center" },
  words: { flexGrow: 1, flexShrink: 1, gap: Space._3Xs },
  quiet: { color: colors.textBodySubtle },
}));
