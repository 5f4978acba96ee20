declare module 'virtual:taiwan-dictionary' {
  /** "simplified traditional|…", single characters first. */
  const dictionary: string
  export default dictionary
}
