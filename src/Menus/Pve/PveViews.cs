using Client.Ui.Views.Badges;

namespace Client.Ui.Views.Pve;

public class RootBadgesView
{
    public BadgesCount homeSectionBadgesCount;
    public BadgesCount episodesSectionBadgesCount;
    public BadgesCount episodeBallsCollectionsSectionBadgesCount;
}

public enum SectionMode
{
    Home,
    Episodes,
    EpisodeBallsCollections,
}
