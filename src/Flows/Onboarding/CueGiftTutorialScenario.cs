using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.MetaTutorialAnalytics;
using Client.Ui.Tutorial;
using Common.GameplayProtocols.Player.Goods;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using static QuarnMobile.Analytics.Events.Client.Constants.MetaTutorials;

namespace Client.Scenarios.CueGiftTutorial;

public sealed class CueGiftTutorialScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly Sender _analytics = new(lobby.globalContext, FirstCue.Name);
    private IAppliedGood? _gift;

    public IEnumerator Process() => lobby.RunWithoutTopPanel(GiveProcess());

    private IEnumerator GiveProcess()
    {
        yield return lobby.mainFlowMenuManager.Run<CueGiftTutorialMenu, CueGiftTutorialMenu.Context>(new(lobby.player.nicknameModel.nickname), OfferProcess);
        if (_gift == null)
            yield break;
        yield return new AppliedGoodsScenario(lobby).Process(_gift);
        _analytics.SendStepEvent(FirstCue.AppliedGoodStep);
    }

    /// <summary>After a refusal the offer stands.</summary>
    private IEnumerator OfferProcess(CueGiftTutorialMenu menu)
    {
        while (_gift == null && !lobby.player.сueGiftTutorialModel.isFinished)
        {
            yield return menu.continueClickRegistrator.WaitProcess();
            _analytics.SendStepEvent(FirstCue.CueGiftMenuStep);
            var taking = lobby.player.cueGiftTutorialController.ConsumeCueGift();
            yield return taking.WaitFinishedProcess();
            _gift = taking.isFailed ? null : taking.result;
        }
    }
}
