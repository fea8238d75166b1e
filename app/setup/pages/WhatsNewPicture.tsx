import { Gradient, useColors } from "@quarvel/ui/design-system/tokens";
import Svg, { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from "react-native-svg";

const [DEEP, , BRIGHT] = Gradient.ribbonGradient.colors;

/** The home page in miniature. Without words it serves every language. */
export function WhatsNewPicture() {
  const colors = useColors();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 250 250" aria-hidden>
      <Defs>
        <LinearGradient id="whatsNewHeader" x1="0" y1="0" x2="1" y2="1">
          <Stop stopColor={DEEP} />
          <Stop offset="1" stopColor={BRIGHT} />
        </LinearGradient>
      </Defs>
      <Circle cx={125} cy={125} r={120} fill={colors.uiRibbonBackgroundBlue} />
      <Rect x={70} y={18} width={110} height={214} rx={20} fill={colors.graysBlack} />
      <Rect x={76} y={24} width={98} height={202} rx={15} fill={colors.uiRibbonBackgroundGray} />
      <Path
        d="M76 39c0-8 7-15 15-15h68c8 0 15 7 15 15v45c0-9-7-14-16-14H92c-9 0-16-6-16-15z"
        fill="url(#whatsNewHeader)"
      />
      {[82, 128, 174].map((y) => (
        <G key={y}>
          <Rect x={84} y={y} width={82} height={38} rx={8} fill={colors.uiContainersNested} />
          <Rect x={92} y={y + 10} width={18} height={18} rx={5} fill={colors.iconContainedBackplate} />
          <Rect x={116} y={y + 11} width={42} height={6} rx={3} fill={colors.grays400} />
          <Rect x={116} y={y + 21} width={28} height={6} rx={3} fill={colors.grays300} />
        </G>
      ))}
    </Svg>
  );
}
