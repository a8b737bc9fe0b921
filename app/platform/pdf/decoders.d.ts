declare module 'pdfjs-dist/wasm/*.wasm' {
  const asset: number;
  export default asset;
}
