/*
 * Bundles the services shared by flows started from the lobby: the wider scenarios context, the
 * menu managers, the top panel stack, tool tips and flying effects. Whoever creates it must set
 * the required members once, and flows then pass the same instance on to the scenarios they start.
 * The extension methods of LobbySteps work on it.
 */
using Client.Player;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.TopPanels;
using Client.Servers.PvpClubMatchesServer;
using Common.FlyingEffects;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios;

/// <summary>What every flow that starts from the lobby is handed.</summary>
public sealed class LobbyMainFlowScenariosContext
{
    public required ScenariosContext scenariosContext { get; init; }
    /// <summary>
    /// Read through scenariosContext, as player is, so neither can disagree with it.
    /// </summary>
    public GlobalContext globalContext => scenariosContext.globalContext;
    public IPlayer player => scenariosContext.player;
    public required MatchesConnectorHandler matchesConnectorHandler { get; init; }
    /// <summary>
    /// Created together with this context, so flows handed the same instance share one container.
    /// </summary>
    public Matchmaking.MatchHolderContainer cheatMatchHolderContainer { get; } = new();
    /// <summary>
    /// Made at the first read and kept, so later reads get the same senders.
    /// </summary>
    public MetaTutorialAnalytics.AnalyticsSendersContainer analyticsSendersContainer => field ??= new(globalContext);

    /// <summary>For screens and dialogs.</summary>
    public required IMenuManager mainFlowMenuManager { get; init; }
    public required IMenuManager coreMenuManager { get; init; }
    public required IMenuManager coreMainScreenMenuManager { get; init; }
    public required IMenuManager coreOverlayMenuManager { get; init; }
    public required IMenuManager cutSceneMenuManager { get; init; }
    public required IMenuManager tutorialOverlayMenuManager { get; init; }
    public required IMenuManager adMenuManager { get; init; }

    public required LobbyTopPanelsVisualization.ContextsStack.IController topPanelsContextStackController { get; init; }
    public required LobbyTopMenuSlotAnchors lobbyTopMenuSlotAnchors { get; init; }
    public required IToolTipsManager toolTipsManager { get; init; }

    [System.Diagnostics.CodeAnalysis.SuppressMessage("Style", "IDE1006")]
    public required IFlyingEffectsSequenceAddable FlyingEffectsSequenceAddable { get; init; }
}
