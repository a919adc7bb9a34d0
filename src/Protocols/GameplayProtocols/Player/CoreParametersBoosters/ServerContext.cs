/*
 * Maps booster keys to booster state, so being present here does not mean being unlocked.
 */
namespace Common.GameplayProtocols.Player.CoreParametersBoosters;

public sealed class ServerContext
{
    /// <summary>Locked ones too.</summary>
    public required Dictionary<string, BoosterServerContext> boosters;
}
