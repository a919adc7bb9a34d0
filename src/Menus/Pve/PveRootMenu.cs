using Client.Ui.Pve.EpisodeBallsCollections;
using Client.Ui.Pve.Episodes;
using Client.Ui.Views.Pve;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Client.Ui.Pve.PveParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve;

/// <summary>The home, the episodes and the collections behind one row of tabs.</summary>
[Original("Prefabs/Menus/PveRootMenu")]
public sealed class PveRootMenu : BaseMenu, IMenu<PveRootMenu.Context>
{
    private NavigationWidget _navigationWidget;
    private HomeSectionWidget _homeSectionWidget;
    private EpisodesSectionWidget _episodesSectionWidget;
    private EpisodeBallsCollectionsSectionWidget _episodeBallsCollectionsSectionWidget;

    public interface ISectionContext
    {
        SectionMode sectionMode { get; }
    }

    public NavigationWidget navigationWidget => _navigationWidget;
    public HomeSectionWidget homeSectionWidget => _homeSectionWidget;
    public EpisodesSectionWidget episodesSectionWidget => _episodesSectionWidget;
    public EpisodeBallsCollectionsSectionWidget episodeBallsCollectionsSectionWidget => _episodeBallsCollectionsSectionWidget;

    public void Prepare(Context context)
    {
        _navigationWidget.SetSelectedSection(context.activeSectionContext.sectionMode);
        RefreshActiveSections(context.activeSectionContext);
        _navigationWidget.SetBadges(context.badgesView);
    }

    public void RefreshActiveSections(ISectionContext context)
    {
        ActivateMode(context.sectionMode);
        switch (context)
        {
            case HomeSectionWidget.Context home:
                _homeSectionWidget.RefreshWithEventPreviews(home);
                break;
            case EpisodesSectionWidget.Context episodes:
                _episodesSectionWidget.Prepare(episodes);
                break;
            case EpisodeBallsCollectionsSectionWidget.Context collections:
                _episodeBallsCollectionsSectionWidget.Prepare(collections);
                break;
            default:
                throw new Exception("Unhandled ISectionContext type");
        }
    }

    public override void ShowExample()
    {
        base.ShowExample();
        Prepare(new(PveExamples.home, new() { episodesSectionBadgesCount = new() { primaryNotificationsCount = 1 } }));
    }

    protected override Node Build() => Screen(
        New(out _homeSectionWidget).Fill().Active(false),
        WithinMargins(
            New(out _episodesSectionWidget).Fill().Active(false),
            New(out _episodeBallsCollectionsSectionWidget).Fill().Active(false),
            New(out _navigationWidget).At(Anchor.TopLeft)));

    private void ActivateMode(SectionMode sectionMode)
    {
        _homeSectionWidget.sceneObject.SetActive(sectionMode == SectionMode.Home);
        _episodesSectionWidget.sceneObject.SetActive(sectionMode == SectionMode.Episodes);
        _episodeBallsCollectionsSectionWidget.sceneObject.SetActive(sectionMode == SectionMode.EpisodeBallsCollections);
    }

    public sealed record Context(ISectionContext activeSectionContext, RootBadgesView badgesView);
}

public sealed class NavigationWidget : BaseNavigationWidget<SectionMode>
{
    public void SetBadges(RootBadgesView view)
    {
        SetBadge(SectionMode.Home, view.homeSectionBadgesCount);
        SetBadge(SectionMode.Episodes, view.episodesSectionBadgesCount);
        SetBadge(SectionMode.EpisodeBallsCollections, view.episodeBallsCollectionsSectionBadgesCount);
    }

    protected override Node Build() => TabBar(
        SectionTab(SectionMode.Home, "cue", "PveHomeTab"),
        SectionTab(SectionMode.Episodes, "map", "PveEpisodesTab"),
        SectionTab(SectionMode.EpisodeBallsCollections, "full rack", "PveCollectionsTab"));
}
