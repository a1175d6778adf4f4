/*
 * Gathers the icon components that the component library displays, together with two store badges
 * from another directory. Each call builds a new array, but the components in it are the same
 * module-level objects, so a caller may keep one result, as the icon section does at load. The
 * section draws one cell per entry in array order and uses `displayName` as the React key, so two
 * entries must not share a name. An import alone does not show an icon: it also needs its place in
 * the array.
 */
import { AppleStore } from '#/design/badges/AppleStore'
import { GooglePlay } from '#/design/badges/GooglePlay'
import { ACheck } from '#/design/icons/ACheck'
import { Achievement } from '#/design/icons/Achievement'
import { AddToCalendar } from '#/design/icons/AddToCalendar'
import { AddToGroup } from '#/design/icons/AddToGroup'
import { Alert } from '#/design/icons/Alert'
import { AlertInverted } from '#/design/icons/AlertInverted'
import { AngleDown } from '#/design/icons/AngleDown'
import { AngleLeft } from '#/design/icons/AngleLeft'
import { AngleRight } from '#/design/icons/AngleRight'
import { AngleUp } from '#/design/icons/AngleUp'
import { ArrowUp } from '#/design/icons/ArrowUp'
import { AttachFile } from '#/design/icons/AttachFile'
import { AttachImage } from '#/design/icons/AttachImage'
import { Back } from '#/design/icons/Back'
import { Bmp } from '#/design/icons/Bmp'
import { Camera } from '#/design/icons/Camera'
import { Check } from '#/design/icons/Check'
import { CheckedBox } from '#/design/icons/CheckedBox'
import { CInfo } from '#/design/icons/CInfo'
import { Clipboard } from '#/design/icons/Clipboard'
import { ClipboardChecked } from '#/design/icons/ClipboardChecked'
import { Close } from '#/design/icons/Close'
import { CompletedCheck } from '#/design/icons/CompletedCheck'
import { Confirm } from '#/design/icons/Confirm'
import { Connect } from '#/design/icons/Connect'
import { ConnectionConnected } from '#/design/icons/ConnectionConnected'
import { ConnectionPending } from '#/design/icons/ConnectionPending'
import { ConnectionRequest } from '#/design/icons/ConnectionRequest'
import { Connections } from '#/design/icons/Connections'
import { ContactRecruiter } from '#/design/icons/ContactRecruiter'
import { ContactsLeadIcon } from '#/design/icons/ContactsLeadIcon'
import { ContentBmt } from '#/design/icons/ContentBmt'
import { ContentVideo } from '#/design/icons/ContentVideo'
import { ContentVideoCollection } from '#/design/icons/ContentVideoCollection'
import { Csv } from '#/design/icons/Csv'
import { CWarning } from '#/design/icons/CWarning'
import { Deny } from '#/design/icons/Deny'
import { Departure } from '#/design/icons/Departure'
import { Directions } from '#/design/icons/Directions'
import { Disabled } from '#/design/icons/Disabled'
import { Doc } from '#/design/icons/Doc'
import { Docx } from '#/design/icons/Docx'
import { Download } from '#/design/icons/Download'
import { DownloadFile } from '#/design/icons/DownloadFile'
import { Edit } from '#/design/icons/Edit'
import { EditMessage } from '#/design/icons/EditMessage'
import { EmptyStateConnectionsPending } from '#/design/icons/EmptyStateConnectionsPending'
import { EmptyStateConnectionsRequest } from '#/design/icons/EmptyStateConnectionsRequest'
import { EventGrw } from '#/design/icons/EventGrw'
import { EventVd } from '#/design/icons/EventVd'
import { EventVdr } from '#/design/icons/EventVdr'
import { Explore } from '#/design/icons/Explore'
import { Feedback } from '#/design/icons/Feedback'
import { FilledCheck } from '#/design/icons/FilledCheck'
import { FilledCheckbox } from '#/design/icons/FilledCheckbox'
import { FindEvents } from '#/design/icons/FindEvents'
import { FindRecruiter } from '#/design/icons/FindRecruiter'
import { Fingerprint } from '#/design/icons/Fingerprint'
import { FitnessCalendar } from '#/design/icons/FitnessCalendar'
import { Generic } from '#/design/icons/Generic'
import { GenericUser } from '#/design/icons/GenericUser'
import { Globe } from '#/design/icons/Globe'
import { GreenCheck } from '#/design/icons/GreenCheck'
import { GroupChat } from '#/design/icons/GroupChat'
import { GroupMessage } from '#/design/icons/GroupMessage'
import { Grw } from '#/design/icons/Grw'
import { History } from '#/design/icons/History'
import { Home } from '#/design/icons/Home'
import { HorizontalEllipses } from '#/design/icons/HorizontalEllipses'
import { IcControlPoint } from '#/design/icons/IcControlPoint'
import { Identification } from '#/design/icons/Identification'
import { Jpg } from '#/design/icons/Jpg'
import { LargeLeagueBronze } from '#/design/icons/LargeLeagueBronze'
import { LargeLeagueDiamond } from '#/design/icons/LargeLeagueDiamond'
import { LargeLeagueGold } from '#/design/icons/LargeLeagueGold'
import { LargeLeaguePlatinum } from '#/design/icons/LargeLeaguePlatinum'
import { LargeLeagueSilver } from '#/design/icons/LargeLeagueSilver'
import { LocalCalendar } from '#/design/icons/LocalCalendar'
import { Location } from '#/design/icons/Location'
import { Logout } from '#/design/icons/Logout'
import { Mail } from '#/design/icons/Mail'
import { Marrowford } from '#/design/icons/Marrowford'
import { Menu } from '#/design/icons/Menu'
import { MenuBmt } from '#/design/icons/MenuBmt'
import { MenuCheckIn } from '#/design/icons/MenuCheckIn'
import { MenuConnections } from '#/design/icons/MenuConnections'
import { MenuDep } from '#/design/icons/MenuDep'
import { MenuFindRecruiter } from '#/design/icons/MenuFindRecruiter'
import { MenuFitness } from '#/design/icons/MenuFitness'
import { MenuGroup } from '#/design/icons/MenuGroup'
import { MenuLeaderboard } from '#/design/icons/MenuLeaderboard'
import { MenuList } from '#/design/icons/MenuList'
import { MenuLogout } from '#/design/icons/MenuLogout'
import { MenuMessages } from '#/design/icons/MenuMessages'
import { MenuPhoto } from '#/design/icons/MenuPhoto'
import { MenuProfile } from '#/design/icons/MenuProfile'
import { MenuProgram } from '#/design/icons/MenuProgram'
import { MenuRecruiterAccess } from '#/design/icons/MenuRecruiterAccess'
import { MenuSendReferrals } from '#/design/icons/MenuSendReferrals'
import { MenuSettings } from '#/design/icons/MenuSettings'
import { MenuTrophy } from '#/design/icons/MenuTrophy'
import { Message } from '#/design/icons/Message'
import { Messages } from '#/design/icons/Messages'
import { MobileChat } from '#/design/icons/MobileChat'
import { Mov } from '#/design/icons/Mov'
import { Mp3 } from '#/design/icons/Mp3'
import { Mp4 } from '#/design/icons/Mp4'
import { News } from '#/design/icons/News'
import { Notifications } from '#/design/icons/Notifications'
import { Offline } from '#/design/icons/Offline'
import { Options } from '#/design/icons/Options'
import { Padlock } from '#/design/icons/Padlock'
import { PartialCheckedBox } from '#/design/icons/PartialCheckedBox'
import { Pdf } from '#/design/icons/Pdf'
import { People } from '#/design/icons/People'
import { Phone } from '#/design/icons/Phone'
import { Photo } from '#/design/icons/Photo'
import { Pin } from '#/design/icons/Pin'
import { PinUser } from '#/design/icons/PinUser'
import { Play } from '#/design/icons/Play'
import { PlayCircle } from '#/design/icons/PlayCircle'
import { Plus } from '#/design/icons/Plus'
import { Png } from '#/design/icons/Png'
import { Pptx } from '#/design/icons/Pptx'
import { ProfileEdit } from '#/design/icons/ProfileEdit'
import { QrCode } from '#/design/icons/QrCode'
import { Radio } from '#/design/icons/Radio'
import { Referral } from '#/design/icons/Referral'
import { Remove } from '#/design/icons/Remove'
import { RemoveFromGroup } from '#/design/icons/RemoveFromGroup'
import { Research } from '#/design/icons/Research'
import { Ribbon } from '#/design/icons/Ribbon'
import { Road } from '#/design/icons/Road'
import { Search } from '#/design/icons/Search'
import { SecurityOfficer } from '#/design/icons/SecurityOfficer'
import { SendMessage } from '#/design/icons/SendMessage'
import { Settings } from '#/design/icons/Settings'
import { Share } from '#/design/icons/Share'
import { Shield } from '#/design/icons/Shield'
import { Shimmer } from '#/design/icons/Shimmer'
import { SimpleCamera } from '#/design/icons/SimpleCamera'
import { Sound } from '#/design/icons/Sound'
import { Star } from '#/design/icons/Star'
import { StarFilled } from '#/design/icons/StarFilled'
import { StarOutline } from '#/design/icons/StarOutline'
import { Stop } from '#/design/icons/Stop'
import { Svg } from '#/design/icons/Svg'
import { Training } from '#/design/icons/Training'
import { TrashCan } from '#/design/icons/TrashCan'
import { Triangle } from '#/design/icons/Triangle'
import { UncheckedBox } from '#/design/icons/UncheckedBox'
import { UnfilledCircle } from '#/design/icons/UnfilledCircle'
import { UnitQrCodes } from '#/design/icons/UnitQrCodes'
import { User } from '#/design/icons/User'
import { UtilityExplore } from '#/design/icons/UtilityExplore'
import { UtilityExternalLink } from '#/design/icons/UtilityExternalLink'
import { UtilityLearn } from '#/design/icons/UtilityLearn'
import { UtilityLocation } from '#/design/icons/UtilityLocation'
import { UtilityTest } from '#/design/icons/UtilityTest'
import { UtilityTime } from '#/design/icons/UtilityTime'
import { Valdren } from '#/design/icons/Valdren'
import { VdReserves } from '#/design/icons/VdReserves'
import { Vdx } from '#/design/icons/Vdx'
import { VerticalEllipses } from '#/design/icons/VerticalEllipses'
import { WarningYellow } from '#/design/icons/WarningYellow'
import { WenloSummaryUser } from '#/design/icons/WenloSummaryUser'
import { WhatsNew } from '#/design/icons/WhatsNew'

