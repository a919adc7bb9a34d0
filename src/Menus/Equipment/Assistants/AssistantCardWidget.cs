using Art.Theme;
using Client.Ui.Seasons;
using Client.Ui.ToolTips;
using Client.Ui.ToolTips.Content;
using Client.Ui.Views.Equipment;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.Widgets;
using Orvex;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment.Assistants;

public sealed class AssistantsCollectionWidget : CardStrip<AssistantCardWidget, AssistantView>
{
    protected override string GetKey(AssistantView view) => view.baseState.assistantKey;
}

public sealed class AssistantCardWidget() : CollectionCardWidget<AssistantView>(420, 290)
{
    private Text _title;
    private Image _icon;
    private Image _abilityIcon;
    private Text _abilityText;
    private AssistantEnergyWidget _assistantEnergyWidget;
    private AssistantExperienceWidget _assistantExperienceWidget;
    private SceneObject _rewardIcon;
    private SceneObject _lockedRoot;
    private Text _lockedText;
    private MatchTokensMultiplierWidget _matchTokensMultiplierWidget;

    public override void Fill(AssistantView view)
    {
        var (state, owned) = (view.baseState, view.baseState as AssistantView.AvailableState);
        (_title.text, _icon.sprite) = (state.assistantFullName, state.assistantIcon);
        (_abilityText.text, _abilityIcon.sprite) = (state.abilityText, state.abilityIcon);
        _assistantEnergyWidget.Prepare(state);
        _assistantExperienceWidget.Prepare(state);
        _assistantExperienceWidget.sceneObject.SetActive(owned != null);
        _rewardIcon.SetActive(owned is { isWatched: true, hasRewards: true });
        _lockedRoot.SetActive(owned == null);
        _lockedText.text = (state as AssistantView.UnavailableState)?.lockedText ?? "";
        _matchTokensMultiplierWidget.sceneObject.SetActive(owned?.matchTokensMultiplier != null);
        if (owned?.matchTokensMultiplier is { } multiplier)
            _matchTokensMultiplierWidget.Fill(multiplier);
        // gold would turn muddy in the shade
        ShowState(owned != null ? Rarity.Premium : Rarity.Beginner, owned != null, owned is { isSelected: true }, owned is { isWatched: false });
    }

    protected override Node BuildThing() => Group(
        Box().At(Anchor.Bottom).Size(400, 400).As(out _icon),
        Ribbon(Palette.fern, "AssistantRewardWaits").At(Anchor.TopRight, -Space.Snug, -Space.Cards).Style(Ready).As(out _rewardIcon),
        New(static () => new MatchTokensMultiplierWidget("star"), out _matchTokensMultiplierWidget).At(Anchor.TopLeft, Space.Snug, -Space.Cards));

    // a click on the energy or the level is one on the card
    protected override Node BuildWords() => Column(
            Text("", Heading).Style(Centered).As(out _title),
            Row(Box().Size(56, 56).As(out _abilityIcon), Text("", Body with { line = 1.2f }).Style(Faint).With<Text>(text => (text.wraps, text.shrinks) = (true, false))
                .Width(0).Flex().As(out _abilityText)).Spacing(Space.Snug).Height(72),
            Row(New(out _assistantEnergyWidget)),
            Row(
                New(out _assistantExperienceWidget).Width(0).Flex(),
                Row(Icon("lock", 40), Text("", Small).Width(0).Flex().As(out _lockedText)).Spacing(Space.Small).Width(0).Flex().As(out _lockedRoot)).Height(60))
        .Stretch().Spacing(Space.Snug).Style(ClickThrough);
}

/// <summary>An assistant's level, and its points toward the next reward.</summary>
public sealed class AssistantExperienceWidget : KelvoBehavior
{
    private Text _level;
    private Text _value;
    private ProgressBarWidget _assistantProgressBar;
    private UiInputClickRegistrator _toolTipClickRegistrator;
    private ToolTipSetup<AssistantExperienceToolTipContent> _toolTip;

    public IClickRegistrator toolTipClickRegistrator => _toolTipClickRegistrator;
    public ToolTipSetup<AssistantExperienceToolTipContent> toolTip => _toolTip;

    public void Prepare(AssistantView.BaseState state)
    {
        var (min, max) = (state.currentRewardPointsToUnlock, state.nextRewardPointsToUnlock);
        var isDone = state is AssistantView.AvailableState { progressState: AssistantProgressState.MaxPointsReached };
        _level.text = $"{state.level}";
        _value.text = isDone ? Texts.Get("CueMaxLevel") : NumberHelpers.FormatFractionalNumber(state.points, max);
        _assistantProgressBar.SetFilling(min == max ? 1 : (float)(state.points - min) / (max - min));
        _assistantProgressBar.SetColor(
            (isDone ? Palette.honey : state is AssistantView.AvailableState { hasRewards: true } ? Palette.fern : Palette.violet).ToColor());
    }

    protected override Node Build() => Clickable(Row(
            Ball(Palette.violet, 56, out _level),
            ProgressBar(Palette.violet, 36, out _assistantProgressBar).On(new Ribbon(Palette.lift, 18)).Add(BarText(out _value)).Flex()))
        .With<TouchArea>().Spacing(Space.Small).As(out _toolTipClickRegistrator).WithToolTip(Direction.Up, out _toolTip);
}
