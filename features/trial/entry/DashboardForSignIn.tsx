import { TryQuarvelDashboard } from "@quarvel/features/trial/dashboard";
import { NavigationContext } from "@react-navigation/native";
import { useContext, useLayoutEffect } from "react";
import { tryQuarvelDashboardOptionsBuilder } from "./dashboardHeader";

/** The dashboard in the place of the sign-in page, whose stack draws no header. */
export default function DashboardForSignIn() {
  const navigation = useContext(NavigationContext);
  useLayoutEffect(() => {
    navigation?.setOptions({ ...tryQuarvelDashboardOptionsBuilder(), headerTransparent: false });
    return () => navigation?.setOptions({ headerShown: false });
  }, [navigation]);
  return <TryQuarvelDashboard />;
}
