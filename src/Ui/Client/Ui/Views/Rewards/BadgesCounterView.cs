/*
 * Gathers the badge counts of three reward sections, each kept apart.
 */
using Client.Ui.Views.Badges;

namespace Client.Ui.Views.Rewards;

public class BadgesCounterView
{
    public BadgesCount dailyCheckInBadgesCount;
    public BadgesCount cuesCollectionProgressionBadgesCount;
    public BadgesCount generalProgressBadgesCount;
}
