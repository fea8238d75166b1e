import { useEffect, useEffectEvent, useId, useState } from "react";
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { fetchText, type SvgProps, SvgXml } from "react-native-svg";
import { wholeAddress } from "./wholeAddress";
import { withOwnIds } from "./withOwnIds";

type RemoteDrawingProps = Omit<SvgProps, "style" | "fill" | "onError"> & {
  uri: string;
  style?: StyleProp<ImageStyle>;
  fill?: string;
  onLoad?: () => void;
  onError: () => void;
};

/** A vector drawing from an address; its place is kept while it loads. */
export function RemoteDrawing({ uri, style, fill, onLoad, onError, ...rest }: RemoteDrawingProps) {
  const [xml, setXml] = useState<string>();
  const id = useId();

  const show = useEffectEvent((text: string | null) => {
    setXml(withOwnIds(text ?? "", id));
    onLoad?.();
  });
  const fail = useEffectEvent(() => onError());
  useEffect(() => {
    let isWanted = true;
    fetchText(wholeAddress(uri)).then(
      (text) => isWanted && show(text),
      () => isWanted && fail(),
    );
    return () => {
      isWanted = false;
    };
  }, [uri]);

  if (xml === undefined) return <View style={style as StyleProp<ViewStyle>} />;
  return (
    <SvgXml
      {...rest}
      {...givenProps(style, fill)}
      xml={xml}
      style={style as StyleProp<ViewStyle>}
      // Unreadable text fails while it is drawn, when no state may change.
      onError={() => queueMicrotask(onError)}
    />
  );
}

/** Only what is given: anything else would replace the drawing's own size and fill. */
function givenProps(style: StyleProp<ImageStyle>, fill: string | undefined): SvgProps {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  return Object.fromEntries(
    Object.entries({ width, height, fill }).filter(([, value]) => value !== undefined),
  );
}
