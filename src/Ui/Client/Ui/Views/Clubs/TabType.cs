/*
 * Names the club tabs; an unset value means Rewards, 0.
 */
namespace Client.Ui.Views.Clubs;

public enum TabType
{
    Rewards,
    Info,
    Rules,
}
