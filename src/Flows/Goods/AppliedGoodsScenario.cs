using System.Collections;
using Client.Ui.AppliedGoods;
using Common.CancellationToken;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.AppliedGoods;

/// <summary>Reveals what the server has granted: good by good, then all at a glance, then the levels that were reached.</summary>
public sealed class AppliedGoodsScenario(LobbyMainFlowScenariosContext lobby)
{
    private const float MusicVolume = .5f;

    private readonly ScenariosContext _context = lobby.scenariosContext;

    public IEnumerator Process(params IAppliedGood[] appliedGoods) =>
        lobby.RunWithoutNotifications(OnStage(menu => ShowGoodsWithSummaryProcess(menu, appliedGoods)));

    /// <summary>The level-ups alone, for experience that was shown elsewhere.</summary>
    public IEnumerator ShowAccountProgressLevelUpProcess(AccountProgressAppliedGood good) =>
        OnStage(menu => new ShowAppliedAccountProgressGoodScenario(new Reveal(lobby, menu, new CancellationToken())).Process(good));

    private static bool MoreThanOneGoodInTotal(IAppliedGood[] goods) =>
        goods is [_, _, ..] or [LootBoxAppliedGood or LootBoxPackAppliedGood or ReactionsPackAppliedGood { reactionsAppliedGoods.Length: > 1 }];

    private IEnumerator OnStage(Func<AppliedGoodsMenu, IEnumerator> process)
    {
        lobby.globalContext.musicController.PushVolume(MusicVolume);
        yield return lobby.RunDialog(process);
        lobby.globalContext.musicController.PopVolume();
    }

    private IEnumerator ShowGoodsWithSummaryProcess(AppliedGoodsMenu menu, IAppliedGood[] goods)
    {
        var hasSummary = MoreThanOneGoodInTotal(goods);
        var skipAll = new SkipAllFlow(menu);
        var skipAllProcess = lobby.globalContext.parallelProcessor.StartProcess(skipAll.Process);
        var reveal = new Reveal(lobby, menu, skipAll.cancellationToken);
        if (hasSummary)
            menu.ShowSkipAllButton();
        yield return ShowGoodsProcess(reveal, goods);
        menu.HideSkipAllButton();
        skipAllProcess.Interrupt();

        var summary = PrepareGoodsSummary(goods);
        if (hasSummary)
            yield return new AppliedGoodsSummaryScenario(reveal).Process(summary);
        if (summary.OfType<AccountProgressAppliedGood>().FirstOrDefault() is { levelUpped: true } progress)
            yield return new ShowAppliedAccountProgressGoodScenario(reveal).Process(progress);
    }

    private IEnumerator ShowGoodsProcess(Reveal reveal, IEnumerable<IAppliedGood> goods)
    {
        var menu = reveal.menu;
        foreach (var good in goods.TakeWhile(_ => !reveal.isSkipped))
        {
            yield return good switch
            {
                LootBoxAppliedGood box => new ShowAppliedLootBoxGoodScenario(reveal).Process(box),
                LootBoxPackAppliedGood pack => ShowLootboxPackGoodProcess(reveal, pack),
                ReactionsPackAppliedGood pack => ShowGoodsProcess(reveal, pack.reactionsAppliedGoods),
                _ => reveal.Animate(skipped => menu.Show(AppliedGoodWidget.AnimationType.Default, _context.goodsViewModel.GetView(good), skipped)),
            };
            // a pack has waited after each of its parts
            if (good is not (LootBoxPackAppliedGood or ReactionsPackAppliedGood))
                yield return reveal.WaitForNextGoodRequested();
            yield return ClearStageProcess(reveal);
        }
    }

    private static IEnumerator ShowLootboxPackGoodProcess(Reveal reveal, LootBoxPackAppliedGood pack)
    {
        foreach (var box in pack.lootBoxAppliedGoods.TakeWhile(_ => !reveal.isSkipped))
        {
            yield return new ShowAppliedLootBoxGoodScenario(reveal).Process(box);
            yield return reveal.WaitForNextGoodRequested();
            yield return reveal.Animate(reveal.menu.HideCurrentGood);
        }
    }

    private static IEnumerator ClearStageProcess(Reveal reveal)
    {
        var skipped = new CancellationToken();
        var boxLeaving = reveal.menu.hasLootBox ? reveal.menu.HideLootBox(skipped) : null;
        reveal.menu.HideRemainingRewardCounter();
        yield return reveal.Animate(reveal.menu.HideCurrentGood, skipped);
        if (boxLeaving != null)
            yield return reveal.Animate(_ => boxLeaving, skipped);
    }

    private IAppliedGood[] PrepareGoodsSummary(IAppliedGood[] goods)
    {
        var summaries = _context.goodsSummaryViewModel;
        var summary = summaries.SquashGoods(summaries.UnpackGoodsWithCompensation(summaries.UnpackGoods(goods)));
        _context.goodsViewModel.SortGoods(summary);
        return summary;
    }
}

/// <summary>Waits for a request and reveals what it granted. One that fails shows nothing.</summary>
public sealed class AwaitAndApplyGoodScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process<T>(IAsyncOperation<T> appliedGoodOperation) where T : IAppliedGood =>
        Process(appliedGoodOperation, () => [appliedGoodOperation.result]);

    public IEnumerator Process(IAsyncOperation<IAppliedGood[]> appliedGoodsOperation) =>
        Process(appliedGoodsOperation, () => appliedGoodsOperation.result);

    private IEnumerator Process(IAsyncOperation request, Func<IAppliedGood[]> getGoods) => lobby.RunWithoutNotifications(RevealProcess(request, getGoods));

    private IEnumerator RevealProcess(IAsyncOperation request, Func<IAppliedGood[]> getGoods)
    {
        yield return request.WaitFinishedProcess();
        if (!request.isFailed)
            yield return new AppliedGoodsScenario(lobby).Process(getGoods());
    }
}
