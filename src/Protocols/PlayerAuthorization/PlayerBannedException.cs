/*
 * Tells a banned player the reason and the times; expirationUtc may be null.
 */
using Common.DataTypes;
using QuarnMobile.Network.Application;

namespace Common.PlayerAuthorization;

public sealed class PlayerBannedException : BaseProtocolException
{
    public BanReason reason;
    public DateTime? expirationUtc;
    public DateTime authorizationUtc;
}
