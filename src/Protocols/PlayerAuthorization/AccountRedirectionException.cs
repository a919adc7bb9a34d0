using Common.DataTypes;
using QuarnMobile.Network.Application;

namespace Common.PlayerAuthorization;

/// <summary>The player now plays with the account that this names.</summary>
public sealed class AccountRedirectionException : BaseProtocolException
{
    public required string publicPlayerId;
    public required string loginToken;
    public Age age;
}
