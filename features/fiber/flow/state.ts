import { API_EXPERIENCE } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import {
  getAppDispatch,
  getAppSelector,
  type RootState,
  reducerManager,
  registerQueryService,
} from "@quarvel/core/store";
import { getCartMetaData, selectCartItemsCount } from "@quarvel/features/cart";
import type { FiberCartAnswer, FiberItemsToAdd } from "@quarvel/features/fiber/names";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** What the customer has chosen so far. Empty texts stand for nothing. */
export const fiberUserSessionInitialValues = {
  selectedPlanId: "",
  serviceAddressId: "",
  originatorPageUrl: "",
  cartId: "",
  /** A cart needn't have a number. */
  isInCart: false,
  /** What the open flow has put into the cart last, and for which address. */
  added: undefined as { cartId: string; addressId: string } | undefined,
  /** By the extra's id, whether it is wanted. What was never pressed is as the cart has it. */
  wantedExtras: {} as Record<string, boolean>,
};

const sessionSlice = createSlice({
  name: "fiberUserSession",
  initialState: fiberUserSessionInitialValues,
  reducers: {
    setFiberUserSessionSelectedPlanId(state, { payload }: PayloadAction<string>) {
      state.selectedPlanId = payload;
    },
    /** Another address is another purchase. The plan is kept if it is sold there, too. */
    setFiberUserSessionServiceAddressId(state, { payload }: PayloadAction<string>) {
      if (payload !== state.serviceAddressId)
        Object.assign(state, { cartId: "", isInCart: false, wantedExtras: {} });
      state.serviceAddressId = payload;
    },
    setFiberUserSessionOriginatorPageUrl(state, { payload }: PayloadAction<string>) {
      state.originatorPageUrl = payload;
    },
    setFiberUserSessionCartId(state, { payload }: PayloadAction<string>) {
      state.cartId = payload;
    },
    putFiberPurchaseIntoCart(state, { payload = state.cartId }: PayloadAction<string | undefined>) {
      state.cartId = payload;
      state.added = payload ? { cartId: payload, addressId: state.serviceAddressId } : undefined;
      state.isInCart = true;
    },
    /** Whoever begins anew may want internet at a second home. */
    beginFiberFlow(state) {
      state.added = undefined;
    },
    setFiberExtraWanted(state, { payload }: PayloadAction<{ id: string; isWanted: boolean }>) {
      state.wantedExtras[payload.id] = payload.isWanted;
    },
    forgetFiberPurchase: () => fiberUserSessionInitialValues,
  },
});

export const {
  setFiberUserSessionSelectedPlanId,
  setFiberUserSessionServiceAddressId,
  setFiberUserSessionOriginatorPageUrl,
  setFiberUserSessionCartId,
  putFiberPurchaseIntoCart,
  setFiberExtraWanted,
  beginFiberFlow,
  forgetFiberPurchase,
} = sessionSlice.actions;

const selectSession = (state: RootState): typeof fiberUserSessionInitialValues =>
  state.fiberUserSessionReducer ?? fiberUserSessionInitialValues;

export const selectFiberUserSessionSelectedPlanId = (state: RootState) => selectSession(state).selectedPlanId;
export const selectFiberUserSessionServiceAddressId = (state: RootState) =>
  selectSession(state).serviceAddressId;
export const selectFiberUserSessionOriginatorPageUrl = (state: RootState) =>
  selectSession(state).originatorPageUrl;
export const selectFiberUserSessionCartId = (state: RootState) => selectSession(state).cartId;

/** What the open flow has put into the cart for another address. The next purchase takes its place. */
export function selectFormerFiberCartId(state: RootState): string | undefined {
  const { added, serviceAddressId } = selectSession(state);
  return added?.addressId === serviceAddressId ? undefined : added?.cartId;
}

export const selectWantedFiberExtras = (state: RootState) => selectSession(state).wantedExtras;

interface AddItemsRequest extends FiberItemsToAdd {
  /** Below the service's address. */
  path: string;
}

export const fiberApiService = createQueryApi({
  reducerPath: "fiberApiService",
  baseQuery: baseQuery({ baseUrl: API_EXPERIENCE }),
  endpoints: (build) => ({
    addItems: build.mutation<FiberCartAnswer, AddItemsRequest>({
      query: ({ path, ...body }) => ({ url: path, method: RequestMethod.POST, body }),
    }),
  }),
});

export const { useAddItemsMutation } = fiberApiService;

reducerManager.registerReducer("fiberUserSessionReducer", sessionSlice.reducer);
registerQueryService(fiberApiService);

/**
 * The next purchase begins anew, not in a cart that was ordered. An order is announced whenever a page of the site's
 * shop closes, also by a customer who only looked at the payment: the cart knows whether there was one.
 */
async function forgetIfOrdered(): Promise<void> {
  const { cartId, isInCart } = getAppSelector(selectSession);
  if (!cartId && !isInCart) return;
  const itemsBefore = getAppSelector(selectCartItemsCount);
  const [, cart] = await getCartMetaData();
  const isOrdered = cartId
    ? cart?.lines && !cart.lines.some(({ losgId }) => losgId === cartId)
    : // A cart that was empty before doesn't count home internet.
      itemsBefore > 0 && cart?.itemsCount === 0;
  // Another purchase may have begun in the meantime.
  if (isOrdered && cartId === getAppSelector(selectFiberUserSessionCartId))
    getAppDispatch()(forgetFiberPurchase());
}

realTimeUpdateService.subscribeToInvokeRefresh((trigger) => {
  if (trigger === UpdateTriggers.ORDER_OCCURRED) void forgetIfOrdered();
});
