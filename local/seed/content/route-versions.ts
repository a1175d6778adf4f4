/** Screens that need a newer app than the rest, by their route name. */
export default [{ id: 1, name: 'careersByCategoryPage', minimumVersion: '1.0.0' }]
