using System.Text;
using Art.Theme;
using Client.Ui.EulaMenu;
using Client.Ui.ExternalAuthorization;
using Client.Ui.PlayerProfile;
using Client.Ui.SelectAvatarMenu;
using Common.AvatarWidget;
using Common.GameplayProtocols.Player.ExternalAuthorization;
using Common.SignIn;
using Desktop;
using Orvex;
using Ui.Templates;

namespace Journeys;

/// <summary>Linking an account, switching to another, and deleting it.</summary>
public class AccountTests : Journey
{
    [Fact]
    public void ALinkedPictureOutlastsTheServerAndTheLinkLeadsBackToItsAccount()
    {
        var game = Play(account => account.Get<Nickname>().SetNickname("Ottoline"));
        var first = game.account.publicId;
        var profile = game.OpenProfile();
        Assert.False(((Component)profile.signInWithAppleClickRegistrator).sceneObject.activeSelf);
        Assert.False(HasPictureBadge(profile));
        SignIn(game, profile.facebookClickRegistrator);
        game.AwaitText("Your profile is linked");
        game.Click(profile.avatarClickRegistrator);
        game.Click(game.Await<SelectAvatarMenu>().avatarWidgets.Last().Value);
        game.AwaitGone<SelectAvatarMenu>();

        game.Quit();
        KillServer();
        StartServer();
        game.AwaitPortraits(game.Start().AwaitLogin().OpenProfile());
        game.Picture("linked");
        Assert.True(HasPictureBadge(game.Await<PlayerProfileMenu>()));

        game.Do(game.globalContext.localAccountController.Clear);
        game.Quit().Start().ChooseAge();
        game.Click("Play");
        game.Click("I agree");
        SignIn(game, game.AwaitLogin().OpenProfile().facebookClickRegistrator, "otti");
        var choice = game.Await<ExternalUserAlreadyAttachedMenu>();
        game.AwaitPortraits(choice);
        Assert.False(game.IsInReach(choice.selectClickRegistrator));
        game.Click(choice.oldProfileClickRegistrator);
        game.Wait(.3);
        game.Picture("two profiles");
        Assert.NotEqual(first, game.account.publicId);

        game.Click(choice.selectClickRegistrator);
        game.Click("I agree");
        game.AwaitLogin();
        Assert.Equal((first, "Ottoline"), (game.account.publicId, game.player.nicknameModel.nickname));

        static bool HasPictureBadge(Component menu) =>
            menu.GetComponentInChildren<AvatarWithBadgeWidget>()!.sceneObject.GetComponentsInChildren<Surface>().Any(surface => surface.picture is Badge);
    }

    [Fact]
    public void AnAccountWithoutASummaryShowsAsUnknownAndCanBeDeclined()
    {
        var game = Play();
        var account = game.account;
        RefuseNext("AttachWithOAuth", new UserAlreadyAttachedException { loginToken = "token", publicPlayerId = "other" });
        SignIn(game, game.OpenProfile().facebookClickRegistrator);
        game.AwaitText("<Unknown>");
        game.Click<ExternalUserAlreadyAttachedMenu>(menu => menu.oldProfileClickRegistrator);
        game.Click("Not now");

        game.Await<PlayerProfileMenu>();
        Assert.Same(account, game.account);
    }

    [Fact]
    public void AnExpiredSignInShowsItsNoteUntilTheNextTry()
    {
        var game = Install(CreateAccount());
        game.platformName = Device.Ios;
        game.Start().Click("Continue");
        game.Click("Don't allow");
        var profile = game.AwaitLogin().OpenProfile();
        RefuseNext("Attach", new Common.GameplayProtocols.Player.SignInWithApple.ExpiredTokenSoftProtocolException());
        SignIn(game, profile.signInWithAppleClickRegistrator);
        game.AwaitText("has expired");
        game.Picture("expired");

        SignIn(game, profile.signInWithAppleClickRegistrator);
        game.AwaitText("Your profile is linked");
        Assert.DoesNotContain(game.texts, text => text.Contains("has expired"));
        Assert.True(game.player.signInWithAppleModel.isAttached);
    }

    [Fact]
    public void ARequestToSupportSaysWhoThePlayerIsByNow()
    {
        var game = Play(account => server.accounts.BindIdentity(account, SignInProvider.Apple, "ottoline's id"));
        var profile = game.OpenProfile();
        SignIn(game, profile.facebookClickRegistrator);
        game.AwaitText("Your profile is linked");
        game.OnServer(account =>
        {
            account.Get<Nickname>().SetNickname("Marlowe");
            account.Get<ClubUnlocking>().ForceUnlockClub(2);
        });

        game.Click(profile.sandwichMenuClickRegistrator);
        game.Click<ProfileSettingsMenu>(settings => settings.accountOptionsWidget.supportOptionClickRegistrator);

        Assert.Contains("Club: 3\nName: Marlowe\nSign-ins: Facebook, SignInWithApple\n", File.ReadAllText(game.SaveRequest("Is all of it linked?")));
    }

