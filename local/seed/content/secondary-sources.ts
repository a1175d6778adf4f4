/** The kinds of event at which recruiters meet people. */
const labels: Record<string, string> = {
  CF: 'Career Fair',
  CO: 'College Visit',
  CE: 'Community Event',
  HS: 'High School Visit',
  OV: 'Office Visit',
  PH: 'Phone Call',
  SM: 'Social Media',
  SP: 'Sports Event',
  WI: 'Walk-In / Other',
}

export default Object.entries(labels).map(([value, label], index) => ({
  id: index + 1,
  label,
  value,
}))
