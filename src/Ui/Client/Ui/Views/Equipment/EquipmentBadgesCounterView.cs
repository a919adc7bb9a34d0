/*
 * Groups badge counts by equipment collection; cues have a second count for power, so fields and
 * sections don't match one to one.
 */
using Client.Ui.Views.Badges;

namespace Client.Ui.Views.Equipment;

public class EquipmentBadgesCounterView
{
    public BadgesCount cuesCollectionBadgesCount;
    public BadgesCount assistantsCollectionBadgesCount;
    public BadgesCount reactionsCollectionBadgesCount;
    public BadgesCount boostersCollectionBadgesCount;
    public BadgesCount cuesCollectionPowerBadgesCount;
}
