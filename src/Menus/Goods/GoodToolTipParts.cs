/*
 * Holds the bodies that GoodToolTipContent adds for cues, random cues and parameter boosters, and
 * the row that shows one buff. In each widget Build lays out the parts and assigns the fields, and
 * Fill or Prepare then puts the values in, so it can't be called first. The booster body repeats
 * the buff row from a prefab, once for each buff.
 */
using Art.Theme;
using Client.Ui.Equipment;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Client.Ui.Views.Rewards.CuesCollectionProgression;
using Common.Ui.TextLocalization;
using Orvex;
using Quarn;
using QuarnMobile.Orvex.Utilities.Transform;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.ToolTips.Content;

public sealed class CueGoodToolTipContent : KelvoBehavior
{
    private CuePreviewCardWidget _cuePreviewCardWidget;
    private CueParametersWithOutUpgradeWidget _cueParametersWithOutUpgradeWidget;

    /// <summary>
    /// Both halves show the same cue; the rank bonuses go only to the parameters.
    /// </summary>
    public void Fill(Cue cue, RankBonusesView rankBonusesView)
    {
        _cuePreviewCardWidget.Prepare(cue);
        _cueParametersWithOutUpgradeWidget.Prepare(new(cue, rankBonusesView));
    }

    /// <summary>
    /// The minimum width keeps the column from becoming narrower than the preview card when the
    /// parameters need less.
    /// </summary>
    protected override Node Build() => Column(New(out _cuePreviewCardWidget), New(out _cueParametersWithOutUpgradeWidget))
        .Stretch().Spacing(Space.Row).With<LayoutElement>(element => element.minWidth = CuePreviewCardWidget.Width);
}

public sealed class RandomCuesGoodToolTipContent : KelvoBehavior
{
    /// <summary>
    /// Unlike the epic and rare rows, the row of the total has no field. Fill reaches it as the
    /// parent of this text, so the text has to stay a direct child of the row that Cards builds, or
    /// something else would be hidden.
    /// </summary>
    private TextLocalization _totalCardsCountTextLocalization;
    private SceneObject _containsAtLeastTitleGo;
    private TextLocalization _epicCardsCountTextLocalization;
    private SceneObject _epicCardsGo;
    private TextLocalization _rareCardsCountTextLocalization;
    private SceneObject _rareCardsGo;

    /// <summary>
    /// Rare comes before epic here, though Build lays out epic first, and swapped arguments would
    /// still compile. With (0, 3, 0) the title and the rare row show, with (10, 2, 1) everything
    /// does, and with three zeros just the total.
    /// </summary>
    public void Fill(int totalCardsCount, int rareCardsCount, int epicCardsCount)
    {
        _totalCardsCountTextLocalization.Format(totalCardsCount);
        _rareCardsCountTextLocalization.Format(rareCardsCount);
        _epicCardsCountTextLocalization.Format(epicCardsCount);
        // "0 cards, at least 3 rare" would be nonsense
        _totalCardsCountTextLocalization.sceneObject.parent!.SetActive(totalCardsCount > 0 || rareCardsCount + epicCardsCount == 0);
        _containsAtLeastTitleGo.SetActive(rareCardsCount > 0 || epicCardsCount > 0);
        _epicCardsGo.SetActive(epicCardsCount > 0);
        _rareCardsGo.SetActive(rareCardsCount > 0);
    }

    protected override Node Build() => Column(
        Cards("cards common", "GoodCueCardsCount", out _totalCardsCountTextLocalization),
        Text("GoodContainsAtLeast", Small).As(out _containsAtLeastTitleGo),
        Cards("cards epic", "GoodEpicCardsCount", out _epicCardsCountTextLocalization).As(out _epicCardsGo),
        Cards("cards rare", "GoodRareCardsCount", out _rareCardsCountTextLocalization).As(out _rareCardsGo)).Align(Anchor.TopLeft).Spacing(Space.Small);

    /// <summary>
    /// Hands out the text, for Format to put the number in, and returns the row, so that a caller
    /// can catch it with As and hide icon and text together.
    /// </summary>
    private static Node Cards(string icon, string key, out TextLocalization count) => Row(Icon(icon, 56), Pattern(key, Strong, out count)).Spacing(Space.Snug);
}

public sealed class CoreParametersBoosterGoodToolTipContent : KelvoBehavior
{
    private Text _boosterName;
    private CoreParametersBuffToolTipWidget _buffWidgetPrefab;
    private RectTransform _buffsRoot;

    public void Fill(BoosterDetailsView details)
    {
        _boosterName.text = details.boosterName;
        // Row and buff share an index, so the rows follow the order of the array; a booster with
        // two buffs gets two rows.
        _buffsRoot.ResizeGrid(_buffWidgetPrefab, details.buffs.Length, (widget, i) => widget.Prepare(details.buffs[i]));
    }

    protected override Node Build()
    {
        // The prefab has to exist before Fill, where ResizeGrid takes it as the model for the
        // rows. It isn't part of the layout returned below.
        Original(out _buffWidgetPrefab);
        return Column(Text("", Strong).As(out _boosterName), Column().Stretch().Spacing(Space.Small).As(out _buffsRoot)).Stretch().Spacing(Space.Snug);
    }
}

public sealed class CoreParametersBuffToolTipWidget : KelvoBehavior
{
    private Image _buffIcon;
    private VertexGradient _backgroundGradient;
    private Text _buffName;
    private Text _level;

    /// <summary>
    /// Overwrites each field that Build assigned, so a row prepared for a second buff keeps nothing
    /// of the first.
    /// </summary>
    public void Prepare(BuffView buff)
    {
        _buffIcon.sprite = buff.buffIcon;
        _backgroundGradient.SetGradient(buff.backgroundGradient, false);
        (_buffName.text, _buffName.color) = (buff.buffName, buff.buffNameColor);
        _level.text = $"{buff.level}";
    }

    /// <summary>
    /// The name flexes and takes the width left between the icon plate of 56 and the level ball of
    /// 48.
    /// </summary>
    protected override Node Build() => Row(
        Stack(Box().Size(44, 44).As(out _buffIcon)).On(new Paper(Corner.Ribbon, false)).Size(56, 56).As(out _backgroundGradient),
        Text("", Strong).As(out _buffName).Flex(),
        Ball(Palette.violet, 48, out _level)).Spacing(Space.Snug);
}