    [Fact]
    public void DeletionWantsTheExactNameAndLeavesNoTraceOfIt()
    {
        var game = Play(account =>
        {
            account.Get<Nickname>().SetNickname("Ottoline");
            server.accounts.BindIdentity(account, SignInProvider.Facebook, "ottoline's id");
        });
        var publicId = game.account.publicId;
        OpenDataProtection(game);
        game.Picture("data protection");
        var verify = BeginDeletion(game, "Ottolin");
        game.Click(((Component)verify.verifyClickRegistrator).rect.worldRect.center);
        game.Picture("verify");
        game.Click<TextInput>(field => field);
        game.Type("e");
        game.Wait(1);
        Assert.Null(game.Find<PlayerProfileAnonymizationConfirmMenu>());

        game.Click(verify.verifyClickRegistrator);
        var confirm = game.Await<PlayerProfileAnonymizationConfirmMenu>();
        game.Picture("confirm");
        game.Click(confirm.cancelClickRegistrator);
        game.AwaitGone<PlayerProfileAnonymizationConfirmMenu>();
        Assert.Contains("Ottoline", ReadDatabase());

        game.Click(BeginDeletion(game, "Ottoline").verifyClickRegistrator);
        game.Click("Delete for good");
        game.Await<EulaMenu>();
        game.Wait(30);
        Assert.DoesNotContain("ottoline", ReadDatabase(), StringComparison.OrdinalIgnoreCase);
        Assert.DoesNotContain(server.Get<Analytics>().Find(), sent => sent.ToJsonString().Contains(publicId));
    }

    [Fact]
    public void AStepOfTheDeletionThatFailsStaysOpen()
    {
        var game = Play();
        OpenDataProtection(game);
        var verify = BeginDeletion(game, game.player.nicknameModel.nickname);
        RefuseNext("Start");
        game.Click(verify.verifyClickRegistrator);
        game.Wait(1);
        Assert.Null(game.Find<PlayerProfileAnonymizationConfirmMenu>());

        game.Click(verify.verifyClickRegistrator);
        var confirm = game.Await<PlayerProfileAnonymizationConfirmMenu>();
        RefuseNext("Finish");
        game.Click(confirm.confirmClickRegistrator);
        game.Wait(1);
        game.Click(confirm.confirmClickRegistrator);
        game.Await<EulaMenu>();
    }

    [Fact]
    public void ADeletedProfileIsNoLongerOfferedToSignInWith()
    {
        var game = Play();
        SignIn(game, game.OpenProfile().facebookClickRegistrator);
        game.AwaitText("Your profile is linked");
        game.PressBack();
        OpenDataProtection(game);
        game.Click(BeginDeletion(game, game.player.nicknameModel.nickname).verifyClickRegistrator);
        game.Click("Delete for good");

        game.ChooseAge();
        game.Click("Sign in");
        game.Click("Sign in with a local profile");
        game.Await<SignInSheet>();
        game.Wait(1);
        game.Picture("sign in anew");
        Assert.DoesNotContain("Otti", game.texts);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OnlyAnAdultCanChangeTheConsent(bool isAdult)
    {
        var game = Install().Start();
        game.ChooseAge(isAdult);
        game.Click("Play");
        if (isAdult)
            game.Click("I agree");
        var menu = OpenDataProtection(game.AwaitLogin());

        Assert.Equal(isAdult, ((Component)menu.showConsentFlowButtonClickRegistrator).sceneObject.activeInHierarchy);
        if (!isAdult)
            return;
        game.Click(menu.showConsentFlowButtonClickRegistrator);
        game.Click("No, thanks");
        game.Until(() => server.Get<Analytics>().Find().Any(sent => sent["was_forced_shown"]?.ToString() == "false"));
    }

    private static void SignIn(Game game, object button, string name = "Otti")
    {
        game.Click(button);
        game.Click<SignInSheet>(sheet => sheet.GetComponentInChildren<TextInput>());
        game.Type(name);
        game.Click<SignInSheet>(sheet => sheet.GetComponentsInChildren<Ui.Templates.ButtonFace>().Last());
        game.AwaitGone<SignInSheet>();
    }

    private static DataProtectionMenu OpenDataProtection(Game game)
    {
        game.Click(game.OpenSettings().accountOptionsWidget.dataProtectionOptionClickRegistrator);
        return game.Await<DataProtectionMenu>();
    }

    private static PlayerProfileAnonymizationVerifyMenu BeginDeletion(Game game, string typed)
    {
        game.Click<DataProtectionMenu>(menu => menu.playerProfileAnonymizationClickRegistrator);
        var verify = game.Await<PlayerProfileAnonymizationVerifyMenu>();
        game.Type(typed);
        return verify;
    }

    /// <summary>As anybody with the files could.</summary>
    private string ReadDatabase() => string.Concat(Directory.GetFiles(server.options.dataFolder, "server.db*").Select(path =>
    {
        using var reader = new StreamReader(File.Open(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite), Encoding.Latin1);
        return reader.ReadToEnd();
    }));
}
