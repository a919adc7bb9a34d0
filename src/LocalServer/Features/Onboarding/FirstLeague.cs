using Common.GameplayProtocols.Player;
using Common.GameplayProtocols.Player.FirstLeagueTutorial;
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Features;

/// <summary>The beginners' league is closed.</summary>
public sealed class FirstLeague : Feature, IServes<IServer>
{
    private static RequestRefusedException closed => new("The beginners' league is closed");

    public override void Fill(Snapshot snapshot) => snapshot.firstLeagueTutorial = new() { state = new FinishedState(), leagues = [] };

    public void SetFirstProgressWatched() => throw closed;

    public void SetSecondProgressWatched() => throw closed;

    public void SetOnboardingFinished() => throw closed;

    public IAppliedGood[] ConsumeRewards() => throw closed;

    public Wire.NewestLeagues.CurrentLeagueData GetLeaderboardData() => throw closed;

    public Wire.NewestLeagues.TopLeagueData GetTopLeaderboardData() => throw closed;

    public long GetCurrentPlaceNumber() => throw closed;
}
