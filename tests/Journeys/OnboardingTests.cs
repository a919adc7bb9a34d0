/*
 * Plays the first session of a new account through the running client and a local server, and
 * checks what the player sees, owns and can press at each tutorial step. Tests that start midway
 * call Begin or BeginWithFirstBox, which trim the account's list of due steps before the client is
 * installed and started. From there a test clicks by itself where the exact press matters, and
 * leaves the rest to a Newcomer, which plays on until a given condition holds. Expected results
 * are read from the player models, the texts on screen or the account on the server.
 */
using System.Collections;
using System.Numerics;
using Client.Core.IntroTutorial;
using Client.Scenarios;
using Client.Scenarios.LobbyScenario;
using Client.Scenarios.SecondMatch;
using Client.Ui.Clubs;
using Client.Ui.CutScene;
using Client.Ui.LobbyTopMenu;
using Client.Ui.MainMenu;
using Client.Ui.MatchEntry;
using Client.Ui.MatchResult;
using Client.Ui.SlotLootBoxMenu;
using Client.Ui.Tutorial;
using Client.Ui.TutorialOverlay;
using Client.UI.SelectAvatarAndNicknameTutorial;
using Common.GameplayProtocols.Player.CueGiftTutorial;
using Common.Ui.StencilHole;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Due = LocalServer.Features.Step;
using TableMenu = Common.Core.Pool8.UI.MainMenu;

namespace Journeys;

public class OnboardingTests() : Journey(allowsCheats: true)
{
    /// <summary>
    /// The first test leans on these overrides: it needs the tutorials, watches the starter pack
    /// and opens the events widget.
    /// </summary>
    protected override bool hasOnboarding => true;
    protected override bool makesOffers => true;
    protected override bool hasSeasons => true;
    protected override bool hasEvents => true;

    /// <summary>
    /// Goes from a fresh install to the open lobby in one run, so the calls must keep the order in
    /// which the screens appear. What is shut or missing halfway is looked for again at the end,
    /// which shows that finishing the tutorials is what opens it.
    /// </summary>
    [Fact]
    public void ANewPlayerFollowsHandsAndButtonsUntilTheWholeLobbyIsOpen()
    {
        var game = Install().Start();
        game.ChooseAge();
        game.Click<Client.Ui.EulaMenu.EulaMenu>(menu => menu.playInputClickRegistrator);
        game.Click("No, thanks");
        game.Await<CutSceneMenu>();
        var newcomer = new Newcomer(game);
        var gemsSpent = 0L;
        // Counts decreases only: a change of -5 adds 5, while a gain of 20 gives Math.Max(0, -20),
        // which is 0. A gain can therefore not cancel out a spend before the total is compared
        // with zero at the end.
        game.player.hardCurrencyEvents.onAmountChanged += change => gemsSpent += Math.Max(0, -change);

        // The finished flag doesn't tell which screen is up, and the checks that follow read the
        // lobby, so both conditions are needed.
        newcomer.PlayUntil(() => game.player.upgradeCueTutorialModel.isFinished && newcomer.isInLobby);
        Assert.Equal(("HarbourCue", 1), (game.player.deckModel.cueKey, game.context.cueDataModel.GetLevelIndex("HarbourCue")));
        game.AwaitTutorialSteps("NicknameAndAvatarChange", 1, 2);
        game.AwaitTutorialSteps("FirstCueObtained", 1, 2);
        game.AwaitTutorialSteps("SecondMatch", 1, 2);
        game.AwaitTutorialSteps("OpenFirstLootbox", 1, 2, 3);
        game.AwaitText("Play your next match");
        game.Wait(.5);
        game.Picture("hint at play");
        // The mail slot and the starter pack are held back at this stage. Further down the slot is
        // awaited and the pack has to become active, so these two checks give the later ones their
        // meaning.
        Assert.Null(game.Find<MailSlotWidget>());
        Assert.False(game.player.starterPackModel.needShow);
        // During the onboarding the widget is pressed through its onboarding registrator and
        // answers with the locked menu. After it, the same widget is pressed through
        // clickRegistrator and leads on.
        game.Click<MainMenu>(menu => menu.eventsLobbyWidget.onboardingClickRegistrator);
        game.Await<Client.UI.LockedByTotalClubPoints.LockedByTotalClubPointsMenu>();
        newcomer.PlayUntil<ClubSelectionMatchMenu>();
        game.AwaitText(game.context.localizationModel.GetText("ClubPlayHint"));

        // Stops at the CharacterMenu before heading for the lobby. Waiting for the lobby alone
        // could succeed without that menu ever having been seen.
        newcomer.PlayUntil(() => game.context.tutorialsDataModel.IsOnboardingFinished() && game.Find<CharacterMenu>() != null);
        newcomer.PlayUntil(() => newcomer.isInLobby);
        game.AwaitText("A cue is inside");
        game.Wait(.5);
        game.Picture("open lobby");
        game.Await<MailSlotWidget>();
        Assert.NotNull(game.Find<MainMenu>()!.promotionsWidget.GetComponentInChildren<Text>());
        game.Click<MainMenu>(menu => menu.slotLootBoxesWidget.slots[1].clickRegistrator);
        game.Await<Common.Core.Common.Ui.CueCardWidget>();
        game.Picture("welcome box");
        game.Click<SlotLootBoxMenu>(menu => menu.startUnlockingClickRegistrator);
        game.PressBack();
        // The next check looks at the texts once and doesn't wait, so the hint gets its time to
        // disappear first.
        game.Wait(4);
        Assert.DoesNotContain("A cue is inside", game.texts);
        game.Click<MainMenu>(menu => menu.eventsLobbyWidget.clickRegistrator);
        game.AwaitText("heel");
        Assert.Equal(0, gemsSpent);

        // the offer that was held back comes with the next win
        newcomer.PlayUntil(() => game.player.starterPackModel.isActive);
    }

