/*
 * Tests how an account is linked to an outside identity and how a profile is deleted. The tests
 * act as clients: they join, send requests through Ask, which throws what the call failed with,
 * and then look at the pushes, at a new login or at the server's own accounts. The server under
 * test also issues the sign-in tokens, so a test can make one that fits, one for somebody else or
 * one that has grown too old.
 */
using Common.GameplayProtocols.Player.ExternalAuthorization;
using Common.SignIn;
using QuarnMobile.Monitoring.Log;
using IAnonymization = Common.GameplayProtocols.Player.ProfileAnonymization.IServer.ISender;
using IApple = Common.GameplayProtocols.Player.SignInWithApple.IServer.ISender;
using IFacebook = Common.GameplayProtocols.Player.Facebook.IServer.ISender;

namespace LocalServer.Tests;

public sealed class ProfileTests : IDisposable
{
    private readonly TestServer _test = new();

    public void Dispose() => _test.Dispose();

    [Fact]
    public void OnlyAGoodTokenLinksAndOnlyOneIdentity()
    {
        var player = _test.Join();
        // Refused in turn are a Facebook avatar while nothing is linked, a token for bob given as
        // ann, and an Apple token given to Facebook.
        Assert.Throws<Wire.RequestRefusedException>(() => player.Ask<Wire.Avatar.IServer.ISender>(avatar => avatar.SetFacebook()));
        Assert.Throws<Wire.RequestRefusedException>(() => player.Ask<IFacebook>(link => link.AttachWithOAuth("ann", Token(SignInProvider.Facebook, "bob"))));
        Assert.Throws<Wire.RequestRefusedException>(() => player.Ask<IFacebook>(link => link.AttachWithOAuth("ann", Token(SignInProvider.Apple, "ann"))));

        // Linking the same identity again is accepted and pushes the same two messages. TakePushes
        // empties the list, so each round is checked by itself.
        for (var time = 0; time < 2; time++)
        {
            player.Ask<IFacebook>(link => link.AttachWithOpenId("ann", Token(SignInProvider.Facebook, "ann")));
            Assert.Equal(["FacebookAvatar.SetAvatarUrl", "Facebook.SetUserId"], player.TakePushes().Select(push => push.Split('(')[0]));
        }
        // The token fits bob, so what stands in the way is that ann is already linked.
        Assert.Throws<Wire.RequestRefusedException>(() => player.Ask<IFacebook>(link => link.AttachWithOAuth("bob", Token(SignInProvider.Facebook, "bob"))));
    }

    [Fact]
    public void AnOldTokenHasExpired()
    {
        var token = Token(SignInProvider.Apple, "ann");
        // The token was issued before the jump and fits in user and provider, so its age is all
        // that can be wrong with it.
        _test.clock.Jump(TimeSpan.FromHours(1));

        Assert.Throws<Wire.SignInWithApple.ExpiredTokenSoftProtocolException>(() => _test.Join().Ask<IApple>(link => link.Attach("ann", token)));
    }

    [Fact]
    public void AnothersIdentityIsRefusedWithALoginTokenThatWorksAndIsNeverLogged()
    {
        var (owner, other) = (_test.Join(), _test.Join());
        owner.Ask<IApple>(link => link.Attach("ann", Token(SignInProvider.Apple, "ann")));

        UserAlreadyAttachedException refusal = Assert.Throws<Wire.SignInWithApple.UserAlreadyAttachedSoftProtocolException>(
            () => other.Ask<IApple>(link => link.Attach("ann", Token(SignInProvider.Apple, "ann"))));

        // The token in the refusal must lead to the account that already holds the identity, not
        // to the one that asked for it.
        Assert.Equal(owner.publicId, _test.server.accounts.FindByLoginToken(refusal.loginToken)!.publicId);
        // The token opens an account, so it must stay out of the log even when the exception that
        // carries it is logged.
        Assert.DoesNotContain(refusal.loginToken, LogFormatter.FormatLogData(new LogData(refusal), needTime: false));
    }

    [Fact]
    public void OnlyTheTokenThatWasNotCancelledDeletesAProfile()
    {
        var player = _test.Join();
        // No deletion has been started, so a null token must not pass as equal to one that isn't
        // there.
        Assert.Throws<Wire.RequestRefusedException>(() => player.Ask<IAnonymization>(deletion => deletion.Finish(null!)));
        var cancelled = player.Ask<IAnonymization, string>(deletion => deletion.Start());
        player.Ask<IAnonymization>(deletion => deletion.Cancel());
        Assert.Throws<Wire.RequestRefusedException>(() => player.Ask<IAnonymization>(deletion => deletion.Finish(cancelled)));

        var token = player.Ask<IAnonymization, string>(deletion => deletion.Start());
        player.Ask<IAnonymization>(deletion => deletion.Finish(token));
        Assert.Throws<Common.PlayerAuthorization.ProfileAnonymizedException>(() => _test.Await(_test.authorization.Login(player.loginToken)));
    }

    private string Token(SignInProvider provider, string userId) => _test.server.signInTokens.Issue(provider, userId, "Ann");
}
