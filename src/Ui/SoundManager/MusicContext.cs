/*
 * Pairs a music name with the volume its context starts at.
 */
namespace QuarnMobile.SoundManager;

public sealed record MusicContext(string musicName, float volume);
