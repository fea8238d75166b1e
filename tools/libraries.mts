// Some libraries are written so that a bundler cannot take them apart. Here it is helped: a third less to load.
// Others do at the start what can wait.
import { fileURLToPath } from "node:url";
import type { Plugin } from "vite";

/** Builds that come in one piece, and beside them what can be taken apart. */
export const separableSources = [
  { find: /^color$/, replacement: fileURLToPath(new URL("color.ts", import.meta.url)) },
  { find: /^@native-html\/render$/, replacement: "@native-html/render/src" },
  { find: /^inline-style-prefixer\/lib/, replacement: "inline-style-prefixer/es" },
];

/** Gestures ask for all of Reanimated, to see whether it is there. It is, and this is what they use. */
const reanimatedForGestures: Plugin = {
  name: "reanimated-for-gestures",
  load: {
    filter: { id: /gesture-handler\/.*\/reanimatedWrapper\.js$/ },
    handler: () => `
import Animated, { setGestureState, useEvent, useSharedValue } from "react-native-reanimated";
export const Reanimated = { default: Animated, setGestureState, useEvent, useSharedValue };`,
  },
};

/** Modules that look for others with `require`, which may be missing elsewhere, get them by import. */
const optionalImports: Plugin = {
  name: "optional-imports",
  transform: {
    filter: {
      id: /node_modules\/(react-native-reanimated|@react-navigation\/[\w-]+)\/lib\/module\//,
      code: /\brequire\('/,
    },
    handler(code) {
      const names: string[] = [];
      const body = code.replace(/\brequire\('([^']+)'\)/g, (_call, name) => `required${names.push(name)}`);
      const imports = names.map((name, index) => `import * as required${index + 1} from "${name}";`);
      return { code: `${imports.join(" ")}${body}`, map: null };
    },
  },
};

/** Changes one passage of a library's file. A version that no longer has it stops the build. */
const mend = (name: string, id: RegExp, passages: Record<string, string>): Plugin => ({
  name,
  transform: {
    filter: { id },
    handler(code) {
      for (const [from, to] of Object.entries(passages)) {
        if (!code.includes(from)) this.error(`This is no longer there: ${from}`);
        code = code.replace(from, to);
      }
      return { code, map: null };
    },
  },
});

/** An error made while a file loads has the browser read the whole file again, for a stack that nobody sees. */
const markWithoutStack = mend("mark-without-stack", /toolkit\/dist\/query\/rtk-query\.modern\.mjs$/, {
  'new Error("Promise never resolved before cacheEntryRemoved.")':
    '{ message: "Promise never resolved before cacheEntryRemoved." }',
});

/** A style becomes CSS when it is first drawn, not when its file loads: most are never drawn. */
const stylesOnUse = mend("styles-on-use", /react-native-web\/dist\/exports\/StyleSheet\/index\.js$/, {
  "compiledStyles = compileAndInsertAtomic(styleObj);": "compiledStyles = compileAndInsertAtomic;",
  "var compiledStyle = staticStyleMap.get(style);": `var compiledStyle = staticStyleMap.get(style);
      if (compiledStyle === compileAndInsertAtomic)
        staticStyleMap.set(style, (compiledStyle = compileAndInsertAtomic(style)));`,
});

/** As on phones, a list that scrolls draws only its new rows. The handler of the focus is new each time, yet the same. */
const rowsOnce = mend("rows-once", /react-native-web\/dist\/.*\/VirtualizedListCellRenderer\.js$/, {
  "componentWillUnmount() {": `shouldComponentUpdate(props, state) {
    const differ = (one, other) =>
      Object.keys({ ...one, ...other }).some((key) => key !== "onCellFocusCapture" && one[key] !== other[key]);
    return differ(props, this.props) || differ(state.separatorProps, this.state.separatorProps);
  }
  componentWillUnmount() {`,
});

export const mended = [reanimatedForGestures, optionalImports, markWithoutStack, stylesOnUse, rowsOnce];
