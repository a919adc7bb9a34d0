/*
 * Keeps the circumstances in which an account was made.
 */
using Common.DataTypes;
using Common.PlayerAuthorization;

namespace LocalServer.Features;

/// <summary>When and on what the account was made.</summary>
public sealed class Registration : Feature<Registration.State>
{
    /// <summary>
    /// Replaces the whole record, including the time.
    /// </summary>
    public void Record(AccountCreationInfo info) => state = new State(now, info.age, info.platform, info.utcOffset, info.buildNumber);

    /// <summary>
    /// State has no parameterless constructor, so the inherited Create would throw; these values
    /// stand until Record is called.
    /// </summary>
    protected override State Create() => new(now, Age.NotSpecified, "Unknown", TimeSpan.Zero, 0);

    public sealed record State(DateTime createdUtc, Age age, string platform, TimeSpan utcOffset, int buildNumber);
}
