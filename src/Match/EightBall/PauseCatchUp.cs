using System.Collections;
using Common.Core;
using Orvex;

namespace Client.Core;

/// <summary>
/// After a pause of the application the match runs faster for a few seconds, until it stands where it would stand without
/// the pause. The local player can't act meanwhile.
/// </summary>
internal sealed class PauseCatchUp(KelvoBehavior owner, ILockController localPlayerInputLock, float longestCatchUpSeconds)
{
    private DateTime? _pauseUtc;
    private Procedure? _catchUp;
    private ILockHandler? _inputLock;

    public void SetPaused(bool paused)
    {
        if (paused)
        {
            _pauseUtc = owner.frame.utcNow;
            return;
        }
        if (_pauseUtc is not { } pauseUtc)
            return;

        _pauseUtc = null;
        Stop();
        var pauseSeconds = (float)(owner.frame.utcNow - pauseUtc).TotalSeconds;
        var catchUpSeconds = MathF.Min(pauseSeconds, longestCatchUpSeconds);
        if (catchUpSeconds > 0)
            _catchUp = owner.StartProcedure(CatchUp(catchUpSeconds, pauseSeconds));
    }

    public void Stop()
    {
        if (_inputLock == null)
            return;
        _catchUp?.Stop();
        localPlayerInputLock.Unlock(_inputLock);
        _inputLock = null;
        owner.frame.timeScale = 1;
    }

    private IEnumerator CatchUp(float seconds, float pauseSeconds)
    {
        _inputLock = localPlayerInputLock.AddLock();
        owner.frame.timeScale = (pauseSeconds + seconds) / seconds;
        yield return new WaitRealSeconds(seconds);
        Stop();
    }
}
