// Nothing here is built yet.
export {}
