// In the browser the build puts every module that is behind an `import()` into one script with this one, so importing
// it fetches all screens: see scripts/build/withOneLateScript.js. Never import it statically.
export { GlobalOverlayHost } from '#/shell/overlays/GlobalOverlayHost';
