import { TryQuarvelDashboard } from "@quarvel/features/trial/dashboard";
import { loginModule } from "@quarvel/frame/login/module";
import { LoginState } from "@quarvel/frame/login/types";
import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { tryQuarvelDashboardOptionsBuilder } from "./dashboardHeader";

/** Also stands in a stack that draws no headers, and in the place of that stack's sign-in page. */
export default function DashboardScreen() {
  const navigation = useNavigation();
  const isLoggedIn = loginModule.useLoginState() === LoginState.LOGGED_IN;
  useLayoutEffect(() => {
    navigation.setOptions(tryQuarvelDashboardOptionsBuilder(isLoggedIn));
    return () => navigation.setOptions({ headerShown: false });
  }, [navigation, isLoggedIn]);
  return <TryQuarvelDashboard />;
}
