using Client.Ui.Views.Badges;

namespace Client.Ui.Views.Pve;

public class EpisodeBallsCollectionsSectionBadgesView
{
    /// <summary>By the key of the collection.</summary>
    public IReadOnlyDictionary<string, BadgesCount> unwatchedEpisodeBallsCounters;

    public BadgesCount allUncollectedEpisodeBallsCollectionRewards;
}

public class RootBadgesView
{
    public BadgesCount homeSectionBadgesCount;
    public BadgesCount episodesSectionBadgesCount;
    public BadgesCount episodeBallsCollectionsSectionBadgesCount;
    public BadgesCount shopSectionBadgesCount;
}

public enum SectionMode
{
    Home,
    Episodes,
}
