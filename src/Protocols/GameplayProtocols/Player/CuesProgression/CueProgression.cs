namespace Common.GameplayProtocols.Player.CuesProgression;

/// <summary>What each level costs, by the index of the level reached.</summary>
public sealed class CueProgression
{
    public required int[] pointsToUpgrade;
    public required long[] softCurrencyToUpgrade;
}
