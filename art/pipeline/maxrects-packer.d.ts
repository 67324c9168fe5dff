/** The package names a file as its main one that Node can't import; this one it can. */
declare module 'maxrects-packer/dist/maxrects-packer.mjs' {
  export { MaxRectsBin } from 'maxrects-packer/dist/index.js';
}
