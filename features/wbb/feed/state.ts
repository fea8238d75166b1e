/*
 * Defines the requests and the stored state of a Velora purchase, and registers both with the
 * app's store as soon as the module is loaded. Each feed that arrives is also copied into the
 * purchase slice, where it outlasts the mutation's own result. Screens write through the slice's
 * actions and read through the selectors, which fall back to an empty purchase while the slice is
 * not in the store.
 */
import { API_EXPERIENCE, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { type RootState, reducerManager, registerQueryService } from "@quarvel/core/store";
import type { PaymentProfile } from "@quarvel/features/payments/model";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { WbbBillingSummary, WbbCartAnswer, WbbOrderItem } from "./cartAnswer";
import { fetchVeloraFeed } from "./fetchVeloraFeed";
import type {
  GeneratePinAnswer,
  RegisterIdentityAnswer,
  SearchIdentityAnswer,
  ValidatePinAnswer,
} from "./identity";
import type { WbbFeed, WbbFeedRequest } from "./wbbFeed";

const { WBB, IDM, OTP } = QUERY_API_ROUTES;

export const MultipleVersionAPIs = {
  GET_ITEMS: "GET_ITEMS",
  GET_ITEMS_V3: "GET_ITEMS_V3",
  SUBMIT_ORDER: "SUBMIT_ORDER",
} as const;

/**
 * Keys must match the names in `MultipleVersionAPIs`. As the record is typed by plain strings, the
 * compiler won't ask for a route when a name is added there, and `getRoutesWbb` then answers with
 * an empty text.
 */
const VERSIONED: Record<string, string> = {
  GET_ITEMS: WBB.addItemsV2,
  GET_ITEMS_V3: WBB.addItemsV3,
  SUBMIT_ORDER: WBB.submitOrderV2,
};

/** Below `API_EXPERIENCE`. */
export const getRoutesWbb = (operation: string): string => VERSIONED[operation] ?? "";

export const wbbApi = createQueryApi({
  reducerPath: "wbbApi",
  baseQuery: baseQuery({ baseUrl: API_EXPERIENCE }),
  endpoints: (build) => ({
    getWbbFeed: build.mutation<WbbFeed, WbbFeedRequest>({
      // One feed may take two requests, first the eligibility and then the offer, so a `queryFn`
      // runs them as a single mutation. `ask` may give its result directly or as a promise; the
      // async wrapper makes it a promise each time, as `fetchVeloraFeed` expects.
      queryFn: (request, _api, _options, ask) => fetchVeloraFeed(async (args) => ask(args), request),
    }),
  }),
});

/**
 * The address is fixed when an endpoint is defined, and the body is whatever the caller passes to
 * the mutation, sent on unchanged.
 */
const post = (url: string) => (body: unknown) => ({ url, method: RequestMethod.POST, body });

/** Who the customer is to the service that sells Velora. */
export const idmApi = createQueryApi({
  reducerPath: "idmApi",
  baseQuery: baseQuery({ baseUrl: IDM.baseUrl }),
  endpoints: (build) => ({
    searchIdentity: build.mutation<SearchIdentityAnswer, object>({ query: post(IDM.searchIdentity) }),
    registerIdentity: build.mutation<RegisterIdentityAnswer, object>({ query: post(IDM.registerIdentity) }),
  }),
});

/** Codes that prove an e-mail address. */
export const otpApi = createQueryApi({
  reducerPath: "otpApi",
  baseQuery: baseQuery({ baseUrl: OTP.baseUrl }),
  // A fulfilled call doesn't yet mean that the code was sent or accepted: the answer's
  // `appStatusMsg` can still name an error, so callers have to read it.
  endpoints: (build) => ({
    generatePin: build.mutation<GeneratePinAnswer, object>({ query: post(OTP.generatePin) }),
    validatePin: build.mutation<ValidatePinAnswer, object>({ query: post(OTP.validatePin) }),
  }),
});

export const { useGetWbbFeedMutation } = wbbApi;
export const { useSearchIdentityMutation, useRegisterIdentityMutation } = idmApi;
export const { useGeneratePinMutation, useValidatePinMutation } = otpApi;

/**
 * Every field is optional, and undefined means not known or not chosen yet. For the two booleans
 * that differs from false, which is a choice.
 */
interface WbbPurchase {
  /** Outlasts the next request, so that nothing on screen is without a feed meanwhile. */
  lastFeed?: WbbFeed;
  customerId?: string;
  individualId?: string;
  email?: string;
  /** Nothing before the customer, or the page for them, has chosen. */
  isBoosterSelected?: boolean;
  cart?: WbbCartAnswer;
  /** Where the customer has it sent, line by line. None while nobody knows whether the service took it. */
  deliveryLines?: string[];
  /** What the customer has chosen or added to pay with. */
  paymentMethod?: PaymentProfile;
  /** On until the customer turns it off. */
  isAutopay?: boolean;
  /** What is billed with autopay. */
  billingSummary?: WbbBillingSummary;
}

const initialPurchase: WbbPurchase = {};

/**
 * Most reducers change the draft in place, but `beginWbbPurchase` returns a new object and so
 * drops whatever it doesn't list, `lastFeed` included. A new field that has to survive another
 * visit must be added there.
 */
const purchaseSlice = createSlice({
  name: "wbbPurchase",
  initialState: initialPurchase,
  reducers: {
    /** Another visit: nothing that was chosen or priced before counts. Who the customer is stays known. */
    beginWbbPurchase: ({ customerId, individualId, email }): WbbPurchase => ({
      customerId,
      individualId,
      email,
    }),
    setCustomerId(state, { payload }: PayloadAction<string>) {
      state.customerId = payload;
    },
    setIndividualId(state, { payload }: PayloadAction<string>) {
      state.individualId = payload;
    },
    // Undefined is allowed here, unlike for the two ids, so a known address can be cleared again.
    setWbbEmail(state, { payload }: PayloadAction<string | undefined>) {
      state.email = payload;
    },
    setIsBoosterSelected(state, { payload }: PayloadAction<boolean>) {
      state.isBoosterSelected = payload;
    },
    /** What the cart answered. The bill of an earlier one is void. */
    setWbbCart(state, { payload }: PayloadAction<WbbCartAnswer | undefined>) {
      state.cart = payload;
      state.billingSummary = undefined;
    },
    setDeliveryLines(state, { payload }: PayloadAction<string[] | undefined>) {
      state.deliveryLines = payload;
    },
    setWbbPaymentMethod(state, { payload }: PayloadAction<PaymentProfile>) {
      state.paymentMethod = payload;
    },
    setIsWbbAutopay(state, { payload }: PayloadAction<boolean>) {
      state.isAutopay = payload;
    },
    // Has to come after `setWbbCart` for the same cart, because that one empties the summary.
    setWbbBillingSummary(state, { payload }: PayloadAction<WbbBillingSummary | undefined>) {
      state.billingSummary = payload;
    },
  },
  // Listens to the mutation itself, so a feed is kept whichever screen asked for it. A request
  // that fails changes nothing here, and the earlier feed stays.
  extraReducers: (builder) =>
    builder.addMatcher(wbbApi.endpoints.getWbbFeed.matchFulfilled, (state, { payload }) => {
      state.lastFeed = payload;
    }),
});

export const {
  beginWbbPurchase,
  setCustomerId,
  setIndividualId,
  setWbbEmail,
  setIsBoosterSelected,
  setWbbCart,
  setDeliveryLines,
  setWbbPaymentMethod,
  setIsWbbAutopay,
  setWbbBillingSummary,
} = purchaseSlice.actions;

/**
 * The reducer is registered at run time, so the state may not have it yet. Falling back to the one
 * shared constant also gives selectors the same object on each call.
 */
const selectPurchase = (state: RootState): WbbPurchase => state.wbbPurchaseReducer ?? initialPurchase;

export const selectLastFeed = (state: RootState) => selectPurchase(state).lastFeed;
export const selectCustomerId = (state: RootState) => selectPurchase(state).customerId;
export const selectIndividualId = (state: RootState) => selectPurchase(state).individualId;
export const selectEmail = (state: RootState) => selectPurchase(state).email;
export const selectBoosterChoice = (state: RootState) => selectPurchase(state).isBoosterSelected;
/**
 * Turns the open choice into a plain yes or no: undefined counts as no. Use `selectBoosterChoice`
 * where "not chosen yet" matters.
 */
export const selectIsBoosterSelected = (state: RootState) => selectBoosterChoice(state) === true;
export const selectWbbCart = (state: RootState) => selectPurchase(state).cart;
/**
 * Undefined as long as there is no cart or it holds no item list; it is not replaced by an empty
 * array.
 */
export const selectOrderItems = (state: RootState): WbbOrderItem[] | undefined =>
  selectWbbCart(state)?.cart?.productOrderItem;
export const selectDeliveryLines = (state: RootState) => selectPurchase(state).deliveryLines;
export const selectWbbPaymentMethod = (state: RootState) => selectPurchase(state).paymentMethod;
/** Nothing as long as nobody has chosen. */
export const selectAutopayChoice = (state: RootState) => selectPurchase(state).isAutopay;
export const selectWbbBillingSummary = (state: RootState) => selectPurchase(state).billingSummary;

export const veloraBuyflowSessionInitialState = { selectedPlanId: "" };

/**
 * Lives apart from the purchase slice, so `beginWbbPurchase` leaves the selected plan as it is.
 */
export const veloraBuyflowSessionSlice = createSlice({
  name: "veloraBuyflowSession",
  initialState: veloraBuyflowSessionInitialState,
  reducers: {
    setVeloraBuyflowSessionSelectedPlanId(state, { payload }: PayloadAction<string>) {
      state.selectedPlanId = payload;
    },
  },
});

export const veloraBuyflowSessionReducer = veloraBuyflowSessionSlice.reducer;
export const { setVeloraBuyflowSessionSelectedPlanId } = veloraBuyflowSessionSlice.actions;

for (const service of [wbbApi, idmApi, otpApi]) registerQueryService(service);
// The name must be the key that `selectPurchase` reads from the state. With another one, the
// selectors would go on answering from the empty purchase without any error.
reducerManager.registerReducer("wbbPurchaseReducer", purchaseSlice.reducer);
reducerManager.registerReducer("veloraBuyflowSessionReducer", veloraBuyflowSessionReducer);
