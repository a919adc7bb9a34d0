/*
 * Stores one flag for the feature as a whole, which starts as false.
 */
namespace Common.GameplayProtocols.Player.CoreParametersBoostersUnlock;

public sealed class ServerContext
{
    public bool unlocked;
}