    /// <summary>
    /// Keeps the gift unclaimed so that pressing the button leads from the gift menu to the goods
    /// menu, the change of screens under test.
    /// </summary>
    [Fact]
    public void TheLobbyDoesNotFlashUpBetweenTwoScreens()
    {
        var game = BeginWithFirstBox(hasGift: false);
        game.Click("Take the gift");
        // The condition doubles as a check: at each evaluation one of the two menus must be open,
        // or the engine must be holding its picture. With both open the list has two entries, the
        // pattern doesn't match and the wait goes on; it ends when AppliedGoodsMenu is the only
        // one left.
        game.Until(() =>
        {
            var screens = game.menus.Intersect(["CueGiftTutorialMenu", "AppliedGoodsMenu"]).ToList();
            Assert.True(screens.Count > 0 || game.engine.holdsPicture);
            return screens is ["AppliedGoodsMenu"];
        });
    }

    /// <summary>
    /// The welcome dialog already exists while the film is running. Its button has to be there for
    /// the last click, which fails if an earlier press got through and closed the dialog.
    /// </summary>
    [Fact]
    public void NoPressReachesTheTableUnderTheFilm()
    {
        var game = Begin(Due.Intro);
        game.Await<CutSceneMenu>();
        Assert.DoesNotContain("Skip", game.texts);
        var welcome = game.Await<CoreTutorialWelcomeDialog>();
        // Clicks a place on the screen, not the button itself, so the press goes to whatever lies
        // on top there.
        game.Click(((Component)welcome.GetComponentInChildren<IButton>()!).rect.worldRect.center);
        game.PressBack();
        game.AwaitText("Skip");
        // Skip is never pressed, so the film has to end by itself: 9 seconds here and at most 6
        // more below.
        game.Wait(9);
        game.Picture("film");

        game.AwaitGone<CutSceneMenu>(seconds: 6);
        game.Click("Let's play");
    }

    /// <summary>
    /// Loses the first match, gives up the next, and goes on losing until the third match tutorial
    /// is over. The box must still be missing then, and arrive only once the newcomer is allowed to
    /// win.
    /// </summary>
    [Fact]
    public void ALostFirstMatchPaysAndTheWelcomeBoxWaitsForAWin()
    {
        var game = Begin(Due.FirstMatch);
        var newcomer = new Newcomer(game) { wins = false };
        newcomer.PlayUntil<MatchResultMenu>();
        game.AwaitText("Continue");
        game.Wait(1);
        game.Picture("first match lost");
        Assert.Contains("Well played", game.texts);
        // A lost match still pays coins, but brings no club points and no counted win.
        Assert.Equal((2100, 0, 0), (game.player.softCurrencyModel.amount, game.player.clubsModel.GetTotalPoints(), game.player.statsModel.wonMatches));

        newcomer.PlayUntil<TableMenu>();
        game.AwaitLiveTurn();
        game.Click<TableMenu>(menu => menu.settingsClickRegistrator);
        game.Click("Leave the table");
        game.Click("Give up");
        newcomer.PlayUntil(() => game.player.thirdMatchTutorialModel.isFinished);
        // The cue upgrade tutorial has to count as finished although there is no box, otherwise a
        // losing player would be stuck in it.
        Assert.True(game.player.upgradeCueTutorialModel.isFinished);
        Assert.False(game.player.slotLootBoxesModel.HasLootBoxes());

        newcomer.wins = true;
        newcomer.PlayUntil(() => game.player.slotLootBoxesModel.HasLootBoxes());
        Assert.Equal("welcome", game.player.slotLootBoxesModel.GetRewardPresetKey(0));
    }

