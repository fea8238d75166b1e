import { SlimCard } from "@quarvel/frame/pages/card-factory/slim-card";
import type { StyleProp, TextStyle } from "react-native";

interface SlimErrorCardProps {
  refetch?: () => void;
  title?: string;
  subtitle?: string;
  /** Shown instead while there is something to press. */
  subtitleOnRefresh?: string;
  buttonTxt?: string;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
}

/** Stands in for a card that could not be loaded. */
export function SlimErrorCard(props: SlimErrorCardProps) {
  const { refetch, title, subtitle, subtitleOnRefresh, titleStyle, subtitleStyle } = props;
  const btnText = refetch && props.buttonTxt;
  return (
    <SlimCard
      name=""
      destLink=""
      title={title}
      subtitle={(btnText && subtitleOnRefresh) || subtitle}
      titleStyle={titleStyle}
      subtitleStyle={subtitleStyle}
      btnText={btnText}
      onPress={refetch}
    />
  );
}
