/*
 * Wraps the sound manager's handler so that Component.Pop can take it out again.
 */
namespace Common.MusicController;

public sealed record MusicContextHandler(QuarnMobile.SoundManager.IMusicContextHandler musicHandler) : IMusicContextHandler;
