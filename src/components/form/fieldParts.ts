import { createContext, type RefObject, use, useEffect, useRef } from 'react'
import type { HostInstance, TextInputInstance } from 'react-native'
import { ScrollToPart } from '#/components/layout/FieldScrollView'

interface FieldParts {
  row: RefObject<HostInstance | null>
  /** Stays empty in a field that is not typed into. */
  input: RefObject<TextInputInstance | null>
}

/** The refs that the row and the text input of the field around them set. */
export const FieldParts = createContext<FieldParts | undefined>(undefined)

/** Holds a function for each field of the form, by its name, which scrolls to it and focuses its text input. */
export const FormFields = createContext<Map<string, () => void>>(new Map())

/** The refs of a field, by which its form can show it. */
export function useFieldParts(name: string): FieldParts {
  const row = useRef<HostInstance>(null)
  const input = useRef<TextInputInstance>(null)
  const fields = use(FormFields)
  const scrollToPart = use(ScrollToPart)
  useEffect(() => {
    fields.set(name, () => {
      input.current?.focus()
      if (row.current) scrollToPart(row.current)
    })
    return () => {
      fields.delete(name)
    }
  }, [fields, name, scrollToPart])
  return { row, input }
}
