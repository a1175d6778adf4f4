export { registerRootComponent as openApp } from 'expo'
