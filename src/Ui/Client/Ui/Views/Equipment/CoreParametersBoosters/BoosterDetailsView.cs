/*
 * Carries a booster's name and buffs, without artwork or count.
 */
namespace Client.Ui.Views.Equipment.CoreParametersBoosters;

public class BoosterDetailsView
{
    public string boosterName;
    public BuffView[] buffs;
}
