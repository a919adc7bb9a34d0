/*
 * Checks the profile and the settings of a player who is already in the lobby: changing name and
 * avatar, the statistics, the copied ID, and options that survive a restart. Each test starts with
 * Play, which can take an action that prepares the account on the server, then opens the screen
 * and compares its texts with the player models, the account or the device.
 */
using Client.Ui;
using Client.Ui.LobbyTopMenu;
using Client.Ui.PlayerProfile;
using Client.Ui.SearchOpponent;
using Client.Ui.SelectAvatarMenu;
using Orvex;

namespace Journeys;

public class ProfileTests : Journey
{
    /// <summary>
    /// Each name breaks one rule; "Marlowe the Great", for instance, has 17 characters where 16 are
    /// allowed. The field must keep the text exactly as typed, so " Marlowe" keeps its leading
    /// space, and the player remains a guest.
    /// </summary>
    [Theory]
    [InlineData("", "Type a name first")]
    [InlineData(" Marlowe", "can't begin or end with a space")]
    [InlineData("Marlowe the Great", "at most 16 characters")]
    [InlineData("<b>Marlowe", "Use only letters")]
    [InlineData("The Admin", "isn't allowed")]
    public void ABadNameIsRefusedWithItsNote(string name, string note)
    {
        var game = Play();
        game.Click(game.OpenProfile().changeNameClickRegistrator);
        var menu = game.Await<ChangeNicknameMenu>();
        game.Type(name);
        game.Click(menu.changeClickRegistrator);

        game.AwaitText(note);
        game.Picture("name refused");
        Assert.Equal(name, menu.newNickname);
        Assert.StartsWith("Guest", game.player.nicknameModel.nickname);
    }

    [Fact]
    public void ANewNameAndAWonAvatarShowInTheTopPanelAndInTheSearch()
    {
        // The added avatar hasn't been looked at yet, which is what the 1 on the badge counts.
        var game = Play(account => account.Get<AvatarsCollection>().TryAdd("koala"));
        Assert.Contains("1", game.Read(game.Await<PlayerProfileSlotWidget>().GetComponentInChildren<Client.Ui.CounterBadgeWidget>()!));
        var profile = game.OpenProfile();
        game.Picture("new account");

        game.Click(profile.changeNameClickRegistrator);
        game.Click(game.Await<ChangeNicknameMenu>().GetComponentInChildren<Text>()!.rect.worldRect.center);
        // An accented letter, a digit and a space inside the name are all allowed.
        game.Type("Märlowe 8");
        game.Click("Use this name");
        game.AwaitGone<ChangeNicknameMenu>();
        game.Click(profile.avatarClickRegistrator);
        var avatars = game.Await<SelectAvatarMenu>();
        game.Picture("avatars");
        // The last avatar in the menu has to be the won one, since koala is the picture expected
        // afterwards.
        game.Click(avatars.avatarWidgets.Last().Value);
        game.AwaitGone<SelectAvatarMenu>();
        Assert.Contains("Märlowe 8", game.Read(profile));
        // Looking through the menu must clear the mark on the server too, not just the badge in
        // the lobby.
        Assert.Empty(game.OnServer(account => account.Get<AvatarsCollection>().state.unwatchedAvatarKeys));

        game.ReturnToLobby();
        var slot = game.Await<PlayerProfileSlotWidget>();
        Assert.Empty(game.Read(slot.GetComponentInChildren<Client.Ui.CounterBadgeWidget>()!));
        AssertShowsPlayer(slot);
        game.EnterMatch();
        AssertShowsPlayer(game.Await<SearchOpponentMenu>());

        void AssertShowsPlayer(Component part)
        {
            Assert.Contains("Märlowe 8", game.Read(part));
            // The images are gathered inside Do and listed there, before the assertion goes
            // through them. An image may have no sprite, hence the null check.
            Assert.Contains(game.Do(() => part.GetComponentsInChildren<Image>().ToList()), image => image.sprite?.name == "koala");
        }
    }

    [Fact]
    public void TheProfileShowsTheStatisticsAndCopiesTheId()
    {
        var game = Play(account =>
        {
            var stats = account.Get<Stats>().state;
            (stats.totalMatches, stats.wonMatches, stats.softCurrencyEarned, stats.ballsPotted, stats.highestWinStreak) = (3, 1, 1_204_500, 17, 1);
            account.Get<AccountProgress>().AddExperience(450);
            account.Get<Avatar>().SetKey("fox");
        });
        var profile = game.OpenProfile();
        // Keeps the texts that begin with a digit and so drops the labels. One win in three
        // matches gives 33%. An empty text would throw at text[0].
        Assert.Equal(["3", "33%", "1", "1 204 500", "17", "0"], game.Read(game.Find<PlayerStatsWidget>()!).Where(text => char.IsDigit(text[0])));

        game.Click(profile.playerIdCopyClickRegistrator);
        game.AwaitText("Your ID is copied");
        Assert.Equal(game.account.publicId, game.engine.device.clipboard);
        game.Wait(.5);
        game.Picture("profile");
        game.Click(profile.cuesCollectionProgressClickRegistrator);
        game.AwaitText("raise your collection's level");
    }

    [Fact]
    public void SettingsOutlastTheRestartIntoAnotherLanguage()
    {
        var game = Play();
        var settings = game.OpenSettings();
        game.Click(settings.gameOptionsWidget.musicOptionWidget.switchClickRegistrator);
        game.Click(settings.gameOptionsWidget.leftHandedOptionWidget.secondOptionClickRegistrator);
        game.Click(settings.accountOptionsWidget.followUsOptionClickRegistrator);
        game.Click(settings.accountOptionsWidget.languageOptionClickRegistrator);
        game.Await<SelectLanguageMenu>();
        game.Picture("languages");
        // The click is handed over as an action, so the restart it causes falls within the wait.
        game.AwaitRestart(() => game.Click("Deutsch"));
        // Single also proves that the link was opened exactly once.
        Assert.Matches(@"^http://.*/pages/news$", Assert.Single(game.openedAddresses));

        var options = game.OpenSettings().gameOptionsWidget;
        game.Picture("settings");
        Assert.Contains("Deutsch", game.texts);
        Assert.False(options.musicOptionWidget.GetComponentInChildren<Ui.Templates.Switch>()!.isOn);
        var hands = game.Read(options.leftHandedOptionWidget);
        // Compares two texts of the same widget, so the check needs no German wording.
        Assert.Equal(hands[^1], hands[1]);

        game.ReturnToLobby();
        game.EnterMatch();
        // Read at the table after the restart, so the choice must have been kept and not just
        // shown in the menu.
        Assert.True(game.player.clientPrefsModel.isLeftHanded);
        // pulls at the right edge
        game.Shoot();
    }

    /// <summary>
    /// Passes when 60 random moves, begun in the settings, raise no failure; each seed gives a
    /// repeatable route of its own.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void TheRandomPlayerSurvives(int seed)
    {
        var game = Play();
        game.OpenSettings();
        new RandomPlayer(game, seed).Roam(moves: 60);
    }
}
