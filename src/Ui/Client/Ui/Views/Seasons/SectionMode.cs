/*
 * Tells the rewards line of a season from its missions.
 */
namespace Client.Ui.Views.Seasons;

public enum SectionMode
{
    RewardsLine,
    Missions,
}
