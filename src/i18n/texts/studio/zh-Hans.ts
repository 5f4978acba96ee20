/*
 * Simplified Chinese texts shared by the pages of the studio.
 */
import type en from './en'

/**
 * 移除 is used for detaching a world book and 删除 for deleting a world, which cannot be undone.
 */
export default {
  'worldbook.entriesCount': '{n} 个条目',
  'roleSetting.worldbooks': '世界书',
  'createMain.uploadImageFailed': '图片上传失败',
  'roleSetting.worldbooksTips':
    '给角色绑定世界书后，聊天时会自动带入相关设定：人物、地点、规则和其他背景知识。',
  'roleSetting.addWorldbook': '添加世界书',
  'roleSetting.removeWorldbookConfirm': '确定移除这本世界书吗？',
  'worldbook.bind.error': '操作失败',
  'worldPreview.deleteWorldTitle': '删除世界',
  'worldPreview.deleteWorldContent': '世界删除后无法恢复，确定删除吗？',
} satisfies Record<keyof typeof en, string>
