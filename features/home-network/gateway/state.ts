import { type RootState, reducerManager } from "@quarvel/core/store";
import { CombinedNetwork, type RouterStatus, type WifiNetworks } from "@quarvel/features/home-network/names";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

interface GatewayState {
  /** Of a reboot that was started without an account; the others are in the accounts' status records. */
  routerStatus?: RouterStatus;
  /** As the Wi-Fi screens show them. */
  routerNetworks: WifiNetworks;
}

const initialState: GatewayState = { routerNetworks: {} };

function networksWithId({ routerNetworks }: GatewayState, id: string) {
  const isCombined = id === CombinedNetwork.COMBINED;
  return Object.values(routerNetworks).filter(({ networkId, guest }) =>
    isCombined ? !guest : networkId === id,
  );
}

const slice = createSlice({
  name: "domivo",
  initialState,
  reducers: {
    setDomivoRouterStatus(state, { payload }: PayloadAction<RouterStatus>) {
      state.routerStatus = payload;
    },
    setRouterNetworks(state, { payload }: PayloadAction<WifiNetworks>) {
      state.routerNetworks = payload;
    },
    setGuestWifiStatus({ routerNetworks: { GUEST } }, { payload }: PayloadAction<boolean>) {
      if (GUEST) GUEST.enabled = payload;
    },
    updateRouterSSID(state, { payload }: PayloadAction<{ networkId: string; ssid: string }>) {
      for (const network of networksWithId(state, payload.networkId)) network.ssid = payload.ssid;
    },
    updateRouterPassphrase(state, { payload }: PayloadAction<{ networkId: string; passphrase: string }>) {
      for (const network of networksWithId(state, payload.networkId)) network.passphrase = payload.passphrase;
    },
  },
});

reducerManager.registerReducer("domivoReducer", slice.reducer);

export const {
  setDomivoRouterStatus,
  setGuestWifiStatus,
  setRouterNetworks,
  updateRouterPassphrase,
  updateRouterSSID,
} = slice.actions;

export const selectDomivo = (state: RootState): GatewayState => state.domivoReducer ?? initialState;
