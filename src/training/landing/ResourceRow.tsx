/*
 * Supplies the scrolling background, the pressable row and the chip holder from which the lists of
 * the menu are built.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { styled } from '#/components/base/styled'
import { Touchable } from '#/components/base/Touchable'
import { PageScroll } from '#/components/layout/PageScroll'
import { AngleRight } from '#/design/icons/AngleRight'
import { Spacing } from '#/design/tokens'
import { UpperCaseText } from '#/training/kit/containers'

export const ResourceListWrapper = styled(PageScroll, ({ background }) => ({
  flex: 1,
  backgroundColor: background.level1,
}))

const ResourceItemWrapper = styled(Touchable, ({ background }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  padding: Spacing.m,
  borderBottomWidth: 1,
  borderBottomColor: background.accent,
}))

/**
 * Takes the width that the other parts leave, which pushes the children and the chevron to the far
 * edge however short the name is.
 */
const ResourceItem = styled(View, { flex: 1 })
export const ChipContainer = styled(View, { marginRight: Spacing.m })

type ResourceRowProps = {
  name: string
  onPress: () => void
  /** Shown before the chevron. */
  children?: ReactNode
}

/**
 * The whole row is the touch target, chevron and children included, so children should not need
 * presses of their own.
 */
export const ResourceRow = ({ name, onPress, children }: ResourceRowProps) => (
  <ResourceItemWrapper onPress={onPress}>
    <ResourceItem>
      <UpperCaseText weight="heading">{name}</UpperCaseText>
    </ResourceItem>
    {children}
    <AngleRight size={20} tone="nonessential" />
  </ResourceItemWrapper>
)
