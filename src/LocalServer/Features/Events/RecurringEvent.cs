namespace LocalServer.Features;

/// <summary>An account with such a feature is told that there are no events at all.</summary>
public interface ITurnsEventsOff;

/// <summary>An event that opens for good with club points, and from then on follows the calendar.</summary>
public abstract class RecurringEvent<TState>(int pointsToOpen) : Feature<TState>, IHears<ClubPointsChanged> where TState : class
{
    protected bool isOff => account.All<ITurnsEventsOff>().Any();
    protected bool isOpen => !isOff && Get<GeneralProgressRewards>().highestPoints >= pointsToOpen;

    /// <summary>At no points the trophy road has no milestone for a mini game or a streak.</summary>
    protected int unlockPoints => isOff ? 0 : pointsToOpen;

    public void On(ClubPointsChanged changed) => CatchUp();
}
