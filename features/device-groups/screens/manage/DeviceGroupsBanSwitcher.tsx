/*
 * Lets a customer with several accounts change the home whose groups are shown, and draws nothing
 * for fewer than two. A choice is written to the store and announced through onChosen.
 */
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { analyticsPageLoad, switcherAnalytics } from "@quarvel/features/device-groups/actions";
import { BanSwitcher } from "@quarvel/features/home-network/cards";
import {
  selectAccounts,
  selectBanLabels,
  setDeviceGroupSelectedBan,
  setSelectedAccount,
  setSelectedDeviceGroupIndex,
} from "@quarvel/features/home-network/household";
import { type StyleProp, View, type ViewStyle } from "react-native";

interface DeviceGroupsBanSwitcherProps {
  ban: string;
  onChosen(): void;
  style: StyleProp<ViewStyle>;
}

export function DeviceGroupsBanSwitcher({ ban, onChosen, style }: DeviceGroupsBanSwitcherProps) {
  const dispatch = useAppDispatch();
  const accounts = useAppSelector(selectAccounts);
  const labels = useAppSelector(selectBanLabels);
  if (accounts.length < 2) return null;

  // The account is stored and onChosen called even for the ban already shown, because the caller
  // may still have to drop a ban of its own. The rest is for a real change: the old index counted
  // the former home's groups, so it goes back to 0. An account that is not found gets an empty
  // address.
  function onBanChange(chosen: string) {
    const address = accounts.find((account) => account.ban === chosen)?.address ?? "";
    dispatch(setSelectedAccount({ ban: chosen, address, forceRefreshCard: true }));
    onChosen();
    if (chosen === ban) return;
    dispatch(setSelectedDeviceGroupIndex(0));
    dispatch(setDeviceGroupSelectedBan(null));
  }

  return (
    <View style={style}>
      <BanSwitcher
        {...{ accounts, labels, onBanChange }}
        selectedBan={ban}
        analytics={switcherAnalytics}
        onClose={() => analyticsPageLoad("deviceGroupDetailsPage")}
      />
    </View>
  );
}
