import { DatabaseSync, type StatementSync } from 'node:sqlite'

type Answers = Record<string, unknown>

/** What the app has left on the phone the last time. */
export interface Kept {
  records: Record<string, string>
  secrets: Record<string, string>
}

const doNothing = () => undefined

/** Gives what is known by a name, and for any other a function that does nothing. */
const dull = (known: Answers = {}) =>
  new Proxy(known, {
    get: (_, name) =>
      typeof name === 'symbol' || name === 'then' || name in known
        ? Reflect.get(known, name)
        : doNothing,
  })

/** Makes what is asked for by its name, once. */
const byName = (make: (name: string) => unknown) => {
  const made: Answers = {}
  return new Proxy(made, {
    get(_, name) {
      if (typeof name === 'symbol') return undefined
      if (!(name in made)) made[name] = make(name)
      return made[name]
    },
  })
}

interface Part {
  props: { role?: string; accessibilityRole?: string; accessibilityLabel?: string }
  children: Part[]
}

/** The names of all that can be pressed. */
const buttonsOf = (parts: readonly Part[]): string[] =>
  parts.flatMap(({ props, children }) => {
    const isButton = /^(button|tab)$/.test(props.role ?? props.accessibilityRole ?? '')
    return [...(isButton ? [props.accessibilityLabel ?? ''] : []), ...buttonsOf(children)]
  })

const drawing = (onDraw: (buttons: string[]) => void) =>
  dull({
    createNode: (
      _tag: number,
      _name: string,
      _root: number,
      props: Part['props'] | null,
    ): Part => ({
      props: props ?? {},
      children: [],
    }),
    cloneNodeWithNewChildren: ({ props }: Part): Part => ({ props, children: [] }),
    cloneNodeWithNewChildrenAndProps: ({ props }: Part, changes: Part['props']): Part => ({
      props: { ...props, ...changes },
      children: [],
    }),
    cloneNodeWithNewProps: ({ props, children }: Part, changes: Part['props']): Part => ({
      props: { ...props, ...changes },
      children,
    }),
    createChildSet: () => [],
    appendChild(part: Part, child: Part) {
      part.children.push(child)
      return part
    },
    appendChildToSet: (parts: Part[], part: Part) => void parts.push(part),
    completeRoot: (_root: number, parts: Part[]) => onDraw(buttonsOf(parts)),
  })

/** Speaks as the phone's database package does, in front of a real one. */
function databases(records: Kept['records']): Answers {
  const database = new DatabaseSync(':memory:')
  database.exec('CREATE TABLE records (key TEXT PRIMARY KEY NOT NULL, value TEXT NOT NULL)')
  const insert = database.prepare('INSERT INTO records VALUES (?, ?)')
  for (const [key, value] of Object.entries(records)) insert.run(key, value)

  class NativeStatement {
    statement?: StatementSync
    private rows: unknown[][] = []
    async runAsync(_database: unknown, values: Record<string, string>) {
      const rows = this.statement?.all(...Object.values(values)) ?? []
      this.rows = rows.map((row) => Object.values(row))
      return { lastInsertRowId: 0, changes: 0, firstRowValues: this.rows.shift() ?? [] }
    }
    getColumnNamesAsync = async () => this.statement?.columns().map(({ name }) => name)
    getAllAsync = async () => this.rows
    stepAsync = async () => this.rows.shift()
    finalizeAsync = async () => undefined
  }
  class NativeDatabase {
    initAsync = async () => undefined
    execAsync = async (source: string) => database.exec(source)
    async prepareAsync(statement: NativeStatement, source: string) {
      statement.statement = database.prepare(source)
    }
  }
  return { NativeDatabase, NativeStatement, defaultDatabaseDirectory: '' }
}

/** What the packages' own classes extend. */
class Shared {
  addListener() {
    return { remove: doNothing }
  }
}

const screen = { width: 780, height: 1688, scale: 2, fontScale: 1, densityDpi: 320 }

/** Parts of the phone's framework; null for one that this phone lacks. */
const frameworkParts: Record<string, Answers | null> = {
  DeviceInfo: {
    getConstants: () => ({
      Dimensions: { windowPhysicalPixels: screen, screenPhysicalPixels: screen },
    }),
  },
  EXDevLauncher: null,
  NativeMicrotasksCxx: { queueMicrotask },
}

/**
 * All that the app's code finds around it on an Android phone. What the first screens don't need has no
 * effect and no answer. `onDraw` hears what can be pressed in each picture.
 */
export function nativeSide(
  manifest: object,
  { records, secrets }: Kept,
  onDraw: (buttons: string[]) => void,
): Answers {
  const packages: Record<string, Answers> = {
    ExponentConstants: { manifest },
    ExpoSecureStore: { getValueWithKeyAsync: async (key: string) => secrets[key] ?? null },
    ExpoSQLite: databases(records),
    ExpoUpdates: { manifestString: undefined },
  }
  const framework = byName((name) => {
    const part = frameworkParts[name]
    return part === null ? null : dull({ getConstants: () => ({}), ...part })
  })
  return {
    atob,
    clearTimeout,
    console: dull(),
    queueMicrotask,
    requestAnimationFrame: (draw: () => void) => setTimeout(draw, 16),
    setImmediate,
    setTimeout,
    TextDecoder,
    TextEncoder,
    RN$Bridgeless: true,
    __turboModuleProxy: (name: string) => framework[name],
    nativeModuleProxy: framework,
    nativeFabricUIManager: drawing(onDraw),
    __reanimatedModuleProxy: dull(),
    __workletsModuleProxy: byName(() => () => ({})),
    expo: {
      EventEmitter: Shared,
      NativeModule: Shared,
      SharedObject: Shared,
      SharedRef: Shared,
      modules: byName((name) => dull(packages[name])),
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  }
}
