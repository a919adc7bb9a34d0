/*
 * Pairs the cues with one promotions flag for the whole collection.
 */
namespace Client.Ui.Views.Equipment;

public class CuesCollectionView
{
    public Cue[] cues;
    public bool enablePromotions;
}
