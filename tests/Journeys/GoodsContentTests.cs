using System.Collections;
using System.Reflection;
using Client.Scenarios;
using Client.Ui.Goods.Cards;
using Client.Ui.ToolTips.Content;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using Orvex;

namespace Journeys;

/// <summary>Every good that any content file names, whichever feature it belongs to.</summary>
public class GoodsContentTests : Journey
{
    private LootBoxes.Config boxes => server.content.Get<LootBoxes.Config>();

    private IEnumerable<IGoodConfig> outsideBoxes => server.content.all.Where(file => file is not LootBoxes.Config).SelectMany(FindGoods)
        .Concat(boxes.boxes.Keys.Select(key => new LootBoxGoodConfig(key)));

    [Fact]
    public void EveryPromiseHasACardAndAToolTip()
    {
        var game = Play();
        // these are promised by their features' own widgets
        var onCards = outsideBoxes.Where(good => good is not (CuesCollectionRankGoodConfig or SeasonTokenGoodConfig or VipBrawlCrownGoodConfig));
        var promised = game.OnServer(account => account.Get<Economy>().Describe(onCards.Distinct()));

        game.Do(() =>
        {
            Nodes.Box(Nodes.New(out UniversalGoodCardWidget card), Nodes.New(out GoodToolTipContent toolTip));
            Assert.All(promised, good =>
            {
                var view = game.context.goodsViewModel.GetView(good);
                Assert.NotEmpty(card.Fill(view).title);
                toolTip.Fill(new UsualGoodToolTipContext(view));
            });
        });
        game.Wait(.1);
    }

    [Fact]
    public void EveryGoodCanBeGrantedAndRevealed()
    {
        var game = Play();
        // a rank has a screen of its own
        var goods = outsideBoxes.Concat(FindGoods(boxes)).Where(good => good is not CuesCollectionRankGoodConfig).Distinct();
        var granted = game.OnServer(account => account.Get<Economy>().Grant(goods));

        game.Do(() =>
        {
            Nodes.Box(Nodes.New(out UniversalGoodCardWidget card));
            Assert.All(Unpack(game.context, granted), good => Assert.NotEmpty(card.Fill(game.context.goodsViewModel.GetView(good)).title));
        });
        game.Wait(.1);
        Assert.Equal(game.OnServer(account => account.Get<Chips>().amount), game.player.softCurrencyModel.amount);
    }

    private static IAppliedGood[] Unpack(ScenariosContext context, IAppliedGood[] granted) =>
        context.goodsSummaryViewModel.UnpackGoodsWithCompensation(context.goodsSummaryViewModel.UnpackGoods(granted));

    private static IEnumerable<IGoodConfig> FindGoods(object? value) => value switch
    {
        IGoodConfig good => [good],
        IDictionary map => FindGoods(map.Values),
        IEnumerable list and not string => list.Cast<object?>().SelectMany(FindGoods),
        null or string or ValueType => [],
        _ => value.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).SelectMany(field => FindGoods(field.GetValue(value))),
    };
}
