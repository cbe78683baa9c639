/*
 * Lays out titled blocks of Markdown in one section, each title being a level 3 heading.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { MarkdownText } from '../facts/MarkdownText'
import type { DescriptionBlock } from '../format/TextHelpers'
import { Section } from '../sections/Section'

/**
 * Titles serve as React keys, so two blocks of one project must not share one.
 */
export function ProjectDescription({ blocks }: { blocks: readonly DescriptionBlock[] }) {
  // Leaves before Section is drawn, so no empty section remains.
  if (blocks.length === 0) return null
  return (
    <Section>
      <View style={styles.blocks}>
        {blocks.map(({ title, content }) => (
          <View key={title}>
            <Text role="heading" aria-level={3} style={TextStyles.title}>
              {title}
            </Text>
            <MarkdownText text={content} />
          </View>
        ))}
      </View>
    </Section>
  )
}

const styles = StyleSheet.create({ blocks: { gap: Spacings.L } })
