namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class SlotReward
{
    public required string presetKey;

    /// <summary>Else no slot was free, and the loot box waits beside them.</summary>
    public bool inSlot;
}
