using System.Collections;
using Orvex;

/// Lets the game run for a few seconds, saves its picture and closes it.
internal sealed class PictureTaker : KelvoBehavior
{
    private const float Seconds = 6;

    public void Begin(Window window, string path) => StartProcedure(Take(window, path));

    private static IEnumerator Take(Window window, string path)
    {
        yield return new WaitRealSeconds(Seconds);
        window.SavePicture(path);
        Engine.current.Quit();
    }
}
