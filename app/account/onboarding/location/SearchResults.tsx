/*
 * Lists results in titled sections, in the order given, and leaves out a section without rows
 * together with its title. It doesn't know what a row stands for: each brings its own choose
 * function, which a tap calls.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'

import { Touchable } from '../../../common/blocks/buttons/Touchable'
import type { Id } from '../../../core/records'
import { AppColors } from '../../../core/style/AppColors'
import { Spacings } from '../../../core/style/Spacings'
import { TextStyles } from '../../../core/style/TextStyles'

/**
 * The id serves as the React key, so it must be unique within its section; areas and places bring
 * different types of it.
 */
type Section = { title: string; rows: { id: Id | string; name: string; choose: () => void }[] }

/**
 * Children are shown even when no section has rows, so the panel can hold a spinner alone.
 */
type Props = {
  sections: Section[]
  /** Stands for results that are still to come. */
  children?: ReactNode
}

/** Lies over what is below the search box. */
export const SearchResults = ({ sections, children }: Props) => (
  <ScrollView nestedScrollEnabled style={styles.panel} keyboardShouldPersistTaps="handled">
    {sections
      .filter(({ rows }) => rows.length > 0)
      .map(({ title, rows }, index) => (
        <View key={index}>
          <Text role="heading" aria-level={3} style={styles.title}>
            {title}
          </Text>
          {rows.map(({ id, name, choose }) => (
            <Touchable key={id} onPress={choose} style={styles.row}>
              <Text numberOfLines={1} style={TextStyles.body}>
                {name}
              </Text>
            </Touchable>
          ))}
        </View>
      ))}
    {children}
  </ScrollView>
)

/**
 * The panel is as high as its rows up to the height of its parent, then it scrolls. LocationStep's
 * minimum height keeps that limit usable.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    maxHeight: '100%',
    borderWidth: 1,
    borderRadius: Spacings.CORNER,
    borderColor: AppColors.LIGHT_GRAY_SEPARATOR,
    backgroundColor: AppColors.WHITE,
    boxShadow: '0 4px 16px #0D1F3826',
  },
  title: {
    ...TextStyles.caption,
    paddingTop: Spacings.M,
    paddingBottom: Spacings.XS,
    paddingHorizontal: Spacings.L,
    fontWeight: '600',
  },
  row: {
    minHeight: Spacings.TOUCH_TARGET,
    justifyContent: 'center',
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.XS,
  },
})
