using System.Collections;
using Client.Player;
using Client.Scenarios.Flows.ToolTips;
using Client.Ui.Seasons;
using Client.Ui.Views.Seasons;
using Common.Scenarios.FrameSkipper;
using Common.Scenarios.SingleActionExecutor;

namespace Client.Scenarios.Seasons;

/// <summary>The season's menu, on which the flow of one tab runs at a time. It opens on the rewards, and not at all without a season.</summary>
public sealed class SeasonsMenuScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process()
    {
        if (lobby.player.seasonCoreModel.activeSeason is not { } season || lobby.player.missionModel.activeState is not { } missions)
            yield break;
        var visit = new SeasonVisit(lobby, season, missions);
        yield return lobby.RunScreen<SeasonMenu, SeasonMenu.Context>(
            visit.DeclareTopPanel(),
            visit.GenerateMenuContext(SectionMode.RewardsLine), menu => LifeCycleProcess(visit, menu));
    }

    private IEnumerator LifeCycleProcess(SeasonVisit visit, SeasonMenu menu)
    {
        yield return new SeasonRewardLineScenario(lobby, visit, menu, needShowUncollectedReward: true).Process();
        while (!visit.isOver)
        {
            var section = menu.navigationWidget.selectedSectionMode;
            menu.Refresh(visit.GenerateMenuContext(section));
            SeasonTabScenario tab = section == SectionMode.Missions
                ? new SeasonMissionsScenario(lobby, visit, menu)
                : new SeasonRewardLineScenario(lobby, visit, menu, needShowUncollectedReward: false);
            yield return tab.Process();
        }
    }
}

/// <summary>One visit to a tab, until the menu is left or the other tab chosen.</summary>
internal abstract class SeasonTabScenario(LobbyMainFlowScenariosContext lobby, SeasonVisit visit, SeasonMenu menu, SectionMode section)
{
    private bool _isDirty;

    protected LobbyMainFlowScenariosContext lobby { get; } = lobby;
    protected ScenariosContext scenarios => lobby.scenariosContext;
    protected IPlayer player => lobby.player;
    protected SeasonVisit visit { get; } = visit;
    protected SeasonMenu menu { get; } = menu;
    protected IToolTipHandler? toolTip { get; set; }

    private bool isLeft => visit.isOver || menu.navigationWidget.selectedSectionMode != section;

    public IEnumerator Process()
    {
        Subscribe();
        yield return OpenProcess();
        var frameSkipper = new RememberedFrameSkipper();
        Executor? clicks = null;
        while (!isLeft)
        {
            frameSkipper.RememberFrame();

            // nothing can be shown while another flow's menu is still leaving
            if (menu.sceneObject.activeInHierarchy && ShowNews() is { } news)
            {
                yield return news;
                SetDirty();
            }
            else if (menu.sceneObject.activeInHierarchy)
            {
                if (_isDirty)
                    Refresh();
                if (_isDirty || clicks == null)
                    clicks = DeclareClicks(visit.DeclareClicks()).Build();
                _isDirty = false;
                yield return clicks.ExecuteProcess();
            }

            yield return frameSkipper.Process();
        }

        lobby.toolTipsManager.HideIfShown(toolTip);
        Unsubscribe();
    }

    protected abstract void Subscribe();

    protected abstract void Unsubscribe();

    protected abstract IEnumerator OpenProcess();

    /// <summary>What has to be played before the tab is filled again, if anything.</summary>
    protected abstract IEnumerator? ShowNews();

    protected abstract void Refresh();

    /// <summary>Asked anew after each refresh, which makes new cards.</summary>
    protected abstract Builder DeclareClicks(Builder clicks);

    protected void SetDirty() => _isDirty = true;
}
