import { AppCover } from "@quarvel/platform/app-cover";
import {
  type ComponentType,
  createContext,
  useContext,
  useEffect,
  useState,
  useSyncExternalStore,
} from "react";
// biome-ignore lint/style/noRestrictedImports: here it gets its turn
import { type ModalProps, Modal as NativeModal, Platform } from "react-native";
import { Turn, turns } from "./Turn";

/** Longer than iOS takes. */
const CLOSING_MS = { none: 100, slide: 600, fade: 600 };

interface Window {
  turn?: Turn;
  isOpen: boolean;
  isOnScreen: boolean;
}

const Surroundings = createContext<Window>({ isOpen: true, isOnScreen: true });

function onTurn(listener: () => void) {
  const subscription = turns.subscribe(listener);
  return () => subscription.unsubscribe();
}

function ModalInTurn({
  visible = true,
  animationType = "none",
  onShow,
  onDismiss,
  children,
  ...rest
}: ModalProps) {
  const surroundings = useContext(Surroundings);
  const isOpen = visible && surroundings.isOpen;
  const [turn] = useState(() => new Turn(surroundings.turn, CLOSING_MS[animationType]));
  const current = useSyncExternalStore(onTurn, () => turns.value);
  // Closed before the window within it, a window would stay on the screen and take every press.
  const isShown = turn.isGiven && (isOpen || current.some((other) => other.isWithin(turn)));
  const isOnScreen = current.includes(turn);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each end of another turn is a chance
  useEffect(() => {
    if (isShown) return;
    if (isOpen) turn.take();
    else turn.giveBack();
  }, [isShown, isOpen, current, turn]);

  useEffect(() => () => turn.giveBack(), [turn]);

  return (
    <NativeModal
      {...rest}
      animationType={animationType}
      visible={isShown}
      onShow={(event) => {
        turn.keep();
        onShow?.(event);
      }}
      onDismiss={() => {
        turn.end();
        onDismiss?.();
      }}
    >
      {/* React Native keeps the contents until iOS tells that the window has gone, and it does not always. */}
      <Surroundings value={{ turn, isOpen, isOnScreen }}>{(isShown || isOnScreen) && children}</Surroundings>
    </NativeModal>
  );
}

/** Whether the window around can be seen. iOS does not show that of a covered page, although its contents are mounted. */
export const useIsWindowOnScreen = () => useContext(Surroundings).isOnScreen;

const Window = Platform.OS === "ios" ? ModalInTurn : NativeModal;

/** A window over the whole app. */
export const Modal: ComponentType<ModalProps> = ({ children, ...rest }) => (
  <Window {...rest}>
    {children}
    <AppCover />
  </Window>
);
