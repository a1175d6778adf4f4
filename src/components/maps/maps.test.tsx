import { fireEvent, render, screen } from '@testing-library/react-native'
import { getDirections } from '#/components/maps/getDirections'
import { Map } from '#/components/maps/Map'
import { boundsToRegion, MapService } from '#/components/maps/mapService'
import { type MapMarker, PinTypes } from '#/components/maps/records'
import { handleOpenLinkInBrowser } from '#/core/links/links'

jest.mock('#/core/links/links', () => ({ handleOpenLinkInBrowser: jest.fn() }))

const columbus = { latitude: 40, longitude: -83 }
const cleveland = { latitude: 41.5, longitude: -81 }
const texas = { latitude: 29.4, longitude: -98.5 }
const guam = { latitude: 13.5, longitude: 144.8 }
const swapped = ({ latitude, longitude }: typeof guam) => ({
  latitude: longitude,
  longitude: latitude,
})

test('distances and spans are measured in miles', () => {
  expect(MapService.calculateDeltas({ ...columbus, latitude: 45, distance: 50 })).toEqual({
    latitude: expect.closeTo(0.7234, 4),
    longitude: expect.closeTo(1.0231, 4),
  })
  expect(MapService.calculateDeltas({ longitude: 1, distance: 50 })).toBeNull()
  expect(MapService.calculateDistance(columbus, columbus)).toBe(0)
  expect(MapService.calculateDistance(columbus, cleveland)).toBeCloseTo(147, 0)
  expect(MapService.getBounds([])).toBe(false)
})

test.each([
  ['places that lie apart', [columbus, cleveland], [40.9, -82, 2.25, 3]],
  ['one place, with 50 miles around it', [columbus], [40.0723, -83, 1.0851, 1.4165]],
  [
    'places on one parallel, also with 50 miles',
    [columbus, { latitude: 40, longitude: -73 }],
    [40.0723, -78, 1.0851, 1.4165],
  ],
  // Larger and negative spans end the app on an iPhone.
  ['places half the earth apart', [texas, guam], [23.04, 23.15, 23.85, 359]],
  ['a swapped latitude and longitude', [columbus, swapped(columbus)], [-9.2, -21.5, 179, 184.5]],
  ['a swapped place alone, beyond the pole', [swapped(guam)], [90, 13.5, 1.0851, 359]],
])('the region fits %s', (_, places, [latitude, longitude, latitudeDelta, longitudeDelta]) => {
  const bounds = MapService.getBounds(places)
  expect(bounds && boundsToRegion(bounds, 1.5)).toEqual({
    latitude: expect.closeTo(Number(latitude), 3),
    longitude: expect.closeTo(Number(longitude), 3),
    latitudeDelta: expect.closeTo(Number(latitudeDelta), 3),
    longitudeDelta: expect.closeTo(Number(longitudeDelta), 3),
  })
})

test('a map waits for its markers, and gives back the one that is pressed', async () => {
  const marker: MapMarker = {
    key: 1,
    coordinate: columbus,
    title: 'Air Show',
    type: PinTypes.DEFAULT,
    pinLabel: 'A',
  }
  const markerPressed = jest.fn()
  await render(<Map markers={[]} markerPressed={markerPressed} />)
  expect(screen.getByLabelText('Map Loading Indicator')).toBeOnTheScreen()
  await screen.rerender(<Map markers={[marker]} markerPressed={markerPressed} />)
  await fireEvent(await screen.findByRole('button', { name: 'Air Show' }), 'touchEnd')
  expect(markerPressed).toHaveBeenCalledWith(marker)
  expect(screen.getByText('A')).toBeOnTheScreen()
  expect(screen.queryByLabelText('Map Loading Indicator')).toBeNull()
})

test.each([
  [{ address1: '1 Main St' }, '1 Main St Columbus OH'],
  [
    { address1: '1 Main St', address2: 'Suite 2', zipCode: '43215', latitude: 40, longitude: -83 },
    '1 Main St, Suite 2 Columbus, OH 43215',
  ],
  [{ latitude: 40.5, longitude: -83.25 }, '40.5,-83.25'],
])('directions to %j lead there', (place, destination) => {
  getDirections({ city: 'Columbus', state: 'OH', ...place })
  const [url] = jest.mocked(handleOpenLinkInBrowser).mock.lastCall ?? []
  expect(new URL(String(url)).searchParams.get('daddr')).toBe(destination)
})
