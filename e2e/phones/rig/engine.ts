// What Node has and the phones' engine lacks. Whoever uses it fails here as on a phone.

const typedArray = Object.getPrototypeOf(Int8Array);

/** Of both engines' names; `Symbol.dispose` and the flag `v` of regular expressions cannot be taken away. */
const MISSING: [object, string[]][] = [
  [Array, ["fromAsync"]],
  [Array.prototype, ["toSorted"]],
  [Object, ["groupBy"]],
  [Map, ["groupBy"]],
  [
    Iterator.prototype,
    ["map", "filter", "take", "drop", "flatMap", "reduce", "toArray", "forEach", "some", "every", "find"],
  ],
  [typedArray.prototype, ["toSorted", "toReversed", "with"]],
  [ArrayBuffer.prototype, ["resize", "transfer", "transferToFixedLength"]],
  [DataView.prototype, ["getFloat16", "setFloat16"]],
  [RegExp, ["escape"]],
  [JSON, ["rawJSON", "isRawJSON"]],
  [Math, ["f16round"]],
  [
    Intl,
    [
      "DisplayNames",
      "DurationFormat",
      "ListFormat",
      "Locale",
      "PluralRules",
      "RelativeTimeFormat",
      "Segmenter",
      "supportedValuesOf",
    ],
  ],
  [Intl.DateTimeFormat.prototype, ["formatRange", "formatRangeToParts"]],
  // The last one ends the app on iPhones.
  [Intl.NumberFormat.prototype, ["formatRange", "formatRangeToParts", "formatToParts"]],
  [globalThis, ["crypto", "localStorage", "sessionStorage", "BroadcastChannel"]],
  [globalThis, ["Iterator", "Float16Array", "FinalizationRegistry", "SharedArrayBuffer", "Atomics"]],
  [globalThis, ["WebAssembly", "DisposableStack", "AsyncDisposableStack", "SuppressedError"]],
];
for (const [owner, names] of MISSING) for (const name of names) Reflect.deleteProperty(owner, name);

// Browsers and Node guess what a text like "03/10/2027" means. Phones read these two forms alone.
const READABLE_DATE = /^([+-]\d\d)?\d{4}(-\d\d){0,2}(T\d\d:\d\d|$)|^(Sun|Mon|Tue|Wed|Thu|Fri|Sat)/;
const readable = (date: unknown) =>
  typeof date === "string" && !READABLE_DATE.test(date) ? Number.NaN : date;
globalThis.Date = new Proxy(Date, {
  construct: (target, given, caller) =>
    Reflect.construct(target, given.length === 1 ? given.map(readable) : given, caller),
  get: (target, name) =>
    name === "parse" ? (text: string) => new Date(text).getTime() : Reflect.get(target, name),
});
