namespace Common.MusicController;

/// <summary>Held by whoever asked for the music, to give it back.</summary>
public interface IMusicContextHandler;
