import { onAppState } from "@quarvel/platform/app-state";
import { type Connection, connection, onConnection } from "@quarvel/platform/connection";
import { useEffect, useState } from "react";

export function useConnection(): Connection | undefined {
  const [current, setCurrent] = useState<Connection>();
  useEffect(() => {
    const look = () => void connection().then(setCurrent);
    look();
    // The customer may come from the question for their location, without which phones name no Wi-Fi.
    const stops = [onConnection(setCurrent), onAppState((state) => state === "active" && look())];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  return current;
}
