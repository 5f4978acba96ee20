/** What the panel of the group chat offers. */
export const emoji =
  '😀 😃 😄 😁 😆 😅 🤣 😂 🙂 🙃 😉 😊 😇 🥰 😍 🤩 😘 😗 😚 😙 😋 😛 😜 🤪 😝 🤑 🤗 🤭 🤫 🤔 🤐 🤨 😐 😑 😶 😏 😒 🙄 😬 🤥 😌 😔 😪 🤤 😴 😷 🤒 🤕 🤢 🤮 🤧 🥵 🥶 🥴 😵 🤯 👍 👎 👌 ✌️ 🤞 🤟 🤘 🤙 👏 🙌 👐 🤲 🤝 🙏 ❤️ 💔'.split(
    ' ',
  )
