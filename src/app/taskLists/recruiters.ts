export { connectionSagas as connections } from '#/recruiters/connections/tasks'
