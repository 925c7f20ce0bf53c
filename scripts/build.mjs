// Builds the web application into dist/, with the service worker that lets it open without a network.
import { spawnSync } from "node:child_process";
import { generateSW } from "workbox-build";

const exported = spawnSync("npx", ["expo", "export", "--platform", "web", "--output-dir", "dist"], {
  stdio: "inherit",
  env: { ...process.env, EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1" },
});
if (exported.status !== 0) process.exit(exported.status ?? 1);

const { count, size, warnings } = await generateSW({
  swDest: "dist/sw.js",
  globDirectory: "dist",
  globPatterns: ["**/*.{html,js,css,json,webmanifest,ttf,otf,woff2,png,jpg,webp,svg,ico,mp3,m4a,wav}"],
  // Exported names carry a hash of their content, so they need no second one.
  dontCacheBustURLsMatching: /[.-][0-9a-f]{32}\./,
  maximumFileSizeToCacheInBytes: 20 * 1024 * 1024,
  navigateFallback: "/index.html",
  cleanupOutdatedCaches: true,
  skipWaiting: true,
  inlineWorkboxRuntime: true,
  sourcemap: false,
});
for (const warning of warnings) console.warn(warning);
console.log(`Works offline: ${count} files, ${(size / 1e6).toFixed(1)} MB`);
