/*
 * Carries two badge counts, one for cues and one for soft currency.
 */
using Client.Ui.Views.Badges;

namespace Client.Ui.Views.Shop;

public class BadgesCounterView
{
    public BadgesCount cuesBadgesCount;
    public BadgesCount softCurrencyBadgesCount;
}
