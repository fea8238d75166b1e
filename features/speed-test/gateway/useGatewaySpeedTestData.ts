import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useState } from "react";
import { GatewaySpeedTestModule, NO_GATEWAY_TEST } from "./GatewaySpeedTestModule";
import type { GatewayRunOptions, GatewayTest } from "./gatewayTest";

/** Starts one run when the component appears, and follows it. Without an account there is no gateway to reach. */
export function useGatewaySpeedTestData(options: GatewayRunOptions): GatewayTest {
  const navigation = useContext(NavigationContext);
  const [firstOptions] = useState({ ...options, isSeen: () => navigation?.isFocused() ?? true });
  const [test, setTest] = useState(NO_GATEWAY_TEST);

  useEffect(() => {
    void GatewaySpeedTestModule.run(firstOptions);
    const subscription = GatewaySpeedTestModule.changes$.subscribe(setTest);
    return () => {
      subscription.unsubscribe();
      GatewaySpeedTestModule.leave();
    };
  }, [firstOptions]);

  return firstOptions.ban ? test : { ...test, error: { isFinal: true } };
}
