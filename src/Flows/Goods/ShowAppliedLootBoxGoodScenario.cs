using System.Collections;
using Client.Ui.AppliedGoods;
using Common.CancellationToken;
using Common.GameplayProtocols.Player.Goods;

namespace Client.Scenarios.AppliedGoods;

/// <summary>A box drops, opens on a click and deals its cards. The last card and the box are left for the caller to clear away.</summary>
internal sealed class ShowAppliedLootBoxGoodScenario(Reveal reveal)
{
    private readonly ScenariosContext _context = reveal.lobby.scenariosContext;
    private readonly AppliedGoodsMenu _menu = reveal.menu;

    public IEnumerator Process(LootBoxAppliedGood box)
    {
        yield return reveal.Animate(skipped => _menu.ShowLootBox(_context.lootBoxViewModel.GetLootBoxSkelmoAnimationPrefab(box.lootBoxKey), skipped));
        _menu.ShowTapToOpenLootBoxHint();
        yield return reveal.WaitForNextGoodRequested(hasHint: true);

        var openingSkipped = new CancellationToken();
        yield return reveal.Animate(_menu.OpenLootBox, openingSkipped);
        _menu.ShowBackgroundPanel(openingSkipped);
        _menu.ShowRemainingRewardCounter();
        _context.goodsViewModel.SortGoods(box.content);
        for (var index = 0; index < box.content.Length && !reveal.isSkipped; index++)
        {
            var remaining = box.content.Length - index - 1;
            _menu.UpdateRemainingRewardCounterValue(remaining);
            yield return index == 0 ? ShowCard(box.content[index], new CancellationToken(openingSkipped)) : DealNextCard(box.content[index]);
            if (remaining > 0)
                yield return reveal.WaitForNextGoodRequested();
            if (remaining <= 1)
                _menu.HideRemainingRewardCounter();
        }
    }

    private IEnumerator DealNextCard(IAppliedGood good)
    {
        yield return reveal.Animate(_menu.HideCurrentGood);
        var skipped = new CancellationToken();
        yield return reveal.Animate(_menu.ShowLootBoxCardAnimation, skipped);
        yield return ShowCard(good, skipped);
    }

    private IEnumerator ShowCard(IAppliedGood good, CancellationToken skipped) =>
        reveal.Animate(token => _menu.Show(AppliedGoodWidget.AnimationType.LootBox, _context.goodsViewModel.GetView(good), token), skipped);
}
