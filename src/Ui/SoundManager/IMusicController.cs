namespace QuarnMobile.SoundManager;

/// <summary>The music of the context that was pushed last is heard.</summary>
public interface IMusicController
{
    IMusicContextHandler Push(MusicContext musicContext);

    void Pop(IMusicContextHandler musicContextHandler);
}
