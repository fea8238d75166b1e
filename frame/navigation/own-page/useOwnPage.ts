import {
  CommonActions,
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
  useRoute,
} from "@react-navigation/native";
import { useMemo } from "react";

type Navigation = NavigationProp<ParamListBase>;

/** For what follows an answer: by then the customer may have gone back, or a link may have opened another page. */
export function useOwnPage() {
  const navigation = useNavigation<Navigation>();
  const { key } = useRoute();

  return useMemo(() => {
    let stopWaiting: (() => void) | undefined;
    return {
      /** Closes the page that calls it, but never one that lies over it. */
      close: () => closePage(navigation, key, 1),
      /** Also closes the page beneath it. */
      closeBoth: () => closePage(navigation, key, 2),
      /** Closes the whole flow that it is a step of. */
      closeFlow: () => closePage(navigation, key, "all"),
      /** Goes on from here only while the customer sees the page, and tells whether they do. */
      goOn(go: () => void): boolean {
        const isInFront = navigation.isFocused();
        if (isInFront) go();
        return isInFront;
      },
      /**
       * Goes on as soon as the customer sees the page: at once, or when they come back to it.
       * A later call takes the place of one that still waits; what it answers calls the waiting one off.
       */
      goOnInFront(go: () => void): (() => void) | undefined {
        stopWaiting?.();
        if (navigation.isFocused()) {
          go();
          return undefined;
        }
        const stop = navigation.addListener("focus", () => {
          stop();
          go();
        });
        stopWaiting = stop;
        return stop;
      },
    };
  }, [navigation, key]);
}

function closePage(navigation: Navigation, key: string, count: 1 | 2 | "all"): void {
  const { routes } = navigation.getState();
  if (!routes.some((route) => route.key === key)) return;
  // A flow goes with its first page.
  const isFlow = count === "all" || routes[0]?.key === key;
  const holder = isFlow ? navigation.getParent<Navigation>() : navigation;
  const stack = holder?.getState();
  if (stack?.type !== "stack" || stack.index === 0) return;
  const action = isFlow || count === 1 ? CommonActions.goBack() : StackActions.pop(count);
  // With its stack for a target, an action is about the page that sends it, and else about the one in front.
  holder?.dispatch({ ...action, target: stack.key });
}
