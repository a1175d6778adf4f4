import { DatabaseSync, type StatementSync } from 'node:sqlite'

type Answers = Record<string, unknown>

/** What an earlier run of the app has stored on the device. */
export interface Kept {
  records: Record<string, string>
  secrets: Record<string, string>
}

const doNothing = () => undefined

/** A native module with these members; any other is a function that does nothing. */
const stub = (known: Answers = {}) =>
  new Proxy(known, {
    get: (_, name) =>
      typeof name === 'symbol' || name === 'then' || name in known
        ? Reflect.get(known, name)
        : doNothing,
  })

/** An object whose properties are created on first access. */
const lazily = (make: (name: string) => unknown) => {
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
  stub({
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

/** The native side of the phone's database package, on Node's SQLite. */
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

/** Base class of the packages' native classes. */
class Shared {
  addListener() {
    return { remove: doNothing }
  }
}

const screen = { width: 780, height: 1688, scale: 2, fontScale: 1, densityDpi: 320 }

/** React Native's own modules; null for one that is absent. */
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
 * The globals that an Android phone gives the app's code. Native modules that the first screens don't
 * need do nothing. `onDraw` is called with the names of all buttons after each render.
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
  const framework = lazily((name) => {
    const part = frameworkParts[name]
    return part === null ? null : stub({ getConstants: () => ({}), ...part })
  })
  return {
    atob,
    clearTimeout,
    console: stub(),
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
    __reanimatedModuleProxy: stub(),
    __workletsModuleProxy: lazily(() => () => ({})),
    expo: {
      EventEmitter: Shared,
      NativeModule: Shared,
      SharedObject: Shared,
      SharedRef: Shared,
      modules: lazily((name) => stub(packages[name])),
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  }
}
