import { ListItem } from '#/components/lists/ListItem'

interface FAQRowProps {
  title?: string
  onPress: () => void
}

/** A question or a category of them. */
export const FAQRow = ({ title, onPress }: FAQRowProps) => (
  <ListItem primary={{ title, titleLines: 3 }} onPress={onPress} />
)
