using Client.Ui.Views.Badges;

namespace Client.Ui.Views.PlayerProfile;

public class BadgesCounterView
{
    public BadgesCount avatarBadgesCount;
    public BadgesCount supporticoBadgesCount;
}