    /// <summary>
    /// The two sizes are far apart in shape, about 1.33 and 2.22 wide to high, so the hole has to
    /// follow its target in both.
    /// </summary>
    [Theory]
    [InlineData(1024, 768)]
    [InlineData(1600, 720)]
    public void UnderTheCurtainOnlyTheHoleCanBeClicked(int width, int height)
    {
        var game = BeginWithFirstBox();
        var newcomer = new Newcomer(game);
        // The names only label the pictures. What moves the test from one hole to the next is the
        // wait at the top of each pass.
        foreach (var step in (string[])["box", "upgrade"])
        {
            // A menu in transition may still be moving, and the clicks below use positions, so the
            // transition has to be over first.
            newcomer.PlayUntil(() => game.Find<HoleShape>() != null && game.Find<MainMenu>() != null && !game.lobby.mainFlowMenuManager.inTransition);
            game.Resize(width, height);
            game.Wait(1);
            game.Picture($"{step} at {width}");
            var (lobby, panel) = (game.Find<MainMenu>()!, game.Find<LobbyTopMenu>()!);
            // The entries have different types, hence the object array and the cast. They are
            // clicked by position so that the curtain can catch the press; one that got through
            // would replace the lobby, which is checked after the wait.
            foreach (var shut in (object[])[lobby.playClickRegistrator, lobby.shopClickRegistrator, panel.playerProfileSlotWidget, panel.hardCurrencySlotWidget])
                game.Click(((Component)shut).rect.worldRect.center);
            game.Wait(1);
            Assert.NotNull(game.Find<MainMenu>());

            game.Click(game.Find<HoleShape>()!.rect.worldRect.center);
            game.AwaitGone<MainMenu>(seconds: 2);
        }
        newcomer.PlayUntil(() => game.player.upgradeCueTutorialModel.isFinished && newcomer.isInLobby);
        // Changes the points on the server while the lobby is open. The player must stay there and
        // not be pulled into another screen.
        game.OnServer(account => account.Get<Clubs>().AddPoints(0, 9));
        game.Wait(2);
        Assert.True(newcomer.isInLobby);
        Assert.Contains("Mini-games", game.texts);
    }

    /// <summary>
    /// Collects the requests from before the first press. An empty form and a forbidden name are
    /// both refused with notes, and up to then no request may mention the nickname.
    /// </summary>
    [Fact]
    public void NothingIsSentUntilAvatarAndNameWillDo()
    {
        var game = Begin(Due.Name);
        var requests = new List<string>();
        server.onRequest += (_, request) => requests.Add(request);
        game.Click("Join the club");
        var book = game.Await<SelectAvatarAndNicknameTutorialMenu>(menu => !menu.inTransition);
        game.Wait(.1);
        // Confirms with the keyboard while neither avatar nor name is set, so both notes are due
        // at once.
        game.Do(() => game.engine.keyboard.Press(new(Key.Enter)));
        game.AwaitText("Please choose an avatar.");
        game.AwaitText(Localize("NicknameEmpty"));
        game.Picture("notes");

        game.Click(book.avatarWidgets.Values.ElementAt(2).selectAvatarClickRegistrator);
        game.Type("The Admin");
        game.Click("Continue");
        game.AwaitText(Localize("NicknameForbidden"));
        Assert.DoesNotContain(requests, request => request.Contains("Nickname"));

        // Each press on the suggestion moves one name along: the first shows index 0, the second
        // index 1. That is why the button is pressed twice and index 1 is expected in the
        // greeting.
        var second = game.player.selectAvatarAndNicknameTutorialModel.randomNicknames?[1];
        game.Click("Suggest a name");
        game.Click("Suggest a name");
        game.Click("Continue");
        game.AwaitText($"Good to meet you, {second}!");
        Assert.Equal("panda", game.player.avatarModel.key);

        string Localize(string key) => game.context.localizationModel.GetText(key);
    }

