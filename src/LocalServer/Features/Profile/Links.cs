/*
 * Ties an account to an identity at an outside sign-in provider. The shared Attach checks the
 * token and looks for the account that has the identity. It then either binds it and announces it
 * to the client, or refuses with an exception that describes the other account. The subclasses
 * supply the provider, the type of the exception and the announcement. The features keep no copy
 * of the link: userId is looked up in the accounts at each read.
 */
using System.Collections;
using Common.GameplayProtocols.Player.ExternalAuthorization;
using Common.SignIn;

namespace LocalServer.Features;

/// <summary>The one identity of a provider that leads to this account.</summary>
public abstract class Link(SignInProvider provider) : Feature
{
    public string? userId => server.accounts.FindIdentity(account, provider);

    /// <summary>
    /// An iterator: neither the checks nor the binding run until the caller steps through it.
    /// </summary>
    protected IEnumerator Attach(string newUserId, string token, Func<UserAlreadyAttachedException> createRefusal)
    {
        Require(server.signInTokens.IsValid(token, provider, newUserId), "The token is not valid");
        // The identity that is linked already passes. It is then found to belong to this account,
        // so nothing is bound and it is only announced again.
        Require(userId == null || userId == newUserId, "Another identity of this provider is linked");
        var owner = server.accounts.FindByIdentity(provider, newUserId);
        // There are three cases: no owner, and the identity is bound below; this account, and
        // there is nothing to bind; another account, and the request is refused.
        if (owner != null && owner != account)
        {
            var refusal = Introduce(owner, createRefusal());
            // the step ends here, or the refusal would take its login token back
            yield return null;
            throw refusal;
        }
        if (owner == null)
            server.accounts.BindIdentity(account, provider, newUserId);
        Announce(newUserId);
    }

    protected abstract void Announce(string linkedUserId);

    /// <summary>
    /// Fills in the exception it is given, so each provider can throw its own type. The token and
    /// the profile data are those of the other account, not of the one that asks.
    /// </summary>
    private UserAlreadyAttachedException Introduce(Account owner, UserAlreadyAttachedException refusal)
    {
        refusal.loginToken = server.accounts.IssueLoginToken(owner);
        refusal.publicPlayerId = owner.publicId;
        refusal.age = owner.Get<Registration>().state.age;
        refusal.profileData = new()
        {
            nickname = owner.Get<Nickname>().state.nickname,
            nicknameIsPremium = owner.Get<PremiumNickname>().state.isActive,
            avatar = new()
            {
                key = owner.Get<Avatar>().state.key, url = owner.Get<Avatar>().url,
                frameIndex = owner.Get<CuesCollectionProgression>().state.rankIndex, vipBrawlCrownKey = owner.Get<VipBrawl>().state.crownKey
            },
            totalClubPoints = owner.Get<Clubs>().totalPoints,
            matchesCount = owner.Get<Stats>().state.totalMatches,
            softCurrencyAmount = owner.Get<Chips>().amount,
            hardCurrencyAmount = owner.Get<Gems>().amount,
            accountProgress = owner.Get<AccountProgress>().state
        };
        return refusal;
    }
}

public sealed class FacebookLink(Portraits portraits) : Link(SignInProvider.Facebook), IServes<Wire.Facebook.IServer>
{
    /// <summary>Never to be stored: the port changes with each start.</summary>
    public string? avatarUrl => userId is { } linked ? portraits.GetUrl(linked) : null;

    public override void Fill(Snapshot snapshot) => snapshot.facebook = new() { userId = userId };

    /// <summary>
    /// The address changes with each start of the server, so the client has to be told again
    /// whenever it connects.
    /// </summary>
    public override void OnConnected() => TellAvatarUrl();

    /// <summary>
    /// The exception is created only if the identity turns out to belong to another account.
    /// </summary>
    public IEnumerator AttachWithOAuth(string userId, string token) => Attach(userId, token, Activator.CreateInstance<UserAlreadyAttachedException>);

    public IEnumerator AttachWithOpenId(string userId, string token) => AttachWithOAuth(userId, token);

    protected override void Announce(string linkedUserId)
    {
        // Works only because the identity is bound by now: avatarUrl goes through userId, which
        // reads the accounts. Before the binding it would be null and nothing would be pushed.
        TellAvatarUrl();
        Push<Wire.Facebook.IClient.IReceiver>().SetUserId(linkedUserId);
    }

    private void TellAvatarUrl()
    {
        if (avatarUrl is { } url)
            Push<Wire.FacebookAvatar.IClient.IReceiver>().SetAvatarUrl(url);
    }
}

public sealed class AppleLink() : Link(SignInProvider.Apple), IServes<Wire.SignInWithApple.IServer>
{
    public override void Fill(Snapshot snapshot) => snapshot.signInWithApple = new() { userId = userId };

    /// <summary>
    /// Not an iterator itself, so the expiry is tested at the call, ahead of the validity check in
    /// the shared Attach. An expired token thus gets its own exception and not the general refusal.
    /// </summary>
    public IEnumerator Attach(string userId, string token) => server.signInTokens.HasExpired(token, SignInProvider.Apple, userId)
        ? throw new Wire.SignInWithApple.ExpiredTokenSoftProtocolException()
        : Attach(userId, token, Activator.CreateInstance<Wire.SignInWithApple.UserAlreadyAttachedSoftProtocolException>);

    protected override void Announce(string linkedUserId) => Push<Wire.SignInWithApple.IClient.IReceiver>().SetUserId(linkedUserId);
}
