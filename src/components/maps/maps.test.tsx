import { NavigationContainer, StackActions } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { getDirections } from '#/components/maps/getDirections'
import { Map } from '#/components/maps/Map'
import { MapView } from '#/components/maps/MapView'
import { boundsToRegion, MapService } from '#/components/maps/mapService'
import { type MapMarker, PinTypes } from '#/components/maps/records'
import { handleOpenLinkInBrowser } from '#/core/links/links'
import { NavigationService } from '#/core/navigation/NavigationService'
import { MODAL_ROUTES, NAV_ROUTES } from '#/core/navigation/routes'
import { createBareStack } from '#/testing/createBareStack'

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

test('Android draws a map anew on return to its page, where the user had moved it', async () => {
  jest.useFakeTimers()
  const { restore } = jest.replaceProperty(Platform, 'OS', 'android')
  const { navigationRef } = NavigationService
  const open = (name: string) => act(() => navigationRef.navigate(name))
  const region = { ...columbus, latitudeDelta: 1, longitudeDelta: 1 }
  const moved = { center: cleveland, heading: 0, pitch: 0, zoom: 9 }
  const map = () => screen.queryByTestId('map')
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

  const Stack = createBareStack()
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name={NAV_ROUTES.EVENT_PAGE}>
          {() => <MapView testID="map" region={region} markers={[]} />}
        </Stack.Screen>
        <Stack.Screen name={NAV_ROUTES.MENU_PAGE}>{() => null}</Stack.Screen>
        <Stack.Screen name={MODAL_ROUTES.GALLERY_MODAL}>{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
  expect(map()?.props.initialRegion).toBe(region)
  await fireEvent(screen.getByTestId('map'), 'move', moved)

  await open(MODAL_ROUTES.GALLERY_MODAL)
  await wait(2000)
  expect(map()).not.toBeNull()

  await open(NAV_ROUTES.MENU_PAGE)
  await wait(400)
  expect(map()).not.toBeNull()
  await wait(200)
  expect(map()).toBeNull()

  await open(MODAL_ROUTES.GALLERY_MODAL)
  expect(map()).toBeNull()
  await act(() => navigationRef.dispatch(StackActions.popToTop()))
  expect(map()?.props.initialCamera).toBe(moved)
  expect(map()?.props.initialRegion).toBeUndefined()

  // On a page that is mounted beneath another.
  const routes = [{ name: NAV_ROUTES.EVENT_PAGE }, { name: NAV_ROUTES.MENU_PAGE }]
  await act(() => navigationRef.resetRoot({ index: 1, routes }))
  expect(map()).toBeNull()
  restore()
  jest.useRealTimers()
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
