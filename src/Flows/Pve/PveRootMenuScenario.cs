using System.Collections;
using Client.Player;
using Client.Scenarios.Flows.ToolTips;
using Client.Ui.Pve;
using Client.Ui.ToolTips;
using Client.Ui.Views.Pve;
using Common.Scenarios.SingleActionExecutor;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Pve;

/// <summary>One menu, on which the flow of one section runs at a time.</summary>
public sealed class PveRootMenuScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process(SectionMode sectionMode = SectionMode.Home)
    {
        var section = CreateSection(sectionMode);
        var showing = lobby.mainFlowMenuManager.StartShowMenu<PveRootMenu, PveRootMenu.Context>(
            new(section.CreateContext(), lobby.scenariosContext.pveBadgesCounterViewModel.GetRootBadgesView()));
        yield return section.Process(showing);
        while (!section.isLeft)
        {
            section = CreateSection(showing.result.menu.navigationWidget.selectedSectionMode);
            showing.result.menu.RefreshActiveSections(section.CreateContext());
            yield return section.Process(showing);
        }
        lobby.mainFlowMenuManager.StartHideCurrentMenu(showing.result.hideMenuHandler);
    }

    private SectionScenario CreateSection(SectionMode sectionMode) => sectionMode switch
    {
        SectionMode.Home => new HomeSectionScenario(lobby),
        SectionMode.Episodes => new EpisodesSectionScenario(lobby),
        SectionMode.EpisodeBallsCollections => new EpisodeBallsCollectionsScenario(lobby),
        _ => throw new Exception("Unhandled Section type")
    };
}

/// <summary>One stay in a section, until the player leaves or chooses another tab.</summary>
internal abstract class SectionScenario(LobbyMainFlowScenariosContext lobby, SectionMode section, string titleKey)
{
    private readonly PveTopPanel _topPanel = new(lobby);
    private IToolTipHandler? _tooltipHandler;

    public bool isLeft { get; private set; }

    protected LobbyMainFlowScenariosContext lobby { get; } = lobby;
    protected ScenariosContext scenarios => lobby.scenariosContext;
    protected IPlayer player => lobby.player;
    protected PveRootMenu menu { get; private set; } = null!;
    protected bool isOver => isLeft || menu.navigationWidget.selectedSectionMode != section;

    public abstract PveRootMenu.ISectionContext CreateContext();

    public IEnumerator Process(IAsyncOperation<StartShowAsyncOperationResult<PveRootMenu>> showing) =>
        _topPanel.Run(titleKey, MenuProcess(showing), hasRating: section != SectionMode.EpisodeBallsCollections);

    /// <summary>Runs until <see cref="isOver"/>.</summary>
    protected abstract IEnumerator LifeCycleProcess();

    protected Builder DeclareClicks() => _topPanel.DeclareClicks(() => isLeft = true);

    protected void ShowToolTip(UntitledToolTipSetup setup, params object[] values) => _tooltipHandler = lobby.toolTipsManager.ShowText(setup, values);

    private IEnumerator MenuProcess(IAsyncOperation<StartShowAsyncOperationResult<PveRootMenu>> showing)
    {
        yield return showing.WaitFinishedProcess();
        menu = showing.result.menu;
        var badges = scenarios.pveBadgesCounterViewModel.totalBadgesCounter;
        badges.onCountChanged += RefreshBadges;
        RefreshBadges();
        yield return LifeCycleProcess();
        badges.onCountChanged -= RefreshBadges;
        lobby.toolTipsManager.HideIfShown(_tooltipHandler);
    }

    private void RefreshBadges() => menu.navigationWidget.SetBadges(scenarios.pveBadgesCounterViewModel.GetRootBadgesView());
}
