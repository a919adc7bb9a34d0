/*
 * Models the league tutorial as one object per state, so data such as the reward exists only while
 * its state applies. Readers switch on the concrete type, because IState itself exposes nothing.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.FirstLeagueTutorial;

public interface IState;

public sealed class InactiveState : IState;

public sealed class OnboardingState : IState
{
    public long previousPlaceNumber;
    public bool isFirstProgressWatched;
    public bool needSecondProgressWatched;
}

public sealed class CollectRewardState : IState
{
    public bool isLeagueCompletedByScore;
    public long placeNumber;
    public long points;
    public required IClientGood[] reward;
}

public sealed class RegularState : IState
{
    public DateTime finishUtc;
}

public sealed class FinishedState : IState;
