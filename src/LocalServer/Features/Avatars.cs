/*
 * Two features share one set of starting avatars: AvatarsCollection stores which keys the player
 * owns, and Avatar stores the one key on show. SetKey asks the collection before it changes
 * anything, so an avatar has to be owned before it can be worn. Grants pass through TryAdd, which
 * tells a new avatar from a duplicate.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Features;

/// <summary>The avatar that others see.</summary>
public sealed class Avatar(AvatarsCollection.Config config) : Feature<Wire.Avatar.ServerContext>, IServes<Wire.Avatar.IServer>
{
    public override void Fill(Snapshot snapshot) => snapshot.avatar = state;

    public void SetKey(string key)
    {
        Require(Get<AvatarsCollection>().Owns(key));
        state = new() { key = key };
        Push<Wire.Avatar.IClient.IReceiver>().SetKey(key);
    }

    public void SetFacebook() => throw new Wire.RequestRefusedException("no profile with a picture is linked");

    /// <summary>
    /// The pick comes from the same list that a new collection starts with, so the first avatar is
    /// one the player owns.
    /// </summary>
    protected override Wire.Avatar.ServerContext Create() => new() { key = config.startingAvatars[random.Next(config.startingAvatars.Length)] };
}

/// <summary>The avatars that the player may choose from.</summary>
public sealed class AvatarsCollection(AvatarsCollection.Config config, Compensations compensations)
    : Feature<Wire.AvatarsCollection.ServerContext>, IServes<Wire.AvatarsCollection.IServer>, IGrants<AvatarGoodConfig>
{
    public override void Fill(Snapshot snapshot) => snapshot.avatarsCollection = state;

    public bool Owns(string key) => state.ownedAvatarKeys.Contains(key);

    public IClientGood Describe(AvatarGoodConfig good, int clubIndex) => new AvatarClientGood { avatarKey = good.avatarKey };

    /// <summary>
    /// A duplicate adds nothing to the collection; the player gets the configured compensation in
    /// its place.
    /// </summary>
    public IAppliedGood Grant(AvatarGoodConfig good, int clubIndex) => TryAdd(good.avatarKey)
        ? new AvatarAppliedGood { avatarKey = good.avatarKey, isNew = true }
        : new AvatarAppliedGood { avatarKey = good.avatarKey, compensation = Get<Economy>().Compensate(compensations.avatar) };

    /// <summary>False for one that the player has already.</summary>
    public bool TryAdd(string key)
    {
        if (Owns(key))
            return false;
        // Both lists get the key: ownership stays, while the unwatched mark lasts until SetWatched
        // removes it.
        state.ownedAvatarKeys.Add(key);
        state.unwatchedAvatarKeys.Add(key);
        Push<Wire.AvatarsCollection.IClient.IReceiver>().AddOwnedAvatar(key);
        return true;
    }

    /// <summary>
    /// Keys that are not marked are passed over, so repeating a call changes nothing.
    /// </summary>
    public void SetWatched(string[] avatarKeys) => state.unwatchedAvatarKeys.RemoveAll(avatarKeys.Contains);

    protected override Wire.AvatarsCollection.ServerContext Create() => new() { ownedAvatarKeys = [.. config.startingAvatars], unwatchedAvatarKeys = [] };

    [ContentFile("Server/Avatars")]
    public sealed record Config(string[] startingAvatars) : IChecked
    {
        /// <summary>
        /// With an empty list Avatar.Create would draw index 0 and fail on it.
        /// </summary>
        public void Check(Content content) => Content.Require(startingAvatars.Length > 0);
    }
}
