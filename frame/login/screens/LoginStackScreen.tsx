import type { ReactNode } from "react";

export interface LoginStackScreenProps {
  /** Given the stack navigator, answers the screens that follow the sign-in screen. */
  // biome-ignore lint/suspicious/noExplicitAny: the navigator's own type depends on its screens.
  getStackScreens?: (stack: any) => ReactNode;
}

export declare function LoginStackScreen(props: LoginStackScreenProps): React.JSX.Element;
