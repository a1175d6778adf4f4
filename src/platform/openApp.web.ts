// The same as on phones, without the rest of 'expo': a browser would have to read it all first.
export { default as openApp } from 'expo/build/launch/registerRootComponent.web'
