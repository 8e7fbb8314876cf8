// The package's own entry point does not load in Node.js; its module file does, but has no types.
declare module 'maxrects-packer/dist/maxrects-packer.mjs' {
  export * from 'maxrects-packer';
}
