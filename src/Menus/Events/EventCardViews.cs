using Orvex;

namespace Client.Ui.Views.Events;

/// <summary>A card in the list of events.</summary>
public abstract class BaseEventCardView;

public class SpinWheelEventCardView : BaseEventCardView;

public class BasicAttemptSpinWheelCardView : SpinWheelEventCardView
{
    public int ticketCount;
}

public abstract class BullsEyeEventCardView : BaseEventCardView;

public class EventCollectionView
{
    public BaseEventCardView[] eventViews;
}

public class FervoTournamentEventCardView : BaseEventCardView;

public class FreeAttemptCardView : BullsEyeEventCardView;

public class FreeAttemptSpinWheelCardView : SpinWheelEventCardView;

public class PaidAttemptEyeCardView : BullsEyeEventCardView
{
    public int tokensAmount;
}

public class PremiumAttemptSpinWheelCardView : SpinWheelEventCardView
{
    public int ticketCount;
}

public class UnavailableCardView : BullsEyeEventCardView
{
    public int unlockRating;
}

public class UnavailableSpinWheelCardView : SpinWheelEventCardView
{
    public int unlockRating;
}

public class VipBrawlEventCardView : BaseEventCardView
{
    public IState state;
    public Sprite cardBackground;

    public interface IState;

    public class NoEventsState : IState;

    public class EmptyScheduleState : IState;

    public abstract class BaseEnableState : IState;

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

public class WaitForRotationCardView : BullsEyeEventCardView
{
    public IDynamicDataProvider<TimeSpan> nextRotationTimeProvider;
}

public class WaitForRotationSpinWheelCardView : SpinWheelEventCardView
{
    public IDynamicDataProvider<TimeSpan> nextRotationTimeProvider;
}

public class WinStreakEventCardView : BaseEventCardView
{
    public IState state;
    public Sprite cardBackground;
    public string logo = Art.Events.EventLook.ember.logo;

    public interface IState;

    public class DisabledState : IState;

    public class EmptyScheduleState : IState;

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
