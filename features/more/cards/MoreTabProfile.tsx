/*
 * Draws the top of the More tab from a profile whose parts may each be absent. The login state
 * decides what follows the name and invitation: a guest gets the sign-in button, a signed-in
 * customer a card of account links. Those links are a component of their own, so the query for a
 * Tellira account is not even set up for a guest.
 */
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ComponentProps } from "react";
import { Pressable, View } from "react-native";
import { linkClick } from "../links";
import type { AccountLockLink, MoreProfile } from "../moreData";
import { MoreTabSettingsItem } from "../parts/MoreTabSettingsItem";
import { SignInButton } from "../parts/sessionButtons";
import { useIsTelliraAccountQuery } from "../state";
import { moreTabTestIds as ids } from "../testIds";

interface MoreTabProfileProps {
  profile: MoreProfile;
  /**
   * Comes apart from the profile; without a title it adds no row.
   */
  accountLockData?: AccountLockLink;
}

export function MoreTabProfile({ profile, accountLockData }: MoreTabProfileProps) {
  const styles = useStyles();
  const isSignedIn = loginModule.useLoginState() === LoginState.LOGGED_IN;
  const { name, invitation, manageProfile } = profile;
  return (
    <>
      <View style={styles.head}>
        {!!name && (
          <Text
            accessibilityRole="header"
            styleName="heading2XlMedium"
            text={name}
            testID={ids.profileNameTestId}
            customStyle={styles.name}
          />
        )}
        {!!invitation && (
          <Text styleName="bodyBaseRegular" text={invitation} customStyle={styles.invitation} />
        )}
        {manageProfile && (
          <Pressable
            accessibilityRole="link"
            testID={ids.manageProfileLinkTestId}
            onPress={() => linkClick(manageProfile)}
            style={({ pressed }) => [styles.link, pressed && styles.pressed]}
          >
            <Text
              styleName="bodyBaseMedium"
              text={manageProfile.title}
              testID={ids.manageProfileLinkTextTestId}
              customStyle={styles.linkText}
            />
          </Pressable>
        )}
        {!isSignedIn && <SignInButton testID={ids.signInButtonTestId} />}
      </View>
      {isSignedIn && <AccountLinks profile={profile} accountLockData={accountLockData} />}
    </>
  );
}

/**
 * Taken from the component's own props, so a change there shows up as a type error in the row
 * builders below.
 */
type Row = ComponentProps<typeof MoreTabSettingsItem>;

/**
 * Keeps a fixed order: benefits, account lock, then the menu. Menu ids are numbered after
 * filtering, so of three items whose second is for Tellira only, another customer sees the first
 * and third as 0 and 1.
 */
function AccountLinks({ profile: { benefitsHub, subMenuItems = [] }, accountLockData }: MoreTabProfileProps) {
  const styles = useStyles();
  // Asks only if some item depends on the answer. Until it arrives the data is undefined, which
  // hides the Tellira items and leaves the others in place.
  const { data: isTelliraAccount } = useIsTelliraAccountQuery(undefined, {
    skip: !subMenuItems.some(({ isForTellira }) => isForTellira),
  });
  // The rows are gathered before drawing so that isFirst falls on whichever one leads, even when
  // benefits and lock are both absent.
  const rows: Row[] = [
    ...(benefitsHub?.title ? [benefitsRow(benefitsHub)] : []),
    ...(accountLockData?.title ? [lockRow(accountLockData)] : []),
    ...subMenuItems
      .filter(({ isForTellira }) => isTelliraAccount || !isForTellira)
      .map((item, index) => ({ ...item, testID: ids.subMenuItemTestID(index) })),
  ];
  // Otherwise a card without rows would be drawn.
  if (rows.length === 0) return null;
  return (
    <PageCard style={styles.rows}>
      {rows.map((row, index) => (
        <MoreTabSettingsItem key={row.testID} {...row} isFirst={index === 0} />
      ))}
    </PageCard>
  );
}

const ICON = { size: IconSize._MD, colorKey: "iconNeutral" } as const;

/**
 * The link is spread first, so the graphic and test ids set here win over fields of the same name.
 */
const benefitsRow = (link: NonNullable<MoreProfile["benefitsHub"]>): Row => ({
  ...link,
  graphic: <MyQuarvelIcons.Gift {...ICON} testID={ids.benefitsHubIconTestId} />,
  testID: ids.benefitsHubLinkTestId,
  titleTestID: ids.benefitsHubLinkTextTestId,
});

/**
 * The lock's two own fields are taken out before the spread, because the row knows them only as an
 * icon and a description.
 */
const lockRow = ({ isLocked, statusText, ...link }: AccountLockLink): Row => ({
  ...link,
  description: statusText,
  graphic: isLocked ? <MyQuarvelIcons.Lock {...ICON} /> : <MyQuarvelIcons.Unlock {...ICON} />,
  testID: ids.subMenuItemTestID("accountLock"),
});

const useStyles = getStylesWithColorsHook((colors) => ({
  head: { marginHorizontal: Space.lg, marginTop: Space.lg, marginBottom: Space.sm },
  name: { textAlign: "center", color: colors.textHeading },
  invitation: { textAlign: "center", marginTop: Space.xs, marginBottom: Space.md, color: colors.textBody },
  link: { alignSelf: "center", justifyContent: "center", minHeight: 44 },
  linkText: { textAlign: "center", color: colors.textLink },
  pressed: { opacity: Opacity._80 },
  rows: { paddingVertical: 0 },
}));
