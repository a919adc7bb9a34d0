using System.Collections;
using Client.Core;
using Client.Core.Modes;
using Client.Core.Offline;
using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Common.MusicController;
using Common.Ui.Buttons;
using Orvex;
using Quarn;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.SoundManager;
using MatchTable = Client.Core.Billiard;
using MusicController = Common.MusicController.Component;

/// <summary>A table for one, without an account.</summary>
internal sealed class TableGame : KelvoBehavior
{
    private Root _soundManagerRoot = null!;

    public void Begin(string table, string dataFolder)
    {
        Content.AddTo(engine);
        ScrollRectUtilities.AdjustDragThreshold(200);
        MatchAssets.Define(engine.resources);
        BilliardScene.Define(engine.scenes);
        CoreConfigurationStaticContainer.Put(new CoreConfigurationLoader().Load());
        DeterminismTest.PrepareFirstShot(CoreConfigurationStaticContainer.instance);
        StartSound(dataFolder);
        UiInputSingleTouchLimiterStaticContainer.Put(new UiInputSingleTouchLimiter());
        StartProcedure(PlayAlone(table));
    }

    protected override void OnLateUpdate() => _soundManagerRoot.soundManager.Update();

    private void StartSound(string dataFolder)
    {
        var config = CoreConfigurationStaticContainer.instance;
        var preferences = new Preferences(Path.Combine(dataFolder, "preferences.json"));
        _soundManagerRoot = new Root(config.soundManagerConfig, sceneObject, preferences);
        SoundManagerStaticContainer.Put(_soundManagerRoot.soundManager);
        MusicControllerStaticContainer.Put(new MusicController(_soundManagerRoot.musicController));
        // wanted all the time, so they are kept ready
        _soundManagerRoot.soundManager.LoadSoundBank(config.soundsConfig.commonSoundBankName);
    }

    private IEnumerator PlayAlone(string name)
    {
        // there is nothing to come back to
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
