/*
 * Reports that an outside account is already attached, through an exception that also carries the
 * other player's token, public id and profile.
 */
using Common.DataTypes;
using Common.GameplayProtocols.Player.AccountProgress;
using Common.Network.Exceptions;

namespace Common.GameplayProtocols.Player.ExternalAuthorization;

/// <summary>The outside account belongs to another player, whom the fields describe so that the person can choose between both.</summary>
public class UserAlreadyAttachedException : SoftProtocolException
{
    public required string loginToken;
    public required string publicPlayerId;
    public Age age;
    /// <summary>
    /// May be null, so check it before showing the other player's progress.
    /// </summary>
    public ProfileData? profileData;

    public sealed class ProfileData
    {
        public required string nickname;
        public required Avatar avatar;
        public int totalClubPoints;
        public int matchesCount;
        public long softCurrencyAmount;
        public long hardCurrencyAmount;
        public bool nicknameIsPremium;
        public required ProgressContext accountProgress;

        public sealed class Avatar
        {
            /// <summary>
            /// Key and url are both optional, so a reader must cope with either one missing.
            /// </summary>
            public string? key;
            public string? url;
            public int frameIndex;
            public string? vipBrawlCrownKey;
        }
    }
}
