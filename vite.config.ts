import { readFileSync } from 'node:fs';
import { defineConfig, type Plugin } from 'vite';
import { VitePWA } from 'vite-plugin-pwa';

const MEGABYTE = 2 ** 20;

/** The licences travel with the built game. */
const notice: Plugin = {
  name: 'notice',
  apply: 'build',
  generateBundle() {
    this.emitFile({ type: 'asset', fileName: 'NOTICE.md', source: readFileSync('NOTICE.md', 'utf8') });
  },
};

export default defineConfig({
  // Relative addresses: the built game runs in any folder of any host.
  base: './',
  envPrefix: ['VITE_', 'SUPPORT_URL'],
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 900,
    rollupOptions: { input: ['index.html', 'walkthrough.html'] },
  },
  // All found at the first start: a page that is already open never has to load anew.
  optimizeDeps: { entries: ['*.html'], include: ['pixi.js'] },
  plugins: [
    notice,
    VitePWA({
      // A new version waits until the game is closed, so that a running one keeps its own pictures.
      registerType: 'prompt',
      // The page asks for it once the title is on screen, so that nothing delays the start.
      injectRegister: false,
      workbox: {
        // Already the first visit reads from the copy, once it is whole.
        clientsClaim: true,
        globPatterns: ['**/*.{html,js,css,woff2,json,webp,png,svg,mp3,MP3,wav}'],
        maximumFileSizeToCacheInBytes: 8 * MEGABYTE,
      },
      manifest: {
        name: 'Tolvan: the secrets of ZIDAVEZ',
        short_name: 'Tolvan',
        description: 'A vending-machine technician stumbles into the secrets of a plant-research company.',
        categories: ['games'],
        display: 'fullscreen',
        orientation: 'landscape',
        background_color: '#000000',
        theme_color: '#12313a',
        icons: [192, 512].map((size) => ({
          src: `icons/icon-${size}.png`,
          sizes: `${size}x${size}`,
          type: 'image/png',
          purpose: 'any maskable',
        })),
      },
    }),
  ],
});
