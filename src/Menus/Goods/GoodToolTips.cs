/*
 * Supplies the content of two tool tips: a title above a row of goods, and the details of a single
 * cue. In both, Build lays out the widgets and keeps them in fields, and Fill then writes a
 * context record into those fields, so Build has to have run first.
 */
using Art.Theme;
using Client.Ui.Goods.Cards;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Rewards.CuesCollectionProgression;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.ToolTips.Content;

public sealed record TitledToolTipGoodsContext(string title, BaseGoodView[] goodViews);

public sealed class TitledToolTipGoodsContent : BaseToolTipContent<TitledToolTipGoodsContext>
{
    private const float GoodWidgetScaleFactor = .75f;

    private Text _title;
    private RectTransform _goodsRoot;
    private UniversalGoodCardWidget _cardPrefab;

    public override void Fill(TitledToolTipGoodsContext context)
    {
        _title.text = context.title;
        // The card at index i takes the good at index i, so the row keeps the order of the array,
        // and the array's length sets the number of cards.
        _goodsRoot.ResizeGrid(_cardPrefab, context.goodViews.Length, (card, i) => card.Fill(context.goodViews[i]));
    }

    protected override Node Build()
    {
        Original(static () => new UniversalGoodCardWidget(GoodWidgetScaleFactor), out _cardPrefab);
        return Lines(Text("", Strong).As(out _title), Row().Spacing(Space.Row).As(out _goodsRoot)).Spacing(Space.Row);
    }
}

public sealed record CueInfoToolTipContext(Cue cue, RankBonusesView rankBonusesView);

public sealed class CueInfoToolTipContent : BaseToolTipContent<CueInfoToolTipContext>
{
    private CueGoodToolTipContent _cueGoodContent;

    public override void Fill(CueInfoToolTipContext context) => _cueGoodContent.Fill(context.cue, context.rankBonusesView);

    protected override Node Build() => Lines(New(out _cueGoodContent));
}
