using Art.Theme;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Common.DataTypes;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment.CoreParametersBoosters;

public sealed class CoreParametersBoostersCollectionWidget : CardStrip<CoreParametersBoostersCollectionCardWidget, BoosterView>
{
    protected override string GetKey(BoosterView view) => view.boosterKey;
}

/// <summary>A booster in the collection, with its buffs in a row.</summary>
public sealed class CoreParametersBoostersCollectionCardWidget() : CollectionCardWidget<BoosterView>(597, 250)
{
    private Image _boosterIcon;
    private Text _titleText;
    private TextLocalization _countValueText;
    private SceneObject _countGo;
    private SceneObject _getGo;
    private RectTransform _buffsRoot;
    private CoreParametersBuffShortWidget _buffPrefab;
    private SceneObject _separator;

    public override void Fill(BoosterView view)
    {
        (_boosterIcon.sprite, _titleText.text) = (view.boosterIcon, view.boosterName);
        _countValueText.Format(view.count);
        _countGo.SetActive(view.count > 0);
        _getGo.SetActive(view.count == 0);
        _buffsRoot.ResizeGrid(_buffPrefab, view.buffs.Length, (widget, i) => widget.Prepare(view.buffs[i]));
        ShowState(view.boosterRarity.ToRarity(), isAvailable: view.count > 0, view.isSelected, isNew: false);
    }

    public override void SetLast(bool isLast) => _separator.SetActive(!isLast);

    protected override Node BuildBehind() => Box().On(new Glass(1, .2f)).At(Anchor.Right, Space.Cards / 2 + 1, 0).Size(2, 640).As(out _separator);

    protected override Node BuildThing() => Group(
        Box().Size(340, 340).As(out _boosterIcon),
        BoosterParts.Count(out _countValueText).As(out _countGo));

    protected override Node BuildWords()
    {
        Original(out _buffPrefab);
        return Group(
            Text("", CardTitle).Style(Centered).Height(64).As(out _titleText),
            Row().Spacing(Space.Cards).As(out _buffsRoot),
            // over the picture, but not greyed with it
            BoosterParts.Pill(Palette.petrol, Text("BoosterCardGet", CardNumber)).At(Anchor.TopRight, -Space.Row, Space.Row + BoosterParts.PillHeight).As(out _getGo));
    }
}

/// <summary>The large card for dialogs, which should be 1200 wide: the booster at the left, its name and what each buff does beside it.</summary>
public sealed class CoreParametersBoosterCardInfoWidget : KelvoBehavior
{
    private Surface _ground;
    private Image _boosterIcon;
    private Text _boosterNameText;
    private TextLocalization _countValueText;
    private SceneObject _selectedLabel;
    private RectTransform _buffsRoot;
    private CoreParametersBuffLongWidget _buffPrefab;
    private TutorialAnchors _countHintStep;
    private TutorialAnchors _parametersHintStep;
    private TutorialAnchors _levelsHintStep;

    public TutorialAnchors countHintStep => _countHintStep;
    public TutorialAnchors parametersHintStep => _parametersHintStep;
    public TutorialAnchors levelsHintStep => _levelsHintStep;

    public void Fill(BoosterView booster)
    {
        _ground.picture = new PictureField(booster.cardInfoMenuBackgroundGradient.Middle(), booster.boosterRarity == BoosterRarity.Epic, Corner.Row);
        (_boosterIcon.sprite, _boosterNameText.text) = (booster.boosterIcon, booster.boosterName);
        _countValueText.Format(booster.count);
        _selectedLabel.SetActive(booster.isSelected);
        _buffsRoot.ResizeGrid(_buffPrefab, booster.buffs.Length, (widget, i) => widget.Prepare(booster.buffs[i]));
    }

    protected override Node Build()
    {
        Original(out _buffPrefab);
        var levels = Box().Anchor(1, 0, 1, 1).Pivot(1, .5f).Width(CoreParametersBuffLongWidget.LevelWidth + Space.Row).Taught(out _levelsHintStep, Anchor.Bottom);
        return Row(
                Stack(
                    Box().Size(320, 320).As(out _boosterIcon),
                    BoosterParts.Count(out _countValueText).Taught(out _countHintStep),
                    Ribbon(Palette.fern, "EquipmentSelected").As(out _selectedLabel)).Padding(0, Space.Margin).Width(400).As(out _ground),
                Column(
                    Text("", DialogTitle).As(out _boosterNameText),
                    Stack(Column().Stretch().Spacing(Space.Small).As(out _buffsRoot), Box(levels).Height(0)).Stretch().Taught(out _parametersHintStep, Anchor.Bottom))
                .Stretch().Align(Anchor.TopLeft).Spacing(Space.Row).Width(0).Flex())
            .Stretch().Spacing(Space.Padding).Flex();
    }
}

public static class BoosterParts
{
    internal const float PillHeight = 60;

    public static Rarity ToRarity(this BoosterRarity rarity) => Rarity.Common + (int)rarity;

    /// <summary>How many the player has, in the corner of the picture.</summary>
    internal static Node Count(out TextLocalization count) =>
        Pill(Palette.ink, Pattern("GoodCount", CardNumber, out count)).At(Anchor.BottomRight, -Space.Row, Space.Row);

    internal static Node Pill(SKColor color, Node text) => Row(text).On(new Art.Theme.Ribbon(color)).Padding(Space.Row, 0).Height(PillHeight);
}
