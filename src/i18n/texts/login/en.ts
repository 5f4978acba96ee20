/**
 * Holds the English texts of signing in: the email code, the provider buttons, the consent
 * question and the results. The keys of this object are the reference for translations, which
 * import its type, and the declaration at the end adds the same type to the shared TextAreas
 * interface under `login`. Keys are flat strings, so their dots do not nest, and they do not all
 * start with `login.`: `message.`, `pwa.` and `mine.` occur too.
 */
const texts = {
  'login.welcome': 'Welcome Back',
  'login.emailRegisterTip': "We'll create an account automatically if this email is new.",
  'login.emailPlaceholder': 'Enter your email',
  'login.codePlaceholder': 'Verification code',
  'login.getCode': 'Get Code',
  'login.gettingCode': 'Sending...',
  'login.resendCode': 'Resend',
  'login.loginButton': 'Sign in',
  'login.orContinueWith': 'Or continue with',
  'login.sendSuccess': 'Code sent',
  'login.invalidEmail': 'Invalid email address',
  'login.networkError': 'Network error',
  'login.serviceTitle': 'Terms of Service',
  'login.privacyTitle': 'Privacy Policy',
  'login.providerWeixin': 'WeChat Login',
  'login.providerQQ': 'QQ Login',
  'login.providerSinaweibo': 'Weibo Login',
  'login.providerXiaomi': 'Xiaomi Login',
  'login.providerAlipay': 'Alipay Login',
  'login.providerBaidu': 'Baidu Login',
  'login.providerJD': 'JD Login',
  'login.providerToutiao': 'Toutiao Login',
  'login.providerApple': 'Apple Login',
  'login.providerUniverify': 'One-click Login',
  'login.signInWithApple': 'Sign in with Apple',
  'login.signingIn': 'Signing in...',
  'login.loginFailed': 'Sign-in failed. Please try again.',
  'login.deviceFull':
    "This device has no storage left, so you weren't signed in. Free up some space and try again.",
  'login.accountBlocked': "Your account can't sign in right now. Please contact support.",
  'login.userCancelled': 'Sign-in cancelled',
  'login.appleAuthFailed': 'Apple ID sign-in failed',
  'login.agreementTitle': 'Before You Continue',
  'login.agreementConfirmContent': 'Do you agree to the Terms of Service and Privacy Policy?',
  'login.agreeAndContinue': 'Agree & Continue',
  'login.appleSignInUnavailable': 'Sign in with Apple is not available',
  'login.signInWithGoogle': 'Sign in with Google',
  'login.googleAuthFailed': 'Google authentication failed',
  'login.googleSignInUnavailable': 'Sign in with Google is not available',
  'message.email_tips': 'Enter a valid email address.',
  'message.login_success': 'Signed in',
  'message.login_failed': 'Sign-in failed. Please try again.',
  'pwa.welcome_message': 'Welcome to Velmora! You can now use it like a native app.',
  'mine.email': 'Email',
  'mine.code': 'Code',
  'mine.agree': 'I have read and agree to',
  'mine.service': 'User Agreement',
  'mine.privacy': 'Privacy Policy',
} as const

/**
 * Translations take `keyof typeof en` from this default export, so a key renamed here fails the
 * type check wherever a translation still uses the old name.
 */
export default texts

/**
 * This merges into the existing interface because the file is a module; without an import or
 * export it would declare the module anew.
 */
declare module '@/i18n/keys' {
  interface TextAreas {
    login: typeof texts
  }
}
