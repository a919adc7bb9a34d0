/*
 * Loads a table that suits a given menu, plays it to a settled point and opens the menu over it.
 * The constructor fills the static containers that the tables read from, and Dispose empties them
 * again. In between, Show creates the parameters, loads the scene, plays and shows the menu, and
 * Clear unloads the scene. Waiting is done by stepping the engine by hand, so Show returns only
 * when the menu stands or a wait has timed out. Call Clear after each Show that returned true,
 * before the next one.
 */
using Client.Core.BullsEye;
using Client.Core.Cues;
using Client.Core.Forfeits;
using Client.Core.IntroTutorial;
using Client.Core.Menus;
using Client.Core.Modes;
using Client.Core.SinglePlayer;
using Common.Core;
using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Common.Core.Pool8Match;
using Common.Core.Visualizers.Table;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.SoundManager;
using CueCharges = Common.Core.Pool8Match.Participant.CueCharges;

namespace Client.Core.Examples;

/// <summary>
/// Shows menus of matches on this device where they belong: through their manager, over a table in play. A match stands at
/// the player's first turn after the balls were divided.
/// </summary>
public sealed class MenuStage : IStage, IDisposable
{
    /// <summary>
    /// Used for the engine's random numbers as well as for the match's own seed.
    /// </summary>
    private const int Seed = 7;
    private const float FrameTime = 0.1f;
    /// <summary>
    /// The most steps that one StepUntil may take: 3000 of 0.1 each, or 300 in engine time.
    /// </summary>
    private const int LongestFrames = 3000;
    private const int SettlingFrames = 25;

    private readonly Engine _engine;
    private readonly SoundManager _silence;

    public MenuStage(Engine engine)
    {
        _engine = engine;
        MatchAssets.Define(engine.resources);
        BilliardScene.Define(engine.scenes);
        // Has to be in the container before Show runs, as ExampleMatch and ExampleTables read the
        // configuration from there.
        CoreConfigurationStaticContainer.Put(new CoreConfigurationLoader().Load());
        _silence = new SoundManager(new SMConfig(), new SceneObject("Silence"), new Preferences(""));
        SoundManagerStaticContainer.Put(_silence);
        UiInputSingleTouchLimiterStaticContainer.Put(new UiInputSingleTouchLimiter());
    }

    /// <summary>
    /// Usable only after the first wait in Show has seen the manager; before that the instance may
    /// be null.
    /// </summary>
    private static MenuManager menus => CoreMenuMangerStaticContainer.instance!;

    public bool Show(string path, KelvoBehavior original)
    {
        // Only a table or something with a Menu component can be shown. Anything else is turned
        // down before a scene is loaded, so there is nothing to clear after false.
        if (original is not TableVisualizationContainer && original.GetComponent<Menu>() == null)
            return false;
        // luck too is the same for every menu
        _engine.random = new RandomNumbers(new Random(Seed));
        // Set before the scene loads, so that the new table doesn't start with the parameters of
        // the one before.
        Billiard.billiardParameters = CreateTable(path, original);
        _engine.scenes.Load(BilliardScene.Name, true);
        // The pattern doesn't match null either, so this waits first for the manager and then for
        // a screen with a name.
        StepUntil(static () => CoreMenuMangerStaticContainer.instance is { activeScreenName.Length: > 0 });
        Play();
        if (original is not TableVisualizationContainer)
            ShowMenu(path);
        return true;
    }

    public void Clear()
    {
        // Relies on the scene being loaded, so it may only follow a Show that got that far.
        _engine.scenes.Unload(_engine.scenes.Get(BilliardScene.Name)!);
        _engine.Step();
    }

    public void Dispose()
    {
        // Taken out of the container before it is disposed, so that it can't be fetched from there
        // afterwards.
        SoundManagerStaticContainer.Pop();
        _silence.Dispose();
        CoreConfigurationStaticContainer.Pop();
        UiInputSingleTouchLimiterStaticContainer.Pop();
    }