/** What the gallery of the component library shows, in its order. Only the gallery imports this. */
export function iconList() {
  // The order is not strictly alphabetical: VdReserves stands before Alert, and AttachImage just
  // before Jpg. The tests pin it by index, counted from 0: ACheck at 0, AppleStore at 12,
  // GooglePlay at 63 and UnitQrCodes at 168. An icon inserted after Back, for example, moves
  // GooglePlay to 64 and UnitQrCodes to 169, so those indexes must follow. The count of 169 is
  // expected twice, for the names here and for the drawings on the library page. An icon left out,
  // such as WenloGetOrdersIcon, can still be imported directly by its own path.
  return [
    ACheck,
    Achievement,
    AddToCalendar,
    AddToGroup,
    VdReserves,
    Valdren,
    Alert,
    AlertInverted,
    Grw,
    AngleDown,
    AngleRight,
    AngleUp,
    AppleStore,
    ArrowUp,
    AttachFile,
    Back,
    Bmp,
    Camera,
    Check,
    CheckedBox,
    CInfo,
    Clipboard,
    ClipboardChecked,
    Close,
    CompletedCheck,
    Confirm,
    Connect,
    ConnectionConnected,
    ConnectionPending,
    ConnectionRequest,
    Connections,
    ContactRecruiter,
    ContactsLeadIcon,
    ContentBmt,
    ContentVideo,
    ContentVideoCollection,
    Csv,
    CWarning,
    Deny,
    Departure,
    Directions,
    Disabled,
    Doc,
    Docx,
    Download,
    DownloadFile,
    Edit,
    EditMessage,
    EmptyStateConnectionsPending,
    EmptyStateConnectionsRequest,
    EventVd,
    EventVdr,
    EventGrw,
    Explore,
    Feedback,
    FilledCheck,
    FilledCheckbox,
    FindEvents,
    FindRecruiter,
    Fingerprint,
    Generic,
    GenericUser,
    Globe,
    GooglePlay,
    GreenCheck,
    GroupChat,
    GroupMessage,
    History,
    Home,
    HorizontalEllipses,
    IcControlPoint,
    Identification,
    AttachImage,
    Jpg,
    LargeLeagueBronze,
    LargeLeagueDiamond,
    LargeLeagueGold,
    LargeLeaguePlatinum,
    LargeLeagueSilver,
    LocalCalendar,
    Location,
    Logout,
    Mail,
    Menu,
    MenuBmt,
    MenuCheckIn,
    MenuConnections,
    MenuDep,
    MenuFindRecruiter,
    MenuLeaderboard,
    MenuMessages,
    MenuProfile,
    MenuRecruiterAccess,
    MenuSendReferrals,
    MenuSettings,
    Message,
    Messages,
    MobileChat,
    Mov,
    Mp3,
    Mp4,
    News,
    Notifications,
    Offline,
    Options,
    Padlock,
    PartialCheckedBox,
    Pdf,
    People,
    Phone,
    Photo,
    Pin,
    PinUser,
    Play,
    Plus,
    Png,
    Pptx,
    ProfileEdit,
    QrCode,
    Radio,
    Referral,
    Remove,
    RemoveFromGroup,
    Research,
    Ribbon,
    Road,
    Marrowford,
    Search,
    SecurityOfficer,
    SendMessage,
    Settings,
    Share,
    Shield,
    Shimmer,
    SimpleCamera,
    Sound,
    Star,
    StarFilled,
    StarOutline,
    Stop,
    Svg,
    TrashCan,
    Triangle,
    Training,
    UncheckedBox,
    UnfilledCircle,
    Vdx,
    User,
    UtilityExplore,
    UtilityExternalLink,
    UtilityLearn,
    UtilityLocation,
    UtilityTest,
    UtilityTime,
    VerticalEllipses,
    WarningYellow,
    WhatsNew,
    FitnessCalendar,
    MenuPhoto,
    MenuTrophy,
    MenuGroup,
    MenuFitness,
    MenuProgram,
    MenuLogout,
    MenuList,
    AngleLeft,
    PlayCircle,
    WenloSummaryUser,
    UnitQrCodes,
  ]
}
