using System.Collections;
using Client.Core;
using Client.Core.Modes;
using Client.Core.Offline;
using Client.Scenarios;
using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Common.MusicController;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.SoundManager;
using MatchTable = Client.Core.Billiard;
using MusicController = Common.MusicController.Component;

/// Plays one match against the bot after another until there is a lobby to start them from.
internal sealed class OfflineGame : KelvoBehavior
{
    private Root _soundManagerRoot = null!;

    /// A table for one to play at in place of the matches.
    public string? table { get; set; }

    protected override void OnCreated()
    {
        MatchAssets.Define(engine.resources);
        BilliardScene.Define(engine.scenes);
        CoreConfigurationStaticContainer.Put(new CoreConfigurationLoader().Load());
        DeterminismTest.PrepareFirstShot(CoreConfigurationStaticContainer.instance);
        StartSound();
        UiInputSingleTouchLimiterStaticContainer.Put(new UiInputSingleTouchLimiter());
    }

    protected override void OnStarted() => StartProcedure(table == null ? Play() : PlayAlone(table));

    protected override void OnLateUpdate() => _soundManagerRoot.soundManager.Update();

    private void StartSound()
    {
        var config = CoreConfigurationStaticContainer.instance;
        var folder = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        var preferences = new Preferences(Path.Combine(folder, "lamplight", "preferences.json"));
        _soundManagerRoot = new Root(config.soundManagerConfig, sceneObject, preferences);
        SoundManagerStaticContainer.Put(_soundManagerRoot.soundManager);
        MusicControllerStaticContainer.Put(new MusicController(_soundManagerRoot.musicController));
        // wanted all the time, so they are kept ready
        _soundManagerRoot.soundManager.LoadSoundBank(config.soundsConfig.commonSoundBankName);
    }

    private IEnumerator Play()
    {
        var tutorials = new LocalTutorials();
        while (true)
        {
            MatchTable.billiardParameters = OfflineMatch.Create(engine, Random.Shared.Next()) with { clubMatchTutorials = tutorials };
            engine.scenes.Load(BilliardScene.Name, true);
            while (Billiard8Pool.instance is not { state: Pool8States.WaitAllowedStartMatchCycle })
                yield return null;
            var match = Billiard8Pool.instance;
            match.AllowStartMatchCycle();
            while (match.isGameInProcess)
                yield return null;
            yield return ShowResult(match);
            engine.scenes.Unload(engine.scenes.Get(BilliardScene.Name)!);
            while (MatchTable.instance != null)
                yield return null;
        }
    }

    private static IEnumerator ShowResult(Billiard8Pool match)
    {
        new Node(new SceneObject("Result")).Add(Nodes.New(out ResultScreen screen));
        var players = match.parameters.context;
        var isWon = match.matchResult!.winnerPlayerIndex == match.playerParticipantIndex;
        screen.Show(isWon ? players.playerParticipant : players.opponentParticipant);
        while (!screen.isAgainClicked)
            yield return null;
        screen.sceneObject.parent!.Destroy();
    }

    private IEnumerator PlayAlone(string name)
    {
        // there is nothing to come back to yet
        engine.scenes.Define("Main", () =>
        {
            engine.Quit();
            return [];
        });
        MatchTable.billiardParameters = OfflineTables.Create(name);
        engine.scenes.Load(BilliardScene.Name, true);
        while (MatchTable.instance == null)
            yield return null;
        if (BullsEyePve.instance is { } game)
            yield return OfflineTables.PlayBullsEye(game);
    }
}