    private void ShowMenu(string path)
    {
        var name = Path.GetFileName(path);
        // The folder above the name decides the kind of menu. A path ending in "Dialogs/Name" is
        // looked up and shown as the dialog "Name"; a folder other than "Screens" or "Dialogs"
        // means a panel.
        var (menu, show) = Path.GetFileName(Path.GetDirectoryName(path)) switch
        {
            "Screens" => (menus.GetScreenComponent<Menu>(name), (Action<string>)menus.ShowScreen),
            "Dialogs" => (menus.GetDialogComponent<Menu>(name), menus.ShowDialog),
            _ => (menus.GetPanelComponent<Menu>(name), menus.ShowPanel),
        };
        // Runs before the menu is shown, so that it opens with its example content. Menus without
        // an IExample skip this.
        menu.GetComponent<IExample>()?.ShowExample();
        show(name);
        StepUntil(() => menu is { isShown: true, isInTransition: false });
    }

    /// <summary>
    /// The type of the menu picks the table, and a type not listed gets a match against a bot. For
    /// a table container, the practice table is used with its template path replaced by the path to
    /// show.
    /// </summary>
    private IBilliardParameters CreateTable(string path, KelvoBehavior original) => original switch
    {
        TableVisualizationContainer => ExampleTables.CreatePractice() with { tableVisualizationTemplatePath = path },
        CoreBullsEyePveScreen => ExampleTables.CreateBullsEye(),
        CoreTutorialUi or CoreTutorialDialog => ExampleTables.CreateTutorial(),
        CorePveScreen or PveCoreSettingsDialog or PveMatchResultUi =>
            ExampleTables.CreateLevel(CoreConfigurationStaticContainer.instance.pveConfig.pveMatchesConfigs[0].name),
        CorePracticeScreen or PracticeCoreSettingsDialog => ExampleTables.CreatePractice(),
        _ => CreateMatch(original),
    };

    private Pool8Parameters CreateMatch(KelvoBehavior menu)
    {
        var match = ExampleMatch.Create(_engine, Seed);
        var player = match.context.playerParticipant;
        (player.softCurrency.amount, player.hardCurrency.amount) = (12450, 85);
        if (menu is WinStreakForfeitUi)
            match.context.forfeit = new WinStreakMatchForfeit();
        // Replaces the unlimited charge from ExampleMatch with 3 of 10, because this menu is about
        // charges that can run out.
        if (menu is Pool8CoreCueChargeMenu)
            player.cueCharges.charge = new CueCharges.Context.ConsumableCharge
            {
                currentChargesCount = 3, maxChargesCount = 10, chargeUpSoftCurrencyPrice = 250,
            };
        // The bot gets the first turn, and Play then steps on until the turn comes to the local
        // player.
        return match with { firstTurnPlayerIndex = match.opponentIndex };
    }

    private void Play()
    {
        // Only starts the endless round; the steps further down are what move it along.
        if (BullsEyePve.instance is { } target)
            target.StartProcedure(ExampleTables.PlayBullsEye(target));
        if (Billiard8Pool.instance is { } match)
        {
            // The match has to reach this state before it can be allowed to go on, so the order of
            // these three calls matters.
            StepUntil(() => match.state == Pool8States.WaitAllowedStartMatchCycle);
            match.AllowStartMatchCycle();
            // All three must hold after the same step; a turn of the player with isTableOpen still
            // false is stepped past.
            StepUntil(() => match is { state: Pool8States.Control, isLocalPlayerTurn: true, isTableOpen: true });
        }
        // for messages to go and the lesson to greet the player
        for (var i = 0; i < SettlingFrames; i++)
            _engine.Step(FrameTime);
        menus.HideLastDialog();
        // Lets the hiding of the dialog finish before ShowMenu opens another menu.
        StepUntil(static () => !menus.IsInTransition());
    }

    private void StepUntil(Func<bool> condition)
    {
        // The condition is checked before each step, so one that already holds costs no step. It
        // is checked once more after the 3000th step, and only then does the wait fail.
        for (var left = LongestFrames; !condition(); left--)
        {
            if (left == 0)
                throw new TimeoutException("The table doesn't get as far as its menu");
            _engine.Step(FrameTime);
        }
    }
}
