/*
 * Holds four equipment collections in one screen and shows one at a time. Prepare selects the tab,
 * sets the badges, switches the section and then hands each collection its part of the view;
 * ActivateMode alone changes which section is seen. The widget for choosing a deck slot lies
 * outside the sections, and neither method touches it. The owner reaches the tabs and collections
 * through the properties to handle what the player does there.
 */
using Art.Theme;
using Client.Ui.Equipment.Assistants;
using Client.Ui.Equipment.CoreParametersBoosters;
using Client.Ui.Equipment.Reaction;
using Client.Ui.Views.Equipment;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Equipment;

/// <summary>Cues, assistants, boosters and reactions behind one row of tabs.</summary>
[Original("Prefabs/Menus/EquipmentMenu")]
public sealed class EquipmentMenu : BaseMenu, IMenu<EquipmentMenu.Context>
{
    /// <summary>
    /// Indexed by the number of the SectionMode, so the length has to cover its highest value.
    /// Build fills it through Section, and ActivateMode can't run before that.
    /// </summary>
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
        // Tabs and sections are switched apart: ActivateMode doesn't move the selected tab, so
        // both calls have to get the same mode.
        ActivateMode(view.sectionMode);
        // The collections are filled whether or not their section is shown, so that a later
        // ActivateMode can switch to any of them without new data.
        _cuesCollectionWidget.Refresh(view.cuesCollectionView);
        _assistantCollectionWidget.Refresh(view.assistantCollectionView.assistants);
        _coreParametersBoostersCollectionWidget.Refresh(view.boostersCollectionView.boosters);
        _reactionsCollectionWidget.Prepare(view.reactionsDeck, view.reactionsSets);
    }

    /// <summary>
    /// Shows the section whose index equals the mode and hides the others; a mode outside 0 to 3
    /// would hide them all.
    /// </summary>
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

    /// <summary>
    /// A section starts inactive, so no collection is seen until ActivateMode runs. The top
    /// TabsHeight is left to the hint and the tabs, while the negative insets carry the collection
    /// past the other edges of the box.
    /// </summary>
    private Node Section(SectionMode sectionMode, string hintKey, Node collection) => Box(
            Text(hintKey, Body).With<Text>(text => text.alignment = Anchor.Right).At(Anchor.TopRight).Size(720, TabsHeight),
            collection.Fill(-Space.Margin, TabsHeight, -Space.Margin, -Space.Margin))
        .Fill().Active(false).As(out _sectionRoots[(int)sectionMode]);

    public sealed record Context(EquipmentView equipmentView);
}

public sealed class NavigationWidget : BaseNavigationWidget<SectionMode>
{
    /// <summary>
    /// Filled by TaughtTab while Build runs, so GetTutorialAnchors has nothing to give before that.
    /// A new section needs a longer array and a tab of its own.
    /// </summary>
    private readonly TutorialAnchors[] _tutorialAnchors = new TutorialAnchors[4];

    public TutorialAnchors GetTutorialAnchors(SectionMode sectionMode) => _tutorialAnchors[(int)sectionMode];

    /// <summary>
    /// Passes on a count for each of the four tabs, so that badges from an earlier view don't
    /// linger.
    /// </summary>
    public void SetBadges(EquipmentBadgesCounterView view)
    {
        SetBadge(SectionMode.CuesCollection, view.cuesCollectionBadgesCount);
        SetBadge(SectionMode.Assistants, view.assistantsCollectionBadgesCount);
        SetBadge(SectionMode.Boosters, view.boostersCollectionBadgesCount);
        SetBadge(SectionMode.Reactions, view.reactionsCollectionBadgesCount);
    }

    protected override Node Build() => TabBar(
        TaughtTab(SectionMode.CuesCollection, "cue", "CuesCollectionHeader"),
        TaughtTab(SectionMode.Assistants, "friends", "AssistantsCollectionHeader"),
        TaughtTab(SectionMode.Boosters, "glove leather", "CoreParametersBoostersCollectionHeader"),
        TaughtTab(SectionMode.Reactions, "smile", "ReactionsCollectionHeader"));

    private Node TaughtTab(SectionMode section, string icon, string key) => SectionTab(section, icon, key).Taught(out _tutorialAnchors[(int)section], Anchor.Bottom);
}
