/*
 * Shows the chosen change on one account and sends it once confirmed. The change comes from the
 * store, where the account list put it, while the account is looked up in the status query, so
 * both must be there before anything is drawn. The terms can be opened from the footer and from
 * the hint in the body, through the same function. Once the change is sent, the screen gives way
 * to the account list.
 */
import { useSend } from "@quarvel/core/sending";
import { useAppSelector } from "@quarvel/core/store";
import { kobrixService } from "@quarvel/frame/login/line-number";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { type ReactNode, useRef } from "react";
import { View } from "react-native";
import { clickTo } from "../analytics";
import { changeLock } from "../changeLock";
import { LockBadge } from "../LockBadge";
import { type AccountLock, verbOf } from "../lock";
import { WirelessAccountLockStackScreenName } from "../names";
import { selectWirelessAccountLockInfo, useGetWirelessAccountLockStatusQuery } from "../state";
import { TextLink } from "../TextLink";
import { text } from "../texts";
import { DeviceItems } from "./DeviceItem";
import { LockUnlockBottom } from "./LockUnlockBottom";
import { StepTitle } from "./stepParts";
import { wirelessAccountLockTestIds as testIds } from "./testIds";
import { WirelessAccountLockBaseScreen } from "./WirelessAccountLockBaseScreen";

/** A customer who gave their password is known by their user ID, which no report may hold. */
const isLineNumber = (proof = "") => /^\d{10}$/.test(proof);

export function LockUnlockAccount({ route, navigation }: ScreenProps<"WalLockUnlock">) {
  const styles = useStyles();
  const { walUnlockLockDetails: change, ctn } = useAppSelector(selectWirelessAccountLockInfo);
  const { data } = useGetWirelessAccountLockStatusQuery();
  // The navigator hands these in as initial params. The route may have none at all, hence the
  // empty object.
  const { bottomTabBarHeight = 0, entrypointLocation } = route.params ?? {};
  // A ref and not state, because the height is read only when the change is sent and a new layout
  // needs no render.
  const footerHeight = useRef(0);

  // The stored ctn may be a user ID, so it goes along only if it is exactly ten digits:
  // "1234567890" is used as it is, while "jdoe" gives way to kobrixService.ctn. The change comes
  // in as an argument, so what is sent is what the screen showed at the press.
  const { send, isSending } = useSend(
    (confirmed: AccountLock) =>
      changeLock(confirmed, {
        labels: data?.labels,
        deviceCTN: isLineNumber(ctn) ? ctn : kobrixService.ctn,
        entrypointLocation,
        toastPlace: { bottomTabBarHeight, toastPosition: footerHeight.current },
      }),
    // The terms may lie on top by now.
    {
      isFinal: true,
      // Closes every screen above the accounts, so it ends in the same place from here and from
      // the terms. A plain step back would close only the topmost screen.
      onSent: () => navigation.popTo(WirelessAccountLockStackScreenName.WAL_ACCOUNT_SELECTION),
    },
  );

  function openTerms() {
    reportClick(clickTo("terms", "Terms and conditions"));
    navigation.navigate(WirelessAccountLockStackScreenName.WAL_TERMS_AND_CONDITIONS);
  }

  // Looked up on each render, so the badge and the devices follow the latest status and not a copy
  // made when the account was chosen.
  const account = data?.accounts?.find(({ ban }) => ban === change?.ban);
  // Must stay below all the hooks, since their order may not change between renders. It also
  // narrows both values for the code that follows.
  if (!change || !account) return null;
  // The verb is part of the text keys, so each value it can take needs a title, a subtitle and a
  // button text.
  const verb = verbOf(change);
  // Terms with empty content count as none. The footer then gets no onOpenTerms, so it leaves out
  // the checkbox and does not wait for consent.
  const hasTerms = Boolean(data?.terms?.content);

  return (
    <WirelessAccountLockBaseScreen
      step="confirm"
      testID={testIds.LockUnlockAccountScreen}
      alwaysShowBottomDivider
      footer={
        <LockUnlockBottom
          label={text(`wirelessAccountLock.${verb}.button`)}
          isSending={isSending}
          onConfirm={() => send(change)}
          onOpenTerms={hasTerms ? openTerms : undefined}
          onBack={() => navigation.goBack()}
          onLayout={({ nativeEvent }) => {
            // Follows the footer as it grows or shrinks, for instance when a text wraps. The toast
            // position is 0 until the first layout.
            footerHeight.current = nativeEvent.layout.height;
          }}
        />
      }
    >
      <StepTitle
        title={text(`wirelessAccountLock.${verb}.title`)}
        subtitle={text(`wirelessAccountLock.${verb}.subtitle`)}
      />
      <View>
        <AccountLine leftText={text("wirelessAccountLock.account")}>
          <Text styleName="bodyBaseMedium" text={account.ban} />
        </AccountLine>
        <AccountLine leftText={text("wirelessAccountLock.status")}>
          <LockBadge status={account.status} />
        </AccountLine>
        <View style={styles.divided}>
          <DeviceItems devices={account.devices} />
        </View>
      </View>
      <View style={styles.hint}>
        <Text styleName="bodySmRegular" text={text("wirelessAccountLock.terms.hint")} />
        {hasTerms && (
          <TextLink
            testID={testIds.TermsLink}
            styleName="bodySmRegular"
            text={text("wirelessAccountLock.terms.link")}
            onPress={openTerms}
          />
        )}
      </View>
    </WirelessAccountLockBaseScreen>
  );
}

/**
 * The value comes as children, so a line can hold plain text or a badge. It wraps below the label
 * when the two don't fit side by side.
 */
function AccountLine({ leftText, children }: { leftText: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={[styles.divided, styles.line]}>
      <Text styleName="bodyBaseRegular" text={leftText} />
      {children}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  divided: { borderTopWidth: 1, borderTopColor: colors.uiContainersStroke },
  line: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: Space.md,
    paddingVertical: Space.sm,
  },
  hint: { alignItems: "flex-start" },
}));
