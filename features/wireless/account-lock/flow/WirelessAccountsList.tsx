/*
 * Lists the accounts as cards and starts a change on the one that is pressed. offeredChange
 * decides what an account can be changed to; a press puts that change in the store and opens the
 * confirm step, which reads it from there. The query sits in Accounts, inside the frame, so the
 * header and the back button stay put while the content goes from loader to list, notice or retry.
 */
import { useAppDispatch } from "@quarvel/core/store";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { clickTo } from "../analytics";
import { LockBadge } from "../LockBadge";
import { type AccountLock, offeredChange, type WirelessAccount } from "../lock";
import { WirelessAccountLockStackScreenName } from "../names";
import { setWalUnlockLockDetails, useGetWirelessAccountLockStatusQuery } from "../state";
import { text } from "../texts";
import { DeviceItems } from "./DeviceItem";
import { BackButton, StepLoader, StepNotice, StepNotLoaded, StepTitle } from "./stepParts";
import { wirelessAccountLockTestIds as testIds } from "./testIds";
import { WirelessAccountLockBaseScreen } from "./WirelessAccountLockBaseScreen";

export function WirelessAccountsList({ navigation }: ScreenProps<"WalAccountSelection">) {
  const dispatch = useAppDispatch();

  // The change must be in the store before the confirm step opens, since that screen draws nothing
  // without one.
  function choose(change: AccountLock) {
    reportClick(clickTo("confirm", "Account"));
    dispatch(setWalUnlockLockDetails(change));
    navigation.navigate(WirelessAccountLockStackScreenName.WAL_LOCK_UNLOCK);
  }

  return (
    <WirelessAccountLockBaseScreen
      step="accounts"
      testID={testIds.WalAccountsList}
      footer={<BackButton onPress={() => navigation.goBack()} />}
    >
      <Accounts onChoose={choose} />
    </WirelessAccountLockBaseScreen>
  );
}

/**
 * Shared by the list and its cards, so the callback passes down unchanged to the card that is
 * pressed.
 */
interface Choosing {
  onChoose: (change: AccountLock) => void;
}

function Accounts({ onChoose }: Choosing) {
  const styles = useStyles();
  const { data, isFetching, refetch } = useGetWirelessAccountLockStatusQuery();

  // Data is asked for first, so a list that is already there stays on screen during a refetch.
  // Loader and retry are only for when there is nothing to show.
  if (!data) return isFetching ? <StepLoader /> : <StepNotLoaded onRetry={refetch} />;
  // A missing list and an empty one are treated alike. The notice gets no retry, because the
  // answer did arrive and simply holds no accounts.
  if (!data.accounts?.length) {
    return (
      <StepNotice
        title={text("wirelessAccountLock.accounts.noneTitle")}
        body={text("wirelessAccountLock.accounts.noneText")}
      />
    );
  }
  // The ban is each card's key, so it must be unique. The confirm step finds the account by it as
  // well.
  return (
    <>
      <StepTitle
        title={text("wirelessAccountLock.accounts.title")}
        subtitle={text("wirelessAccountLock.accounts.subtitle")}
      />
      <View style={styles.list}>
        {data.accounts.map((account) => (
          <AccountItem key={account.ban} account={account} onChoose={onChoose} />
        ))}
      </View>
    </>
  );
}

function AccountItem({ account, onChoose }: Choosing & { account: WirelessAccount }) {
  const styles = useStyles();
  // May be empty for an account that offers no change. The card then gets no press handler and no
  // chevron, and only shows the account and its devices.
  const change = offeredChange(account);
  // The handler holds the change worked out in this render, so a press asks for what fits the
  // status shown on the badge.
  return (
    <CardContainer testID={testIds.WalAccountItem} onPress={change && (() => onChoose(change))}>
      <View style={styles.card}>
        <View style={styles.head}>
          <View style={styles.words}>
            <Text
              styleName="headingXsMedium"
              text={text("wirelessAccountLock.accounts.name", { ban: account.ban })}
              customStyle={styles.name}
            />
            <LockBadge status={account.status} />
          </View>
          {change && <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />}
        </View>
        <DeviceItems devices={account.devices} />
      </View>
    </CardContainer>
  );
}

/**
 * The words take all the room that the chevron leaves, and the badge wraps below a long name. The
 * head draws the line above the devices, so the rows need no border at their top.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  list: { gap: Space.sm },
  card: { paddingHorizontal: Space.md },
  head: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space._2Xs,
    paddingVertical: Space.md,
    borderBottomWidth: 1,
    borderBottomColor: colors.uiContainersStroke,
  },
  words: {
    flex: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Space._2Xs,
  },
  name: { flexShrink: 1, color: colors.textHeading },
}));
