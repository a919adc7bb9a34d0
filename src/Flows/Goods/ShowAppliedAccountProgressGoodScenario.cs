using System.Collections;
using Client.Ui.AppliedGoods;
using Client.Ui.Views.AccountProgress;
using Common.CancellationToken;
using Common.GameplayProtocols.Player.Goods;

namespace Client.Scenarios.AppliedGoods;

/// <summary>Each level that was reached with its gems, then the experience that is left over.</summary>
internal sealed class ShowAppliedAccountProgressGoodScenario(Reveal reveal)
{
    private readonly AppliedGoodsMenu _menu = reveal.menu;

    public IEnumerator Process(AccountProgressAppliedGood good)
    {
        var view = reveal.lobby.scenariosContext.accountProgressViewModel.GetAppliedGoodView(good);
        var shown = view.oldProgressView;
        var skipped = new CancellationToken();
        _menu.ShowAccountProgressLevelUp(new(shown, reveal.lobby.scenariosContext.newestLeaguesViewModel.GetPlayerLevelBackgroundPrefab()), skipped);
        _menu.ShowBackgroundPanelForAccountProgressLevelUp(skipped);

        for (var level = good.oldLevelIndex + 1; level <= good.levelIndex; level++)
        {
            if (level > good.oldLevelIndex + 1)
            {
                yield return reveal.WaitForNextGoodRequested();
                skipped = new CancellationToken();
            }
            var reached = AtItsStart(view.newProgressPerLevelViews[level]);
            yield return reveal.Animate(token => _menu.AccountProgressLevelUp(new(shown, reached, view.levelUpRewards[level]), token), skipped);
            shown = reached;
        }
        yield return reveal.Animate(token => _menu.AccountProgressAddExperience(new(shown, view.newProgressPerLevelViews[good.levelIndex]), token), skipped);
        _menu.ShowTapToCloseHint();
        yield return reveal.WaitForNextGoodRequested(hasHint: true);
    }

    private static AccountProgressView AtItsStart(AccountProgressView level) => new()
    {
        levelIndex = level.levelIndex,
        experience = level.minExperience,
        minExperience = level.minExperience,
        maxExperience = level.maxExperience,
        maxLevelReached = level.maxLevelReached,
    };
}
