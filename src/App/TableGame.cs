/*
 * Runs an offline table. Begin sets up content, preferences and the presentation, then starts
 * PlayAlone, which loads the table scene and plays it. OnUpdate drives the processor and the
 * sounds and reads _presentation, so Begin has to come first.
 */
using System.Collections;
using Client.Core;
using Client.Core.Modes;
using Client.Core.Offline;
using Client.PlatformOrvex;
using Orvex;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.Processes;
using MatchTable = Client.Core.Billiard;

/// <summary>A table for one, without an account.</summary>
internal sealed class TableGame : KelvoBehavior
{
    private readonly ProcessorDriver _processorDriver = new();
    private Presentation _presentation;

    public void Begin(string table, string dataFolder)
    {
        Content.AddTo(engine);
        Content.UseEnglish();
        var preferences = new Preferences(Path.Combine(dataFolder, Platform.PreferencesFile));
        _presentation = new Presentation(sceneObject, new ParallelProcessor(_processorDriver, null), preferences);
        DeterminismTest.PrepareFirstShot(_presentation.coreConfiguration);
        StartProcedure(PlayAlone(table));
    }

    protected override void OnUpdate()
    {
        _processorDriver.Update();
        _presentation.soundManager.Update();
    }

    private IEnumerator PlayAlone(string name)
    {
        // there is nothing to come back to
        engine.scenes.Define("Main", () =>
        {
            engine.Quit();
            return [];
        });
        // The parameters are static and have to be in place before the scene that lays out the
        // table is loaded.
        MatchTable.billiardParameters = OfflineTables.Create(name);
        engine.scenes.Load(BilliardScene.Name, true);
        // The table may not exist right after loading, so this looks again each frame.
        while (MatchTable.instance == null)
            yield return null;
        if (BullsEyePve.instance is { } game)
            yield return OfflineTables.PlayBullsEye(game);
    }
}
