// The app in the browser. Phones get theirs from Metro.
import react from "@vitejs/plugin-react";
import { defineConfig, type Plugin } from "vite";
import { librariesOptions, pictures, resolve, worklets } from "./browser.mts";

/** What nearly every visit draws first. */
const DRAWN_FIRST = /\/app\/layout\/index\.ts$|\/features\/welcome\/|^geist-latin-\d+-normal/;

/** The page names what is drawn first, so that it need not wait for the scripts that ask for it. */
const preloads: Plugin = {
  name: "preloads",
  transformIndexHtml: {
    order: "post",
    handler(_html, { bundle = {}, chunk }) {
      const files = new Set<string>();
      const add = (name: string) => {
        const file = bundle[name];
        if (file?.type !== "chunk" || files.has(name)) return;
        files.add(name);
        file.imports.forEach(add);
      };
      for (const file of Object.values(bundle)) {
        const source = file.type === "chunk" ? file.facadeModuleId : file.names[0];
        if (!source || !DRAWN_FIRST.test(source)) continue;
        if (file.type === "chunk") add(file.fileName);
        else files.add(file.fileName);
      }
      if (chunk) for (const name of [chunk.fileName, ...chunk.imports]) files.delete(name);
      return [...files].map((name) => ({
        tag: "link",
        attrs: name.endsWith(".js")
          ? { rel: "modulepreload", crossorigin: true, href: `/${name}` }
          : { rel: "preload", as: "font", type: "font/woff2", crossorigin: true, href: `/${name}` },
        injectTo: "head" as const,
      }));
    },
  },
};

/**
 * Most of our files only declare things. Marked so, a file that nobody takes anything from is left out, and using a
 * button does not load what else lies in its room. A line that does something starts with neither of these words.
 */
const DOES_SOMETHING =
  /^(?!import|export|const|let|(async )?function|(abstract )?class|type|interface|declare|\/[/*]| \*|[\s>}\])`"]|$)/m;

const effects: Plugin = {
  name: "effects",
  enforce: "pre",
  transform: {
    filter: { id: { include: /\.tsx?$/, exclude: /node_modules/ } },
    handler: (code) => ({ code, map: null, moduleSideEffects: DOES_SOMETHING.test(code) }),
  },
};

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

export default defineConfig(({ command }) => ({
  cacheDir: "../.cache/vite-browser",
  publicDir: false,
  resolve: {
    ...resolve,
    // Its sources can be shaken; its build is one piece, which also asks for all of React Native.
    alias: [...resolve.alias, { find: /^@native-html\/render$/, replacement: "@native-html/render/src" }],
  },
  plugins: [effects, reanimatedForGestures, worklets, pictures, react(), preloads],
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
    modulePreload: { polyfill: false },
    chunkSizeWarningLimit: Infinity,
    assetsInlineLimit: 0,
    reportCompressedSize: false,
    rolldownOptions: {
      // Libraries mark components for servers that draw; nobody draws this app on a server.
      onLog: (level, log, report) => log.code !== "MODULE_LEVEL_DIRECTIVE" && report(level, log),
    },
  },
}));
