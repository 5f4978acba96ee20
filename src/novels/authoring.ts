/*
 * Sends an author's request by the name of its call. The name is looked up in a table of methods
 * and paths, ids are filled into the path, and the shared HTTP module does the rest. Unlike the
 * player's client, the answer is passed on as it comes, with neither unwrapping nor an error type
 * of its own.
 */
import { http } from '@/api/http'

/**
 * Joined with a slash below, so the paths in the table begin without one.
 */
const folder = '/galgame/ai'

/** What authors do with their novels, by the names of the service. No page asks for it yet. */
const calls = {
  getProjectList: 'GET project/list',
  createProject: 'POST project/create',
  getMyProjects: 'GET project/my',
  updateProject: 'POST project/update',
  deleteProject: 'POST project/delete',
  publishProject: 'POST project/publish',
  updateProjectVariables: 'POST project/variables',
  createLocation: 'POST location/create',
  updateLocation: 'POST location/update',
  deleteLocation: 'POST location/delete',
  searchLocations: 'GET location/search',
  getBackgroundList: 'GET background/list',
  createBackground: 'POST background/create',
  updateBackground: 'POST background/update',
  deleteBackground: 'POST background/delete',
  searchBackgrounds: 'GET background/search',
  getCharacterDetail: 'GET character/detail',
  createCharacter: 'POST character/create',
  updateCharacter: 'POST character/update',
  deleteCharacter: 'POST character/delete',
  getSpriteList: 'GET sprite/list',
  createSprite: 'POST sprite/create',
  updateSprite: 'POST sprite/update',
  deleteSprite: 'POST sprite/delete',
  createCG: 'POST cg/create',
  updateCG: 'POST cg/update',
  deleteCG: 'POST cg/delete',
  getMilestoneList: 'GET milestone/list/:projectId',
  getMilestoneDetail: 'GET milestone/detail/:milestoneId',
  createMilestone: 'POST milestone/create',
  updateMilestone: 'POST milestone/update/:milestoneId',
  deleteMilestone: 'POST milestone/delete/:milestoneId',
  getSessionDetail: 'GET session/detail',
  resumeSession: 'POST session/resume',
  makeChoice: 'POST choice',
  createChapter: 'POST chapter/create',
  getChapterList: 'GET chapter/list',
  updateChapter: 'POST chapter/update',
  deleteChapter: 'POST chapter/delete',
  getFlowchart: 'GET chapter/flowchart',
  autoLayoutChapters: 'POST chapter/auto-layout',
  updateChapterPosition: 'POST chapter/update',
  getTagLibrary: 'GET tags/library',
} as const

/**
 * Sent only with `getProjectList`, where the caller's own members override these.
 */
const firstPage = { page: 1, pageSize: 20, orderBy: 'create_time DESC' }

/** Ids that stand in an address are taken from the data. */
export function askAsAuthor(call: keyof typeof calls, data: Record<string, unknown> = {}) {
  // Each entry is a method, one space and a path; a second space would cut the path short.
  const [method, path] = calls[call].split(' ') as ['GET' | 'POST', string]
  // With the milestoneId 'a/b', 'milestone/update/:milestoneId' becomes 'milestone/update/a%2Fb',
  // so an id can't add a segment. The data must hold every id that the path names. The ids stay in
  // the data that is sent as well.
  const address = path.replace(/:(\w+)/, (_, name: string) =>
    encodeURIComponent(String(data[name])),
  )
  const sent = call === 'getProjectList' ? { ...firstPage, ...data } : data
  return http.request({ method, url: `${folder}/${address}`, data: sent })
}

/** Scenes have no place in the service: a novel consists of chapters. */
export const getSceneList = async () => ({ code: 200, data: [] })
