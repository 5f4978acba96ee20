/** In the order of the panel, eight to a row. */
export const emoji =
  '😀 😁 😂 🤣 😃 😄 😅 😆 😉 😊 😋 😎 😍 🥰 😘 😗 😙 😚 🙂 🤗 🤩 🤔 🤨 😐 😑 😶 🙄 😏 😣 😥 😮 🤐 😯 😪 😫 🥱 😴 😌 😛 😜 😝 🤤 😒 😓 😔 😕 🙃 🤑 😲 🙁 😖 😞 😟 😤 😢 😭 😦 😧 😨 😩 🤯 😬 😰 😱 🥵 🥶 😳 🤪 😵 🥴 😠 😡 🤬 👍 👎 👏 🙌 🤝 ❤️ 🔥 ⭐ 🎉 🎊 💯 ✨ 💪 🙏 💕 💖 💗'.split(
    ' ',
  )
