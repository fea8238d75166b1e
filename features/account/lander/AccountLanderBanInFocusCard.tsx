/*
 * Shows the account in focus and the services one can switch between. The focus is not kept here
 * but in the page's shared state: a press writes the account number there, the card reads it back
 * on the next render, and the chosen service's name is then published to the same state. With
 * fewer than two services the rows are plain information.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { usePageSubject, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useEffect } from "react";
import { View } from "react-native";
import type { AccountService, BanInFocusData } from "./cardData";
import { accountLanderBanInFocusCardServicesListTestId } from "./testIds";

/** The account that the page is about. Choosing another service brings its account into focus. */
export default function AccountLanderBanInFocusCard({ title, accountNumber, services = [] }: BanInFocusData) {
  const styles = useStyles();
  const updatePage = useUpdateSkeletonState();
  // A number in the page's state wins over the one in the card's data. With "A" in the data and
  // "B" chosen, B is in focus; before any choice it is A.
  const banInFocus = usePageSubject().accountNumber ?? accountNumber;
  // Undefined when no service has that number. Then the subtitle has no text, no row is marked,
  // and the published name is undefined too. Account numbers also serve as row keys, so they have
  // to differ between services.
  const inFocus = services.find((service) => service.accountNumber === banInFocus);
  const hasChoice = services.length > 1;
  // The page's other cards call the account by it.
  const selectedServiceName = inFocus?.name;
  // Written in an effect because updating shared state during render would disturb the components
  // that read it. The name in the dependencies keeps it from being written again on each render.
  useEffect(() => updatePage({ selectedServiceName }), [updatePage, selectedServiceName]);
  return (
    <PageCard style={services.length > 0 && styles.card}>
      <Text styleName="headingSmMedium" accessibilityRole="header" text={title} customStyle={styles.title} />
      <Text styleName="bodySmRegular" text={inFocus?.accountText} customStyle={styles.subtitle} />
      <View
        testID={accountLanderBanInFocusCardServicesListTestId}
        style={services.length > 0 && styles.services}
      >
        {services.map((service) => (
          <ServiceRow
            key={service.accountNumber}
            service={service}
            isInFocus={hasChoice ? service === inFocus : undefined}
            onPress={hasChoice ? () => updatePage({ accountNumber: service.accountNumber }) : undefined}
          />
        ))}
      </View>
    </PageCard>
  );
}

/**
 * Both optional props are left out together when there is no choice. An isInFocus of false is
 * different: the row can be pressed and shows the empty ring.
 */
interface ServiceRowProps {
  service: AccountService;
  isInFocus?: boolean;
  onPress?: () => void;
}

function ServiceRow({ service, isInFocus, onPress }: ServiceRowProps) {
  const styles = useStyles();
  // Large text stacks the detail under the name instead of squeezing both into one line.
  const isTextLarge = useIsTextLarge();
  return (
    <PressableSurface
      onPress={onPress}
      isChosen={isInFocus}
      style={(pressed) => [styles.row, pressed && styles.pressed]}
    >
      <MyQuarvelIconByName name={service.icon} size={IconSize._MD} colorKey="iconNeutral" />
      <View style={[styles.words, !isTextLarge && styles.sideBySide]}>
        <Text styleName="headingXsMedium" text={service.name} customStyle={styles.title} />
        <Text
          styleName="bodySmRegular"
          text={service.detail}
          customStyle={[styles.detail, !isTextLarge && styles.atEnd]}
        />
      </View>
      {onPress && (
        <View style={styles.mark}>
          {isInFocus && <MyQuarvelIcons.CheckCircleFilled size={IconSize._MD} colorKey="iconLink" />}
          {!isInFocus && <View style={styles.ring} />}
        </View>
      )}
    </PressableSurface>
  );
}

/**
 * Half of this is the border radius, 10 for 20, which makes the square a circle.
 */
const RING_SIZE = 20;

/**
 * The card drops its bottom padding where there are services, as the last row brings its own. The
 * mark has a fixed width with its content centred, so changing between ring and check does not
 * shift the words.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { paddingBottom: 0 },
  title: { color: colors.textHeading },
  subtitle: { color: colors.textBodySubtle, marginTop: Space._3Xs },
  services: { marginTop: Space.md },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingVertical: Space.md,
    borderTopWidth: BorderWidth.md,
    borderColor: colors.uiGenericStrokeOpaque,
  },
  pressed: { opacity: Opacity._80 },
  words: { flex: 1 },
  sideBySide: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  detail: { color: colors.textBodySubtle },
  atEnd: { flex: 1, textAlign: "right" },
  mark: { width: IconSize._MD, alignItems: "center" },
  ring: {
    width: RING_SIZE,
    height: RING_SIZE,
    borderRadius: RING_SIZE / 2,
    borderWidth: BorderWidth.md,
    borderColor: colors.iconNeutralSubtle,
  },
}));
