/*
 * Wraps the boosters in one object for the equipment view.
 */
namespace Client.Ui.Views.Equipment.CoreParametersBoosters;

public class BoostersCollectionView
{
    public BoosterView[] boosters;
}
