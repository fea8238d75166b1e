import { prodUrl } from "@quarvel/core/config";
import { network } from "@quarvel/core/network";
import { until } from "@quarvel/core/utils/pure";
import { useColors } from "@quarvel/ui/theme";
import { useEffect, useState } from "react";
import { SvgXml } from "react-native-svg";

const TIMEOUT_MS = 5000;

interface IconProps {
  uri: string;
  width: number;
  height: number;
}

/** An icon from the content system, in the colour of the text. Nothing while it loads, or if it doesn't. */
export function Icon({ uri, width, height }: IconProps) {
  const { HIGH_EMPHASIS } = useColors();
  const [loaded, setLoaded] = useState<{ uri: string; xml: string }>();

  useEffect(() => {
    let isWanted = true;
    void loadIcon(uri).then((xml) => isWanted && setLoaded({ uri, xml }));
    return () => {
      isWanted = false;
    };
  }, [uri]);

  if (loaded?.uri !== uri || !loaded.xml) return null;
  return <SvgXml xml={loaded.xml} width={width} height={height} fill={HIGH_EMPHASIS} />;
}

/** The drawing without the colour that it names first; "" when there is none. */
export async function loadIcon(uri: string): Promise<string> {
  const address = /^https?:\/\//i.test(uri) ? uri : prodUrl + uri;
  const [error, answer] = await until(
    network.sendRequest<string | undefined>(address, "", {
      customHeaders: { accept: "application/json, text/plain, */*" },
      timeout: TIMEOUT_MS,
      parseResponseAsText: true,
      retryCount: 0,
    }),
  );
  return error ? "" : (answer.payload?.replace(/ fill="#.{6}"/, "") ?? "");
}
