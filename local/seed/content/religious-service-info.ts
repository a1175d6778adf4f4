/**
 * Supplies one fixed record: the text and phone number that introduce the services.
 */
export default {
  id: 1,
  title: 'Religious services',
  description:
    'Every trainee may attend a service of their faith each week, and nobody has to. The chapel team also offers a quiet hour and a talk in private, whatever you believe.',
  phoneNumber: '(555) 010-0142',
}
