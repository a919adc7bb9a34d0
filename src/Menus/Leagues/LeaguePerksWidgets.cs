/*
 * Builds the small widgets that tell what a league brings: its lasting perks, the cards it adds to
 * a box, and the goods won for a place. Each makes its nodes in Build, which sets the fields that
 * Fill then writes to, so Build has to come first. Both perk widgets pick the perks out by type
 * and pass those for boxes to one shared card widget. The reward widgets work as a grid, with one
 * icon and amount for each good.
 */
using Art.Icons;
using Art.Theme;
using Client.Ui.ToolTips;
using Client.Ui.ToolTips.Content;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Leagues;
using Client.Ui.Views.Leagues.Perks;
using Common.DataTypes;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using TextFormatting;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Leagues;

/// <summary>What belonging to a league brings. Without perks it is not there.</summary>
public sealed class LeaguePerksWidget(bool isUpright) : KelvoBehavior
{
    private TextLocalization _xpPerkValueTextLocalization;
    private LeagueCardPerkWidget _cardPerkWidget;

    /// <summary>
    /// Lets the widget be made without arguments, with its perks side by side.
    /// </summary>
    public LeaguePerksWidget() : this(false)
    {
    }

    /// <summary>
    /// Empty, not null, for a league without perks, so that readers can loop over it unchecked.
    /// </summary>
    public BasePerkView[] perkViews { get; private set; } = [];

    /// <summary>
    /// Null hides the widget, while an empty array does not. There is one place for each kind of
    /// perk, so of two of the same kind the later one is shown.
    /// </summary>
    public void Fill(BasePerkView[]? perks)
    {
        sceneObject.SetActive(perks != null);
        perkViews = perks ?? [];
        foreach (var perk in perkViews.OfType<AccountProgressPerkView>())
            _xpPerkValueTextLocalization.Format(Texts.Number($"{perk.multiplier}"));
        foreach (var perk in perkViews.OfType<LootBoxPerkView>())
            _cardPerkWidget.Fill(perk);
    }

    protected override Node Build()
    {
        Node[] perks =
            [Row(Icon("experience", 48), Pattern("LeagueExperiencePerk", Strong, out _xpPerkValueTextLocalization)).Spacing(Space.Small), New(out _cardPerkWidget)];
        return isUpright ? Column(perks).Align(Anchor.Left).Spacing(Space.Small) : Row(perks).Spacing(Space.Padding);
    }
}

/// <summary>The further cue cards in boxes, with the picture of the rarest among them.</summary>
public sealed class LeagueCardPerkWidget : KelvoBehavior
{
    private Image _icon;
    private TextLocalization _valueTextLocalization;

    /// <summary>
    /// The number is the sum over all rarities, while the picture follows the rarest one. Ten
    /// common and two rare cards give 12 with the rare picture.
    /// </summary>
    public void Fill(LootBoxPerkView perk)
    {
        var cards = perk.cardsBonuses;
        _valueTextLocalization.Format(cards.Values.Sum());
        // Tested from the rarest down. It is the presence of the key that counts, not its amount,
        // and whatever is neither epic nor rare gets the common picture.
        _icon.sprite = Icons.Sprite(cards.ContainsKey(CueRarity.Epic) ? "cards epic" : cards.ContainsKey(CueRarity.Rare) ? "cards rare" : "cards common");
    }

    protected override Node Build() => Row(Box().Size(48, 48).As(out _icon), Pattern("LeagueCardsPerk", Strong, out _valueTextLocalization)).Spacing(Space.Small);
}

/// <summary>Beside a box: the cards that the player's league adds to it. A click is answered with their rarities.</summary>
public sealed class LeagueLootBoxPerksWidget : KelvoBehavior
{
    private LeagueBadgeWidget _badge;
    private LeagueCardPerkWidget _leagueCardPerkWidget;
    private UiInputClickRegistrator _clickRegistrator;
    private ToolTipSetup<PerksToolTipContent> _toolTipSetup;

    public BasePerkView[] perkViews { get; private set; } = [];
    public IClickRegistrator clickRegistrator => _clickRegistrator;
    public ToolTipSetup<PerksToolTipContent> toolTipSetup => _toolTipSetup;

    /// <param name="context">None for a player without a league.</param>
    public void Fill(Context? context)
    {
        // Without a context the widget is only hidden; perkViews and the badge keep what they last
        // held.
        sceneObject.SetActive(context != null);
        if (context == null)
            return;
        perkViews = context.perkViews;
        _badge.Fill(context.badgeBasePrefab, context.badgeSpecialPrefab);
        foreach (var perk in perkViews.OfType<LootBoxPerkView>())
            _leagueCardPerkWidget.Fill(perk);
    }

    protected override Node Build() => Clickable(Row(New(out _badge).Size(48, 48), New(out _leagueCardPerkWidget), Sign("info", 26)))
        .Style(Well).Padding(Space.Row, 0).Spacing(Space.Snug).Height(68).As(out _clickRegistrator).WithToolTip(Direction.Up, out _toolTipSetup);

    /// <summary>
    /// Takes the two badge prefabs by themselves, so a caller needs no whole LeagueInfoView.
    /// </summary>
    public sealed record Context(SceneObject badgeBasePrefab, SceneObject badgeSpecialPrefab, BasePerkView[] perkViews);
}

/// <summary>The goods of a place, side by side.</summary>
public sealed class LeagueRewardsWidget(TextStyle style) : KelvoBehavior
{
    private LeagueRewardWidget _leagueRewardWidgetPrefab;

    /// <summary>
    /// The grid is brought to the number of goods. A missing reward gives a count of 0, so the
    /// callback does not run and never meets the null.
    /// </summary>
    public void Fill(LeagueRewardView? reward) => rect.ResizeGrid(_leagueRewardWidgetPrefab, reward?.goods.Length ?? 0, (widget, i) => widget.Fill(reward!.goods[i]));

    protected override Node Build()
    {
        // The row's widget needs the text style, so the original is made through a factory. Fill
        // copies it, and its gaps grow with the same style.
        Original(() => new LeagueRewardWidget(style), out _leagueRewardWidgetPrefab);
        return Row().Spacing(style.size * .6f);
    }
}

/// <summary>Chips, gems or boxes; no other good fits a row.</summary>
public sealed class LeagueRewardWidget(TextStyle style) : KelvoBehavior
{
    private Image _icon;
    private Text _valueText;

    /// <summary>
    /// Picture and text are chosen together. A single box reads 1 and a pack of three reads 3, with
    /// the picture of the box in it; currencies are shortened. A good of another type gets neither.
    /// </summary>
    public void Fill(BaseGoodView good)
    {
        (_icon.sprite, _valueText.text) = good switch
        {
            SoftCurrencyGoodView chips => (Icons.Sprite("coin"), Shortening.Perform(chips.delta)),
            HardCurrencyGoodView gems => (Icons.Sprite("gem"), Shortening.Perform(gems.delta)),
            LootBoxGoodView box => (box.icon, "1"),
            LootBoxPackGoodView pack => (pack.lootBoxGoodView.icon, $"{pack.count}"),
            _ => (null, "")
        };
        // Hides the icon's box when there is no picture, so that it leaves no blank square.
        _icon.sceneObject.SetActive(_icon.sprite != null);
    }

    /// <summary>
    /// Icon and gap are measured from the text: a size of 30 gives an icon of 48 and a gap of 7.5.
    /// </summary>
    protected override Node Build() => Row(Box().Size(style.size * 1.6f, style.size * 1.6f).As(out _icon), Text("", style).As(out _valueText)).Spacing(style.size * .25f);
}
