// Navigation reckons with a few colors, by a library that knows every notation there is. Pages have that of their styles.
import { processColor } from "react-native";

const written = (value: number) => Number(value.toFixed(3));

class Color {
  constructor(
    private readonly channels: readonly number[],
    private readonly opacity: number,
  ) {}

  alpha(): number;
  alpha(opacity: number): Color;
  alpha(opacity?: number): number | Color {
    return opacity === undefined ? this.opacity : new Color(this.channels, opacity);
  }

  fade = (share: number) => this.alpha(this.opacity * (1 - share));

  isDark(): boolean {
    const [red = 0, green = 0, blue = 0] = this.channels;
    return (red * 2126 + green * 7152 + blue * 722) / 10_000 < 128;
  }

  isLight = () => !this.isDark();

  mix = (other: Color, share = 0.5) =>
    new Color(
      this.channels.map((channel, index) => channel * (1 - share) + (other.channels[index] ?? 0) * share),
      this.opacity * (1 - share) + other.opacity * share,
    );

  darken = (share: number) =>
    new Color(
      this.channels.map((channel) => channel * (1 - share)),
      this.opacity,
    );

  rgb = () => this;

  hex = () =>
    `#${this.channels.map((channel) => Math.round(channel).toString(16).padStart(2, "0")).join("")}`.toUpperCase();

  toString(): string {
    const channels = this.channels.map(Math.round).join(", ");
    return this.opacity === 1 ? `rgb(${channels})` : `rgba(${channels}, ${written(this.opacity)})`;
  }

  string = () => this.toString();
}

/** Of a style's color; one that can't be read counts as black, as it would be drawn. */
export default function colorOf(style: string | Color): Color {
  if (style instanceof Color) return style;
  const number = Number(processColor(style) ?? 0xff000000);
  const byteAt = (shift: number) => (number >>> shift) & 0xff;
  return new Color([byteAt(16), byteAt(8), byteAt(0)], byteAt(24) / 255);
}
