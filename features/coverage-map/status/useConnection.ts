import { type Connection, connection, onConnection } from "@quarvel/platform/connection";
import { useEffect, useState } from "react";

export function useConnection(): Connection | undefined {
  const [current, setCurrent] = useState<Connection>();
  useEffect(() => {
    void connection().then(setCurrent);
    return onConnection(setCurrent);
  }, []);
  return current;
}
