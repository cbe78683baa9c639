/*
 * Maps each key feature flag to the icon component that KeyFeatureGrid draws for it. The grid
 * picks a component by flag and gives it size, stroke and colour itself, so the table holds bare
 * components and no styling. Its keys are also the source of the flag type, which keeps the two
 * from drifting apart. Several flags may share a picture, as the garden, its view and beam_plus do
 * with Trees. Each icon is imported from its own path, so the code names just the icons it uses
 * rather than the library's whole index.
 */
import ArrowUpFromLine from 'lucide-react-native/icons/arrow-up-from-line'
import BadgeCheck from 'lucide-react-native/icons/badge-check'
import Binoculars from 'lucide-react-native/icons/binoculars'
import BriefcaseBusiness from 'lucide-react-native/icons/briefcase-business'
import Building from 'lucide-react-native/icons/building'
import BuildingComplex from 'lucide-react-native/icons/building-complex'
import CalendarClock from 'lucide-react-native/icons/calendar-clock'
import Compass from 'lucide-react-native/icons/compass'
import CookingPot from 'lucide-react-native/icons/cooking-pot'
import DoorClosed from 'lucide-react-native/icons/door-closed'
import Dumbbell from 'lucide-react-native/icons/dumbbell'
import Elevator from 'lucide-react-native/icons/elevator'
import EvCharger from 'lucide-react-native/icons/ev-charger'
import Fence from 'lucide-react-native/icons/fence'
import Flower2 from 'lucide-react-native/icons/flower-2'
import Gavel from 'lucide-react-native/icons/gavel'
import House from 'lucide-react-native/icons/house'
import HouseHeart from 'lucide-react-native/icons/house-heart'
import Houses from 'lucide-react-native/icons/houses'
import KeyRound from 'lucide-react-native/icons/key-round'
import Layers2 from 'lucide-react-native/icons/layers-2'
import LayoutGrid from 'lucide-react-native/icons/layout-grid'
import Martini from 'lucide-react-native/icons/martini'
import Mountain from 'lucide-react-native/icons/mountain'
import PawPrint from 'lucide-react-native/icons/paw-print'
import Sailboat from 'lucide-react-native/icons/sailboat'
import Sofa from 'lucide-react-native/icons/sofa'
import SquareParking from 'lucide-react-native/icons/square-parking'
import SquareSplitHorizontal from 'lucide-react-native/icons/square-split-horizontal'
import StairsArrowUpRight from 'lucide-react-native/icons/stairs-arrow-up-right'
import TennisBall from 'lucide-react-native/icons/tennis-ball'
import TreePalm from 'lucide-react-native/icons/tree-palm'
import Trees from 'lucide-react-native/icons/trees'
import Trophy from 'lucide-react-native/icons/trophy'
import Umbrella from 'lucide-react-native/icons/umbrella'
import UserRoundCheck from 'lucide-react-native/icons/user-round-check'
import UserRoundStar from 'lucide-react-native/icons/user-round-star'
import UsersRound from 'lucide-react-native/icons/users-round'
import WavesHorizontal from 'lucide-react-native/icons/waves-horizontal'
import WavesLadder from 'lucide-react-native/icons/waves-ladder'

/** The picture of each key feature of a flat or building. */
export const key_feature_icons = {
  adjacent_unit: SquareSplitHorizontal,
  balcony: Fence,
  beam_plus: Trees,
  building_view: Building,
  city_view: BuildingComplex,
  club_house: Martini,
  duplex: Layers2,
  ev_charging_station: EvCharger,
  flat_share: UsersRound,
  floor: ArrowUpFromLine,
  foreclosure: Gavel,
  furnished: Sofa,
  garden: Trees,
  garden_view: Trees,
  gym: Dumbbell,
  hos: HouseHeart,
  house: House,
  key: KeyRound,
  kitchen: CookingPot,
  lift: Elevator,
  maid_quarter: DoorClosed,
  mountain_view: Mountain,
  occupied_by_tenant: UserRoundCheck,
  open_view: Binoculars,
  orientation: Compass,
  owned_in_company_structure: BriefcaseBusiness,
  parking: SquareParking,
  personal_garden: Flower2,
  pet_friendly: PawPrint,
  pool: WavesLadder,
  public_housing: Houses,
  racecourse: Trophy,
  river: WavesHorizontal,
  roof_top: StairsArrowUpRight,
  sea_view: Sailboat,
  short_rental: CalendarClock,
  sole: UserRoundStar,
  subdivided_flat: LayoutGrid,
  tennis: TennisBall,
  terrace: Umbrella,
  verified_only: BadgeCheck,
  village_house: TreePalm,
} as const

/**
 * Derived from the table, so a new entry widens the type by itself, and removing or renaming one
 * makes the compiler point at code that still uses the old flag. The type exists only while
 * compiling: flags that arrive in data at run time aren't checked by it. Whoever builds a
 * KeyFeature from such data must make sure that the flag is a key of the table, since a lookup of
 * any other finds no component to draw.
 */
export type KeyFeatureFlag = keyof typeof key_feature_icons
