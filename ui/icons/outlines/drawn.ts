// Pictures that the openly licensed set lacks, drawn to its measures.
import type { Glyph } from "@quarvel/ui/icons/picture";

export const drawn = {
  /** A bell that leaves room for a dot at its upper right. */
  bellIndicator: {
    line: "M200 112C201 142 208 168 214.9 180A8 8 0 0 1 208 192H48A8 8 0 0 1 41.1 180C47.7 168 56 140 56 104A72 72 0 0 1 146 34.3M96 192A32 32 0 0 0 160 192",
  },
  /** Wider open than the set's. */
  caretRightThin: { line: "M96 48L176 128L96 208" },
  /** Carries the gateway's Wi-Fi further. */
  extender: {
    line: "M92 96H164A20 20 0 0 1 184 116V204A20 20 0 0 1 164 224H92A20 20 0 0 1 72 204V116A20 20 0 0 1 92 96ZM88 62A56 56 0 0 1 168 62M60 36A96 96 0 0 1 196 36",
    fill: "M138 192A10 10 0 1 1 118 192A10 10 0 1 1 138 192Z",
  },
  /** Four strands of glass with lit tips, rising out of a sleeve. */
  fiber: {
    line: "M96 232V168H160V232M112 168C112 120 64 120 52 76M122 168C122 120 104 100 100 52M134 168C134 120 152 100 156 52M144 168C144 120 192 120 204 76",
    fill: "M60 56A12 12 0 1 1 36 56A12 12 0 1 1 60 56ZM112 32A12 12 0 1 1 88 32A12 12 0 1 1 112 32ZM168 32A12 12 0 1 1 144 32A12 12 0 1 1 168 32ZM220 56A12 12 0 1 1 196 56A12 12 0 1 1 220 56Z",
  },
  /** The home's gateway, with two antennas. */
  gateway: {
    line: "M40 136H216A12 12 0 0 1 228 148V196A12 12 0 0 1 216 208H40A12 12 0 0 1 28 196V148A12 12 0 0 1 40 136ZM64 136V56M192 136V56M132 172H192",
    fill: "M88 172A12 12 0 1 1 64 172A12 12 0 1 1 88 172Z",
  },
  /** A gateway that stands upright, with its three status lights. */
  gatewayUpright: {
    line: "M84 24H172A12 12 0 0 1 184 36V220A12 12 0 0 1 172 232H84A12 12 0 0 1 72 220V36A12 12 0 0 1 84 24Z",
    fill: "M140 64A12 12 0 1 1 116 64A12 12 0 1 1 140 64ZM140 104A12 12 0 1 1 116 104A12 12 0 1 1 140 104ZM140 144A12 12 0 1 1 116 144A12 12 0 1 1 140 144Z",
  },
  laptopPhone: {
    line: "M48 176V72A12 12 0 0 1 60 60H188A12 12 0 0 1 200 72V80M140 176H24V184A16 16 0 0 0 40 200H140M176 108H224A8 8 0 0 1 232 116V200A8 8 0 0 1 224 208H176A8 8 0 0 1 168 200V116A8 8 0 0 1 176 108Z",
  },
  /** A phone that shows its reception, in front of two tilted ones. */
  phonePlans: {
    line: "M96 48H160A12 12 0 0 1 172 60V212A12 12 0 0 1 160 224H96A12 12 0 0 1 84 212V60A12 12 0 0 1 96 48ZM108 184V172M128 184V152M148 184V132M56 76L36 82A12 12 0 0 0 28 97L56 192M200 76L220 82A12 12 0 0 1 228 97L200 192",
  },
} satisfies Record<string, Glyph>;
