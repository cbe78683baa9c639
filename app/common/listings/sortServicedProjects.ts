import { sortBy } from 'es-toolkit'

import type { ServicedProject } from '../../core/records'

type Room = NonNullable<ServicedProject['listings']>[number]

/** In ascending order of one figure of the rooms; projects without any readable figure come last. */
const sortedBy = (projects: ServicedProject[], member: keyof Room, pick: (...figures: number[]) => number) =>
  sortBy(projects, [
    ({ listings }) => {
      const figures = (listings ?? []).map((room) => Number.parseFloat(String(room[member]))).filter(Number.isFinite)
      return figures.length ? pick(...figures) : Infinity
    },
  ])

/** The service returns all projects of a section at once and in one order, so the app sorts them. */
export function sortServicedProjects(projects: ServicedProject[], sortValue: string): ServicedProject[] {
  switch (sortValue) {
    case 'price_asc':
      return sortedBy(projects, 'price', Math.min)
    case 'price_desc':
      return sortedBy(projects, 'price', Math.min).reverse()
    case 'gross_asc':
      return sortedBy(projects, 'net_area_size', Math.min)
    case 'gross_desc':
      return sortedBy(projects, 'net_area_size', Math.max).reverse()
    default:
      return projects
  }
}
