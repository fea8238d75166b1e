/*
 * Checks when useTriggerfeedbackModal opens the prompt, with a real navigation container, store
 * and storage but a faked clock. The first table varies what is stored, switched on and
 * configured; the second varies where the customer goes before, during and after the call. In
 * both, the function returned by the hook is awaited first and the pause of 400 ms is run off
 * afterwards, because its timer starts only when the storage reads are done.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { storage } from "@quarvel/core/storage";
import { getAppSelector, store } from "@quarvel/core/store";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { createMadeUpStack, madeUpNavigation } from "@quarvel/frame/navigation/made-up";
import { createRootNavigationProxy, navigation, rootNavigationRef } from "@quarvel/frame/navigation/root";
import { NavigationContainer } from "@react-navigation/native";
import { createContext, type ReactNode, useContext } from "react";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { renderHook } from "vitest-browser-react";
import { feedbackInfo } from "./feedbackInfo";
import {
  LEGACY_DO_NOT_SHOW_AGAIN,
  LEGACY_THANKS_MODAL,
  SUCCESSFUL_LOGINS_NUMBER,
  ZIDARUDU_THANKS_MODAL,
} from "./feedbackKeys";
import { registerReducer, selectfeedbackState, setFeedbackAPIResponse, setModal } from "./feedbackSlice";
import { useTriggerfeedbackModal } from "./useTriggerfeedbackModal";

const Stack = createMadeUpStack();
const Content = createContext<ReactNode>(null);
/**
 * The hook needs a screen around it for its focus effect, so the rendered children travel through
 * the context into the page Group.
 */
const Group = () => useContext(Content);
const Empty = () => null;

/** The hook stands on the page "Group". */
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <Content value={children}>
      <NavigationContainer
        ref={rootNavigationRef}
        initialState={{ routes: [{ name: "Home" }, { name: "Group" }] }}
      >
        <Stack.Navigator screenOptions={{ headerShown: false, animationEnabled: false }}>
          <Stack.Screen name="Home" component={Empty} />
          <Stack.Screen name="Group" component={Group} />
          <Stack.Screen name="Bill" component={Empty} />
        </Stack.Navigator>
      </NavigationContainer>
    </Content>
  </Provider>
);
const NOW = Date.UTC(2027, 2, 10);
/** The prompt waits for the page's own message before it looks at the date. */
const DECISION = NOW + 400;
/**
 * Counted back from DECISION, since the age is worked out when the timer fires and not when the
 * function is called. Days are rounded up and must exceed the limit: with a limit of 180, exactly
 * 180 days stay 180 and are too few, while one millisecond more gives 181 and is enough.
 */
const daysAgo = (days: number, ms = 0) => new Date(DECISION - days * TimeInMs.DAY - ms).toISOString();

registerReducer();
navigation.init(createRootNavigationProxy);
// The store is shared by all rows, so a prompt opened by one row would still be open in the next.
beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
  store.dispatch(setModal(false));
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

// A missing number in the content is parsed to NaN, and every comparison with NaN is false. So
// without loginNum no count of logins is enough, and without displayDays a prompt seen 999 days
// ago is still not due.
it.each([
  { when: "it was never shown", opens: true },
  { when: "both generations are off", isOn: false, opens: false },
  { when: "the customer is new", logins: 2, opens: false },
  { when: "the customer refused it", refused: true, opens: false },
  { when: "the time is just not over", lastSeen: daysAgo(180), opens: false },
  { when: "the time is just over", lastSeen: daysAgo(180, 1), opens: true },
  { when: "the content names no number of logins", config: { displayDays: "180" }, opens: false },
  { when: "the content names no days", config: { loginNum: "3" }, lastSeen: daysAgo(999), opens: false },
])("when $when, the prompt opens: $opens", async (row) => {
  const { isOn = true, logins = 3, refused = false, lastSeen, config = feedbackInfo.config, opens } = row;
  // Only the classic flag is ever on here, hence the legacy keys below.
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockImplementation(
    (flag) => isOn && flag === "SVC_SHOW_APP_FEEDBACK",
  );
  await storage.set(SUCCESSFUL_LOGINS_NUMBER, logins);
  await storage.set(LEGACY_DO_NOT_SHOW_AGAIN, refused);
  await storage.set(LEGACY_THANKS_MODAL, lastSeen);
  store.dispatch(setFeedbackAPIResponse({ ...feedbackInfo, config }));

  const { result, act } = await renderHook(useTriggerfeedbackModal, { wrapper });
  // The timer exists only after the first await; advancing the clock earlier would pass over
  // nothing.
  await act(async () => {
    await result.current("PROFILE");
    await vi.advanceTimersByTimeAsync(400);
  });

  expect(getAppSelector(selectfeedbackState)?.isOpen).toBe(opens);
  // Opening writes the moment of the decision as the new date. A prompt that stays shut must leave
  // the stored value as it was.
  const seen = await storage.getString(LEGACY_THANKS_MODAL);
  expect(seen).toBe(opens ? new Date(DECISION).toISOString() : lastSeen);
});

const goToBill = () => madeUpNavigation.navigate("Bill");

it.each([
  { who: "has gone on to another page", before: goToBill, opens: false },
  { who: "goes on to another page meanwhile", after: goToBill, opens: false },
  { who: "was led on by the page itself", closing: madeUpNavigation.goBack, opens: true },
  {
    who: "has gone on, so that the page closes beneath another",
    before: goToBill,
    closing: (key?: string) => madeUpNavigation.removeScreenFromState({ filterBy: { key } }),
    opens: false,
  },
])("for a customer who $who, the prompt opens: $opens", async ({ before, closing, after, opens }) => {
  // With both flags on the newest generation's keys apply, so it is that date which is removed to
  // make the prompt due.
  vi.spyOn(featureFlagsManager, "getFeatureFlag").mockReturnValue(true);
  await storage.set(SUCCESSFUL_LOGINS_NUMBER, 3);
  await storage.remove(ZIDARUDU_THANKS_MODAL);
  store.dispatch(setFeedbackAPIResponse(feedbackInfo));

  const { result, act } = await renderHook(useTriggerfeedbackModal, { wrapper });
  // Taken while Group is still in front; after the step to Bill the current key would be that of
  // Bill, and the wrong page would be removed.
  const key = madeUpNavigation.getCurrentRouteKey();
  await act(async () => before?.());
  // Closing and calling share one act, so the hook still counts its page as in front when it is
  // called. The route it then remembers is the one the customer was led to, here Home, and it
  // stays the same through the pause. Where the customer had gone on before, the focus was lost
  // already and the call ends at once.
  await act(async () => {
    closing?.(key);
    await result.current("PROFILE");
  });
  // This step falls within the pause: the remembered route no longer matches when the timer fires.
  await act(async () => after?.());
  await act(() => vi.advanceTimersByTimeAsync(400));
  expect(getAppSelector(selectfeedbackState)?.isOpen).toBe(opens);
});
