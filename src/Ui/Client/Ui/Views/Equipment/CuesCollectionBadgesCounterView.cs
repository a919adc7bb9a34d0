/*
 * Keeps the badge count of favourite cues apart from the overall one.
 */
using Client.Ui.Views.Badges;

namespace Client.Ui.Views.Equipment;

public class CuesCollectionBadgesCounterView
{
    public BadgesCount allCuesBadgesCounter;
    public BadgesCount favoritesCuesBadgesCounter;
}
