/*
 * Keeps the avatar that a player shows and the collection it is picked from. Avatar holds either a
 * key or the choice of the linked profile's picture, and asks the collection whether a key is
 * owned before taking it. AvatarsCollection holds the owned keys and, among them, those not yet
 * looked at; grants reach it through TryAdd. A new choice and a newly owned key are both pushed to
 * the client.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Features;

/// <summary>The avatar that others see.</summary>
public sealed class Avatar : Feature<Wire.Avatar.ServerContext>, IServes<Wire.Avatar.IServer>
{
    /// <summary>Only while the picture of the linked profile is chosen; the key is none then.</summary>
    public string? url => state.facebook ? Get<FacebookLink>().avatarUrl : null;

    public override void Fill(Snapshot snapshot) => snapshot.avatar = state;

    public void SetKey(string key)
    {
        Require(Get<AvatarsCollection>().Owns(key));
        // The whole state is replaced, which also drops the choice of the linked picture, so url
        // gives null from here on.
        state = new() { key = key };
        Push<Wire.Avatar.IClient.IReceiver>().SetKey(key);
    }

    public void SetFacebook()
    {
        Require(Get<FacebookLink>().userId != null, "No profile with a picture is linked");
        // Stores only the choice, not the address: url asks the link at each read, because the
        // address doesn't outlive a start of the server.
        state = new() { facebook = true };
        Push<Wire.Avatar.IClient.IReceiver>().SetFacebook();
    }

    protected override Wire.Avatar.ServerContext Create() => new() { key = "placeholder" };
}

/// <summary>The avatars that the player may choose from.</summary>
public sealed class AvatarsCollection(AvatarsCollection.Config config, Compensations compensations)
    : Feature<Wire.AvatarsCollection.ServerContext>, IServes<Wire.AvatarsCollection.IServer>, IGrants<AvatarGoodConfig>
{
    public override void Fill(Snapshot snapshot) => snapshot.avatarsCollection = state;

    public bool Owns(string key) => state.ownedAvatarKeys.Contains(key);

    public IClientGood Describe(AvatarGoodConfig good, int clubIndex) => new AvatarClientGood { avatarKey = good.avatarKey };

    /// <summary>
    /// An avatar that is owned already is paid for with the compensation instead, and the answer
    /// carries that in place of isNew.
    /// </summary>
    public IAppliedGood Grant(AvatarGoodConfig good, int clubIndex) => TryAdd(good.avatarKey)
        ? new AvatarAppliedGood { avatarKey = good.avatarKey, isNew = true }
        : new AvatarAppliedGood { avatarKey = good.avatarKey, compensation = Get<Economy>().Compensate(compensations.avatar) };

    /// <summary>False for one that the player has already.</summary>
    public bool TryAdd(string key)
    {
        if (Owns(key))
            return false;
        // The key enters both lists together, and the test above keeps duplicates out of them.
        state.ownedAvatarKeys.Add(key);
        state.unwatchedAvatarKeys.Add(key);
        Push<Wire.AvatarsCollection.IClient.IReceiver>().AddOwnedAvatar(key);
        return true;
    }

    /// <summary>
    /// Touches only the marks, never the ownership; keys that carry no mark are ignored.
    /// </summary>
    public void SetWatched(string[] avatarKeys) => state.unwatchedAvatarKeys.RemoveAll(avatarKeys.Contains);

    /// <summary>
    /// The starting avatars are owned from the outset but not marked as new.
    /// </summary>
    protected override Wire.AvatarsCollection.ServerContext Create() => new() { ownedAvatarKeys = [.. config.startingAvatars], unwatchedAvatarKeys = [] };

    [ContentFile("Server/Avatars")]
    public sealed record Config(string[] startingAvatars) : IChecked
    {
        public void Check(Content content) => Content.Require(startingAvatars.Length > 0);
    }
}
