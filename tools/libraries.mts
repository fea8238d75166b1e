// Some libraries are written so that a bundler cannot take them apart. Here it is helped: a third less to load.
import type { Plugin } from "vite";

/** Builds that come in one piece, and beside them what can be taken apart. */
export const separableSources = [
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

export const separated = [reanimatedForGestures, optionalImports];
