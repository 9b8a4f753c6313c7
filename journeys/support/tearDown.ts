export default () => globalThis.journeysBrowser.close();
