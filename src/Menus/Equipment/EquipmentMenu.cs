using Art.Theme;
using Client.Ui.Equipment.Assistants;
using Client.Ui.Equipment.CoreParametersBoosters;
using Client.Ui.Equipment.Reaction;
using Client.Ui.Views.Equipment;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment;

/// <summary>Cues, assistants, boosters and reactions behind one row of tabs.</summary>
[Original("Prefabs/Menus/EquipmentMenu")]
public sealed class EquipmentMenu : BaseMenu, IMenu<EquipmentMenu.Context>
{
    public const float TabsHeight = 76;

    private readonly SceneObject[] _sectionRoots = new SceneObject[4];
    private NavigationWidget _navigationWidget;
    private CuesCollectionWidget _cuesCollectionWidget;
    private AssistantsCollectionWidget _assistantCollectionWidget;
    private CoreParametersBoostersCollectionWidget _coreParametersBoostersCollectionWidget;
    private ReactionsCollectionWidget _reactionsCollectionWidget;
    private ReactionsDeckSelectSlotWidget _reactionsDeckSelectSlotWidget;

    public NavigationWidget navigationWidget => _navigationWidget;
    public CuesCollectionWidget cuesCollectionWidget => _cuesCollectionWidget;
    public AssistantsCollectionWidget assistantsCollectionWidget => _assistantCollectionWidget;
    public CoreParametersBoostersCollectionWidget coreParametersBoostersCollectionWidget => _coreParametersBoostersCollectionWidget;
    public ReactionsCollectionWidget reactionsCollectionWidget => _reactionsCollectionWidget;

    /// <summary>Off, unless a reaction is being put into the deck.</summary>
    public ReactionsDeckSelectSlotWidget reactionsDeckSelectSlotWidget => _reactionsDeckSelectSlotWidget;

    public void Prepare(Context context)
    {
        var view = context.equipmentView;
        _navigationWidget.SetSelectedSection(view.sectionMode);
        _navigationWidget.SetBadges(view.equipmentBadgesCounterView);
        ActivateMode(view.sectionMode);
        _cuesCollectionWidget.Refresh(view.cuesCollectionView);
        _assistantCollectionWidget.Refresh(view.assistantCollectionView.assistants);
        _coreParametersBoostersCollectionWidget.Refresh(view.boostersCollectionView.boosters);
        _reactionsCollectionWidget.Prepare(view.reactionsDeck, view.reactionsSets);
    }

    public void ActivateMode(SectionMode sectionMode)
    {
        for (var i = 0; i < _sectionRoots.Length; i++)
            _sectionRoots[i].SetActive(i == (int)sectionMode);
    }

    public override void ShowExample()
    {
        base.ShowExample();
        Prepare(new(EquipmentExamples.screen));
    }

    protected override Node Build() => LobbyScreen(
        Section(SectionMode.CuesCollection, "CuesCollectionHint", New(out _cuesCollectionWidget)),
        Section(SectionMode.Assistants, "AssistantsCollectionHint", New(out _assistantCollectionWidget)),
        Section(SectionMode.Boosters, "CoreParametersBoostersCollectionHint", New(out _coreParametersBoostersCollectionWidget)),
        Section(SectionMode.Reactions, "ReactionsCollectionHint", New(out _reactionsCollectionWidget)),
        New(out _reactionsDeckSelectSlotWidget).Fill(-Space.Margin, -TopPanelHeight, -Space.Margin, -Space.Margin).Active(false),
        New(out _navigationWidget).At(Anchor.TopLeft));

    private Node Section(SectionMode sectionMode, string hintKey, Node collection) => Box(
            Text(hintKey, Body).With<Text>(text => text.alignment = Anchor.Right).At(Anchor.TopRight).Size(720, TabsHeight),
            collection.Fill(-Space.Margin, TabsHeight, -Space.Margin, -Space.Margin))
        .Fill().Active(false).As(out _sectionRoots[(int)sectionMode]);

    public sealed record Context(EquipmentView equipmentView);
}

public sealed class NavigationUiInputToggleController : BaseUiInputToggleController;

public sealed class NavigationWidget : BaseUiInputTogglesGroupController<NavigationUiInputToggleController>
{
    private readonly CounterBadgeWidget[] _badges = new CounterBadgeWidget[4];
    private readonly TutorialAnchors[] _tutorialAnchors = new TutorialAnchors[4];

    public SectionMode selectedSectionMode => (SectionMode)Array.IndexOf(toggleControllers, selectedToggleController);

    public NavigationUiInputToggleController GetToggleController(SectionMode sectionMode) => toggleControllers[(int)sectionMode];

    public TutorialAnchors GetTutorialAnchors(SectionMode sectionMode) => _tutorialAnchors[(int)sectionMode];

    public void SetSelectedSection(SectionMode sectionMode) => SetCurrentSelectedToggleController(GetToggleController(sectionMode));

    public void SetBadges(EquipmentBadgesCounterView view)
    {
        _badges[(int)SectionMode.CuesCollection].SetBadge(view.cuesCollectionBadgesCount);
        _badges[(int)SectionMode.Assistants].SetBadge(view.assistantsCollectionBadgesCount);
        _badges[(int)SectionMode.Boosters].SetBadge(view.boostersCollectionBadgesCount);
        _badges[(int)SectionMode.Reactions].SetBadge(view.reactionsCollectionBadgesCount);
    }

    protected override Node Build() => TabBar(
        SectionTab(SectionMode.CuesCollection, "cue", "CuesCollectionHeader"),
        SectionTab(SectionMode.Assistants, "friends", "AssistantsCollectionHeader"),
        SectionTab(SectionMode.Boosters, "glove leather", "CoreParametersBoostersCollectionHeader"),
        SectionTab(SectionMode.Reactions, "smile", "ReactionsCollectionHeader"));

    private Node SectionTab(SectionMode section, string icon, string key)
        => Tab(icon, key, out NavigationUiInputToggleController _).Add(New(out _badges[(int)section])).Taught(out _tutorialAnchors[(int)section]);
}
