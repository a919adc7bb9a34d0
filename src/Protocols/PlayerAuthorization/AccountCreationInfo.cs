/*
 * Describes the device, build and age sent along when an account is requested; only publicPlayerId
 * may be null.
 */
using Common.DataTypes;

namespace Common.PlayerAuthorization;

public sealed class AccountCreationInfo
{
    /// <summary>"Ios", "Android" or "Unknown".</summary>
    public required string platform;

    public TimeSpan utcOffset;
    public string? publicPlayerId;
    public int buildNumber;
    public required string bundleVersion;
    public Age age;
}
