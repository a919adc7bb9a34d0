using Art.Theme;
using Client.Ui.Equipment;
using Client.Ui.Goods.Cards;
using Client.Ui.MatchEntry;
using Client.Ui.Views.Equipment;
using Common.Ui.Buttons;
using Common.Ui.CueParametersHelpers;
using Common.Ui.Views.Equipment;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.Ui.GraphicColorModifier;
using QuarnMobile.Ui.MenuSystem;
using static Client.Ui.Equipment.EquipmentParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.LobbyClientState;

/// <summary>The deck's cue at the left, another at the right, and between them where which is the better.</summary>
[Original("Prefabs/Menus/CueCompareWithSelectedInDeckMenu")]
public sealed class CueCompareWithSelectedInDeckMenu : ClosableMenu, IMenu<CueCompareWithSelectedInDeckMenu.Context>
{
    private UiInputClickRegistrator _maxProgressModeClickRegistrator;
    private UiInputClickRegistrator _currentProgressModeClickRegistrator;
    private UiInputClickRegistrator _selectCueClickRegistrator;
    private CueCompareCardWidget _deckCueWidget;
    private CueCompareCardWidget _cueToCompareWidget;
    private CueCompareParameterWidget[] _rows;

    public IClickRegistrator maxProgressModeClickRegistrator => _maxProgressModeClickRegistrator;
    public IClickRegistrator currentProgressModeClickRegistrator => _currentProgressModeClickRegistrator;
    public IClickRegistrator selectCueClickRegistrator => _selectCueClickRegistrator;
    public IReadOnlyList<CueCompareParameterWidget> rows => _rows;

    public void Prepare(Context context)
    {
        _deckCueWidget.Prepare(context.deckCue);
        _cueToCompareWidget.Prepare(context.cueToCompare);
        Array.ForEach(_rows, row => row.Prepare(context.deckCue, context.cueToCompare, context.cueParameterCompareView));
        _maxProgressModeClickRegistrator.sceneObject.SetActive(context.showModeSwitch && !context.isMaxProgress);
        _currentProgressModeClickRegistrator.sceneObject.SetActive(context.showModeSwitch && context.isMaxProgress);
        _selectCueClickRegistrator.sceneObject.SetActive(context.cueToCompare.isOwned);
    }

    public override void ShowExample()
    {
        Prepare(new(EquipmentExamples.deckCue, EquipmentExamples.cue,
            new() { advantageRemapPoints = [new() { source = 0, target = 0 }, new() { source = 1, target = 1 }] }, true, false));
        base.ShowExample();
    }

    protected override Node Build() => Dialog(1400,
        Row(
            New(out _deckCueWidget),
            Column(Many(CueParameter.all.Length, static i => new CueCompareParameterWidget(CueParameter.all[i]), out _rows))
                .Stretch().Spacing(Space.Row).Width(0).Flex(),
            New(out _cueToCompareWidget)).Spacing(Space.Margin).Padding(0, Space.Row, 0, 0).Flex(),
        Choices(
            Button(Quiet, "CueCompareMax").As(out _maxProgressModeClickRegistrator),
            Button(Quiet, "CueCompareCurrent").As(out _currentProgressModeClickRegistrator),
            Spacer(),
            Button(Receive, "EquipmentSelect").Width(GoodCardWidget.Width).As(out _selectCueClickRegistrator)));

    /// <param name="isMaxProgress">Both cues are given as they would be at their top level.</param>
    public sealed record Context(Cue deckCue, Cue cueToCompare, CueParameterCompareView cueParameterCompareView, bool showModeSwitch, bool isMaxProgress);
}

public sealed class CueCompareCardWidget : KelvoBehavior
{
    private CueMatchEntryCardWidget _card;
    private GraphicColorModifier _graphicColorModifier;
    private SceneObject _selectedLabel;

    public void Prepare(Cue cue)
    {
        _card.Fill(cue);
        _graphicColorModifier.SetValue(cue.isOwned ? 0 : 1);
        _selectedLabel.SetActive(cue.isSelected);
    }

    protected override Node Build() => Stack(New(out _card).As(out _graphicColorModifier), Ribbon(Palette.fern, "EquipmentSelected").As(out _selectedLabel));
}

/// <summary>One parameter of both cues; a bar grows from the middle toward the better one.</summary>
public sealed class CueCompareParameterWidget(CueParameter parameter) : CueParameterRow(parameter)
{
    private ProgressBarWidget _firstCueProgressBar;
    private ProgressBarWidget _secondCueProgressBar;
    private Text _firstCueValue;
    private Text _secondCueValue;

    public void Prepare(Cue firstCue, Cue secondCue, CueParameterCompareView view)
    {
        var (first, second) = (parameter.Of(firstCue, firstCue.levelIndex), parameter.Of(secondCue, secondCue.levelIndex));
        (_firstCueValue.text, _secondCueValue.text) = ($"{MathF.Round(first)}", $"{MathF.Round(second)}");
        var comparison = ComparisionHelper.Compare(first, second, view);
        _firstCueProgressBar.SetFilling(comparison.advantageMode == AdvantageMode.First ? comparison.advantageScaledValue : 0);
        _secondCueProgressBar.SetFilling(comparison.advantageMode == AdvantageMode.Second ? comparison.advantageScaledValue : 0);
    }

    protected override Node Build()
    {
        var leftward = Bar(out _firstCueProgressBar);
        leftward.rect.localScale = new(-1, 1, 1);
        return Explained(Column(
            Row(Icon(parameter.icon, 40), Text(parameter.titleKey, Strong)).Spacing(Space.Small),
            Row(Value(out _firstCueValue), leftward, Bar(out _secondCueProgressBar), Value(out _secondCueValue)).Spacing(Space.Tiny))).Stretch();

        static Node Bar(out ProgressBarWidget bar) => ProgressBar(Palette.fern, 24, out bar).Width(0).Flex();

        static Node Value(out Text text) => Text("", RowNumber).Style(Centered).Width(72).As(out text);
    }
}
