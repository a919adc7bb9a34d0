namespace Common.GameplayProtocols.Player.Pve.CueCharge;

public sealed class ServerContext
{
    /// <summary>None for a cue that never runs out.</summary>
    public ChargeInfo? chargeInfo;
}
