/*
 * Puts the server-built page above a foot that depends on the lock. `useWalLanderPageLogic` turns
 * the account into either the swipe card's props, a verdict that the account cannot be locked
 * here, or a `retry`. The skeleton page loads on its own and reports its failure through
 * `onFailure`, which hides the foot's own retry message and ties the two recoveries together.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { SkeletonPage } from "@quarvel/frame/pages/page-builder/page";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { EdgeBar } from "@quarvel/ui/page-pieces";
import { type ReactNode, useEffect, useState } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { walLanderPageSkeletonId } from "../names";
import { text } from "../texts";
import { LockUnlockCard } from "./LockUnlockCard";
import { useWalLanderPageLogic } from "./useWalLanderPageLogic";
import { WirelessAccountLockLoader } from "./WirelessAccountLockLoader";

export function WalLanderPage({ route }: ScreenProps<"WAL_LANDER_PAGE">) {
  const styles = useStyles();
  // Parameters may be missing altogether. An empty `ban` makes the hook look up the account
  // itself, while the skeleton page gets the value as it was given.
  const { ban, deviceCTN = "" } = route.params ?? {};
  const { isLockable, lockUnlockButtonProps, retry } = useWalLanderPageLogic(ban ?? "", deviceCTN);
  const [hasPageFailed, setHasPageFailed] = useState(false);

  // The page's failure speaks for the foot's, too, and once another try has brought the page, the foot gets one as well.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a failure of the foot alone waits for the customer
  useEffect(() => {
    // Runs on mount and whenever the flag turns, with the `retry` of that render. It is undefined
    // unless a query has failed in a way worth repeating, hence the optional call.
    if (!hasPageFailed) retry?.();
  }, [hasPageFailed]);

  const impression = lockUnlockButtonProps?.page?.analytics?.impression;
  useEffect(() => {
    // The dependency is compared by identity, so renders with the same impression object send
    // nothing further.
    if (impression) AnalyticsManager.sendRNImpression(impression);
  }, [impression]);

  // At most one foot shows: the swipe card's props exist only for a lockable account, and `retry`
  // only where those props are missing and the account is not ruled out.
  return (
    <View style={styles.page}>
      <SkeletonPage
        pageName={walLanderPageSkeletonId}
        pageParams={{ accountNumber: ban }}
        firstPageLoader={WirelessAccountLockLoader}
        onFailure={setHasPageFailed}
        screenBackgroundColor="uiRibbonBackgroundWhite"
      />
      {lockUnlockButtonProps && (
        <Foot>
          <LockUnlockCard {...lockUnlockButtonProps} />
        </Foot>
      )}
      {!isLockable && (
        <Foot>
          <InlineMessage
            preset="informative"
            header={text("wirelessAccountLock.notLockable.title")}
            message={text("wirelessAccountLock.notLockable.text")}
          />
        </Foot>
      )}
      {retry && !hasPageFailed && (
        <Foot>
          <InlineMessage
            preset="warning"
            header={text("wirelessAccountLock.notLoaded.title")}
            link={{ text: text("wirelessAccountLock.tryAgain"), onPress: retry }}
          />
        </Foot>
      )}
    </View>
  );
}

/**
 * Adds the inset of the screen's bottom edge to the usual padding, so the content stays clear of
 * the system's bar. An inset of 0 leaves just `Space.md`.
 */
function Foot({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <EdgeBar style={{ paddingBottom: bottom + Space.md }}>{children}</EdgeBar>;
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
}));
