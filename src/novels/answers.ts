/*
 * Tells the type checker what the visual novel calls answer, and does nothing at run time. The
 * novel client derives its permitted GET paths and its result types from these keys, so a key must
 * match the method and full path exactly.
 */
import type {
  CG,
  Chapter,
  Character,
  Ending,
  HistoryPage,
  LoadAnswer,
  Location,
  NovelModel,
  ProjectDetail,
  ProjectTags,
  Save,
  SessionAnswer,
  StartChapter,
} from './records'

/**
 * For answers whose content lies under `data`; the client unwraps it. The entries without this
 * wrapper are read as whole bodies.
 */
interface Wrapped<Data> {
  data: Data
}

/**
 * Merges with the interface declared there instead of replacing it.
 */
declare module '@/api/answers' {
  interface Answers {
    'GET /galgame/ai/project/detail': Wrapped<ProjectDetail>
    'GET /galgame/ai/character/list': Wrapped<{ characters: Character[] }>
    'GET /galgame/ai/location/list': Wrapped<{ locations: Location[] }>
    'GET /galgame/ai/sprite/get': Wrapped<{ imageUrl: string }>
    'GET /galgame/ai/cg/list': Wrapped<{ cgs: CG[] }>
    'GET /galgame/ai/endings/list': Wrapped<Ending[]>
    'GET /galgame/ai/progress': Wrapped<{ progressData: { unlockedCGs: string[] } }>
    'GET /galgame/ai/chapter/start': Wrapped<StartChapter>
    'GET /galgame/ai/chapter/detail': Wrapped<{ chapter?: Chapter }>
    'POST /galgame/ai/session/start': Wrapped<SessionAnswer>
    'GET /galgame/ai/session/active': Wrapped<SessionAnswer>
    'POST /galgame/ai/prefetch/commit': Wrapped<{ turnNumber: number }>
    'GET /galgame/ai/chat/history': Wrapped<HistoryPage>
    'POST /galgame/ai/save': Wrapped<{ saveId: string }>
    'GET /galgame/ai/saves': Wrapped<Save[]>
    'POST /galgame/ai/load': Wrapped<LoadAnswer>
    'GET /galgame/ai/tags/project': Wrapped<ProjectTags>
    'GET /galgame/ai/model/list': { models: NovelModel[]; currentModel?: string }
    'POST /galgame/ai/compress': { compressed: boolean }
  }
}
