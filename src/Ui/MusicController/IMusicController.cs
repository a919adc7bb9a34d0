using QuarnMobile.SoundManager;

namespace Common.MusicController;

/// <summary>The music asked for last is heard; when it is given back the one before goes on.</summary>
public interface IMusicController
{
    bool isDisposed { get; }

    IMusicContextHandler Push(MusicContext musicContext);

    void Pop(IMusicContextHandler musicContextHandler);

    /// <summary>Of the music that plays.</summary>
    void PushVolume(float volumeValue);

    void PopVolume();
}
