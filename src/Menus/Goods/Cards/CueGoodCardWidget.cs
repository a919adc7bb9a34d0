/*
 * Shows a cue's picture, name, rarity and number of cards on a good card. Both public Fill
 * methods, one for a good and one for a good already granted, reduce their view to the same few
 * values and end in FillInternal. That sets ground, picture, count and words through the base
 * class, and needs the fields that BuildThing assigns. The count sits on a ribbon over the
 * picture, which leaves the headline to the name.
 */
using Art.Theme;
using Client.Ui.Equipment;
using Client.Ui.Views.Goods;
using Common.DataTypes;
using Common.Localization;
using Common.Ui.TextLocalization;
using Common.Ui.Views.Equipment;
using Orvex;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Goods.Cards;

/// <summary>Cards of one cue, on the ground of its rarity.</summary>
public sealed class CueGoodCardWidget() : GoodCardWidget(Rarity.Common, "GoodCue")
{
    private CueImage _icon;
    private SceneObject _countGo;
    private TextLocalization _countTextLocalization;

    /// <summary>Seasons show the square picture of their cue.</summary>
    public bool useSeasonIcon { get; init; }

    /// <summary>The cue that everybody starts with looks like a common one.</summary>
    public static SKColor ColorOf(CueRarity rarity) => Palette.Of(rarity switch
    {
        CueRarity.Rare => Rarity.Rare,
        CueRarity.Epic => Rarity.Epic,
        _ => Rarity.Common,
    });

    public GoodCardWidget Fill(CueGoodView good)
    {
        var cue = good.cue;
        // A season cue without a square picture throws here, before anything on the card has
        // changed.
        var icon = !useSeasonIcon ? cue.icon : cue.squareIcon ?? throw new NoSquareIconForSeasonCueException(cue.cueKey);
        return FillInternal(cue.cueRarityView.rarity, icon, good.name, good.count, false, cue.hasPremiumTitle);
    }

    /// <param name="beforeModifications">Leaves out what luck and the league add.</param>
    public GoodCardWidget Fill(CueAppliedGoodView good, bool beforeModifications)
    {
        // beforeModification is a total like newCount, not a gain. With 10 cards before, 14
        // without additions and 16 in the end, the card shows 4 or 6. A null or empty modifiers
        // array falls back to newCount.
        var count = beforeModifications && good.modifiers is [var first, ..] ? first.beforeModification : good.newCount;
        return FillInternal(good.rarity, good.icon, good.name, count - good.previousCount, good.isNew, good.hasPremiumTitle);
    }

    /// <summary>
    /// Does not override the base SetCount, which takes a long and writes to the headline. Called
    /// on this type, an int sets the ribbon; through a GoodCardWidget reference the headline
    /// changes. Zero or less hides the ribbon.
    /// </summary>
    public void SetCount(int count)
    {
        _countTextLocalization.Format(count);
        _countGo.SetActive(count > 0);
    }

    /// <summary>
    /// All sizes are multiplied by scale because the card is built at its final size, so scale has
    /// to be set at creation.
    /// </summary>
    protected override Node BuildThing() => Group(
        New(() => new CueImage(310 * scale), out _icon).At(Anchor.Center),
        Row(Pattern("GoodCount", Scaled(RowNumber), out _countTextLocalization)).On(new Art.Theme.Ribbon(Palette.ink, Corner.Ribbon * scale))
            .Padding(Space.Snug * scale, 0).At(Anchor.BottomRight, -Space.Small * scale, Space.Small * scale).Height(46 * scale).As(out _countGo));

    private GoodCardWidget FillInternal(CueRarity rarity, Sprite icon, string cueName, int count, bool isNew, bool hasPremiumTitle)
    {
        // Epic cues get rays, which also makes the card count as precious.
        SetGround(ColorOf(rarity), rarity == CueRarity.Epic);
        _icon.Show(icon);
        SetCount(count);
        if (!isBare)
            headlineText.color = (hasPremiumTitle ? Palette.brass.Darker(22) : Palette.ink).ToColor();
        SetTitle(cueName).SetNew(isNew);
        // Has to follow SetTitle, which writes the cue's name into the caption too and would
        // overwrite the rarity.
        return SetCaption(Texts.Get(CueRarityView.GetNameKey(rarity)));
    }
}

public sealed class NoSquareIconForSeasonCueException : Exception
{
    /// <summary>
    /// The key goes into Data, so the message stays the same for every cue.
    /// </summary>
    public NoSquareIconForSeasonCueException(string cueKey) : base("Season cue does not have a squareIcon") => Data["CueKey"] = cueKey;
}
