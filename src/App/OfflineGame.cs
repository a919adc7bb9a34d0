using System.Collections;
using Client.Core;
using Client.Core.Offline;
using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.SoundManager;
using MatchTable = Client.Core.Billiard;

/// Plays one match against the bot after another until there is a lobby to start them from.
internal sealed class OfflineGame : KelvoBehavior
{
    protected override void OnCreated()
    {
        MatchAssets.Define(engine.resources);
        BilliardScene.Define(engine.scenes);
        CoreConfigurationStaticContainer.Put(new CoreConfigurationLoader().Load());
        SoundManagerStaticContainer.Put(new Silence());
        UiInputSingleTouchLimiterStaticContainer.Put(new UiInputSingleTouchLimiter());
    }

    protected override void OnStarted() => StartProcedure(Play());

    private IEnumerator Play()
    {
        while (true)
        {
            MatchTable.billiardParameters = OfflineMatch.Create(engine, Random.Shared.Next());
            engine.scenes.Load(BilliardScene.Name, true);
            while (Billiard8Pool.instance is not { state: Pool8States.WaitAllowedStartMatchCycle })
                yield return null;
            var match = Billiard8Pool.instance;
            match.AllowStartMatchCycle();
            while (match.isGameInProcess)
                yield return null;
            engine.scenes.Unload(engine.scenes.Get(BilliardScene.Name)!);
            while (MatchTable.instance != null)
                yield return null;
        }
    }
}
