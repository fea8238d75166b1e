import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { Button } from "@quarvel/ui/design-system/button";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { Notice } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";
import { View } from "react-native";
import { text } from "./texts";

interface ForCustomersProps {
  /** Tells a guest what there is to see. */
  title: string;
  description?: string;
  /** In the place of the way to sign in. */
  wayOn?: ReactNode;
  children: ReactNode;
}

/** A tab's page of a customer's own things. Guests get there, too: a network trial opens all tabs to them. */
export function ForCustomers({ title, description, wayOn = <SignIn />, children }: ForCustomersProps) {
  const backgroundColor = useColors("uiRibbonBackgroundGray");
  const isSignedIn = loginModule.useLoginState() === LoginState.LOGGED_IN;
  return (
    <View style={{ flex: 1, backgroundColor }}>
      {isSignedIn ? (
        children
      ) : (
        <Notice isCentred pictogram="Devices" title={title} description={description}>
          {wayOn}
        </Notice>
      )}
    </View>
  );
}

const SignIn = () => (
  <Button label={text("forCustomers.signIn")} onPress={() => void loginModule.startLoginSequence()} />
);
