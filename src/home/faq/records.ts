/*
 * Derives the types of questions and categories from the content operations' results.
 */
import type { faqCategory, faqItem } from '#/core/cms/operations/home'

export type FAQItem = ReturnType<typeof faqItem>

export type FAQCategory = ReturnType<typeof faqCategory>
