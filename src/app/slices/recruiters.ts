export { connect } from '#/recruiters/connections/slice'
