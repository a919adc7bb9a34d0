using System.Collections;
using QuarnMobile.Ui.AnimationController.Logic;

namespace QuarnMobile.Ui.AnimationController;

/// <summary>Plays its clip to and fro at the clip's own pace.</summary>
public class PingPongAnimationController : SimpleAnimationController
{
    /// <summary>Turns a play in the other direction round; one that already runs this way must not be started again.</summary>
    public void Play(bool forward)
    {
        if (isPlaying && IsPlayingForward() != forward)
            Stop();
        Play(forward ? 1f : -1f);
    }

    public IEnumerator PlayProcess(bool forward)
    {
        Play(forward);
        while (isPlaying)
            yield return null;
    }

    public bool IsPlayingForward() => GetStateMachine().GetCurrentStateAs<PlayingActivatedState>().forward;
}
