/** Texts, encrypted texts, the key that encrypts them, and files. */
const storeNames = ['records', 'secrets', 'keys', 'files'] as const

type StoreName = (typeof storeNames)[number]

let opening: Promise<IDBDatabase> | undefined
/** When the browser has said whether it has the database, or has yet to make it. */
let answered: Promise<void> | undefined
/** While it is being made there is nothing in it, and who reads need not wait. */
let isBeingMade = false

const forget = () => {
  opening = undefined
  isBeingMade = false
}

const open = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('vantor', 1)
    answered = new Promise((answer) => {
      request.onupgradeneeded = () => {
        isBeingMade = true
        for (const name of storeNames) request.result.createObjectStore(name)
        answer()
      }
      request.onerror = () => {
        reject(request.error)
        answer()
      }
      request.onsuccess = () => {
        isBeingMade = false
        const database = request.result
        // Another tab may ask for the database to be deleted, and the browser may close it.
        database.onversionchange = () => {
          database.close()
          forget()
        }
        database.onclose = forget
        resolve(database)
        answer()
      }
    })
  })

const connect = () => {
  opening ??= open().catch((error: unknown) => {
    forget()
    throw error
  })
  return opening
}

/** Runs one read request on an object store. */
export const readStore = async <T>(
  name: StoreName,
  read: (store: IDBObjectStore) => IDBRequest<T>,
): Promise<T | undefined> => {
  const connection = connect()
  await answered
  if (isBeingMade) return undefined
  const request = read((await connection).transaction(name, 'readonly').objectStore(name))
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}

/** Changes a store: everything that `change` does is kept, or nothing of it. */
export const writeStore = async (name: StoreName, change: (store: IDBObjectStore) => void) => {
  const transaction = (await connect()).transaction(name, 'readwrite')
  change(transaction.objectStore(name))
  // An explicit commit lets the write finish even when its tab is closing.
  transaction.commit()
  await new Promise<void>((resolve, reject) => {
    transaction.oncomplete = () => resolve()
    transaction.onabort = () => reject(transaction.error)
  })
}
