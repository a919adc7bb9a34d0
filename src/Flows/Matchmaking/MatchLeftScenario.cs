using System.Collections;
using Client.PlayerEventActions.Actions;
using Client.Ui.Error;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Matchmaking;

/// <summary>Tells how a match ended that the player did not see to its end.</summary>
public sealed class MatchLeftScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process(MatchLeftAction action) => action.isCalledOff ? RunNotice<MatchCalledOffMenu>() : RunNotice<MatchLeftMenu>();

    /// <summary>Where the lobby, which tells such news, doesn't come next.</summary>
    public IEnumerator ProcessAtOnce()
    {
        if (lobby.scenariosContext.playerEventActionsModel.HasAction<MatchLeftAction>())
            yield return Process(lobby.scenariosContext.playerEventActionsController.ConsumeAction<MatchLeftAction>());
    }

    private IEnumerator RunNotice<T>() where T : BaseMatchNoticeMenu => lobby.RunDialog<T>(static menu => menu.confirmClickRegistrator.WaitProcess());
}
