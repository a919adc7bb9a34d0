using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Player;
using Client.Scenarios.LobbyScenario.Actions;
using Client.Scenarios.PlayerEventActions.ClubUnlocking;
using Client.Ui.MainMenu;
using Common.FlyingEffects;
using Common.Scenarios.FrameSkipper;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.LobbyScenario;

/// <summary>The hub: keeps the main menu in step with the player, shows what waits, and runs one clicked flow at a time.</summary>
public sealed partial class LobbyScenario(LobbyMainFlowScenariosContext lobby)
{
    private static readonly TimeSpan _pauseBeforeClubNews = TimeSpan.FromSeconds(.8);

    private readonly Handler _topPanelHandler = new();

    /// <summary>A match's winnings, to fly to the top panel when the lobby is back.</summary>
    private readonly List<(FlyingEffectType type, int count)> _flyingEffectsToShow = [];

    private ScenariosContext scenarios => lobby.scenariosContext;
    private IPlayer player => lobby.player;

    /// <summary>Lasts as long as the session, so it never lets go of the player's events.</summary>
    public IEnumerator Process()
    {
        WatchModels();
        WatchSeasons();
        var showing = lobby.mainFlowMenuManager.StartShowMenu<MainMenu, MainMenu.Context>(CreateMenuContext());
        _topPanelContext = lobby.topPanelsContextStackController.PushContext(DeclareTopPanel());
        yield return isHardTutorialDue ? TutorialProcessOnStart(showing) : showing.WaitFinishedProcess();
        yield return LifeCycleProcess(showing.result.menu, new StashMenuPoxy<MainMenu>(lobby.mainFlowMenuManager, showing.result.handleStashMenuHandler));
    }

    public void AddFlyingEffects(IReadOnlyDictionary<FlyingEffectType, int> effects)
        => _flyingEffectsToShow.AddRange(effects.Select(effect => (effect.Key, effect.Value)));

    private IEnumerator LifeCycleProcess(MainMenu mainMenu, IStashMenuPoxy mainMenuStash)
    {
        var consumer = new Consumer(scenarios, new ActionRoutes(lobby, mainMenuStash));
        var clicks = GenerateSingleActionsExecutor(mainMenu, mainMenuStash);
        var frameSkipper = new RememberedFrameSkipper();
        while (true)
        {
            frameSkipper.RememberFrame();
            var frameTime = TimeSpan.FromSeconds(mainMenu.frame.unscaledDeltaTime);
            scenarios.softCurrencyAdPromotion.Check();
            // a banner doesn't give way to another just before it is clicked
            if (!mainMenu.promotionsWidget.isUnderMouse)
                scenarios.promotionsChannel.Tick(frameTime);
            if (!mainMenu.eventsPromotionsLobbyWidget.isUnderMouse)
                scenarios.eventsPromotionsChannel.Tick(frameTime);
            CheckDirties(mainMenu);
            CheckAds(mainMenu);
            if (isHardTutorialDue)
            {
                yield return lobby.RunWithOverlay(overlay => CheckHardTutorials(mainMenu, mainMenuStash, overlay));
                clicks.ResetConditions();
                CheckDirties(mainMenu);
            }
            CheckSoftTutorial(mainMenu);
            if (!lobby.mainFlowMenuManager.inTransition)
            {
                if (consumer.TakeNext() is { } action)
                {
                    _flyingEffectsToShow.Clear();
                    lobby.toolTipsManager.HideAny();
                    yield return action;
                }
                else
                    CheckDirties(mainMenu, isQuiet: true);
                if (_flyingEffectsToShow.Count > 0)
                    yield return ConsumeFlyingEffects(mainMenu);
                if (scenarios.clubsViewModel.IsAnyClubUnlockAnimationReadyToShow())
                    yield return ClubsUnlockConditionsProcess();
                yield return clicks.ExecuteProcess();
            }
            yield return frameSkipper.Process();
        }
    }

    private IEnumerator ClubsUnlockConditionsProcess()
    {
        yield return lobby.globalContext.platformTimer.CreateDelay(_pauseBeforeClubNews);
        foreach (var news in ClubNews.Find(lobby))
        {
            yield return new ClubUnlockingScenario(lobby, news).Process();
            while (lobby.mainFlowMenuManager.inTransition)
                yield return null;
        }
    }

    private IEnumerator ConsumeFlyingEffects(MainMenu mainMenu)
    {
        while (!_topPanelHandler.isShown)
            yield return null;
        foreach (var (type, count) in _flyingEffectsToShow)
            lobby.FlyingEffectsSequenceAddable.AddEffect(new()
            {
                FlyingEffectType = type,
                itemsCount = count,
                startTransform = mainMenu.matchFlyingEffectsAnchor,
                finishTransform = type switch
                {
                    FlyingEffectType.SoftChips => lobby.lobbyTopMenuSlotAnchors.softCurrencySlotAnchorTransform,
                    FlyingEffectType.ClubPoints => lobby.lobbyTopMenuSlotAnchors.clubPointsSlotAnchorTransform,
                    _ => throw new Exception("Unhandled FlyingEffectType"),
                },
            });
        _flyingEffectsToShow.Clear();
    }
}
