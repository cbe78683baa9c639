/*
 * Reads a project's name, address and place, whether it is serviced or overseas.
 */
import type { OverseasProject, ServicedProject } from '../../core/records'
import { positionOf } from '../map/mapRegion'

export type Project = ServicedProject | OverseasProject

// What a project lacks is its building's.

export const nameOf = ({ name, building }: Project) => name || building?.name || ''
export const addressOf = ({ address, building }: Project) => address || building?.address || ''

/**
 * The project's own position wins over the building's; null when neither has one.
 */
export const placeOf = (project: Project) =>
  ('latitude' in project ? positionOf(project) : null) ?? positionOf(project.building ?? {})
