/**
 * Holds one record: the minimum version, with a fixed creation time.
 */
export default [{ id: 1, minimumVersion: '1.0.0', createdAt: '2025-01-06T09:00:00.000Z' }]
