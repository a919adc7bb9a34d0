/*
 * Holds the one flag of the install referrer state.
 */
namespace Common.GameplayProtocols.Player.InstallReferrer;

public sealed class ServerContext
{
    public bool requested;
}
