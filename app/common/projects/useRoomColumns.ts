/*
 * Arranges rooms as three columns of type, area and price, and leaves their measuring to
 * useFigureColumns.
 */
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { Id } from '../../core/records'
import { useFigureColumns } from '../blocks/columns/useFigureColumns'

/**
 * All but the id are texts ready to show; nothing is formatted here.
 */
export type Room = { id: Id; type: string; area: string; price: string }

const STRONG = { fontWeight: '600' } as const

/** What a project's rooms are, how large and for how much. */
export function useRoomColumns(rooms: readonly Omit<Room, 'id'>[], priceHeader: string, margins: number) {
  const { t } = useLocalizationContext()
  // Each row's cells must keep the order of the titles, since only their position links them.
  return useFigureColumns(
    {
      titles: [
        { text: t('singular_detail_pages.key_details.type_header') },
        { text: t('singular_detail_pages.key_details.area_header') },
        { text: priceHeader, isRight: true },
      ],
      rows: rooms.map(({ type, area, price }) => [{ text: type }, { text: area }, { text: price, style: STRONG }]),
    },
    margins,
  )
}
