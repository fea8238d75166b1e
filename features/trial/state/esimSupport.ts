import { Live } from "@quarvel/core/config";
import { isEsimSupported } from "@quarvel/platform/esim";
import { useEffect } from "react";

const isSupported = new Live<boolean | undefined>(undefined);

/** Whether this phone can install an eSIM; nothing until it has answered. */
export function useEsimSupport(): boolean | undefined {
  useEffect(() => {
    isEsimSupported().then(
      (answer) => {
        isSupported.value = answer;
      },
      () => {
        isSupported.value = false;
      },
    );
  }, []);
  return isSupported.useValue();
}
