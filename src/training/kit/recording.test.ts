import { sound } from '#/platform/sound'
import { createRecording } from '#/training/kit/recording'

jest.mock('#/platform/sound', () => ({ sound: { load: jest.fn() } }))
const load = jest.mocked(sound.load)

function start() {
  let end = () => undefined as unknown
  const loaded = {
    play: jest.fn(async () => undefined),
    stop: jest.fn(async () => undefined),
    unload: jest.fn(),
    watchEnd(listener: () => void) {
      end = listener
      return () => undefined
    },
  }
  load.mockReset().mockResolvedValue(loaded)
  const states: boolean[] = []
  const recording = createRecording('song', (isPlaying) => states.push(isPlaying))
  return { ...recording, loaded, states, finish: () => end() }
}

test('a recording loads once, rewinds at its end and plays again', async () => {
  const { toggle, loaded, states, finish } = start()
  await toggle()
  finish()
  await toggle()
  await toggle()
  expect(load).toHaveBeenCalledTimes(1)
  expect(loaded.play).toHaveBeenCalledTimes(2)
  expect(loaded.stop).toHaveBeenCalledTimes(2)
  expect(states).toEqual([true, false, true, false])
})

test('a recording that fails to load is loaded again with the next press', async () => {
  const { toggle, loaded, states } = start()
  load.mockRejectedValueOnce(new Error('no file'))
  await toggle()
  expect(states).toEqual([])
  loaded.play.mockRejectedValueOnce(new Error('no speaker'))
  await toggle()
  expect(loaded.unload).toHaveBeenCalled()
  await toggle()
  expect(states).toEqual([true])
})

test('a page that closes while its recording loads releases it', async () => {
  const { toggle, release, loaded, states } = start()
  const pressed = toggle()
  void toggle()
  release()
  await pressed
  expect(load).toHaveBeenCalledTimes(1)
  expect(loaded.play).not.toHaveBeenCalled()
  expect(loaded.unload).toHaveBeenCalledTimes(1)
  expect(states).toEqual([])
})
