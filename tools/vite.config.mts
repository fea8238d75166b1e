// The app in the browser. Phones get theirs from Metro.
import react from "@vitejs/plugin-react";
import { defineConfig, type Plugin } from "vite";
import { librariesOptions, pictures, resolve, worklets } from "./browser.mts";
import { mended, separableSources } from "./libraries.mts";
import { compileHint, firstFiles, loading, modulePreload } from "./loading.mts";

/**
 * Most of our files only declare things. Marked so, a file that nobody takes anything from is left out, and using a
 * button does not load what else lies in its room. A line that does something starts with none of these words, or
 * registers something on the way.
 */
const DOES_SOMETHING =
  /^(?!import|export|const|let|(async )?function|(abstract )?class|type|interface|declare|\/[/*]| \*|[\s>}\])`"]|$)|^(export )?const \w+ = register[A-Z]|^import "/m;

/** These are there to register what they hold, however they write it. */
const REGISTERS_ITSELF = /\/(state|texts|titles)\.ts$/;

const effects: Plugin = {
  name: "effects",
  enforce: "pre",
  transform: {
    filter: { id: { include: /\.tsx?$/, exclude: /node_modules/ } },
    handler: (code, id) => ({
      code,
      map: null,
      moduleSideEffects: REGISTERS_ITSELF.test(id) || DOES_SOMETHING.test(code),
    }),
  },
};

/** A change that reaches these starts the app anew; anything else is exchanged while it runs. */
const STARTS_ONCE = /\/node_modules\/|\/app\/(root|layout)\//;

export default defineConfig(({ command }) => ({
  cacheDir: "../.cache/vite-browser",
  publicDir: false,
  resolve: { ...resolve, alias: [...resolve.alias, ...separableSources] },
  plugins: [effects, ...mended, worklets, pictures, react({ refreshExclude: STARTS_ONCE }), ...loading],
  define: {
    __DEV__: String(command === "serve"),
    "process.env.EXPO_OS": '"web"',
    // The page's own address tells it.
    "process.env.EXPO_PUBLIC_SITE_URL": "undefined",
    global: "globalThis",
  },
  optimizeDeps: { rolldownOptions: librariesOptions },
  build: {
    emptyOutDir: true,
    modulePreload,
    chunkSizeWarningLimit: Infinity,
    assetsInlineLimit: 0,
    reportCompressedSize: false,
    rolldownOptions: {
      output: { codeSplitting: { groups: firstFiles }, postBanner: compileHint },
      // Libraries mark components for servers that draw; nobody draws this app on a server.
      onLog: (level, log, report) => log.code !== "MODULE_LEVEL_DIRECTIVE" && report(level, log),
    },
  },
}));
