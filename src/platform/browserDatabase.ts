/** Texts, encrypted texts, the key that encrypts them, and files. */
const storeNames = ['records', 'secrets', 'keys', 'files'] as const

type StoreName = (typeof storeNames)[number]

let opening: Promise<IDBDatabase> | undefined

const forget = () => {
  opening = undefined
}

const open = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('vantor', 1)
    request.onupgradeneeded = () => {
      for (const name of storeNames) request.result.createObjectStore(name)
    }
    request.onerror = () => reject(request.error)
    request.onsuccess = () => {
      const database = request.result
      // Another tab may ask for the database to be deleted, and the browser may close it.
      database.onversionchange = () => {
        database.close()
        forget()
      }
      database.onclose = forget
      resolve(database)
    }
  })

const begin = async (name: StoreName, mode: IDBTransactionMode) => {
  opening ??= open().catch((error: unknown) => {
    forget()
    throw error
  })
  return (await opening).transaction(name, mode)
}

/** Asks a store one question. */
export const readStore = async <T>(
  name: StoreName,
  ask: (store: IDBObjectStore) => IDBRequest<T>,
): Promise<T> => {
  const request = ask((await begin(name, 'readonly')).objectStore(name))
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}

/** Changes a store: everything that `change` does is kept, or nothing of it. */
export const writeStore = async (name: StoreName, change: (store: IDBObjectStore) => void) => {
  const transaction = await begin(name, 'readwrite')
  change(transaction.objectStore(name))
  // Asked for at once, so that the write goes through although its tab is closing.
  transaction.commit()
  await new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve()
    transaction.onabort = () => reject(transaction.error)
  })
}
