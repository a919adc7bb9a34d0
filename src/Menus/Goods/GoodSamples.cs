/*
 * Gallery screens that show the widgets for goods with values from GoodExamples. Each sample
 * creates its widgets in Build and keeps them in arrays, and ShowExample then fills them, so Build
 * has to come first. One screen covers the card of each promised good, one the icons, cue widgets
 * and card backs, and one the tool tips, usual and locked.
 */
using Art.Icons;
using Art.Theme;
using Client.Ui.Equipment;
using Client.Ui.Goods.Cards;
using Client.Ui.ToolTips.Content;
using Client.Ui.Views.Goods;
using Common.DataTypes;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Goods;

/// <summary>The card of every kind of good, for the gallery.</summary>
[Original("Gallery/Goods/Cards")]
internal sealed class GoodCardsSample : KelvoBehavior, IExample
{
    /// <summary>
    /// Goes into both the grid cells and the cards, which have to agree or the cards would overlap
    /// or leave gaps. A card comes out at about 151 × 211.
    /// </summary>
    private const float Scale = .58f;

    private UniversalGoodCardWidget[] _cards;

    public void ShowExample()
    {
        // Zip pairs by position and stops at the shorter side; Build sizes _cards from the same
        // list, so no good is left out.
        foreach (var (card, good) in _cards.Zip(GoodExamples.promised))
            card.Fill(good);
    }

    protected override Node Build() => Box(
            Grid(GoodCardWidget.Width * Scale, GoodCardWidget.Height * Scale, 8,
                Many(GoodExamples.promised.Length, static _ => new UniversalGoodCardWidget(Scale), out _cards))
                .Spacing(Space.Row).At(Anchor.Center))
        .Fill().On(new Room());
}

/// <summary>Boxes, tokens, card backs and the small cue widgets, for the gallery.</summary>
[Original("Gallery/Goods/Things")]
internal sealed class GoodThingsSample : KelvoBehavior, IExample
{
    private CueInfoToolTipContainer[] _cues;
    private CueChargeIconWidget[] _charges;
    private CueGoodCardBackWidget[] _backs;

    public void ShowExample()
    {
        // The number of the rarity serves as the index, so the values of CueRarity have to lie
        // within 0 to 3, the slots that Build makes. A further rarity needs both counts raised.
        foreach (var rarity in Enum.GetValues<CueRarity>())
        {
            _cues[(int)rarity].Prepare(GoodExamples.Cue(rarity));
            _backs[(int)rarity].Fill(rarity);
        }
        _charges[0].Fill(new CueChargeIconWidget.FullyState());
        _charges[1].Fill(new CueChargeIconWidget.InfiniteState());
        _charges[2].Fill(new CueChargeIconWidget.ExhaustedState());
    }

    protected override Node Build() => Column(
            Things("lootbox ", 150), Things("token ", 110).Add(Things("cards ", 110), Icon("balls", 110)),
            Row(Many(4, out _cues), Many(3, out _charges)).Spacing(Space.Row),
            Grid(GoodCardWidget.Width, GoodCardWidget.Height, 5, Many(4, out _backs), New(out RandomCardBackWidget _)).Spacing(Space.Row))
        .Spacing(Space.Margin).Fill().On(new Room());

    /// <summary>
    /// The space that ends a prefix is part of the match: "token " takes "token wheel free" but
    /// would not take "tokens". A new icon with a matching name shows up by itself.
    /// </summary>
    private static Node Things(string prefix, float size)
        => Row([.. Icons.Names.Where(icon => icon.StartsWith(prefix)).Select(icon => Icon(icon, size))]).Spacing(Space.Row);
}

/// <summary>Every form of a good's tool tip, for the gallery.</summary>
[Original("Gallery/Goods/ToolTips")]
internal sealed class GoodToolTipsSample : KelvoBehavior, IExample
{
    /// <summary>
    /// Created here because Tips writes to its elements through out, which needs the array to exist
    /// already.
    /// </summary>
    private readonly GoodToolTipContent[] _contents = new GoodToolTipContent[6];

    public void ShowExample()
    {
        var goods = GoodExamples.promised;
        // the plain ones look alike; only their texts are worth trying
        foreach (var good in goods)
            _contents[0].Fill(new UsualGoodToolTipContext(good));
        // One context for each of the six contents. The first of them replaces what the loop above
        // left in _contents[0]. The random cue is made on the spot because the promised goods have
        // none.
        GoodToolTipContext[] contexts =
        [
            new UsualGoodToolTipContext(goods[2]), new LockedGoodToolTipContext(goods[5], "Not yet", "Reach stage 12 to take it."), new UsualGoodToolTipContext(goods[7]),
            new UsualGoodToolTipContext(goods[3]), new UsualGoodToolTipContext(goods[4]),
            new UsualGoodToolTipContext(new RandomCueGoodView { rarity = CueRarity.Rare, count = 3 }),
        ];
        foreach (var (content, context) in _contents.Zip(contexts))
            content.Fill(context);
    }

    protected override Node Build() => Row(Tips(0), Tips(3)).Spacing(Space.Cards).Fill().On(new Room());

    /// <summary>
    /// Tips(0) makes contents 0 to 2 and Tips(3) makes 3 to 5. Select is lazy, but the spread runs
    /// it at once, so the slots are filled when this returns.
    /// </summary>
    private Node Tips(int first) => Column([.. Enumerable.Range(first, 3).Select(i => Card(New(out _contents[i])).Stretch().Width(680))]).Spacing(Space.Cards);
}
