/**
 * Holds the one chat notice, stored with a version number beside its text.
 */
export default [
  {
    id: 1,
    version: 1,
    text: 'Recruiters and members can read what you write here, and the service keeps it. Share no medical records, no passwords and nothing about others that they would not tell themselves.',
  },
]
