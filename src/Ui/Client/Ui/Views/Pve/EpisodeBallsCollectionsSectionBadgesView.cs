using Client.Ui.Views.Badges;

namespace Client.Ui.Views.Pve;

public class EpisodeBallsCollectionsSectionBadgesView
{
    /// <summary>By the key of the collection.</summary>
    public IReadOnlyDictionary<string, BadgesCount> unwatchedEpisodeBallsCounters;

    public BadgesCount allUncollectedEpisodeBallsCollectionRewards;
}
