using System.Collections;
using Client.DataModels.LobbyTopPanel;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.GuiElemetns;

namespace Client.Scenarios.TopPanels.LobbyMain.Slots;

/// <summary>Leads the number that the player saw last to what it is now.</summary>
/// <param name="playSound">Starts what is heard while it counts.</param>
internal sealed class CounterAnimator(LastWatchedCountRepository lastWatched, Func<long> getTarget, Func<ISound>? playSound = null)
{
    private const float CountChangeTime = 1;

    private IEnumerator? _counting;
    private long _targetCount;
    private ISound? _sound;

    /// <summary>Answers whether the number has moved. A count that has begun runs on when changes are no longer available.</summary>
    public bool Update(bool isChangeAvailable)
    {
        var watched = lastWatched.count;
        var target = getTarget();
        if (_counting == null ? isChangeAvailable && target != watched : target != _targetCount)
            Start(watched, target);
        if (_counting?.MoveNext() == false)
            FinishCountChangeProcess();
        return lastWatched.count != watched;
    }

    /// <summary>The number stays where it has got to, and goes on from there the next time.</summary>
    public void FinishCountChangeProcess()
    {
        _sound?.Stop();
        (_counting, _sound) = (null, null);
    }

    private void Start(long watched, long target)
    {
        _targetCount = target;
        _sound ??= playSound?.Invoke().SetLooped(true);
        _counting = new Tween(Easings.OutQuad)
            .Play(CountChangeTime, share => lastWatched.Set(share >= 1 ? target : watched + (long)((target - watched) * share)));
    }
}