    [Fact]
    public void ATypedNameCountsThoughTheClickOnContinueTakesNoFrame()
    {
        var game = Begin(Due.Name);
        game.Click("Join the club");
        var book = game.Await<SelectAvatarAndNicknameTutorialMenu>();
        game.Click(book.avatarWidgets.Values.First().selectAvatarClickRegistrator);
        // Clicks the prompt text to put the cursor in the field. Single also fails the test if
        // that text is missing or shown twice.
        game.Click(game.FindAll<Text>().Single(text => text.text == "What shall we call you?").rect.worldRect.center);
        // The spaces around the name are deliberate: the greeting below must show it trimmed.
        game.Type(" Marlowe ");
        // Press and release happen within one Do, so no frame passes between them and the form
        // can't count on one to take over the typed text.
        game.Do(() =>
        {
            var place = ((Component)book.continueClickRegistrator).rect.worldRect.center;
            game.engine.pointer.Press(-1, place);
            game.engine.pointer.Release(-1, place);
        });
        game.AwaitText("Good to meet you, Marlowe!");
    }

    /// <summary>
    /// Continues without choosing an avatar or typing a name; the linked identity has to supply the
    /// picture, and a nickname must be there already.
    /// </summary>
    [Fact]
    public void ALinkedProfileBringsItsPictureAlong()
    {
        var game = Begin(Due.Name, account => server.accounts.BindIdentity(account, Common.SignIn.SignInProvider.Facebook, "ottoline's id"));
        game.Click("Join the club");
        Assert.Equal(7, game.Await<SelectAvatarAndNicknameTutorialMenu>().avatarWidgets.Count);
        game.Click("Continue");

        game.AwaitText($"Good to meet you, {game.player.nicknameModel.nickname}!");
        Assert.True(game.player.avatarModel.facebook);
    }

    /// <summary>
    /// The account is either given one lost match or the average player preset. Each on its own
    /// must be enough to finish the onboarding, and neither later tutorial may be offered.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APresetOrAnEarlierMatchLeadsStraightToTheOpenLobby(bool isOlder)
    {
        var account = server.Transact(() => server.accounts.Create("player"));
        server.Transact(() =>
        {
            if (isOlder)
                account.Get<Stats>().Count(new(isWon: false));
            else
                account.Get<AccountPresets>().SetAveragePlayer();
            return account;
        });
        var tutorials = Install(account).Start().AwaitLogin().context.tutorialsDataModel;

        Assert.True(tutorials.IsOnboardingFinished());
        Assert.False(tutorials.IsSecondStageOnboardingTutorialAvailable() || tutorials.IsPlayMatchMotivationTutorialAvailable());
    }

    /// <summary>
    /// Lets random presses disturb a tutorial step and then checks that a newcomer can still be led
    /// on from wherever they ended.
    /// </summary>
    [Theory]
    [InlineData(Due.Intro)]
    [InlineData(Due.Name)]
    [InlineData(Due.FirstBox)]
    public void TheRandomPlayerSurvivesAndCanStillBeLedOn(Due step)
    {
        var game = step == Due.FirstBox ? BeginWithFirstBox() : Begin(step);
        game.Until(() => game.isLoggedIn);
        // The fixed seed makes a failing run repeatable. The cheats overlay is left out because
        // this class allows cheats, and pressing them could change the account.
        new RandomPlayer(game, seed: 1) { avoids = thing => thing.GetComponentInParent<Client.Ui.Cheats.CheatsOverlayMenu>() != null }.Roam(moves: 60);

        // Asks the server about the step after the given one, so the newcomer must get past both.
        // The addition relies on the steps having consecutive values.
        new Newcomer(game).PlayUntil(() => !game.OnServer(account => account.Get<Onboarding>().IsDue(step + 1)));
    }

    /// <summary>
    /// Interrupts the tutorials with a purchase. The gift must be there to claim on leaving the
    /// shop, and the onboarding must still run to its end afterwards.
    /// </summary>
    [Fact]
    public void TheFirstPurchaseBringsItsGiftAtOnce()
    {
        var game = Begin(Due.ThirdMatch, account => account.Get<FirstLeague>().SetFirstProgressWatched());
        game.Click<MainMenu>(menu => menu.shopClickRegistrator);
        game.Click("Gems");
        game.Click("€1.00");
        game.Click("Buy");
        game.Wait(2);
        game.PressBack();
        game.Click("Claim");
        game.PassReveal();

        new Newcomer(game).PlayUntil(() => game.context.tutorialsDataModel.IsOnboardingFinished());
    }

