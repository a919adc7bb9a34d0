/*
 * Describes a VIP brawl card by one state object, whose class selects the case and carries the
 * data for it. States under BaseEnableState can be recognised together, apart from the two without
 * an event.
 */
using Orvex;

namespace Client.Ui.Views.Events;

public class VipBrawlEventCardView : BaseEventCardView
{
    public IState state;
    public Sprite cardBackground;

    public interface IState;

    public class NoEventsState : IState;

    public class EmptyScheduleState : IState;

    public abstract class BaseEnableState : IState;

    /// <summary>
    /// Belongs to the enabled states even though club points still bar the way.
    /// </summary>
    public class UnavailableByClubPointsState : BaseEnableState
    {
        public int pointsToUnlock;
    }

    public class AvaliableState : BaseEnableState
    {
        public IDynamicDataProvider<TimeSpan> remainingEventDataProvider;
        public bool hasFreePass;
        public bool isTimerAvailable;
    }

    public class WaitToStartEventState : BaseEnableState
    {
        public IDynamicDataProvider<TimeSpan> nextStartEventDataProvider;
    }

    public class WaitApplyResultState : BaseEnableState;

    public class SummingUpState : BaseEnableState;
}
