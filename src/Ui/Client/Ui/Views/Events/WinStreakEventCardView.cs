/*
 * Describes a win streak card by one state object, whose class selects the case and carries the
 * data for it.
 */
using Orvex;

namespace Client.Ui.Views.Events;

public class WinStreakEventCardView : BaseEventCardView
{
    public IState state;
    public Sprite cardBackground;

    public interface IState;

    public class DisabledState : IState;

    public class EmptyScheduleState : IState;

    /// <summary>
    /// Gives its subclasses a streak key, even the one barred by club points; the disabled and
    /// empty states have none.
    /// </summary>
    public abstract class BaseEnableState : IState
    {
        public string winStreakKey;
    }

    public class UnavailableByClubPointsState : BaseEnableState
    {
        public int pointsToUnlock;
    }

    public class AvaliableState : BaseEnableState
    {
        public IDynamicDataProvider<TimeSpan> remainingEventDataProvider;
        public int remainingStreak;
    }

    public class WaitToStartEventState : BaseEnableState
    {
        public IDynamicDataProvider<TimeSpan> nextStartEventDataProvider;
    }
}
