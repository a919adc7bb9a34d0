/*
 * Describes a league perk that carries a multiplier for account progress.
 */
using QuarnMobile.MathHelpers;

namespace Client.Ui.Views.Leagues.Perks;

public class AccountProgressPerkView : BasePerkView
{
    public Multiplier multiplier;
}