    /// <summary>
    /// Makes the server refuse one request at each of two steps. The old state must remain, and the
    /// same button must work when pressed again.
    /// </summary>
    [Fact]
    public void ARefusedGiftAndARefusedStartAreTriedAgain()
    {
        var game = BeginWithFirstBox(hasGift: false);
        RefuseNext("ConsumeCueGift", new CueIsAlreadyUnlockedException());
        game.Click("Take the gift");
        game.Wait(1);
        Assert.Equal("HouseCue", game.player.deckModel.cueKey);
        game.Click("Take the gift");
        game.PassReveal();
        Assert.Equal("HarbourCue", game.player.deckModel.cueKey);

        game.Click<MainMenu>(menu => menu.slotLootBoxesWidget.slots[0].clickRegistrator);
        RefuseNext("StartUnlockingLootBox", new CueIsAlreadyUnlockedException());
        game.Click<SlotLootBoxMenu>(menu => menu.startUnlockingClickRegistrator);
        game.Click(new Vector2(20, 20));
        game.Wait(1);
        Assert.True(game.player.slotLootBoxesModel.IsLocked(0));
        game.Click<SlotLootBoxMenu>(menu => menu.startUnlockingClickRegistrator);
        game.Click<SlotLootBoxMenu>(menu => menu.openClickRegistrator);
        game.PassReveal();
        Assert.True(game.player.firstLootBoxOpenTutorialModel.isFinished);
        Assert.Equal(4, game.context.cueDataModel.GetPoints("HarbourCue"));
    }

    /// <summary>
    /// Skips the account's own onboarding and runs two scenarios directly, so that no other
    /// tutorial gets in between.
    /// </summary>
    [Fact]
    public void TheHandCanLeadToTheEquipmentAndOverPlayToTheSecondMatch()
    {
        var game = Play(account => account.Get<Onboarding>().Skip());
        game.Await<MainMenu>();
        var isOver = false;
        // The scenario keeps running beside the test: the calls below give it the presses it waits
        // for, and isOver tells when it has ended.
        game.Run(lobby => lobby.RunWithOverlay(overlay => Lead(lobby, overlay)));
        game.FollowHand();
        game.Await<FirstMatchDialogWidget>();
        game.Wait(1);
        game.Picture("dialog over the lobby");
        game.Click("Continue");
        game.FollowHand();
        game.Click("To the table");
        var entry = game.Await<ClubMatchEntryMenu>().clubMatchEntryWidget;
        // Under the overlay the start button can be reached, while the cue card beside it can't.
        Assert.Equal((false, true), (game.IsInReach(entry.cueCardClickRegistrator), game.IsInReach(entry.startMatchClickRegistrator)));

        // with no tutorial due the match is one against a bot on this device
        var newcomer = new Newcomer(game);
        // The pattern is simply false as long as there is no instance, so polling may begin before
        // the table exists.
        newcomer.PlayUntil(() => Client.Core.Billiard8Pool.instance is { state: Client.Core.Pool8States.Control });
        Assert.Null(game.Find<MainMenu>());
        newcomer.PlayUntil(() => isOver);

        // on a main menu of its own, whose clicks the lobby doesn't take
        IEnumerator Lead(LobbyMainFlowScenariosContext lobby, TutorialOverlayMenu overlay)
        {
            var shown = lobby.mainFlowMenuManager.ShowMenuImmediately<MainMenu, MainMenu.Context>(new() { equipmentBadgesCount = new() });
            yield return new SelectCueTutorialScenario(lobby).Process(shown.menu, overlay);
            yield return new SecondMatchHardTutorialScenario(lobby)
                .Process(shown.menu, new StashMenuPoxy<MainMenu>(lobby.mainFlowMenuManager, shown.handleStashMenuHandler), overlay);
            isOver = true;
        }
    }

    /// <summary>
    /// Removes the steps with a lower value than the given one, so Due.Name leaves Name and what
    /// comes after it. The extra preparation runs last and finds the list already trimmed.
    /// </summary>
    private Game Begin(Due step, Action<Account>? prepare = null) => Install(CreateAccount(account =>
    {
        account.Get<Onboarding>().state.due.RemoveAll(earlier => earlier < step);
        prepare?.Invoke(account);
    })).Start();

    /// <summary>
    /// Starts at the cue gift with a box already in a slot. With hasGift the gift is consumed on
    /// the server beforehand, so the journey begins at the box; without it the player still has to
    /// take it.
    /// </summary>
    private Game BeginWithFirstBox(bool hasGift = true) => Install(CreateAccount(account =>
    {
        // The pattern reads as (below CueGift) or (equal to SecondMatch): CueGift itself stays
        // due, and the second match is dropped separately.
        account.Get<Onboarding>().state.due.RemoveAll(earlier => earlier is < Due.CueGift or Due.SecondMatch);
        account.Get<FirstLeague>().SetFirstProgressWatched();
        account.Get<SlotLootBoxes>().AddSlotLootBox("first", clubIndex: 0);
        if (hasGift)
            account.Get<CueGiftTutorial>().ConsumeCueGift();
    })).Start();
}
