/*
 * Extends Account with the public player id and the age.
 */
using Common.DataTypes;

namespace Common.PlayerAuthorization;

public sealed class ExistingAccount : Account
{
    public required string publicPlayerId;
    public Age age;
}
