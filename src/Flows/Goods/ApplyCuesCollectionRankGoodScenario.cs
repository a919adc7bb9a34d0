using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.AppliedGoods;

using Menu = Ui.AppliedGoods.AppliedCuesCollectionRankGoodMenu;

/// <summary>Celebrates a new rank of the cue collection.</summary>
public sealed class ApplyCuesCollectionRankGoodScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process(CuesCollectionRankClientGood good)
    {
        var rank = lobby.scenariosContext.goodsViewModel.GetView(good, previousRankIndex: Math.Max(good.rankIndex - 1, 0));
        var avatar = lobby.scenariosContext.playerAvatar.CreateCurrentProfileAvatar();
        avatar.frame = rank.avatarFrameIcon;
        yield return lobby.RunDialog<Menu, Menu.Context>(new(rank, avatar), LifeCycleProcess);

        var stages = lobby.scenariosContext.cuesCollectionProgressionStagesDataModel;
        var firstRankLevel = stages.GetLevelNumberByStageIndex(stages.GetStageIndexByRankIndex(1));
        if (lobby.player.cuesCollectionProgressionTutorialModel.isFinished || stages.GetCurrentCuesCollectionLevel() < firstRankLevel)
            yield break;
        lobby.player.cuesCollectionProgressionTutorialController.Watch();
        yield return new CuesCollectionProgression.FeatureInfoScenario(lobby).Process();
    }

    private IEnumerator LifeCycleProcess(Menu menu)
    {
        yield return menu.StartShowAnimation().WaitFinishedProcess();
        var isHintDue = Reveal.StartHintDelay(lobby);
        yield return menu.clickRegistrator.WaitProcess(() =>
        {
            if (isHintDue())
                menu.ShowCloseHint();
        });
    }
}
