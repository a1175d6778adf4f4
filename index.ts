/*
 * Passes the root component to the platform's opener; nothing else happens here.
 */
import { App } from '#/app/App'
import { openApp } from '#/platform/openApp'

openApp(App)
